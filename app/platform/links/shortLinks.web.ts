/*
 * In browsers no short link arrives, metadata is dropped, and links keep their full URL.
 */
import type { ShortLink, ShortLinkEvent } from './shortLink'

export const onShortLink = (_listener: (event: ShortLinkEvent) => void) => () => {}

export function setShortLinkMetadata(_key: string, _value: string) {}

export const createShortLink = async (link: ShortLink) => link.content.canonicalUrl
