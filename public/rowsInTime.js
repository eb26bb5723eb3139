// Further rows of a list wait for an idle browser, which a slow phone is only when the scrolling ends.
const whenIdle = window.requestIdleCallback
if (whenIdle) {
  window.requestIdleCallback = (work, options) => whenIdle(work, { timeout: 200, ...options })
}
