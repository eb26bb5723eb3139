import type { AddOnModel } from 'app/services/listings/addOnsConverter'

export type CustomOfferParams = {
  /** Only `bookingId` is used: the booking's state decides between a change and an invitation to book. */
  CustomOfferStack: { bookingId: string; isGuest: boolean; inviteToBook?: boolean }
  /** The host withdraws a change of the booking (`isUpdate`) or an invitation to book. */
  WithdrawOffer: { bookingId: string; isUpdate: boolean }
  CustomOfferBooking: { isGuest?: boolean } | undefined
  CustomOfferAddons: undefined
  /** The add-on to edit; missing for a new one. */
  CreateAddon: { item?: AddOnModel } | undefined
  CustomOfferCheckout: undefined
}
