import axios from 'axios'
import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { readNumber } from 'app/i18n/plainNumber'
import { CurrentRoute, GoBack } from 'app/navigation/navigationService'
import { clearEditListingFields } from 'app/screens/EditListing/editListingActions'
import { describeFailure, showEditListingError } from 'app/screens/EditListing/editListingError'
import { refuseIf } from 'app/screens/EditListing/saveField'
import { selectActiveListing, selectActiveListingId } from 'app/records/listings/listingSelectors'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import {
  clearCalendarPricingFields,
  deleteCalendarRateFailure,
  deleteCalendarRateSuccess,
  getCalendarPricesFailure,
  getCalendarPricesRequest,
  getCalendarPricesSuccess,
  type deleteCalendarRateRequest,
} from './calendarPricingSlice'
import { ApplyToTimeVariant } from './calendarRate'
import { AllDaysOfWeek, getShortDayLabel } from './calendarRateLabels'
import { calendarPricingApi as api, type CalendarRate } from './pricingRequests'
import { selectEditListingCalendarPricing } from './pricingSelectors'

const texts = 'pricing.calendar_pricing.new_rate'

export const requestCalendarPricesWorker = worker(
  'getCalendarPricesRequest',
  function* () {
    const listingId = yield* select(selectActiveListingId)
    const { answer } = yield* race({
      answer: call(api.getCalendarPricesApi, listingId, Date.now()),
      // The next listing must not show these rates.
      left: take(clearEditListingFields),
    })
    if (!answer) return
    const { prices, prices_by_group: pricesByGroup } = answer.data
    yield* put(getCalendarPricesSuccess({ prices, pricesByGroup }))
  },
  getCalendarPricesFailure,
)

const clockOf = (stamp: number) => {
  const time = new Date(stamp)
  return { time: { h: time.getHours(), m: time.getMinutes() } }
}

function getBody(state: RootState): CalendarRate {
  const { latitude, longitude } = selectActiveListing(state)
  const { title, hourlyRate, applyToDays, applyToTime } = selectEditListingCalendarPricing(state)
  const { variant, after, custom } = applyToTime
  refuseIf(!title.isValid, `${texts}.input_error.title`)
  refuseIf(!hourlyRate.isValid, `${texts}.input_error.hourly_rate`)
  refuseIf(!applyToDays.length, `${texts}.error_message.select_day`)
  refuseIf(
    variant === ApplyToTimeVariant.CustomTime && !custom.isEndValid,
    `${texts}.error_message.end_after_start`,
  )
  return {
    name: title.value,
    dows: applyToDays,
    hourly_rate: readNumber(hourlyRate.value),
    all_day: variant === ApplyToTimeVariant.AllDay,
    latitude,
    longitude,
    ...(variant === ApplyToTimeVariant.After && { start: clockOf(after.starts) }),
    ...(variant === ApplyToTimeVariant.CustomTime && {
      start: clockOf(custom.starts),
      end: clockOf(custom.ends),
    }),
  }
}

/** What the server has against a rate, for the host. */
function explain(failure: unknown) {
  const answer = axios.isAxiosError(failure) ? failure.response?.data : undefined
  if (answer?.error_type === 'overlapping_prices') {
    const days = Object.keys(answer.error ?? {}).sort((a, b) => Number(a) - Number(b))
    const names = days.flatMap((day) => AllDaysOfWeek[Number(day) - 1] ?? [])
    const conflict = localized(`screens.edit_listing.${texts}.error_message.rates_conflicts`)
    return new Error(conflict + getShortDayLabel(names))
  }
  if (answer?.error_type === 'invalid_start_end') {
    return new Error(localized(`screens.edit_listing.${texts}.time_error.invalid_time`))
  }
  return failure
}

export function* changeCalendarRateWorker() {
  const listingId = yield* select(selectActiveListingId)
  const { selectedGroupId } = yield* select(selectEditListingCalendarPricing)
  const body = yield* select(getBody)
  try {
    if (selectedGroupId) {
      yield* call(api.updateCalendarRateApi, listingId, selectedGroupId, body, Date.now())
    } else {
      yield* call(api.addCalendarRateApi, listingId, body, Date.now())
    }
  } catch (error) {
    // The list may lack the rate in the way: another device's, or this one, whose answer was lost.
    yield* put(getCalendarPricesRequest())
    throw explain(error)
  }
  yield* call(requestCalendarPricesWorker, getCalendarPricesRequest())
}

export function* deleteCalendarRateWorker({
  payload: groupId,
}: ReturnType<typeof deleteCalendarRateRequest>) {
  yield* whileOpen(clearCalendarPricingFields.type, function* (isOpen) {
    try {
      yield* call(api.deleteCalendarRateApi, groupId, Date.now())
      yield* call(requestCalendarPricesWorker, getCalendarPricesRequest())
      yield* put(deleteCalendarRateSuccess(groupId))
      // The host may have left the editor, and opened another rate or something else.
      const route = CurrentRoute()
      const isShown = !route || route === 'EditListingSettingsSecondaryScreen'
      if (isOpen() && isShown) yield* call(GoBack)
    } catch (error) {
      const message = describeFailure(error, 'message')
      reportFailure('deleteCalendarRate', error)
      yield* put(deleteCalendarRateFailure(message))
      showEditListingError(message)
    }
  })
}
