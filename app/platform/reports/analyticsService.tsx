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
// Segment's plugin uses Firebase's namespaced API, which version 25 warns of and 26 has removed.
Object.assign(globalThis, { RNFB_SILENCE_MODULAR_DEPRECATION_WARNINGS: true })

let sdkClient: Segment.SegmentClient | undefined

/** Every event also reaches Firebase Analytics, through Segment's plugin for it. */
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
  // The marketplace server needs an anonymous id even without Segment.
  let fallbackId = v4()
  if (client && segment) {
    const { EventPlugin, PluginType } = segment
    /**
     * Removes the query of deep links, which may contain codes with which anybody could connect a calendar or
     * join a board.
     */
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
      fallbackId = v4()
      await client?.reset()
    },
    userInfo: { get: () => ({ anonymousId: client?.userInfo.get().anonymousId ?? fallbackId }) },
  }
}

/** Provides the client to Segment's own hooks. */
export function AnalyticsProvider({ children }: { children: ReactNode }) {
  if (!segment || !sdkClient) return children
  return <segment.AnalyticsProvider client={sdkClient}>{children}</segment.AnalyticsProvider>
}

/** Turns Firebase Analytics on or off. */
export function setAnalyticsCollection(isOn: boolean) {
  optional(() => void firebase?.setAnalyticsCollectionEnabled(firebase.getAnalytics(), isOn))
}
