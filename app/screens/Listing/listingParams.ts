import type { PriceParams } from './priceLineItems'

type ListingPage = {
  _id?: string | null
  /** The screen that the page was opened from. */
  from?: string
  /** The profile from which the page was opened is below it in the stack, not in the Account tab. */
  isAboveProfile?: boolean
  /** The listing's position in the list that it was opened from. */
  rank?: number
  /** The listing that recommended this one, and the position among its similar spaces. */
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
