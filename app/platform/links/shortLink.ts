/**
 * Types that the native and web variants of the short links share: what arrives with a link, and
 * what creating one takes.
 */
export type ShortLinkEvent = { error?: string | null; params?: Record<string, unknown> | null }

export type ShortLink = {
  canonicalIdentifier: string
  content: {
    title: string
    contentDescription: string
    contentImageUrl: string
    canonicalUrl: string
  }
  properties: {
    feature: string
    channel: string
    campaign: string
    tags: string[]
    stage?: string
  }
  control: { $desktop_url: string; $ios_url?: string }
}
