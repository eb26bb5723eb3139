import { AppState } from 'react-native'

export const isAppActive = () => AppState.currentState === 'active'

/** Tells whenever the app comes to the front or leaves it; the result ends it. */
export function onAppActive(listener: (isActive: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
  return () => subscription.remove()
}

/**
 * For what only counts when somebody sees it: runs it now or, in a browser tab that is out of sight, once the
 * user is back. The result ends the waiting.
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
