import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  MessageInquiryDetailsScreenEvent,
  OpenBookingAvailabilityAction,
} from 'app/analytics/listingEvents'
import { Navigate } from 'app/navigation/navigationService'
import { getBookingCalendarPayloadFromPrefilledDate } from 'app/screens/Listing/useDatedSearchTotalPricing'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useOwnListing } from 'app/screens/Listing/useOwnListing'
import {
  getInquiryPricing,
  setAlcoholConsumed,
  updateActivity,
  updateFlexible,
  updateNumOfGuests,
} from 'app/screens/NewBooking/inquirySlice'
import { selectInquiryState } from 'app/screens/Messages/messagesSelectors'
import { submitDateAndTimeForReviewSuccess } from 'app/screens/NewBooking/bookingCalendarSlice'
import type { NextRoute } from 'app/screens/NewBooking/newBookingParams'
import { selectPrefilledDate } from 'app/screens/NewBooking/newBookingSelectors'
import { useChosenDays } from 'app/screens/NewBooking/useChosenDays'
import { filterSelector, selectFilterKeyword } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useInquirySentFollowUp } from './useInquirySentFollowUp'

/**
 * Leads a guest who has answered nothing yet from the calendar through the pickers. The one of the
 * activity would have nothing to offer beside the activity that they searched for.
 */
const getWayThroughPickers = (activity: string): NextRoute => [
  'InquiryAttendeeSelector',
  { nextRoute: activity ? 'MessageHostScreen' : 'InquiryActivitySelector' },
]

/** What the host has to know to answer: when, for how many, and what for. */
export function useInquiryDateSelectionState() {
  const dispatch = useDispatch()
  const { _id, ownerId, parentSpaceId } = useAppSelector(selectActiveListing)
  const inquiry = useAppSelector(selectInquiryState)
  const { numOfGuests, activity, isFlexible, alcoholConsumed } = inquiry
  const prefilledDates = useAppSelector(selectPrefilledDate)
  const prefilledActivity = useAppSelector(selectFilterKeyword)
  const { attendeesHigh: prefilledAttendees } = useAppSelector(filterSelector)
  const days = useChosenDays((params) => Navigate('InquiryBookingCalendarScreen', params))
  const { reviewPricingDates, isFSV } = days

  const prefill = useEffectEvent(() => {
    if (prefilledDates) {
      const booking = getBookingCalendarPayloadFromPrefilledDate(prefilledDates)
      dispatch(submitDateAndTimeForReviewSuccess(booking))
    }
    if (prefilledActivity) dispatch(updateActivity(prefilledActivity))
  })
  useEffect(() => prefill(), [prefilledDates, prefilledActivity])

  // What is served comes with the space until the guest says otherwise.
  useLayoutEffect(() => {
    if (isFSV) dispatch(setAlcoholConsumed(true))
  }, [dispatch, isFSV])

  useOwnListing()
  useInquirySentFollowUp()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused && reviewPricingDates.length) dispatch(getInquiryPricing())
  }, [dispatch, isFocused, _id, reviewPricingDates, numOfGuests])

  const hasAllTimes = reviewPricingDates.every(
    ({ date, startTime, endTime }) => date && startTime && endTime,
  )

  return {
    ...days,
    numOfGuests,
    activity,
    isFlexible,
    alcoholConsumed,
    prefilledAttendees,
    isContinueButtonDisabled:
      !reviewPricingDates.length || !hasAllTimes || !numOfGuests || !activity,
    extendADay() {
      days.extendADay()
      void OpenBookingAvailabilityAction(_id, ownerId, parentSpaceId)
    },
    editADay: (index: number) =>
      days.editADay(
        index,
        !reviewPricingDates.length && numOfGuests === 1
          ? getWayThroughPickers(activity)
          : undefined,
      ),
    toggleFlexible: () => void dispatch(updateFlexible(!isFlexible)),
    updateAttendees: (count: number) => void dispatch(updateNumOfGuests(count)),
    updateAlcohol: (isConsumed: boolean) => void dispatch(setAlcoholConsumed(isConsumed)),
    onPressContinue() {
      Navigate('MessageHostSubmissionScreen')
      MessageInquiryDetailsScreenEvent()
    },
  }
}
