import { shiftDecimal } from 'app/basics/shiftDecimal'
import type { BookingInformation } from 'app/records/prices/bookingInformation'

/**
 * The amounts that a guest pays: everything now, or a part now and the rest later, for a fee. Applied credits are
 * deducted, but not when paying in parts. An amount that the quote lacks is undefined: then nothing can be charged.
 */
export function getAmountDue(
  { master, guest_payment_method_details: details }: BookingInformation,
  isInParts = false,
) {
  // The quote also lists the parts by user (`tenant.summary`). These are the ones that are charged.
  const { payment, split_payment: split } = master?.calculations?.guest ?? {}
  const remaining = details?.subtotal_remaining
  const total = remaining ?? payment ?? 0
  if (!isInParts) return { now: remaining, later: 0, fee: 0, total }
  const [now, later] = split?.parts ?? []
  const fee = split?.fee ?? 0
  return { now, later, fee, total: (details?.total ?? total) + fee }
}

/** 19.99 dollars are 1999 cents. Fractions of a cent are dropped. */
export const convertToSmallestUnit = (amount: number) => Math.floor(shiftDecimal(amount, 2))
