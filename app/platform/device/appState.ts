import { AppState } from 'react-native'

export const isAppActive = () => AppState.currentState === 'active'

/** Tells whenever the app comes to the front or leaves it; the result ends it. */
export function onAppActive(listener: (isActive: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
  return () => subscription.remove()
}
