import type { PriceParams } from './priceLineItems'

type ListingPage = {
  _id?: string | null
  /** The screen that the page was opened from. */
  from?: string
  /** The profile from which the page was opened lies below it, not in the Account tab. */
  isAboveProfile?: boolean
  /** The listing's place in the list that it was picked from. */
  rank?: number
  /** The listing whose similar spaces led here, and the place among them. */
  recommendedFrom?: { id?: string; order?: number }
  /** Comes with a reservation partner's link. */
  rwg_token?: string | null
  /** The board that the page was opened from. */
  externalId?: string
  /** The event that the page was opened from, by its public id. */
  invitationId?: string
  /** The photo to show first. */
  coverImageExternalId?: string | null
}

export type ListingParams = {
  PriceModal: PriceParams
  EventFaqModal: { listingId: string }
  /** Both texts are in the user's language. */
  EventFaqTooltip: { title: string; description: string }
  ListingScreen: ListingPage
  ListingScreenMessages: ListingPage
  ListingImageryScreen: { listingId: string }
}
