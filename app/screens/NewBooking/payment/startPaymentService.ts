import { reportFailure } from 'app/analytics/reportFailure'
import { payments, startPayments } from 'app/platform/payments/paymentService'
import { settings } from 'app/platform/settings/settings'
import { DEFAULT_MERCHANT_ID } from 'app/records/bookingInProgress/payment/paymentConstants'

/**
 * Starts the payment service with the key of an account, and returns it. Call it before each use: the accounts differ
 * by country, and the guest may have opened a space in another country while the bank was authorising a payment.
 */
export async function startPaymentService(publishableKey?: string) {
  try {
    await startPayments({
      publishableKey,
      merchantIdentifier: settings.STRIPE_MERCHANT_ID || DEFAULT_MERCHANT_ID,
      urlScheme: settings.STRIPE_URL_SCHEME,
    })
  } catch (error) {
    reportFailure('startPayments', error)
  }
  return payments()
}
