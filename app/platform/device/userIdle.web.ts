const activityEvents = ['pointerdown', 'scroll']

const pendingWaits = new Map<number, Promise<void>>()

function waitForIdle(ms: number) {
  return new Promise<void>((resolve) => {
    let lastActivity = performance.now()
    // Scroll events are so frequent that a new timer for each one would slow down scrolling.
    const noteActivity = () => (lastActivity = performance.now())
    for (const type of activityEvents) addEventListener(type, noteActivity, true)
    function checkIdle() {
      const remaining = lastActivity + ms - performance.now()
      if (remaining > 0) return void setTimeout(checkIdle, remaining)
      for (const type of activityEvents) removeEventListener(type, noteActivity, true)
      pendingWaits.delete(ms)
      resolve()
    }
    setTimeout(checkIdle, ms)
  })
}

/**
 * Debounce: resolves once the user hasn't touched or scrolled anything for `ms`. All callers with the same
 * `ms` share one timer.
 */
export function userIdleFor(ms: number) {
  const wait = pendingWaits.get(ms) ?? waitForIdle(ms)
  pendingWaits.set(ms, wait)
  return wait
}
