import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { absentPayments } from './absentPayments'
import { mockPayments } from './mockPayments'
import type { PaymentSettings } from './payments'

let hasKey = false

export async function startPayments({ publishableKey }: PaymentSettings) {
  hasKey = Boolean(publishableKey)
}

/** Test cards are worth nothing where real ones are charged, nor in a build for users. */
export const arePaymentsMocked = () => !hasKey && isDevBuild()

export const payments = () => (arePaymentsMocked() ? mockPayments : absentPayments)
