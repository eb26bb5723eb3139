import { findContract } from 'app/records/bookings/activeBookingTerms'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { selectCustomOfferQuote } from 'app/screens/CustomOffer/customOfferSelectors'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import {
  selectGuestUpdateReviewDates,
  selectNumOfUpdateGuests,
  selectUpdatedAddons,
} from 'app/screens/UpdateBooking/updateBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** The booking with what the host offers, as far as it is written. */
export function OfferedTerms() {
  const booking = useAppSelector(selectActiveBooking) ?? {}
  const dates = useAppSelector(selectGuestUpdateReviewDates)
  const attendees = useAppSelector(selectNumOfUpdateGuests)
  const addOns = useAppSelector(selectUpdatedAddons)
  const quote = useAppSelector(selectCustomOfferQuote)
  const rental = findContract(quote.children, ContractTypes.SpaceRental)
  return (
    <ActivityDetails
      booking={booking}
      draftedOffer={{
        schedule: convertReviewDatesToSchedule(dates),
        timezone: rental?.meta?.booking?.start?.timezone?.name,
        attendees,
        addOns,
      }}
    />
  )
}
