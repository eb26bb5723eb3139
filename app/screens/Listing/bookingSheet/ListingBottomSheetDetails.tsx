import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { AttendeesPricingRow } from 'app/records/prices/attendees/AttendeesPricingRow'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { updateAttendees } from 'app/screens/NewBooking/bookingDetailsSlice'
import {
  selectNumOfGuests,
  selectReviewPricingDates,
} from 'app/screens/NewBooking/newBookingSelectors'
import { hasAttendeePricing } from 'app/records/prices/attendeePricing'
import { useAppSelector } from 'app/session/useAppSelector'
import { ListingSheetDateTimeSection } from './ListingSheetDateTimeSection'
import { Pricing } from './Pricing'

/** What the raised sheet shows: when, for how many, and for how much. */
export function ListingBottomSheetDetails({ onStartBooking }: { onStartBooking: () => void }) {
  const dispatch = useDispatch()
  const listing = useAppSelector(selectActiveListing)
  const attendees = useAppSelector(selectNumOfGuests)
  const hasDays = useAppSelector(selectReviewPricingDates).length > 0
  return (
    <>
      <Divider />
      <ListingSheetDateTimeSection onStartBooking={onStartBooking} />
      <Divider variant="extraSmall" />
      {hasAttendeePricing(listing.attendee_pricing) && (
        <AttendeesPricingRow
          listing={listing}
          attendees={attendees}
          updateAttendees={(count) => dispatch(updateAttendees(count))}
        />
      )}
      {hasDays && <Pricing />}
    </>
  )
}
