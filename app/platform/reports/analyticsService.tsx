import type * as Firebase from '@react-native-firebase/analytics'
import type * as Segment from '@segment/analytics-react-native'
import type * as SegmentFirebase from '@segment/analytics-react-native-plugin-firebase'
import type { ReactNode } from 'react'
import { v4 } from 'uuid'
import { optional } from 'app/platform/device/optional'
import type { AnalyticsClient } from './analyticsClient'

const segment = optional(() => require('@segment/analytics-react-native') as typeof Segment)
const firebasePlugin = optional(
  () => require('@segment/analytics-react-native-plugin-firebase') as typeof SegmentFirebase,
)
const firebase = optional(() => require('@react-native-firebase/analytics') as typeof Firebase)
// Segment's destination calls Firebase in a way that its version 26 no longer knows, and 25 warns of.
Object.assign(globalThis, { RNFB_SILENCE_MODULAR_DEPRECATION_WARNINGS: true })

let sdkClient: Segment.SegmentClient | undefined

/** Every event also reaches Firebase Analytics, through the service's own destination. */
export function createAnalyticsClient(writeKey: string): AnalyticsClient {
  const client = optional(() =>
    writeKey
      ? segment?.createClient({
          writeKey,
          trackAppLifecycleEvents: true,
          trackDeepLinks: true,
          debug: false,
        })
      : undefined,
  )
  // The marketplace server wants an id also where the service is missing.
  let ownId = v4()
  if (client && segment) {
    const { EventPlugin, PluginType } = segment
    /** The queries of links hold codes with which anybody could connect a calendar, or join a board. */
    class WithoutQuery extends EventPlugin {
      type = PluginType.before
      track(event: Segment.TrackEventType) {
        if (event.event !== 'Deep Link Opened') return event
        const url = String(event.properties?.url).replace(/[?#].*/, '')
        return { ...event, properties: { ...event.properties, url } }
      }
    }
    client.add({ plugin: new WithoutQuery() })
  }
  if (client && firebasePlugin) {
    optional(() => client.add({ plugin: new firebasePlugin.FirebasePlugin() }))
  }
  sdkClient = client
  return {
    track: (name, properties) => void client?.track(name, properties as Segment.JsonMap),
    screen: (name, properties) => void client?.screen(name, properties as Segment.JsonMap),
    identify: async (userId, traits) => client?.identify(userId, traits as Segment.UserTraits),
    async reset() {
      ownId = v4()
      await client?.reset()
    },
    userInfo: { get: () => ({ anonymousId: client?.userInfo.get().anonymousId ?? ownId }) },
  }
}

/** Hands the service's client to its own hooks. */
export function AnalyticsProvider({ children }: { children: ReactNode }) {
  if (!segment || !sdkClient) return children
  return <segment.AnalyticsProvider client={sdkClient}>{children}</segment.AnalyticsProvider>
}

/** Whether Firebase Analytics collects anything. */
export function setAnalyticsCollection(isOn: boolean) {
  optional(() => void firebase?.setAnalyticsCollectionEnabled(firebase.getAnalytics(), isOn))
}
