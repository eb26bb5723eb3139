/** They stay real: the local server and the app's requests need them. */
const timers = [
  'cancelAnimationFrame',
  'cancelIdleCallback',
  'clearImmediate',
  'clearInterval',
  'clearTimeout',
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'requestAnimationFrame',
  'requestIdleCallback',
  'setImmediate',
  'setInterval',
  'setTimeout',
] as const

/** For test files that book fixed days: they begin on January 5, 2030, in the morning of all American spaces. */
export const setToday = () =>
  jest.useFakeTimers({
    now: Date.UTC(2030, 0, 5, 16),
    advanceTimers: true,
    doNotFake: [...timers],
  })
