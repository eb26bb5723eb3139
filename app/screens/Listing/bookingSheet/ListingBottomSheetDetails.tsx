/*
 * Stacks the date section, an optional attendee row and the price for one listing. The days and
 * the number of guests come from the store by listing id, and a changed number goes back as a
 * dispatched action, so the component holds no state of its own. Choosing a first day is left to
 * the parent's callback.
 */
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { updateAttendees } from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  selectNumOfGuests,
  selectReviewPricingDates,
} from 'app/records/bookingInProgress/newBookingSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { hasAttendeePricing } from 'app/records/prices/attendeePricing'
import { AttendeesPricingRow } from 'app/records/prices/attendees/AttendeesPricingRow'
import { useAppSelector } from 'app/session/useAppSelector'
import { ListingSheetDateTimeSection } from './ListingSheetDateTimeSection'
import { Pricing } from './Pricing'

type Props = { listing: ListingDetails; onStartBooking: () => void }

/** The content of the expanded sheet: the days, the number of guests and the price. */
export function ListingBottomSheetDetails({ listing, onStartBooking }: Props) {
  const dispatch = useDispatch()
  const listingId = listing._id
  const attendees = useAppSelector((state) => selectNumOfGuests(state, listingId))
  // The price is mounted only while at least one day is selected. Removing the last day therefore
  // unmounts it, together with its hooks and its focus effect.
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  return (
    <>
      <Divider />
      <ListingSheetDateTimeSection listingId={listingId} onStartBooking={onStartBooking} />
      <Divider variant="extraSmall" />
      {hasAttendeePricing(listing.attendee_pricing) && (
        <AttendeesPricingRow
          listing={listing}
          attendees={attendees}
          updateAttendees={(guests) => dispatch(updateAttendees({ listingId, guests }))}
        />
      )}
      {hasDays && <Pricing listingId={listingId} />}
    </>
  )
}
