/*
 * Combines the booking with the pending days, guests and add-ons and passes both to
 * ActivityDetails. It takes no props and reads everything by the booking id of the shared offer.
 */
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import { useBookingChange } from 'app/screens/UpdateBooking/useBookingChange'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'

/** The details of the booking with the host's changes so far. */
export function OfferedTerms() {
  const { bookingId, booking } = useCustomOfferQuote()
  const { reviewDates, numOfGuests, selectedAddons } = useBookingChange(bookingId)
  const { customOfferQuote } = useCustomOffer(bookingId)
  // The time zone comes from the rental contract in the quote. Until there is one, the optional
  // chain gives undefined, while the other drafted values are still passed.
  const rental = findContract(customOfferQuote.children, ContractTypes.SpaceRental)
  return (
    <ActivityDetails
      booking={booking}
      draftedOffer={{
        schedule: convertReviewDatesToSchedule(reviewDates),
        timezone: rental?.meta?.booking?.start?.timezone?.name,
        attendees: numOfGuests,
        addOns: selectedAddons,
      }}
    />
  )
}
