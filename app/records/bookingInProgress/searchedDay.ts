/**
 * The hours with which a booking begins after a search, until the guest chooses a day. The search may not have found the
 * listing for them: it was opened by a link or from another listing's page, or the start of preselected hours had
 * passed, and they have moved on. The app then asks the server whether they are free.
 *
 * | status   | has the search found the listing? | are the hours free?   | a booking begins with         |
 * | -------- | --------------------------------- | --------------------- | ----------------------------- |
 * | `found`  | yes                               | yes, when it searched | the searched hours            |
 * | `short`  | yes, for less than its minimum    | the app asks how many | its minimum, until the answer |
 * | `asking` | no                                | the app asks          | nothing yet                   |
 * | `free`   | no                                | yes                   | the searched hours            |
 * | `taken`  | no                                | no                    | nothing                       |
 *
 * Only preselected hours, which the guest hasn't changed, are `short`: they become the listing's minimum. The answer
 * cuts that to what is free, and makes it `found`. A listing that was found stays `found`, even if the server then says
 * that the hours are taken.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { haveAnyTimesExpired, type ReviewDates } from 'app/i18n/timeUtils'
import { getFittingStart } from 'app/records/bookings/fixedLength'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import {
  getNewSelectedTimes,
  getSuggestedHours,
  isBelowMinimum,
} from 'app/records/bookings/reviewDates'
import { toChosenHours, toReviewDates } from 'app/records/bookings/selectedDate'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import type { PrefilledDate } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'

type SearchedDay = { status: 'found' | 'short' | 'asking' | 'free' | 'taken'; day: ReviewDates }

/**
 * The searched day with hours that this listing offers: full service always takes its own length, and nothing takes
 * less than an hour. Preselected hours take the minimum or, if `endTimes` are given, as much of it as is free.
 */
export function fitSearchedDay(
  searched: PrefilledDate,
  listing: ListingDetails,
  endTimes: PickerTime[] = [],
): ReviewDates {
  const { isFSV, minimum_duration: minimumHours } = getCalendarParams(listing)
  const { startTimeIndex, endTimeIndex: endIndex, isPreselected } = searched
  const startIndex = isFSV ? getFittingStart(startTimeIndex, minimumHours) : startTimeIndex
  const hours = getNewSelectedTimes(startIndex, { startIndex, endIndex, isPreselected }, endTimes, {
    isFSV,
    minimumHours,
  })
  return toReviewDates(searched.dateString, { ...hours, isPreselected })
}

/** Whether a listing takes more than the searched hours, which are preselected. */
function isShort(searched: PrefilledDate, listing: ListingDetails) {
  const { isFSV, minimum_duration: minimumHours } = getCalendarParams(listing)
  const { startTimeIndex: startIndex, endTimeIndex: endIndex, isPreselected = false } = searched
  return isPreselected && isBelowMinimum({ startIndex, endIndex }, { isFSV, minimumHours })
}

/**
 * The searched day, fitted to the listing; null without a search. Not for filling in, as it may be taken: its hours are
 * then suggested for other days.
 */
export const selectSearchedDay = createSelector(
  [
    selectPrefilledDate,
    selectListing,
    // Undefined until the server has answered, null if the hours are taken.
    ({ search }: RootState, listingId: string) => search.freeDays[listingId],
    (_state: RootState, listingId: string) => listingId,
  ],
  (searched, listing, freeDay, listingId): SearchedDay | null => {
    if (!searched) return null
    const day = freeDay ?? fitSearchedDay(searched, listing)
    const isUnknown = freeDay === undefined
    // Not `listing._id`: until the listing has loaded, that is '', as is the searched id once the hours have moved on.
    if (searched.listingId === listingId) {
      return { day, status: isUnknown && isShort(searched, listing) ? 'short' : 'found' }
    }
    if (isUnknown) return { day, status: 'asking' }
    return { day, status: freeDay ? 'free' : 'taken' }
  },
)

/** The day to fill in; null while `asking`, if `taken`, or if its start has passed. Not memoized: time passes. */
export function selectProposedDay(state: RootState, listingId: string) {
  const { status, day } = selectSearchedDay(state, listingId) ?? {}
  if (!day || status === 'asking' || status === 'taken') return null
  const timeZone = selectListingTimeZone(state, listingId)
  return haveAnyTimesExpired([day], 'reviewDates', timeZone) ? null : day
}

type Sources = {
  /** The day that the tapped one replaces. */
  replaced?: ReviewDates
  searched: SearchedDay | null
  /** The chosen days. */
  days: ReviewDates[]
  minimumHours: number
}

/**
 * The hours of a day that is tapped in the calendar. Suggested ones are tried first, and count only if they are free.
 * Chosen ones stay even if they are taken.
 */
export function getFirstHours(date: string, { replaced, searched, days, minimumHours }: Sources) {
  const source = replaced ?? searched?.day
  const hours = toChosenHours(source)
  // Preselected hours, and those for which the search hasn't found this listing, are only suggested.
  const isChosen = !hours?.isPreselected && (!!replaced || searched?.status === 'found')
  const chosenHours = isChosen ? hours : null
  if (replaced && isChosen) return { chosenHours, suggestedHours: null }
  const suggestedHours = getSuggestedHours(days, date) ?? (isChosen ? null : hours)
  // If less than the minimum was free on the day they come from, another day may have more.
  const isTooShort =
    suggestedHours?.isPreselected &&
    source?.date !== date &&
    isBelowMinimum(suggestedHours, { minimumHours })
  return { chosenHours, suggestedHours: isTooShort ? null : suggestedHours }
}
