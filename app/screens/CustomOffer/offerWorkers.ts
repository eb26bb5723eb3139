import { call, put, select } from 'typed-redux-saga'
import { TrackCustomOfferFormSubmitted } from 'app/analytics/offerEvents'
import { array, object, string } from 'app/basics/schema'
import { aboutBooking } from 'app/records/bookings/aboutBooking'
import { reloadBooking, sendDecision } from 'app/records/bookings/bookingDecision'
import { hasReplaced, isIn } from 'app/records/bookings/bookingPredicates'
import { selectBooking, selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { contractsApi, type OfferResponse } from 'app/records/bookings/contractsRequests'
import { getBookingErrorReason } from 'app/records/bookings/getBookingErrorReason'
import { requestForForm } from 'app/records/bookings/requestOnBooking'
import { getChangeKey } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { formWorker } from 'app/services/forms/formWorker'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { findServerError } from 'app/services/server/serverErrorIds'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker } from 'app/services/state/worker'
import {
  type getCustomOfferQuote,
  getCustomOfferQuoteFailure,
  getCustomOfferQuoteSuccess,
  type getPaymentOptions,
  getPaymentOptionsFailure,
  getPaymentOptionsSuccess,
  resetCustomOfferState,
  type sendCustomOffer,
} from './customOfferSlice'
import { isInvitationState } from './isInvitationState'

const quoteErrorBody = object({
  body: object({ body: object({ errors: array(object({ errorId: string() })) }) }),
})

const readErrorId = (error: unknown) =>
  findServerError(parseErrorBody(quoteErrorBody, error)?.body?.body?.errors?.at(0)?.errorId)

/** Requests the price of the offer that the host is editing. */
export const getCustomOfferQuoteWorker = quietWorker(
  'getCustomOfferQuoteWorker',
  function* ({ payload: { bookingId, offer } }: ReturnType<typeof getCustomOfferQuote>) {
    const isInvitation = isInvitationState(yield* select(selectBookingStatus, bookingId))
    const send = isInvitation
      ? contractsApi.getInviteToBookQuoteApi
      : contractsApi.getCustomOfferQuoteApi
    yield* whileOpen(aboutBooking(resetCustomOfferState, bookingId), function* (isOpen) {
      try {
        const request = () => send(bookingId, offer)
        const { data } = yield* requestForForm(getChangeKey(bookingId), bookingId, request)
        const quote = data?.pending ?? data ?? {}
        if (isOpen()) yield* put(getCustomOfferQuoteSuccess({ bookingId, quote }))
      } catch (error) {
        const message = readErrorId(error) ?? ''
        if (isOpen()) yield* put(getCustomOfferQuoteFailure({ bookingId, message }))
        throw error
      }
    })
  },
)

function trackOffer({ pending, contracts = [] }: OfferResponse) {
  const { booking = {}, listing = {}, new_values } = pending?.children?.[0]?.meta ?? {}
  TrackCustomOfferFormSubmitted({
    booking,
    listing,
    contracts: pending,
    subcontracts: contracts,
    properties: {
      invoice_id: pending?.master?.invoice_id,
      explanation: new_values?.booking_use_message ?? '',
    },
  })
}

export const sendCustomOfferWorker = formWorker<ReturnType<typeof sendCustomOffer>>(
  'sendCustomOfferWorker',
  ({ payload }) => getChangeKey(payload.bookingId),
  function* ({ payload: { bookingId, offer } }) {
    const status = yield* select(selectBookingStatus, bookingId)
    const send = isInvitationState(status)
      ? contractsApi.sendInviteToBookOfferApi
      : contractsApi.sendCustomOfferApi
    // Without a booking to change, as after a declined request, the server creates a new offer.
    const nextStatus =
      status === BookingStatus.Active
        ? BookingStatus.HostUpdateRequested
        : BookingStatus.OfferSubmitted
    const previous = yield* select(selectBooking, bookingId)
    const isDone = status === nextStatus ? hasReplaced(previous) : isIn(nextStatus)
    try {
      const request = () => send(bookingId, offer)
      const response = yield* sendDecision(bookingId, isDone, request)
      if (response !== true) trackOffer(response.data)
    } finally {
      yield* reloadBooking(bookingId)
    }
  },
  getBookingErrorReason,
)

/** How much of an offer the guest's credits can cover. */
export const getPaymentOptionsWorker = quietWorker(
  'getPaymentOptionsWorker',
  function* ({ payload: { bookingId, ...payment } }: ReturnType<typeof getPaymentOptions>) {
    const options = { control_id: bookingId, ...payment }
    const { data } = yield* call(contractsApi.getOfferPaymentOptions, options)
    yield* put(getPaymentOptionsSuccess({ bookingId, ...data }))
  },
  (_message, { payload: { bookingId } }) => getPaymentOptionsFailure({ bookingId }),
)
