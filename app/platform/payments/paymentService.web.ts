import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { mockPayments } from './mockPayments'
import type { PaymentSettings } from './payments'
import { unavailablePayments } from './unavailablePayments'

let hasKey = false

export async function startPayments({ publishableKey }: PaymentSettings) {
  hasKey = Boolean(publishableKey)
}

/** Only without a key and in development builds: test cards don't work where real ones are charged. */
export const arePaymentsMocked = () => !hasKey && isDevBuild()

export const payments = () => (arePaymentsMocked() ? mockPayments : unavailablePayments)
