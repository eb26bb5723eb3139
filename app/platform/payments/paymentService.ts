import { playedPayments } from './playedPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'

export const startPayments = startStripe

export const payments = () => (hasStripe() ? stripePayments : playedPayments)
