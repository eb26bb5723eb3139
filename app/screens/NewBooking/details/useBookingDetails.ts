import { useDispatch } from 'react-redux'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  toggleSetUpTime,
  updateAlcoholConsumption,
  updateAttendees,
} from 'app/screens/NewBooking/bookingDetailsSlice'
import {
  selectAlcoholConsumed,
  selectBookingSetUpTime,
  selectIsAgeVerified,
  selectNumOfGuests,
  selectPlanning,
} from 'app/screens/NewBooking/newBookingSelectors'
import {
  selectReviewPricingLoading,
  selectSpaceRentalBooking,
} from 'app/screens/NewBooking/quoteSelectors'
import { selectEnvBookingActivities } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** What the guest tells about the event, and what the listing asks for. */
export function useBookingDetails(listing: ListingDetails) {
  const dispatch = useDispatch()
  const alcoholConsumed = useAppSelector(selectAlcoholConsumed)
  const isAgeVerified = useAppSelector(selectIsAgeVerified)
  const isLoading = useAppSelector(selectReviewPricingLoading)
  const { active: isFSV = false, is_drinking_age_restricted: isDrinkingAgeRestricted = false } =
    listing.full_service ?? {}
  const isAgeVerifiedRequired = isFSV && (isDrinkingAgeRestricted || alcoholConsumed)
  return {
    planning: useAppSelector(selectPlanning),
    numberOfPeople: useAppSelector(selectNumOfGuests),
    alcoholConsumed,
    setUpTimeEnabled: useAppSelector(selectBookingSetUpTime),
    spaceRental: useAppSelector(selectSpaceRentalBooking),
    isLoading,
    isDrinkingAgeRestricted,
    isAgeVerifiedRequired,
    lacksAgeVerification: isAgeVerifiedRequired && !isAgeVerified,
    setNumberOfPeople: (count: number | '') => void dispatch(updateAttendees(count)),
    updateAlcohol: (value: boolean) => void dispatch(updateAlcoholConsumption(value)),
    updateSetUpTime: () => void dispatch(toggleSetUpTime()),
  }
}

/** What keeps the guest from going on. */
export function useBookingDetailsValidator() {
  const planned = useAppSelector(selectPlanning)
  const guests = useAppSelector(selectNumOfGuests)
  const activities = useAppSelector(selectEnvBookingActivities)
  const isListed = activities.some(
    ({ dropdown }) => dropdown.toLowerCase() === planned.toLowerCase(),
  )
  const planning = planned === ''
  const numberOfPeople = !(guests > 0)
  /** The activity is on no list, although the name tells otherwise. */
  const isMatched = !planning && !isListed
  return {
    planning,
    numberOfPeople,
    isMatched,
    hasErrors: planning || numberOfPeople || isMatched,
  }
}
