import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { absentPayments } from './absentPayments'
import { playedPayments } from './playedPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'

export const startPayments = startStripe

export const arePaymentsPlayed = () => !hasStripe() && isDevBuild()

export function payments() {
  if (hasStripe()) return stripePayments
  return arePaymentsPlayed() ? playedPayments : absentPayments
}
