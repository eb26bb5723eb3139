/**
 * The timing of the start-up, in which the app is pre-rendered below the loader. `launchReducer` takes the events,
 * `launchProgress` returns the steps that are done. All times are in ms, by `performance.now()`: a phone may correct its
 * clock during the start.
 *
 * | step           | what happens                 | when                                                        |
 * | -------------- | ---------------------------- | ----------------------------------------------------------- |
 * | isShown        | app renders below the loader | `showAfter` after `ready`, or at once on `serverLost`       |
 * | canWelcome     | welcome screen may open      | `welcomeAfter` after that, however late                     |
 * | isLoaderHidden | loader is removed            | at `isShown`, but not before MIN_ANIMATION after `laidOut`, |
 * |                |                              | and in a browser not before `complete`                      |
 * | isSettled      | rest of the app renders      | SETTLE_AFTER after `isLoaderHidden`, or on the first touch  |
 *
 * `complete` means that nothing will replace the first screen or its tabs. In any case, the app is shown without its
 * loader MAX_LOADER after `mounted`. A second `laidOut` changes nothing. On `serverLost` the home screen shows an error
 * until the server responds. SETTLE_AFTER keeps the device free for the first screen.
 *
 * For example, if `ready` comes at 1200 ms on a phone, the app is shown at 1700, the welcome screen may open at 2700,
 * the loader is removed at 3000, and the rest renders at 4000.
 */
export const phoneDelays = { showAfter: 500, welcomeAfter: 1000, waitsUntilComplete: false }
/**
 * In a browser the user has watched the loader since before the app was there, so nothing waits any longer. Without the
 * delays, however, the first screen might not be complete.
 */
export const browserDelays = { showAfter: 0, welcomeAfter: 0, waitsUntilComplete: true }

const MIN_ANIMATION = 3000
const SETTLE_AFTER = 1000
const MAX_LOADER = 10000
/**
 * From the first failed request to `serverLost`. The request is retried in that time, as a phone that has just woken
 * up may have no connection yet.
 */
export const SERVER_LOST_AFTER = 2500

export type LaunchEvent = {
  kind: 'mounted' | 'laidOut' | 'ready' | 'complete' | 'serverLost' | 'touched' | 'due'
  /** When it happened, in ms. */
  at: number
}

type Launch = {
  delays: typeof phoneDelays
  now: number
  /** When each step is due; never, until an event has set it. */
  showAt: number
  welcomeAt: number
  animatedAt: number
  completeAt: number
  touchedAt: number
}

export const createLaunch = (delays: typeof phoneDelays): Launch => ({
  delays,
  now: 0,
  showAt: Infinity,
  welcomeAt: Infinity,
  animatedAt: Infinity,
  completeAt: delays.waitsUntilComplete ? Infinity : 0,
  touchedAt: Infinity,
})

export function launchReducer(state: Launch, { kind, at }: LaunchEvent): Launch {
  const next = { ...state, now: Math.max(state.now, at) }
  if (kind === 'mounted') {
    next.showAt = Math.min(state.showAt, at + MAX_LOADER)
    next.animatedAt = Math.min(state.animatedAt, at + MAX_LOADER)
    next.completeAt = Math.min(state.completeAt, at + MAX_LOADER)
  }
  if (kind === 'laidOut') next.animatedAt = Math.min(state.animatedAt, at + MIN_ANIMATION)
  if (kind === 'ready') {
    const { showAfter, welcomeAfter } = state.delays
    next.showAt = Math.min(state.showAt, at + showAfter)
    next.welcomeAt = Math.min(state.welcomeAt, at + showAfter + welcomeAfter)
  }
  if (kind === 'complete') next.completeAt = Math.min(state.completeAt, at)
  if (kind === 'serverLost') {
    next.showAt = Math.min(state.showAt, at)
    next.completeAt = Math.min(state.completeAt, at)
  }
  if (kind === 'touched') next.touchedAt = Math.min(state.touchedAt, at)
  return next
}

/** The steps that are done by now, and when the next one is due. */
export function launchProgress(launch: Launch) {
  const { now, showAt, welcomeAt, animatedAt, completeAt, touchedAt } = launch
  const hideAt = Math.max(showAt, animatedAt, completeAt)
  const settleAt = Math.min(touchedAt, hideAt + SETTLE_AFTER)
  const steps = [showAt, welcomeAt, animatedAt, hideAt, settleAt]
  const next = Math.min(...steps.filter((due) => due > now))
  return {
    isShown: now >= showAt,
    canWelcome: now >= welcomeAt,
    isLoaderHidden: now >= hideAt,
    isSettled: now >= settleAt,
    next: Number.isFinite(next) ? next : null,
  }
}
