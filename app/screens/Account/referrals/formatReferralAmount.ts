import { localizedCurrencyNative } from 'app/i18n/currency'
import { DefaultLocale } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'

/** Every English names the amounts of the offer, which stand in its texts, as American English does. */
export const formatReferralAmount = (amount: number | undefined) =>
  localizedCurrencyNative(
    amount,
    null,
    getDeviceLocale().startsWith('en') ? DefaultLocale : null,
    true,
  )
