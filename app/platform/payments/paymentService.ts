import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { absentPayments } from './absentPayments'
import { mockPayments } from './mockPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'

export const startPayments = startStripe

export const arePaymentsMocked = () => !hasStripe() && isDevBuild()

export function payments() {
  if (hasStripe()) return stripePayments
  return arePaymentsMocked() ? mockPayments : absentPayments
}
