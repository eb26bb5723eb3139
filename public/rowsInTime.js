// react-native-web renders further rows of a list in idle callbacks. A slow phone is never idle while it scrolls,
// so these callbacks get a timeout.
const whenIdle = window.requestIdleCallback
if (whenIdle) {
  window.requestIdleCallback = (work, options) => whenIdle(work, { timeout: 200, ...options })
}
