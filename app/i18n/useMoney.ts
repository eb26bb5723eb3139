import { localizedCurrencyNative } from './currency'
import { useUserLocale } from './useUserLocale'

/** Returns a function that formats amounts of a currency in the user's locale, with cents. */
export function useMoney(currency?: string | null) {
  const locale = useUserLocale()
  return (amount?: number | string | null) => localizedCurrencyNative(amount, currency, locale)
}
