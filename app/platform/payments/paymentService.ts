import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { mockPayments } from './mockPayments'
import { hasStripe, startStripe, stripePayments } from './stripePayments'

export const startPayments = startStripe

/** Without a key payments are mocked, but only in development builds. */
export const arePaymentsMocked = () => !hasStripe() && isDevBuild()

export const payments = () => (arePaymentsMocked() ? mockPayments : stripePayments)
