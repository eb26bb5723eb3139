import { call } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import {
  bookingError,
  getProcessingBookingErrorMessage,
} from 'app/records/bookings/getProcessingBookingErrorMessage'
import { getProfileTransactWorker } from 'app/screens/Account/profileWorkers'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { addOnce } from 'app/services/server/addOnce'
import { classifyError } from 'app/services/server/classifyError'
import { parseClientError } from 'app/services/server/parseErrorBody'
import { CheckoutError } from './CheckoutError'
import { describePendingRequest, fetchStoredRequest } from './duplicateRequests'
import { createBookingDto } from './paymentRequests'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'
import { TrackBookingRequest } from './trackBookingRequest'

const hasPendingReviewError = (errors: unknown[][] = []) =>
  errors.some(
    ([name, missing]) =>
      name === 'missing' &&
      Array.isArray(missing) &&
      missing.includes('Pending Reviews to Complete'),
  )

/**
 * Idempotent create: stores the booking request as a contract, and returns its id. `previous` is the unpaid request
 * that it replaces, `intentId` the payment that has been started.
 */
export function* storeRequest(
  snapshot: CheckoutSnapshot,
  deviceId: string,
  cardId: string,
  previous: string | null,
  intentId?: string,
) {
  const { listing, quote } = snapshot
  try {
    const body = createBookingDto(snapshot, cardId, deviceId)
    const sent = { ...body, ...(intentId && { payment_intent_id: intentId }) }
    const send = () => bookingContractsApi.createBookingApi(sent)
    async function fetchExisting() {
      const id = await fetchStoredRequest(snapshot)
      // The stored request has the quoted price.
      return id ? [{ id, data: { ...quote, master: { ...quote.master, control_id: id } } }] : []
    }
    // The idempotency key: that of the payment, or of the listing if nothing is due now. No values are compared
    // (`{}`): nobody books the same hours twice, so any new request for them is this one.
    const key = `booking/${intentId ?? listing._id}` as const
    const { data } = yield* call(() =>
      addOnce(key, {}, { send, fetchExisting, existingIds: [previous] }),
    )
    TrackBookingRequest(data, snapshot)
    return data.master?.control_id ?? ''
  } catch (error) {
    // If credits pay for everything, no payment follows, and the server may still submit the request.
    if (!intentId && classifyError(error) === 'outcomeUnknown') {
      const problem = describePendingRequest(listing._id)
      throw new CheckoutError(problem.message, problem)
    }
    const response = parseClientError(bookingError, error)
    const message =
      getProcessingBookingErrorMessage(response) ||
      localized('checkout_screen.errors.failed_to_book_request')
    if (!hasPendingReviewError(response?.body?.errors)) throw new CheckoutError(message)
    // Refetches what keeps the guest from booking. The worker also shows it in a dialog.
    yield* call(getProfileTransactWorker, true, listing._id)
    const reason = localized('utils.transactability.exceptions.reviews_pending.description')
    throw new CheckoutError(reason, null)
  }
}
