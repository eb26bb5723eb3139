import { call } from 'typed-redux-saga'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { pollUntil } from 'app/services/state/pollUntil'
import { CheckoutError } from './CheckoutError'
import {
  CardDeclinedError,
  confirmIntentRequest,
  createIntentDto,
  createSetupIntentRequest,
} from './paymentRequests'
import { storeRequest } from './storeRequest'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

function throwCheckoutError(error: Error): never {
  const title = error instanceof CardDeclinedError ? error.title : undefined
  throw new CheckoutError(error.message, { title, message: error.message })
}

/**
 * Starts the payment, stores the request, and then confirms the payment of what is due now. Returns the id of the
 * request, and whether the server has responded to the confirmation. `previous` is the unpaid request that it replaces.
 */
export function* payAndStore(
  snapshot: CheckoutSnapshot,
  deviceId: string,
  cardId: string,
  previous: string | null,
) {
  const { ssoId, quote, paysPartNow } = snapshot
  if (getAmountDue(quote, paysPartNow).now === 0) {
    const controlId = yield* call(storeRequest, snapshot, deviceId, cardId, previous)
    return { controlId, isConfirmed: true }
  }
  const body = createIntentDto(snapshot, cardId)
  const { id, paymentMethodId } = yield* call(() =>
    createSetupIntentRequest(ssoId, body).catch(throwCheckoutError),
  )
  const controlId = yield* call(storeRequest, snapshot, deviceId, paymentMethodId, previous, id)
  const { amount, country } = body
  const confirm = () => confirmIntentRequest(ssoId, id, { amount, country })
  // Confirming is idempotent. After a lost response, an error of the retry may mean that the payment is confirmed
  // already: then the booking shows whether it is paid.
  const isConfirmed = yield* pollUntil({ every: 2000, times: 5 }, (run) =>
    call(() => confirm().catch(run === 1 ? throwCheckoutError : () => true)),
  )
  return { controlId, isConfirmed: isConfirmed === true }
}
