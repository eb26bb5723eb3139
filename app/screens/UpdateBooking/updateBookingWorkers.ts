import { isAxiosError } from 'axios'
import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { bookingsApi } from 'app/screens/Bookings/bookingsRequests'
import { getSchedule } from 'app/screens/Bookings/bookingSchedule'
import { ContractTypes } from 'app/screens/Bookings/bookingStates'
import { getProcessingBookingErrorMessage } from 'app/screens/Bookings/getProcessingBookingErrorMessage'
import type { BookedAddOn } from 'app/screens/Bookings/activeBookingTerms'
import type { BookingItemInfo, ContractItem } from 'app/screens/Checkout/bookingPayloads'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { contractsApi } from 'app/screens/ManageBooking/contractsRequests'
import { worker } from 'app/services/state/worker'
import { envSelector } from 'app/session/envSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getAvailableTimesForDayRequestFailure,
  getAvailableTimesForDayRequestSuccess,
  getUpdateBookingPricingFailure,
  getUpdateBookingPricingIdle,
  getUpdateBookingPricingSuccess,
  resetGuestUpdate,
  type getAvailableTimesForDayRequest,
  type getUpdateBookingPricing,
} from './updateBookingSlice'

/** The free times of a day. Those that the booking itself takes count as free. */
export const getAvailableTimesForDayRequestWorker = worker(
  'getAvailableTimesForDayRequestWorker',
  function* ({ payload }: ReturnType<typeof getAvailableTimesForDayRequest>) {
    const { selectedTimeIndex, isFSV, fsvMinimumHours, bookingId, ...day } = payload
    const request = { ...day, excludeBookingIds: bookingId }
    const { data: starts } = yield* call(bookingsApi.getBookingsDayAvailabilityApi, {
      ...request,
      timeRange: 'start' as const,
    })
    const startTimesData = starts.start_availability ?? []
    const firstFree = startTimesData.find(({ available }) => available)?.time_index
    const firstAvailableIndex = selectedTimeIndex ?? firstFree ?? 0
    const { data: ends } = yield* call(bookingsApi.getBookingsDayAvailabilityApi, {
      ...request,
      timeRange: 'end' as const,
      timeIndex: firstAvailableIndex,
    })
    yield* put(
      getAvailableTimesForDayRequestSuccess({
        startTimesData,
        endTimesData: ends.end_availability ?? [],
        firstAvailableIndex,
        isFSV,
        fsvMinimumHours,
      }),
    )
  },
  () => getAvailableTimesForDayRequestFailure(),
)

const toItems = (info: BookingItemInfo, addOns: BookedAddOn[]): ContractItem[] => [
  { type: ContractTypes.Booking, info },
  ...addOns.map(({ _id, count }) => ({
    type: ContractTypes.Item,
    info: { item_id: _id, count },
  })),
]

/** What the server says of a failure, else what the failure says of itself. */
function getReason(error: unknown) {
  const answer = isAxiosError(error) ? error.response?.data : undefined
  return answer ? getProcessingBookingErrorMessage(answer) : (error as Error).message
}

/** What the booking costs after the change. */
export function* getUpdateBookingPricingWorker({
  payload,
}: ReturnType<typeof getUpdateBookingPricing>) {
  const { bookingId } = payload
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const { _id, ownerId, parentSpaceId } = yield* select(selectActiveListing)
  yield* put(getUpdateBookingPricingIdle())
  const { google } = yield* select(envSelector)
  const info = {
    booking_id: bookingId,
    host_id: ownerId,
    guest_id: ssoId,
    number_of_guests: payload.numOfGuests,
    schedule: getSchedule(payload.schedule),
    listing_id: _id,
    space_id: parentSpaceId,
    ga_client_id: google?.google_analytics_token ?? '',
    alcohol_consumed: payload.alcoholConsumed,
  }
  const body = {
    items: toItems(info, payload.addOns),
    guest_sso_id: ssoId,
    host_sso_id: ownerId,
    guest_payment_cv_credit_amount: payload.cvCreditAmount ?? 0,
  }
  try {
    const { answer } = yield* race({
      answer: call(contractsApi.getUpdateBookingPricingApi, bookingId, body, Date.now()),
      // The price of a change that was given up belongs to no other.
      close: take(resetGuestUpdate),
    })
    if (answer) yield* put(getUpdateBookingPricingSuccess(answer.data))
  } catch (error) {
    const message = getReason(error)
    yield* put(getUpdateBookingPricingFailure(message))
    reportFailure('getUpdateBookingPricing', new Error(message))
  }
}
