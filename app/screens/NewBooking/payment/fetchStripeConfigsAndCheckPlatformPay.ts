/*
 * Works out which payment methods the checkout of a listing can offer, and puts them in the store.
 * The listing's country is used twice: to request the settings, and to select the key that starts
 * the payment service. That service then tells what the phone supports.
 */
import { call, put, select } from 'typed-redux-saga'
import {
  getStripeConfigsFailure,
  getStripeConfigsSuccess,
  type getStripeConfigsRequest,
} from 'app/records/bookingInProgress/checkoutSlice'
import {
  paymentMethods,
  type PaymentMethod,
} from 'app/records/bookingInProgress/payment/paymentMethods'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchStripeConfigsRequest } from './paymentRequests'
import { startPaymentService } from './startPaymentService'

/** Fetches the payment methods that are enabled in the listing's country, and keeps those that the phone supports. */
export const fetchStripeConfigsAndCheckPlatformPay = quietWorker(
  'getStripeConfigsWatcher',
  function* ({ payload: { listingId } }: ReturnType<typeof getStripeConfigsRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { country } = yield* select(selectListing, listingId)
    const settings = yield* call(fetchStripeConfigsRequest, ssoId, country ?? '')
    const payments = yield* call(startPaymentService, yield* select(selectStripePublicKey, country))
    const hasWallet = yield* call(payments.isWalletSupported)
    // A method without an offer, or whose setting is missing, is dropped like one that isn't "on".
    // A wallet that is "on" still needs hasWallet, while the other methods need hasSheet. The
    // result keeps the key order of paymentMethods.
    const methods = (Object.keys(paymentMethods) as PaymentMethod[]).filter((method) => {
      const { offer, isWallet } = paymentMethods[method]
      const isOn = offer && settings[offer.setting]?.display_preference?.value === 'on'
      return isOn && (isWallet ? hasWallet : payments.hasSheet)
    })
    yield* put(getStripeConfigsSuccess({ listingId, methods }))
  },
  (_message, { payload }) => getStripeConfigsFailure(payload),
)
