import { CuratedListingDataForBooking } from 'app/analytics/curatedListingData'
import { send } from 'app/analytics/send'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { BookingInformation } from 'app/records/prices/bookingInformation'

type StoredRequest = {
  bookingData: BookingInformation
  /** "card", or the name of a wallet. */
  paymentMethod: string
  splitPaymentCheckout: boolean
  guestSsoId: string
  listing: ListingDetails
  alcoholConsumed: boolean
  activity: string
  numberOfGuests: number
}

/** The marketplace keeps a fifth where the server names no revenue. */
const SHARE = 0.2

export function TrackBookingRequest({ bookingData, listing, ...request }: StoredRequest) {
  const { master, children } = bookingData
  const booking = children?.[0]?.meta?.booking
  const id = master?.control_id ?? ''
  send('booking requested (iOS)', {
    transaction_id: id,
    booking_id: id,
    total: master?.calculations?.revenue ?? (booking?.subtotal_amount ?? 0) * SHARE,
    alcohol_consumed: request.alcoholConsumed,
    tags_activity: request.activity,
    number_guests: request.numberOfGuests,
    guest_processing_amount: booking?.guest_payment_processing_fee ?? null,
    guest_payment_processing_fee_percent: booking?.guest_payment_processing_fee_multiplier ?? null,
    paymentMethod: request.paymentMethod,
    split_payment_checkout: request.splitPaymentCheckout,
    user_ssoid: request.guestSsoId,
    ...CuratedListingDataForBooking(listing),
  })
}
