/** The app shows that long after its start-up work has ended. */
const SHOW_AFTER = 500
/** The home screen may start that long after the app is shown. */
const LAND_AFTER = 1000
const MIN_ANIMATION = 3000
/** The first screen has that long for itself, before what others need is prepared. */
const SETTLE_AFTER = 1000
/** By then the app is shown, whatever still hangs. */
const MAX_LOADER = 10000
/** So long after the first request has failed the second one has, too: a phone may just have woken up. */
export const SERVER_LOST_AFTER = 2500

export type LaunchEvent = {
  kind: 'mounted' | 'laidOut' | 'ready' | 'serverLost' | 'touched' | 'due'
  /** When it happened, in ms. */
  at: number
}

type Launch = {
  now: number
  /** When each step is due; never, until an event has set it. */
  showAt: number
  landAt: number
  animatedAt: number
  touchedAt: number
}

export const notLaunched: Launch = {
  now: 0,
  showAt: Infinity,
  landAt: Infinity,
  animatedAt: Infinity,
  touchedAt: Infinity,
}

export function launch(state: Launch, { kind, at }: LaunchEvent): Launch {
  const next = { ...state, now: Math.max(state.now, at) }
  if (kind === 'mounted') {
    next.showAt = Math.min(state.showAt, at + MAX_LOADER)
    next.animatedAt = Math.min(state.animatedAt, at + MAX_LOADER)
  }
  if (kind === 'laidOut') next.animatedAt = Math.min(state.animatedAt, at + MIN_ANIMATION)
  if (kind === 'ready') {
    next.showAt = Math.min(state.showAt, at + SHOW_AFTER)
    next.landAt = Math.min(state.landAt, at + SHOW_AFTER + LAND_AFTER)
  }
  // The home screen says so, and begins once the server answers.
  if (kind === 'serverLost') next.showAt = Math.min(state.showAt, at)
  if (kind === 'touched') next.touchedAt = Math.min(state.touchedAt, at)
  return next
}

/** What has happened by now, and when to look again. */
export function launchProgress({ now, showAt, landAt, animatedAt, touchedAt }: Launch) {
  const settleAt = Math.min(touchedAt, Math.max(showAt, animatedAt) + SETTLE_AFTER)
  const next = Math.min(...[showAt, landAt, animatedAt, settleAt].filter((due) => due > now))
  return {
    isShown: now >= showAt,
    hasLanded: now >= landAt,
    isLoaderHidden: now >= Math.max(showAt, animatedAt),
    isSettled: now >= settleAt,
    next: Number.isFinite(next) ? next : null,
  }
}
