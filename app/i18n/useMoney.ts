import { localizedCurrencyNative } from './currency'
import { useUserLocale } from './useUserLocale'

/** Writes amounts of a currency as the user's locale does, cents included. */
export function useMoney(currency?: string | null) {
  const locale = useUserLocale()
  return (amount?: number | string | null) => localizedCurrencyNative(amount, currency, locale)
}
