import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  MessageInquiryDetailsScreenEvent,
  OpenBookingAvailabilityAction,
} from 'app/analytics/listingEvents'
import { Navigate } from 'app/navigation/navigationService'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  preselectAlcohol,
  getInquiryPricing,
  setAlcoholConsumed,
  prefillActivity,
  updateFlexible,
  updateNumOfGuests,
  selectInquiry,
} from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey } from 'app/records/bookingInProgress/messageForms'
import { selectProposedDay } from 'app/records/bookingInProgress/searchedDay'
import { useHasStartPassed } from 'app/records/bookingInProgress/useHasStartPassed'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { getChosenAttendees, hasAttendeePricing } from 'app/records/prices/attendeePricing'
import { NO_ATTENDEE_LIMIT, type SearchFilter } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectFilterKeyword,
  selectIsFound,
} from 'app/records/search/searchSelectors'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import type { NextRoute } from 'app/screens/NewBooking/newBookingParams'
import { useChosenDays } from 'app/screens/NewBooking/useChosenDays'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { useInquirySentFollowUp } from './useInquirySentFollowUp'

/**
 * After the calendar, a guest who has filled in nothing yet goes through the pickers. The one for the activity is
 * skipped if the search has already set an activity: it would list only that one.
 */
const getPickerRoute = (listingId: string, activity: string): NextRoute => [
  'InquiryAttendeeSelector',
  { listingId, nextRoute: activity ? 'MessageHostScreen' : 'InquiryActivitySelector' },
]

/**
 * The searched number. The guest has to say it after "Over 100", for a range of several price tiers, and in a space for
 * fewer people.
 */
function getSearchedAttendees(
  { attendeesLow, attendeesHigh: most }: SearchFilter,
  listing: ListingDetails,
) {
  const { attendee_pricing: pricing, number_guests } = listing
  if (most === NO_ATTENDEE_LIMIT || (number_guests && most > number_guests)) return 0
  const [first, last] = [attendeesLow, most].map((count) => getChosenAttendees(pricing, count))
  return hasAttendeePricing(pricing) && first !== last ? 0 : most
}

/** The state of an inquiry's first step: dates, number of guests, activity. */
export function useInquiryDateSelectionState() {
  const dispatch = useDispatch()
  const { listingId } = useRoute<RouteProp<MessagesParams, 'MessageHostScreen'>>().params
  const listing = useBookingStep(listingId)
  const { ownerId, parentSpaceId } = listing
  const inquiry = useAppSelector((state) => selectInquiry(state, listingId))
  const { numOfGuests, activity, isFlexible, alcoholConsumed } = inquiry
  const proposedDay = useAppSelector((state) => selectProposedDay(state, listingId))
  // Whatever was searched for last may be nothing for a listing that was opened in another way.
  const prefilledActivity = useAppSelector((state) =>
    selectIsFound(state, listingId) ? selectFilterKeyword(state) : '',
  )
  const prefilledAttendees = getSearchedAttendees(useAppSelector(filterSelector), listing)
  const days = useChosenDays(listingId, (params) =>
    Navigate('InquiryBookingCalendarScreen', params),
  )
  const { reviewPricingDates, isFSV } = days

  // The day may arrive later than the activity. The guest may have chosen another one, here or for a booking.
  const prefill = useEffectEvent(() => {
    if (proposedDay && !reviewPricingDates.length) {
      dispatch(submitDateAndTimeForReviewSuccess({ listingId, days: [proposedDay] }))
    }
    if (prefilledActivity) dispatch(prefillActivity({ listingId, activity: prefilledActivity }))
  })
  const isFocused = useIsFocused()
  useEffect(() => {
    // Not while the guest is choosing a day in the calendar above.
    if (isFocused) prefill()
  }, [isFocused, proposedDay, prefilledActivity])

  useLayoutEffect(() => {
    if (isFSV) dispatch(preselectAlcohol({ listingId }))
  }, [dispatch, listingId, isFSV])

  // The next step shows the fields. Mounted here, too, the form keeps its values when the guest goes back.
  useForm(getInquiryKey(listingId), {}, { isKeptUnsaved: true, onSubmitError: null })
  useInquirySentFollowUp()
  const hasStartPassed = useHasStartPassed(listingId)
  const canFetchPrice = isFocused && reviewPricingDates.length > 0 && !hasStartPassed
  useEffect(() => {
    if (canFetchPrice) dispatch(getInquiryPricing({ listingId }))
  }, [dispatch, canFetchPrice, listingId, reviewPricingDates, numOfGuests])

  const hasAllTimes = reviewPricingDates.every(
    ({ date, startTime, endTime }) => date && startTime && endTime,
  )

  return {
    ...days,
    listing,
    numOfGuests,
    activity,
    isFlexible,
    alcoholConsumed,
    prefilledAttendees,
    hasStartPassed,
    isContinueButtonDisabled:
      !reviewPricingDates.length || hasStartPassed || !hasAllTimes || !numOfGuests || !activity,
    extendADay() {
      days.extendADay()
      void OpenBookingAvailabilityAction(listingId, ownerId, parentSpaceId)
    },
    editADay: (index: number) =>
      days.editADay(
        index,
        !reviewPricingDates.length && !numOfGuests
          ? getPickerRoute(listingId, activity)
          : undefined,
      ),
    toggleFlexible: () => void dispatch(updateFlexible({ listingId, isFlexible: !isFlexible })),
    updateAttendees: (guests: number) => void dispatch(updateNumOfGuests({ listingId, guests })),
    updateAlcohol: (isConsumed: boolean) =>
      void dispatch(setAlcoholConsumed({ listingId, isConsumed })),
    onPressContinue() {
      Navigate('MessageHostSubmissionScreen', { listingId })
      MessageInquiryDetailsScreenEvent()
    },
  }
}
