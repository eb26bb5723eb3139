import { useEffect, type ReactNode } from 'react'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { paymentsAt } from './paymentsAt'

/** Starts the payment service, for cards that are saved before anything is paid. */
export function CustomStripeProvider({ children }: { children: ReactNode }) {
  const publishableKey = useAppSelector((state) => selectStripePublicKey(state))
  useEffect(() => void paymentsAt(publishableKey), [publishableKey])
  return children
}
