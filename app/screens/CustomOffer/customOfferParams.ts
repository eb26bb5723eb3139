import type { AddOnModel } from 'app/services/listings/addOnsConverter'

export type CustomOfferParams = {
  /** The steps work on the open booking, and read none of these. */
  CustomOfferStack: { bookingId: string; isGuest: boolean; inviteToBook?: boolean }
  CustomOfferBooking: { isGuest?: boolean } | undefined
  CustomOfferAddons: undefined
  /** Without one a new add-on is written. */
  CreateAddon: { item?: AddOnModel } | undefined
  CustomOfferCheckout: undefined
}
