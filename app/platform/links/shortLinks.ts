import { NativeModules } from 'react-native'
import type * as Branch from 'react-native-branch'
import { isAppActive, onAppActive } from 'app/platform/device/appState'
import { optional } from 'app/platform/device/optional'
import type { ShortLink, ShortLinkEvent } from './shortLink'

const sdk = optional(() => (require('react-native-branch') as typeof Branch).default)

type Listener = (event: ShortLinkEvent) => void

let listener: Listener | null = null

/** The events that have arrived since the app was opened, while it had no listener. */
const pending: ShortLinkEvent[] = []

function handleEvent(event: ShortLinkEvent) {
  if (listener) listener(event)
  // Otherwise the user has left the app meanwhile, and the next start must not follow this link.
  else if (isAppActive()) pending.push(event)
}

/** The latest event of this process, or null if the service has not answered yet. */
const getLatestEvent = (): Promise<ShortLinkEvent | null> =>
  NativeModules.RNBranch.redeemInitSessionResult()

const isSameEvent = (a: ShortLinkEvent, b: ShortLinkEvent) =>
  a.error === b.error &&
  ['+click_timestamp', '$canonical_url'].every((key) => a.params?.[key] === b.params?.[key])

function subscribe(service: NonNullable<typeof sdk>) {
  let hasEvent = false
  let startEvent: ShortLinkEvent | null = null
  // Nor must it follow a link that the user opened during maintenance, when there is no listener, before leaving.
  onAppActive((isActive) => {
    if (!isActive) pending.length = 0
  })
  // The package would ask for the event of the start first, and listen only then. An answer in between would be
  // lost, and the start keeps the app busy for a while.
  service.skipCachedEvents()
  service.subscribe((event) => {
    // Android stores an event before it sends it, so `getLatestEvent` may already have returned this one.
    const isKnown = startEvent !== null && isSameEvent(startEvent, event)
    hasEvent = true
    startEvent = null
    if (!isKnown) handleEvent(event)
  })
  void getLatestEvent().then((event) => {
    if (!event || hasEvent) return
    startEvent = event
    handleEvent(event)
  })
}

let isSubscribed = false

/**
 * Calls the listener for the short link that has opened the app, and for each later one. Returns the unsubscribe
 * function.
 *
 * The package's subscription stays. Android can start the app again in the same process, and the service may answer
 * before the app has a listener again. `getLatestEvent` can't be asked then: until the service has answered, it
 * returns the link of the previous start, as the package's `getLatestReferringParams` does.
 */
export function onShortLink(newListener: Listener): () => void {
  if (!sdk) return () => {}
  listener = newListener
  if (!isSubscribed) subscribe(sdk)
  isSubscribed = true
  pending.splice(0).forEach(newListener)
  return () => {
    // The next start may already have set its own.
    if (listener === newListener) listener = null
  }
}

export const setShortLinkMetadata = (key: string, value: string) =>
  sdk?.setRequestMetadata(key, value)

/** Returns the short URL, or the full one in a build without the service. */
export async function createShortLink(link: ShortLink): Promise<string> {
  if (!sdk) return link.content.canonicalUrl
  const object = await sdk.createBranchUniversalObject(link.canonicalIdentifier, link.content)
  return (await object.generateShortUrl(link.properties, link.control)).url
}
