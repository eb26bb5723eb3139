import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { absentPayments } from './absentPayments'
import type { PaymentSettings } from './payments'
import { playedPayments } from './playedPayments'

let hasKey = false

export async function startPayments({ publishableKey }: PaymentSettings) {
  hasKey = Boolean(publishableKey)
}

/** Test cards are worth nothing where real ones are charged, nor in a build for users. */
export const arePaymentsPlayed = () => !hasKey && isDevBuild()

export const payments = () => (arePaymentsPlayed() ? playedPayments : absentPayments)
