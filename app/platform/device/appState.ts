import { AppState } from 'react-native'

export const isAppActive = () => AppState.currentState === 'active'

/** Calls the listener when the app comes to the foreground or leaves it. Returns the unsubscribe function. */
export function onAppActive(listener: (isActive: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
  return () => subscription.remove()
}

/**
 * For what only counts if the user sees it, such as marking messages as read: runs it now or, in a hidden
 * browser tab, once the user is back. Returns a function that cancels it.
 */
export function whenVisible(action: () => void) {
  if (isAppActive()) {
    action()
    return () => {}
  }
  const stop = onAppActive((isActive) => {
    if (!isActive) return
    stop()
    action()
  })
  return stop
}
