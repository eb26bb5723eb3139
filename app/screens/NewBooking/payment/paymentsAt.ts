import { reportFailure } from 'app/analytics/reportFailure'
import { payments, startPayments } from 'app/platform/payments/paymentService'
import { settings } from 'app/platform/settings/settings'
import { DEFAULT_MERCHANT_ID } from 'app/records/bookingInProgress/payment/paymentConstants'

/**
 * The payment service, at the account that this key opens. Whoever pays names it each time: a bank may
 * answer when the guest looks at a space in another country.
 */
export async function paymentsAt(publishableKey?: string) {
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
