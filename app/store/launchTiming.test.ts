/*
 * Plays lists of launch events through the reducer without real timers, and compares the time at
 * which each step is first done. `run` jumps from one event or due step to the next, so a launch
 * of 20 seconds takes no time. The first table uses the delays of a phone, the second those of a
 * browser.
 */
import {
  browserDelays,
  createLaunch,
  launchProgress,
  launchReducer,
  phoneDelays,
  type LaunchEvent,
} from './launchTiming'

/** Reduces the events, and also computes the progress whenever a step is due, as `AppLaunchProvider` does. */
function run(events: LaunchEvent[], delays = phoneDelays) {
  // A step that never happens gets no entry, as `canWelcome` when the work never ends.
  const happened: Record<string, number> = {}
  const waiting = [...events]
  let state = createLaunch(delays)
  for (;;) {
    const { next, ...progress } = launchProgress(state)
    for (const [name, isTrue] of Object.entries(progress)) {
      // A step stays done in later rounds, so only its first time is kept.
      if (isTrue) happened[name] ??= state.now
    }
    const event = waiting[0]
    // An event goes before a step that is due at the same time. The events have to be listed in
    // the order in which they should be reduced. A `due` event only moves the clock.
    if (event && event.at <= (next ?? Infinity)) state = launchReducer(state, waiting.shift()!)
    else if (next !== null) state = launchReducer(state, { kind: 'due', at: next })
    else return happened
  }
}

const mounted = { kind: 'mounted', at: 0 } as const
const laidOut = { kind: 'laidOut', at: 0 } as const

// For example, if the server is lost at 2600, the app is shown at once, but the loader stays until
// the animation ends at 0 + 3000, and the rest follows at 4000. `ready` at 20000 then allows the
// welcome screen at 20000 + 500 + 1000 = 21500.
test.each([
  [
    'work ends early',
    [mounted, laidOut, { kind: 'ready', at: 1200 }],
    { isShown: 1700, canWelcome: 2700, isLoaderHidden: 3000, isSettled: 4000 },
  ],
  [
    'work ends after the animation',
    [mounted, laidOut, { kind: 'ready', at: 4000 }],
    { isShown: 4500, isLoaderHidden: 4500, canWelcome: 5500, isSettled: 5500 },
  ],
  [
    'work never ends',
    [mounted, laidOut],
    { isShown: 10000, isLoaderHidden: 10000, isSettled: 11000 },
  ],
  [
    'work ends after the app was shown anyway',
    [mounted, laidOut, { kind: 'ready', at: 12000 }],
    { isShown: 10000, isLoaderHidden: 10000, isSettled: 11000, canWelcome: 13500 },
  ],
  [
    'the server is unreachable at first',
    [mounted, laidOut, { kind: 'serverLost', at: 2600 }, { kind: 'ready', at: 20000 }],
    { isShown: 2600, isLoaderHidden: 3000, isSettled: 4000, canWelcome: 21500 },
  ],
  [
    'a later layout does not prolong the loader',
    [mounted, laidOut, { kind: 'ready', at: 0 }, { kind: 'laidOut', at: 2000 }],
    { isShown: 500, canWelcome: 1500, isLoaderHidden: 3000, isSettled: 4000 },
  ],
  [
    'the first touch renders the rest of the app',
    [mounted, laidOut, { kind: 'ready', at: 0 }, { kind: 'touched', at: 3100 }],
    { isShown: 500, canWelcome: 1500, isLoaderHidden: 3000, isSettled: 3100 },
  ],
] satisfies [string, LaunchEvent[], Record<string, number>][])(
  'launch: %s',
  (_name, events, happened) => {
    expect(run(events)).toEqual(happened)
  },
)

/**
 * The animation counts from -2000 and so ends at 1000, before `ready`: it delays nothing here. The
 * clock stays at 0, as the reducer never sets it back.
 */
const seenBefore = { kind: 'laidOut', at: -2000 } as const
const ready = { kind: 'ready', at: 1200 } as const

test.each([
  ['the welcome screen is there when the loader goes', { kind: 'complete', at: 1200 }, 1200],
  ['the loader waits until the first screen is complete', { kind: 'complete', at: 1900 }, 1900],
  ['the loader goes at its limit if that never happens', undefined, 10000],
] satisfies [string, LaunchEvent | undefined, number][])(
  'in a browser %s',
  (_name, complete, isLoaderHidden) => {
    // Without `complete`, only the limit of 10000 after `mounted` removes the loader.
    const events = [mounted, seenBefore, ready, ...(complete ? [complete] : [])]
    expect(run(events, browserDelays)).toEqual({
      isShown: 1200,
      canWelcome: 1200,
      isLoaderHidden,
      isSettled: isLoaderHidden + 1000,
    })
  },
)
