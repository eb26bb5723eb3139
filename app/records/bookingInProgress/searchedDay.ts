/**
 * How the day of a search gets into a booking. The search may not have found the listing for that day: guests also open one
 * from the page of another, or by a link. The app then asks the server for its free hours.
 *
 * | status   | has the search found the listing? | are the hours free?        | a booking begins with          |
 * | -------- | --------------------------------- | -------------------------- | ------------------------------ |
 * | `found`  | yes                               | yes                        | the searched hours             |
 * | `short`  | yes, for less than its minimum    | the app checks the minimum | the minimum, until it is known |
 * | `asking` | no                                | the app checks them        | nothing yet                    |
 * | `free`   | no                                | yes                        | the searched hours             |
 * | `taken`  | no                                | no                         | nothing                        |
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
 * The searched day with hours that this listing offers: full service always takes as long, and nothing takes less than
 * an hour. Hours that nobody has turned take the minimum, or as much of it as is free, once `endTimes` are known.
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

/** Whether a listing takes more than the searched hours, which nobody has turned. */
function isShort(searched: PrefilledDate, listing: ListingDetails) {
  const { isFSV, minimum_duration: minimumHours } = getCalendarParams(listing)
  const { startTimeIndex: startIndex, endTimeIndex: endIndex, isPreselected = false } = searched
  return isPreselected && isBelowMinimum({ startIndex, endIndex }, { isFSV, minimumHours })
}

/** The searched day with the hours that the listing can have then, whatever its status; null without a search. */
export const selectSearchedDay = createSelector(
  [
    selectPrefilledDate,
    selectListing,
    ({ search }: RootState, listingId: string) => search.freeDays[listingId],
    (_state: RootState, listingId: string) => listingId,
  ],
  (searched, listing, freeDay, listingId): SearchedDay | null => {
    if (!searched) return null
    const day = freeDay ?? fitSearchedDay(searched, listing)
    const isUnknown = freeDay === undefined
    // Not `listing._id`: that is empty until it has loaded, as is this id once the hours have followed the clock.
    if (searched.listingId === listingId) {
      return { day, status: isUnknown && isShort(searched, listing) ? 'short' : 'found' }
    }
    if (isUnknown) return { day, status: 'asking' }
    return { day, status: freeDay ? 'free' : 'taken' }
  },
)

/** The day with which a booking begins; null if there is none, or if it has begun by now. */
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

/** The hours with which a tapped day begins: chosen ones even if they are taken, suggested ones only if they are free. */
export function getFirstHours(date: string, { replaced, searched, days, minimumHours }: Sources) {
  const proposed = replaced ?? searched?.day
  const hours = toChosenHours(proposed)
  // Nobody has chosen the hours that the app has proposed, or those of a search that hasn't found the listing.
  const isChosen = !hours?.isPreselected && (!!replaced || searched?.status === 'found')
  const chosenHours = isChosen ? hours : null
  if (replaced && isChosen) return { chosenHours, suggestedHours: null }
  const suggestedHours = getSuggestedHours(days, date) ?? (isChosen ? null : hours)
  // Where the proposed day has less than the minimum left, the other days may have more.
  const isTooShort =
    suggestedHours?.isPreselected &&
    proposed?.date !== date &&
    isBelowMinimum(suggestedHours, { minimumHours })
  return { chosenHours, suggestedHours: isTooShort ? null : suggestedHours }
}
