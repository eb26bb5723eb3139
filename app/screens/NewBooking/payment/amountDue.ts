/*
 * Decides what the guest owes now: the first part of a split payment if they chose to split and
 * the quote lists parts under their own ID, otherwise the whole remaining subtotal.
 */
import {
  selectBookingInformation,
  selectSplitPaymentVariant,
} from 'app/screens/NewBooking/quoteSelectors'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { shiftDecimal } from 'app/services/values/shiftDecimal'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

export const selectPaysPartNow = (state: RootState, listingId: string) =>
  selectSplitPaymentVariant(state, listingId) === SplitPaymentVariant.PayPart

/** What the guest pays at once. */
export function selectAmountDue(state: RootState, listingId: string) {
  const { guest_payment_method_details: details, master } = selectBookingInformation(
    state,
    listingId,
  )
  const remaining = details?.subtotal_remaining ?? 0
  if (!selectPaysPartNow(state, listingId)) return remaining
  const summary = master?.calculations?.tenant?.summary?.[ssoIdSelector(state) ?? '']
  // With parts of 120 and 80, the result is 120. A first part of 0 also counts, because only null
  // or undefined falls back to the remaining subtotal.
  return summary?.customer?.split_payment?.parts?.[0] ?? remaining
}

/** 19.99 dollars are 1999 cents. Parts of a cent are dropped. */
export const convertToSmallestUnit = (amount: number) => Math.floor(shiftDecimal(amount, 2))
