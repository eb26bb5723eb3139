import { StackActions } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import {
  PricingCalcEditDayAnalytics,
  PricingCalcExtendDayAnalytics,
} from 'app/analytics/bookingEvents'
import { addDays, readDate } from 'app/i18n/dates'
import { Dispatch } from 'app/navigation/navigationService'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { removeDateAndTime, setSelectedDay } from './bookingCalendarSlice'
import type { BookingCalendarParams } from './newBookingParams'
import { selectInquiryDates, selectReviewPricingDates } from './newBookingSelectors'

/** The chosen days of the booking in progress, and how the guest changes them. */
export function useCreateBookingDateSection() {
  const dispatch = useDispatch()
  const listing = useAppSelector(selectActiveListing)
  const reviewPricingDates = useAppSelector(selectReviewPricingDates)
  const inquiryDates = useAppSelector(selectInquiryDates)
  const preferredLocale = useUserLocale()
  const { _id, parentSpaceId, full_service: service } = listing
  const isFSV = service?.active ?? false
  const minimum = isFSV ? service?.min_booking_duration_hours : listing.minimum_duration

  function openCalendar(purpose: { extendADay: true } | { editIndex: number }) {
    const params: BookingCalendarParams = {
      parentSpaceId,
      minimum_duration: minimum ?? 0,
      _id,
      isFSV,
      ...purpose,
    }
    // A second calendar, which leads back to here: the first one lies below the booking's other steps.
    Dispatch(StackActions.push('BookingCalendarScreen', params))
  }

  function onPressExtendADay() {
    PricingCalcExtendDayAnalytics(_id || null)
    const last = reviewPricingDates.at(-1)
    if (last) dispatch(setSelectedDay(addDays(readDate(last.date), 1)))
    openCalendar({ extendADay: true })
  }

  function onPressEditADay(index: number) {
    PricingCalcEditDayAnalytics()
    const day = reviewPricingDates.at(index)
    if (day) dispatch(setSelectedDay(day.date))
    openCalendar({ editIndex: index })
  }

  function onPressRemoveADay(index: number) {
    if (!reviewPricingDates[index]) return
    const isOther = (_day: unknown, place: number) => place !== index
    dispatch(
      removeDateAndTime({
        reviewPricingDates: reviewPricingDates.filter(isOther),
        inquiryDates: inquiryDates.filter(isOther),
        index,
      }),
    )
  }

  return {
    onPressExtendADay,
    onPressEditADay,
    onPressRemoveADay,
    reviewPricingDates,
    preferredLocale,
    isFSV,
  }
}
