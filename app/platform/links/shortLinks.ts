import type * as Branch from 'react-native-branch'
import { optional } from 'app/platform/device/optional'
import type { ReferringParams, ShortLink, ShortLinkEvent } from './shortLink'

const sdk = optional(() => (require('react-native-branch') as typeof Branch).default)

/** The parameters of the link that last opened the app, if any. */
export const getReferringParams = async (): Promise<ReferringParams | undefined> =>
  (await sdk?.getLatestReferringParams()) ?? undefined

/** Calls the listener for each short link that is opened. Returns the unsubscribe function. */
export const onShortLink = (listener: (event: ShortLinkEvent) => void): (() => void) =>
  sdk?.subscribe(({ error, params }) => listener({ error, params })) ?? (() => {})

export const setShortLinkMetadata = (key: string, value: string) =>
  sdk?.setRequestMetadata(key, value)

/** Returns the short URL, or the full one in a build without the service. */
export async function createShortLink(link: ShortLink): Promise<string> {
  if (!sdk) return link.content.canonicalUrl
  const object = await sdk.createBranchUniversalObject(link.canonicalIdentifier, link.content)
  return (await object.generateShortUrl(link.properties, link.control)).url
}
