/** Calls the listener when the page is closed, reloaded or left. Returns the unsubscribe function. */
export function onPageHide(listener: () => void) {
  window.addEventListener('pagehide', listener)
  return () => window.removeEventListener('pagehide', listener)
}
