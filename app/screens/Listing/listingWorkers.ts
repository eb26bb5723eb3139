import { call, put, select } from 'typed-redux-saga'
import { nowIn } from 'app/i18n/dates'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { fitSearchedDay } from 'app/records/bookingInProgress/fitSearchedDay'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { fetchDayTimes } from 'app/records/bookings/fetchDayTimes'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { toChosenHours } from 'app/records/bookings/selectedDate'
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
    if (!searched) return
    const listing = yield* select(selectListing, listingId)
    const { parentSpaceId: spaceId, isFSV, minimum_duration } = getCalendarParams(listing)
    const [year, month, day] = searched.dateString.split('-')
    const { chosenHours, endTimes } = yield* call(
      fetchDayTimes,
      { year, month, day, spaceId, listingId },
      {
        isFSV,
        minimumHours: minimum_duration,
        // Not the minimum that they may take: less of it may be free.
        suggestedHours: toChosenHours(
          fitSearchedDay({ ...searched, isPreselected: false }, listing),
        ),
        now: +nowIn(yield* select(selectListingTimeZone, listingId)),
      },
    )
    // The guest may have searched again or chosen a day meanwhile.
    if (searched !== (yield* select(selectPrefilledDate))) return
    const [proposed, ...others] = yield* select(selectReviewPricingDates, listingId)
    const hasChosen = others.length > 0 || (proposed && !proposed.isPreselected)
    const freeDay = chosenHours && !hasChosen ? fitSearchedDay(searched, listing, endTimes) : null
    yield* put(checkPrefilledDateSuccess({ listingId, day: freeDay }))
    // A found listing has had its day filled in at once, with the whole minimum.
    if (freeDay && proposed && proposed.endTime !== freeDay.endTime) {
      yield* put(submitDateAndTimeForReviewSuccess({ listingId, days: [freeDay] }))
    }
  },
  (_message, { payload: { listingId } }) => checkPrefilledDateSuccess({ listingId, day: null }),
)
