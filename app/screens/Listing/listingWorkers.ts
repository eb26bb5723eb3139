import { call, put, select } from 'typed-redux-saga'
import { nowIn } from 'app/i18n/dates'
import {
  selectFittedDay,
  selectReviewPricingDates,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { fetchDayTimes } from 'app/records/bookings/fetchDayTimes'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { getNewSelectedTimes } from 'app/records/bookings/reviewDates'
import { toChosenHours, toReviewDates } from 'app/records/bookings/selectedDate'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import type { setRwgToken } from 'app/records/listings/listingsSlice'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import { type checkPrefilledDate, checkPrefilledDateSuccess } from 'app/records/search/searchSlice'
import { updateProfileWithRwgToken } from 'app/screens/Account/profileWorkers'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { generateRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { quietWorker } from 'app/services/state/worker'

/** Saves a reservation partner's token to the profile, or stores it on the phone until that succeeds. */
export const handleRwgToken = quietWorker(
  'handleRwgToken',
  function* ({ payload }: ReturnType<typeof setRwgToken>) {
    const token = generateRwgToken(payload)
    if (yield* select(selectIsAuthorized)) {
      try {
        return yield* call(updateProfileWithRwgToken, token)
      } catch {
        // The failure is reported already.
      }
    }
    yield* call(setRwgTokenToStorage, token)
  },
)

export const checkPrefilledDateWorker = quietWorker(
  'checkPrefilledDate',
  function* ({ payload: { listingId } }: ReturnType<typeof checkPrefilledDate>) {
    const searched = yield* select(selectPrefilledDate)
    const day = yield* select(selectFittedDay, listingId)
    if (!day) return
    const listing = yield* select(selectListing, listingId)
    const { parentSpaceId: spaceId, isFSV, minimum_duration } = getCalendarParams(listing)
    const length = { isFSV, minimumHours: minimum_duration }
    const [year, month, date] = day.date.split('-')
    const { chosenHours, endTimes } = yield* call(
      fetchDayTimes,
      { year, month, day: date, spaceId, listingId },
      {
        ...length,
        suggestedHours: toChosenHours(day),
        now: +nowIn(yield* select(selectListingTimeZone, listingId)),
      },
    )
    // The guest may have searched again or chosen a day meanwhile.
    if (searched !== (yield* select(selectPrefilledDate))) return
    const hasDays = (yield* select(selectReviewPricingDates, listingId)).length > 0
    const hours =
      chosenHours && !hasDays
        ? getNewSelectedTimes(chosenHours.startIndex, chosenHours, endTimes, length)
        : null
    const { isPreselected } = day
    const freeDay = hours && toReviewDates(day.date, { ...hours, isPreselected })
    yield* put(checkPrefilledDateSuccess({ listingId, day: freeDay }))
  },
  (_message, { payload: { listingId } }) => checkPrefilledDateSuccess({ listingId, day: null }),
)
