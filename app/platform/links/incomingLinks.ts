import { Linking } from 'react-native'

/** The link that opened the app, or null. */
export const getInitialLink = (_knownSegments: readonly string[]) => Linking.getInitialURL()

/** Only pages in a browser can be reloaded. */
export const isReload = () => false

/** Calls the listener for each link that arrives while the app runs. Returns the unsubscribe function. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}
