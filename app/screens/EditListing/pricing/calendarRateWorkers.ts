/*
 * Loads, saves and deletes the calendar rates of a listing. Saving turns the form into a request
 * body, updates the rate or adds a new one, then fetches the list again so that the store shows
 * what the server holds. Deleting also fetches the list, and then leaves the editor. A failed save
 * is thrown on to the caller, with a text for the host where the cause is known, while a failed
 * deletion is reported and shown here.
 */
import { call, put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { parseNumber } from 'app/i18n/plainNumber'
import { TimeUtils } from 'app/i18n/timeUtils'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { CurrentRouteKey, GoBack } from 'app/navigation/navigationService'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { selectEditedListing } from 'app/screens/EditListing/editedListingsSlice'
import { showEditListingError } from 'app/screens/EditListing/editListingError'
import type { FormKey } from 'app/services/forms/formTitles'
import { addOnce } from 'app/services/server/addOnce'
import { isNotFound } from 'app/services/server/classifyError'
import { parseErrorBody, parseClientError } from 'app/services/server/parseErrorBody'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import {
  deleteCalendarRateFailure,
  deleteCalendarRateSuccess,
  getCalendarPricesFailure,
  getCalendarPricesRequest,
  getCalendarPricesSuccess,
  selectCalendarRates,
  type deleteCalendarRateRequest,
} from './calendarPricingSlice'
import { ApplyToTimeVariant } from './calendarRate'
import type { CalendarRateForm } from './calendarRateForm'
import { AllDaysOfWeek, getShortDayLabel } from './calendarRateLabels'
import { calendarPricingApi as api, type CalendarRate } from './pricingRequests'

/**
 * The sagas below call this directly after a change, so they wait until the fetch has ended; a
 * dispatched request wouldn't make them wait.
 */
export const requestCalendarPricesWorker = quietWorker(
  'getCalendarPricesRequest',
  function* ({ payload: listingId }: ReturnType<typeof getCalendarPricesRequest>) {
    // Several new rates may be saved at once: a stale response that arrives last would lack the newest one.
    const { data } = yield* inQueue(`calendarRates ${listingId}`, function* () {
      return yield* call(api.getCalendarPricesApi, listingId)
    })
    const { prices, prices_by_group: pricesByGroup } = data
    yield* put(getCalendarPricesSuccess({ listingId, prices, pricesByGroup }))
  },
  (_message, { payload: listingId }) => getCalendarPricesFailure(listingId),
)

const clockOf = (stamp: number) => ({ time: TimeUtils.parseTime(stamp) })

/**
 * The hours depend on the variant: `AllDay` sends no clock, `After` only a start, `CustomTime`
 * both. Spreading `false` adds no key, so times left in the form from another variant aren't sent.
 */
const toBody = (
  { title, hourlyRate, days, variant, after, starts, ends }: CalendarRateForm,
  { latitude, longitude }: Pick<CalendarRate, 'latitude' | 'longitude'>,
): CalendarRate => ({
  name: title,
  dows: days,
  hourly_rate: parseNumber(hourlyRate),
  all_day: variant === ApplyToTimeVariant.AllDay,
  latitude,
  longitude,
  ...(variant === ApplyToTimeVariant.After && { start: clockOf(after) }),
  ...(variant === ApplyToTimeVariant.CustomTime && { start: clockOf(starts), end: clockOf(ends) }),
})

/** For overlapping rates the keys of `error` are the numbers of the days in conflict. */
const rateError = object({ error_type: string(), error: object({}) })

const deletionError = object({ message: string() })

/** Turns the server's error for a rate into one with a message for the host. */
function toUserFacingError(failure: unknown) {
  const texts = 'screens.edit_listing.pricing.calendar_pricing.new_rate'
  const errorBody = parseErrorBody(rateError, failure)
  if (errorBody?.error_type === 'overlapping_prices') {
    const days = Object.keys(errorBody.error ?? {}).sort((a, b) => Number(a) - Number(b))
    // Day numbers start at 1, the list at 0. Keys "7" and "1" become Monday, Sunday after sorting;
    // a key that is no day number finds nothing and is dropped.
    const names = days.flatMap((day) => AllDaysOfWeek[Number(day) - 1] ?? [])
    const conflict = localized(`${texts}.error_message.rates_conflicts`)
    return new UserFacingError(conflict + getShortDayLabel(names))
  }
  if (errorBody?.error_type === 'invalid_start_end') {
    return new UserFacingError(localized(`${texts}.time_error.invalid_time`))
  }
  if (isNotFound(failure)) return new UserFacingError(localized(`${texts}.error_message.gone`))
  return failure
}

/** For comparing: days are sent in the order in which they were selected, and the server may reorder them. */
const inOrder = (days: number[] = []) => [...days].sort()

/**
 * Brings the stored rates into the shape of a request body, plus the ID, so that `addOnce` can set
 * them against the new one. Groups and hours come in separate lists joined by `group_id`; a group
 * without a record has undefined hours.
 */
async function fetchRates(listingId: string) {
  const { prices, prices_by_group } = (await api.getCalendarPricesApi(listingId)).data
  return prices_by_group.map(({ group_id: id, name, hourly_rate, dows }) => {
    const { all_day, start, end } = prices.find(({ group_id }) => group_id === id) ?? {}
    return { id, name, hourly_rate, dows: inOrder(dows), all_day, start, end }
  })
}

/** Updates a rate, or creates one (idempotently, with `addOnce`). */
export function* saveCalendarRate(
  listingId: string,
  form: CalendarRateForm,
  state: RootState,
  _stored: CalendarRateForm | undefined,
  key: FormKey,
) {
  const known = selectEditedListing(state, listingId)
  // The listing is no longer in the store if the host has left it while this save was queued.
  const listing = known._id ? known : yield* call(getListingDataRequest, { listingId })
  const body = toBody(form, listing)
  try {
    if (form.groupId) yield* call(api.updateCalendarRateApi, listingId, form.groupId, body)
    else {
      // An empty list is passed on as undefined: `selectCalendarRates` also returns one for a
      // listing whose rates were never loaded, so it doesn't prove that there are none.
      const { pricesByGroup: rates } = selectCalendarRates(state, listingId)
      yield* call(() =>
        addOnce(
          key,
          { ...body, dows: inOrder(body.dows) },
          {
            // The body goes out with the days as selected; only the copy for comparing is sorted.
            send: () => api.addCalendarRateApi(listingId, body),
            fetchExisting: () => fetchRates(listingId),
            change: ({ id }) => api.updateCalendarRateApi(listingId, id, body),
            existingIds: rates.length ? rates.map(({ group_id }) => group_id) : undefined,
          },
        ),
      )
    }
  } catch (error) {
    // The list may lack the conflicting rate, if another device has added it.
    yield* put(getCalendarPricesRequest(listingId))
    throw toUserFacingError(error)
  }
  // This stands outside the `try` because the rate is saved by now, and trouble with the list is
  // no error of the rate.
  yield* call(requestCalendarPricesWorker, getCalendarPricesRequest(listingId))
}

export function* deleteCalendarRateWorker({
  payload,
}: ReturnType<typeof deleteCalendarRateRequest>) {
  const { listingId, groupId } = payload
  // Taken before the first request, to tell later whether the host is still on the same screen.
  const editorKey = CurrentRouteKey()
  try {
    yield* call(api.deleteCalendarRateApi, groupId)
    yield* call(requestCalendarPricesWorker, getCalendarPricesRequest(listingId))
    // Comes after the fetch: if that failed, the old list is still in the store, and this removes
    // the deleted group from it.
    yield* put(deleteCalendarRateSuccess(payload))
    // The host may have left the editor already, and opened another screen.
    if (CurrentRouteKey() === editorKey) yield* call(GoBack)
  } catch (error) {
    // If the server's answer has a message, that is reported in place of the original error.
    const reason = parseClientError(deletionError, error)?.message
    const message = reportFailure(
      'deleteCalendarRate',
      reason ? new UserFacingError(reason) : error,
    )
    // Ends `isLoading`, which would otherwise stay set after the failed deletion.
    yield* put(deleteCalendarRateFailure(listingId))
    showEditListingError(message)
  }
}
