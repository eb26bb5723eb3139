import { useEffect, type ReactNode } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import { startPayments } from 'app/platform/payments/paymentService'
import { settings } from 'app/platform/settings/settings'
import { selectStripePublicKey } from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { DEFAULT_MERCHANT_ID } from './paymentConstants'

/** Keeps the payment service at the account of the country in which the space lies that is in front. */
export function CustomStripeProvider({ children }: { children: ReactNode }) {
  const publishableKey = useAppSelector(selectStripePublicKey)
  useEffect(() => {
    startPayments({
      publishableKey,
      merchantIdentifier: settings.STRIPE_MERCHANT_ID || DEFAULT_MERCHANT_ID,
      urlScheme: settings.STRIPE_URL_SCHEME,
    }).catch((error) => reportFailure('CustomStripeProvider', error))
  }, [publishableKey])
  return children
}
