import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAppSelector } from 'app/session/useAppSelector'
import { paymentsAt } from './checkout/paymentsAt'
import { selectStripePublicKey } from './quoteSelectors'

/** Lets a card that is added to pay for a space go to the account of its country. */
export function usePaymentAccount(country?: string) {
  const isFocused = useIsFocused()
  const publishableKey = useAppSelector((state) => selectStripePublicKey(state, country))
  useEffect(() => {
    if (isFocused && country) void paymentsAt(publishableKey)
  }, [isFocused, country, publishableKey])
}
