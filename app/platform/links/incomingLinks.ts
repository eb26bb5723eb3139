import { Linking } from 'react-native'

/** The link that opened the app, or null. */
export const getInitialLink = (_knownSegments: readonly string[]) => Linking.getInitialURL()

/** Only a browser's page can be loaded again. */
export const isReload = () => false

/** Calls the listener for each link that arrives while the app runs; the result ends it. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}
