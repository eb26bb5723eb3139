/*
 * Reads the booking in progress of one listing from the Redux store and turns it into what a
 * details form needs: current values, callbacks that change them, and flags for answers that are
 * missing or invalid. The two hooks share no local state. Both select the planning and the guest
 * count by listing id, so a change dispatched through a callback reaches the form and its
 * validation by way of the store.
 */
import { useDispatch } from 'react-redux'
import {
  toggleSetUpTime,
  updateAlcoholConsumption,
  updateAttendees,
} from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  selectAlcoholConsumed,
  selectBookingSetUpTime,
  selectIsAgeVerified,
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectReviewPricingLoading,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectEnvBookingActivities } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** The details of the event, the callbacks that change them, and what the listing requires. */
export function useBookingDetails(listingId: string, listing: ListingDetails) {
  const dispatch = useDispatch()
  const alcoholConsumed = useAppSelector((state) => selectAlcoholConsumed(state, listingId))
  const isAgeVerified = useAppSelector((state) => selectIsAgeVerified(state, listingId))
  const isLoading = useAppSelector((state) => selectReviewPricingLoading(state, listingId))
  // The defaults cover a listing whose full_service is null or undefined, and a field that is
  // undefined. A field that is null keeps its null.
  const { active: isFSV = false, is_drinking_age_restricted: isDrinkingAgeRestricted = false } =
    listing.full_service ?? {}
  // Two conditions have to meet. Without an active full service the answer is false even if
  // alcohol is served; with it, a drinking-age restriction is enough although alcoholConsumed is
  // false.
  const isAgeVerifiedRequired = isFSV && (isDrinkingAgeRestricted || alcoholConsumed)
  // Several selector hooks run inside this object literal, so no early return or condition may
  // come before it: React needs the same hooks in the same order on each render.
  return {
    planning: useAppSelector((state) => selectPlanning(state, listingId)),
    numberOfPeople: useAppSelector((state) => selectNumOfGuests(state, listingId)),
    alcoholConsumed,
    setUpTimeEnabled: useAppSelector((state) => selectBookingSetUpTime(state, listingId)),
    spaceRental: useAppSelector((state) => selectSpaceRentalBooking(state, listingId)),
    isLoading,
    isDrinkingAgeRestricted,
    isAgeVerifiedRequired,
    lacksAgeVerification: isAgeVerifiedRequired && !isAgeVerified,
    // Number('') is 0, so clearing the field stores 0 guests, which the validator below reports as
    // an error.
    setNumberOfPeople: (count: number | '') =>
      void dispatch(updateAttendees({ listingId, guests: Number(count) })),
    updateAlcohol: (isConsumed: boolean) =>
      void dispatch(updateAlcoholConsumption({ listingId, isConsumed })),
    updateSetUpTime: () => void dispatch(toggleSetUpTime({ listingId })),
  }
}

/** The validation errors of the details, which prevent the next step. */
export function useBookingDetailsValidator(listingId: string) {
  const planned = useAppSelector((state) => selectPlanning(state, listingId))
  const guests = useAppSelector((state) => selectNumOfGuests(state, listingId))
  const activities = useAppSelector(selectEnvBookingActivities)
  // Upper and lower case are ignored but the whole text has to agree: "wedding" matches "Wedding",
  // while "wed" does not.
  const isListed = activities.some(
    ({ dropdown }) => dropdown.toLowerCase() === planned.toLowerCase(),
  )
  const planning = planned === ''
  // The negated comparison also catches NaN, because NaN > 0 is false. So 0 and NaN are errors,
  // and 1 is the lowest whole number that passes.
  const numberOfPeople = !(guests > 0)
  /** Despite its name, true if the activity is not in the list. */
  const isMatched = !planning && !isListed
  return {
    planning,
    numberOfPeople,
    isMatched,
    hasErrors: planning || numberOfPeople || isMatched,
  }
}
