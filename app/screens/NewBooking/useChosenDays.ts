/*
 * Reads the chosen days of one listing from the store and hands them out with callbacks that add,
 * edit or remove a day. Adding and editing store a day first and then open the calendar through
 * `openCalendar`, so the caller decides how to navigate. Removal only changes the store.
 */
import { useDispatch } from 'react-redux'
import { addDays, toDate } from 'app/i18n/dates'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  removeDateAndTime,
  setSelectedDay,
} from 'app/records/bookingInProgress/bookingCalendarSlice'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { getTimesWarning } from 'app/records/bookings/getTimesWarning'
import { toChosenHours } from 'app/records/bookings/selectedDate'
import { selectListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import type { BookingCalendarParams, NextRoute } from './newBookingParams'

type Purpose = { extendADay: true } | { editIndex: number; nextRoute?: NextRoute }

/** The chosen days of a booking or an inquiry, and the callbacks that change them. */
export function useChosenDays(
  listingId: string,
  openCalendar: (params: BookingCalendarParams) => void,
) {
  const dispatch = useDispatch()
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const reviewPricingDates = useAppSelector((state) => selectReviewPricingDates(state, listingId))
  const preferredLocale = useUserLocale()
  const calendar = getCalendarParams(listing)

  // Later entries win, so `_id` is the id given to the hook even if the calendar parameters have
  // one.
  const open = (purpose: Purpose) => openCalendar({ ...calendar, _id: listingId, ...purpose })

  function extendADay() {
    const last = reviewPricingDates.at(-1)
    // Preselects the day after the last one in the list: 6 May if that is 5 May. Without days, the
    // calendar opens with nothing preselected here.
    if (last) dispatch(setSelectedDay({ listingId, day: addDays(toDate(last.date), 1) }))
    open({ extendADay: true })
  }

  function editADay(index: number, nextRoute?: NextRoute) {
    // An index past the end gives no day, and a negative one counts from the end.
    const day = reviewPricingDates.at(index)
    if (day) dispatch(setSelectedDay({ listingId, day: day.date }))
    open({ editIndex: index, nextRoute })
  }

  const removeADay = (index: number) => void dispatch(removeDateAndTime({ listingId, index }))

  // The warning below is that of the first day in the list that has one, or undefined if none has.
  const { isFSV, minimum_duration: minimumHours } = calendar
  return {
    extendADay,
    editADay,
    removeADay,
    reviewPricingDates,
    preferredLocale,
    isFSV,
    /** The times of the search are chosen without the calendar, which would name the minimum. */
    warning: reviewPricingDates
      .map((day) => getTimesWarning(false, toChosenHours(day), { isFSV, minimumHours }))
      .find(Boolean),
  }
}
