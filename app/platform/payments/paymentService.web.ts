import { settings } from 'app/platform/settings/settings'
import { DEV_ENVIRONMENT } from 'app/services/values/constants'
import { absentPayments } from './absentPayments'
import type { PaymentSettings } from './payments'
import { playedPayments } from './playedPayments'

let hasKey = false

export async function startPayments({ publishableKey }: PaymentSettings) {
  hasKey = Boolean(publishableKey)
}

/** Test cards are worth nothing where real ones are charged, nor in a build for users. */
export const arePaymentsPlayed = () => !hasKey && settings.ENVIRONMENT === DEV_ENVIRONMENT

export const payments = () => (arePaymentsPlayed() ? playedPayments : absentPayments)
