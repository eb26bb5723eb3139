import { useEffect, type ReactNode } from 'react'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { startPaymentService } from './startPaymentService'

/** Starts the payment service when the app opens, so that cards can be saved before any payment. */
export function CustomStripeProvider({ children }: { children: ReactNode }) {
  const publishableKey = useAppSelector((state) => selectStripePublicKey(state))
  useEffect(() => void startPaymentService(publishableKey), [publishableKey])
  return children
}
