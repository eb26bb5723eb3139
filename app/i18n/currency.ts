import { LocaleCurrencies } from 'app/basics/enumerations'
import { isLocale, toWholeLocale } from './locale'
import { getDeviceLocale } from './localized'

type Amount = number | string | null | undefined
type Currency = string | null | undefined
type MaybeLocale = string | null | undefined

/** The locale for amounts: the given one if the app supports it, else the app's. */
const getEffectiveLocale = (locale?: MaybeLocale) =>
  locale && isLocale(locale) ? locale : getDeviceLocale()

type Formatter = { format: (value: number) => string; digits: number }
const formatters = new Map<string, Formatter>()

function createFormatter(language: string, options: Intl.NumberFormatOptions): Formatter {
  const formatter = new Intl.NumberFormat(language, options)
  const digits = formatter.resolvedOptions().maximumFractionDigits ?? 2
  return { format: (value) => formatter.format(value), digits }
}

/** Formatters are cached: on phones it is slow to create one, and to read its `resolvedOptions`. */
function getFormatter(locale: MaybeLocale, options: Intl.NumberFormatOptions) {
  // A formatter would read the bare country "CA" as the Catalan language.
  const language = toWholeLocale(getEffectiveLocale(locale))
  const key = JSON.stringify([language, options])
  const formatter = formatters.get(key) ?? createFormatter(language, options)
  formatters.set(key, formatter)
  return formatter
}

/** Rounds halves away from zero before formatting, because not every JavaScript engine does. */
const formatRounded = ({ format, digits }: Formatter, value: number) =>
  // Adding 0 turns -0 into 0.
  format(Number(value.toFixed(digits)) + 0)

/** `Intl.NumberFormat` throws for any other code. */
const isCurrencyCode = (currency: string) => /^[a-z]{3}$/i.test(currency)

/**
 * Formats an amount of money, or a plain number if the currency code is invalid. For a deduction, pass a negative
 * amount: the minus sign then stands where the locale has it.
 */
export function localizedCurrencyNative(
  amount: Amount,
  currency?: Currency,
  locale?: MaybeLocale,
  trimZeroCents = false,
) {
  const code = currency ?? LocaleCurrencies.USD
  const value = Number(amount) || 0
  const minimumFractionDigits = trimZeroCents && Number.isInteger(value) ? 0 : 2
  const options: Intl.NumberFormatOptions = isCurrencyCode(code)
    ? { style: 'currency', currency: code, minimumFractionDigits }
    : { minimumFractionDigits, maximumFractionDigits: 2 }
  return formatRounded(getFormatter(locale, options), value)
}

export const localizedNumberRounded = (value: Amount, locale?: MaybeLocale) =>
  formatRounded(getFormatter(locale, { maximumFractionDigits: 0 }), Number(value) || 0)

/** The currency's symbol in the notation of the locale, such as "$" or "US$"; empty for an invalid code. */
export function localizedCurrencySymbol(currency?: Currency, locale?: MaybeLocale) {
  const code = currency ?? LocaleCurrencies.USD
  if (!isCurrencyCode(code)) return ''
  return getFormatter(locale, {
    style: 'currency',
    currency: code,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  })
    .format(0)
    .replace(/[\d\s.,-]+/g, '')
}

type Priced = { prices?: { value?: number; currency?: string }[] | null } | null | undefined

/** The currency of a listing's first price, or with `asValue` its amount. */
export function getCurrencyFromListing(listing: Priced, asValue: true): number | null
export function getCurrencyFromListing(listing: Priced, asValue?: false): string
export function getCurrencyFromListing(listing: Priced, asValue = false) {
  const price = listing?.prices?.[0]
  return asValue ? (price?.value ?? null) : (price?.currency ?? LocaleCurrencies.USD)
}
