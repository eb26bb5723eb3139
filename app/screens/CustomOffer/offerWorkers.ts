import { call, put, select } from 'typed-redux-saga'
import { TrackCustomOfferFormSubmitted } from 'app/analytics/offerEvents'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { selectActiveBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import {
  bookingRefusal,
  getProcessingBookingErrorMessage,
} from 'app/records/bookings/getProcessingBookingErrorMessage'
import { reloadBooking, sendDecision } from 'app/records/bookings/bookingDecision'
import { contractsApi, type OfferAnswer } from 'app/records/bookings/contractsRequests'
import { readErrorAnswer, readRefusal } from 'app/services/server/readRefusal'
import { findServerError } from 'app/services/server/serverErrorIds'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { list, record, text } from 'app/services/values/shape'
import {
  type getCustomOfferQuote,
  getCustomOfferQuoteFailure,
  getCustomOfferQuoteSuccess,
  type getPaymentOptions,
  getPaymentOptionsFailure,
  getPaymentOptionsSuccess,
  resetCustomOfferState,
  type sendCustomOffer,
  sendCustomOfferFailure,
  sendCustomOfferSuccess,
} from './customOfferSlice'
import { isInvitationState } from './isInvitationState'

const quoteRefusal = record({
  body: record({ body: record({ errors: list(record({ errorId: text() })) }) }),
})

const readErrorId = (error: unknown) =>
  findServerError(readErrorAnswer(quoteRefusal, error)?.body?.body?.errors?.at(0)?.errorId)

/** The guest may have cancelled, or the server may ask for something that only it knows of. */
const readReason = (error: unknown) =>
  getProcessingBookingErrorMessage(readRefusal(bookingRefusal, error)) ||
  localized('common.exceptions.something_went_wrong')

/** Prices what the host is writing. */
export const getCustomOfferQuoteWorker = worker(
  'getCustomOfferQuoteWorker',
  function* ({ payload }: ReturnType<typeof getCustomOfferQuote>) {
    const isInvitation = isInvitationState(yield* select(selectActiveBookingStatus))
    const send = isInvitation
      ? contractsApi.getInviteToBookQuoteApi
      : contractsApi.getCustomOfferQuoteApi
    yield* whileOpen(resetCustomOfferState.match, function* (isOpen) {
      try {
        const { data } = yield* call(send, payload.control_id, Date.now(), payload)
        if (isOpen()) yield* put(getCustomOfferQuoteSuccess(data?.pending ?? data ?? {}))
      } catch (error) {
        if (isOpen()) yield* put(getCustomOfferQuoteFailure(readErrorId(error) ?? ''))
        throw error
      }
    })
  },
)

function trackOffer({ pending, contracts = [] }: OfferAnswer) {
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

export const sendCustomOfferWorker = worker(
  'sendCustomOfferWorker',
  function* ({ payload }: ReturnType<typeof sendCustomOffer>) {
    const status = yield* select(selectActiveBookingStatus)
    const [send, nextStatus] = isInvitationState(status)
      ? [contractsApi.sendInviteToBookOfferApi, BookingStatus.OfferSubmitted]
      : [contractsApi.sendCustomOfferApi, BookingStatus.HostUpdateRequested]
    const request = () => send(payload.control_id, Date.now(), payload)
    try {
      yield* whileOpen(resetCustomOfferState.match, function* (isOpen) {
        try {
          // Of a changed offer the state does not tell whether it has arrived.
          const answer =
            status === nextStatus
              ? yield* call(request)
              : yield* sendDecision(payload.control_id, nextStatus, request)
          if (answer) trackOffer(answer.data)
          if (isOpen()) yield* put(sendCustomOfferSuccess())
        } catch (error) {
          const message = readReason(error)
          if (isOpen()) yield* put(sendCustomOfferFailure(message))
          else tellFailure(message)
          throw error
        }
      })
    } finally {
      yield* reloadBooking(payload.control_id)
    }
  },
)

/** How much of an offer the guest's credits can pay. */
export const getPaymentOptionsWorker = worker(
  'getPaymentOptionsWorker',
  function* ({ payload }: ReturnType<typeof getPaymentOptions>) {
    const { data } = yield* call(contractsApi.getOfferPaymentOptions, payload, Date.now())
    yield* put(getPaymentOptionsSuccess(data))
  },
  () => getPaymentOptionsFailure(),
)
