import { playedPayments } from './playedPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'

export const startPayments = startStripe

export const arePaymentsPlayed = () => !hasStripe()

export const payments = () => (arePaymentsPlayed() ? playedPayments : stripePayments)
