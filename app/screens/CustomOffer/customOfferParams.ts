import type { AddOnModel } from 'app/services/listings/addOnsConverter'

export type CustomOfferParams = {
  /** Only the booking is read: its state tells whether the offer changes it or invites to one. */
  CustomOfferStack: { bookingId: string; isGuest: boolean; inviteToBook?: boolean }
  /** The host takes back a change of the booking, or else an invitation to book. */
  WithdrawOffer: { bookingId: string; isUpdate: boolean }
  CustomOfferBooking: { isGuest?: boolean } | undefined
  CustomOfferAddons: undefined
  /** Without one a new add-on is written. */
  CreateAddon: { item?: AddOnModel } | undefined
  CustomOfferCheckout: undefined
}
