import type { JsonMap, SegmentClient, UserTraits } from '@segment/analytics-react-native'
import type { ReactNode } from 'react'
import type { AnalyticsClient } from './analyticsClient'
import { optional } from './optional'

const segment = optional(
  () =>
    require('@segment/analytics-react-native') as typeof import('@segment/analytics-react-native'),
)
const firebasePlugin = optional(
  () =>
    require('@segment/analytics-react-native-plugin-firebase') as typeof import('@segment/analytics-react-native-plugin-firebase'),
)
const firebase = optional(
  () =>
    require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics'),
)

let sdkClient: SegmentClient | undefined

/** Every event also reaches Firebase Analytics, through the service's own destination. */
export function createAnalyticsClient(writeKey: string): AnalyticsClient {
  const client = optional(() =>
    segment?.createClient({
      // Without a key the client works, but what it sends is refused.
      writeKey: writeKey || 'none',
      trackAppLifecycleEvents: true,
      trackDeepLinks: true,
      debug: false,
    }),
  )
  if (client && firebasePlugin) {
    optional(() => client.add({ plugin: new firebasePlugin.FirebasePlugin() }))
  }
  sdkClient = client
  return {
    track: (name, properties) => void client?.track(name, properties as JsonMap),
    screen: (name, properties) => void client?.screen(name, properties as JsonMap),
    identify: async (userId, traits) => client?.identify(userId, traits as UserTraits),
    reset: async () => client?.reset(),
    userInfo: { get: () => ({ anonymousId: client?.userInfo.get().anonymousId ?? '' }) },
  }
}

/** Hands the service's client to its own hooks. */
export function AnalyticsProvider({ children }: { children: ReactNode }) {
  if (!segment || !sdkClient) return children
  return <segment.AnalyticsProvider client={sdkClient}>{children}</segment.AnalyticsProvider>
}

/** Whether Firebase Analytics collects anything. */
export function setAnalyticsCollection(isOn: boolean) {
  optional(() => firebase?.setAnalyticsCollectionEnabled(firebase.getAnalytics(), isOn))
}
