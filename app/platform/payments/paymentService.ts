import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { mockPayments } from './mockPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'
import { unavailablePayments } from './unavailablePayments'

export const startPayments = startStripe

export const arePaymentsMocked = () => !hasStripe() && isDevBuild()

export function payments() {
  if (hasStripe()) return stripePayments
  return arePaymentsMocked() ? mockPayments : unavailablePayments
}
