import { useDispatch } from 'react-redux'
import { addDays, readDate } from 'app/i18n/dates'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectDraftListing } from './bookingDrafts'
import { useAppSelector } from 'app/session/useAppSelector'
import { removeDateAndTime, setSelectedDay } from './bookingCalendarSlice'
import type { BookingCalendarParams, NextRoute } from './newBookingParams'
import { selectInquiryDates, selectReviewPricingDates } from './newBookingSelectors'

type Purpose = { extendADay: true } | { editIndex: number; nextRoute?: NextRoute }

/** The days of a booking or an inquiry, and how the guest changes them. */
export function useChosenDays(openCalendar: (params: BookingCalendarParams) => void) {
  const dispatch = useDispatch()
  const listing = useAppSelector(selectDraftListing)
  const reviewPricingDates = useAppSelector(selectReviewPricingDates)
  const inquiryDates = useAppSelector(selectInquiryDates)
  const preferredLocale = useUserLocale()
  const { _id, parentSpaceId, full_service: service } = listing
  const isFSV = service?.active ?? false
  const minimum = isFSV ? service?.min_booking_duration_hours : listing.minimum_duration

  const open = (purpose: Purpose) =>
    openCalendar({ parentSpaceId, minimum_duration: minimum ?? 0, _id, isFSV, ...purpose })

  function extendADay() {
    const last = reviewPricingDates.at(-1)
    if (last) dispatch(setSelectedDay(addDays(readDate(last.date), 1)))
    open({ extendADay: true })
  }

  function editADay(index: number, nextRoute?: NextRoute) {
    const day = reviewPricingDates.at(index)
    if (day) dispatch(setSelectedDay(day.date))
    open({ editIndex: index, nextRoute })
  }

  function removeADay(index: number) {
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

  return { extendADay, editADay, removeADay, reviewPricingDates, preferredLocale, isFSV }
}
