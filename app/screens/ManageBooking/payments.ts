/** How far a payment has come, as the server names it. Other states may follow. */
export const PaymentStatus = {
  Scheduled: 'SCHEDULED',
  Authorized: 'AUTHORIZED',
  Captured: 'CAPTURED',
  Released: 'RELEASED',
  Failed: 'FAILED',
  Releasing: 'RELEASING',
  Cancelled: 'CANCELLED',
  Held: 'HELD',
} as const

export const PaymentMethodTypes = {
  /** A card. */
  Stripe: 'stripe-api',
  CVCredit: 'cv-credit',
} as const

/** One payment of a booking as the server sends it. Amounts are in major units. */
export type PaymentRecord = {
  category?: string
  method?: string
  details?: { brand?: string; last4?: string; exp_month?: number; exp_year?: number }
  /** The server's words for a payment without a card. */
  method_desc?: string
  currency?: string | null
  dts_payment_scheduled?: string
  date_created?: string
  amount?: number
  amount_refunded?: number
  amount_credited?: number
  obj_state?: string
}
