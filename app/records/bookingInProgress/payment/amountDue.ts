import { shiftDecimal } from 'app/basics/shiftDecimal'
import type { BookingInformation } from 'app/records/prices/bookingInformation'

/**
 * What the guest of a quote pays: everything now, or a part now and the rest later, for a fee. Credits that are
 * applied are paid already, but count for nobody who pays in parts. A part that the quote doesn't tell is unknown,
 * and then nothing can be charged.
 */
export function getAmountDue(
  { master, guest_payment_method_details: details }: BookingInformation,
  isInParts = false,
) {
  // The quote tells the parts once more for each person. These are the ones that are charged.
  const { payment, split_payment: split } = master?.calculations?.guest ?? {}
  const remaining = details?.subtotal_remaining
  const total = remaining ?? payment ?? 0
  if (!isInParts) return { now: remaining, later: 0, fee: 0, total }
  const [now, later] = split?.parts ?? []
  const fee = split?.fee ?? 0
  return { now, later, fee, total: (details?.total ?? total) + fee }
}

/** 19.99 dollars are 1999 cents. Parts of a cent are dropped. */
export const convertToSmallestUnit = (amount: number) => Math.floor(shiftDecimal(amount, 2))
