import { localizedCurrencyNative } from 'app/i18n/currency'
import { DefaultLocale } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'

/** All English locales use the American format, as do the amounts within the texts of the offer. */
export const formatReferralAmount = (amount: number | undefined) =>
  localizedCurrencyNative(
    amount,
    null,
    getDeviceLocale().startsWith('en') ? DefaultLocale : null,
    true,
  )
