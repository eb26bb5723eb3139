import { NativeModules } from 'react-native'
import type * as Branch from 'react-native-branch'
import { optional } from 'app/platform/device/optional'
import type { ShortLink, ShortLinkEvent } from './shortLink'

const sdk = optional(() => (require('react-native-branch') as typeof Branch).default)

/** The event of this start, or null if the service has not answered yet. */
const getStartEvent = (): Promise<ShortLinkEvent | null> =>
  NativeModules.RNBranch.redeemInitSessionResult()

/** On Android the app can start again in the same process, and would be given the event of the first start again. */
let hasStartEvent = false

/**
 * Calls the listener for the short link that has opened the app, and for each later one. Returns the unsubscribe
 * function.
 *
 * Don't use the package's `getLatestReferringParams`: until the service has answered, it returns the link of the
 * previous start.
 */
export function onShortLink(listener: (event: ShortLinkEvent) => void): () => void {
  if (!sdk) return () => {}
  const handleEvent = (event: ShortLinkEvent) => {
    hasStartEvent = true
    listener(event)
  }
  // The package would ask for the event of the start first, and listen only then. An answer in between would be
  // lost, and the start keeps the app busy for a while.
  sdk.skipCachedEvents()
  const stop = sdk.subscribe(handleEvent)
  void getStartEvent().then((event) => {
    if (event && !hasStartEvent) handleEvent(event)
  })
  return stop
}

export const setShortLinkMetadata = (key: string, value: string) =>
  sdk?.setRequestMetadata(key, value)

/** Returns the short URL, or the full one in a build without the service. */
export async function createShortLink(link: ShortLink): Promise<string> {
  if (!sdk) return link.content.canonicalUrl
  const object = await sdk.createBranchUniversalObject(link.canonicalIdentifier, link.content)
  return (await object.generateShortUrl(link.properties, link.control)).url
}
