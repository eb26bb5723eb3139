import { selectSplitPaymentVariant } from 'app/screens/NewBooking/newBookingSelectors'
import { selectBookingInformation } from 'app/screens/NewBooking/quoteSelectors'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { shiftDecimal } from 'app/services/values/shiftDecimal'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The choice counts only while the quote allows it: a full-service venue makes it by itself. */
export const selectPaysPartNow = (state: RootState) =>
  selectSplitPaymentVariant(state) === SplitPaymentVariant.PayPart &&
  selectBookingInformation(state).split_payment_permitted !== false

/** What the guest pays at once. */
export function selectAmountDue(state: RootState) {
  const { guest_payment_method_details: details, master } = selectBookingInformation(state)
  const remaining = details?.subtotal_remaining ?? 0
  if (!selectPaysPartNow(state)) return remaining
  const summary = master?.calculations?.tenant?.summary?.[ssoIdSelector(state) ?? '']
  return summary?.customer?.split_payment?.parts?.[0] ?? remaining
}

/** 19.99 dollars are 1999 cents. Parts of a cent are dropped. */
export const convertToSmallestUnit = (amount: number) => Math.floor(shiftDecimal(amount, 2))
