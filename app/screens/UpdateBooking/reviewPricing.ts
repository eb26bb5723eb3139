import { shiftDecimal } from 'app/basics/shiftDecimal'
import { CLASSIC_PAYMENT_FORMATTING } from 'app/i18n/datePatterns'
import { compareDates } from 'app/i18n/timeUtils'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import { getChargeLines } from 'app/records/bookings/charges'
import { getSplitFee } from 'app/records/prices/receipt/getSplitFee'
import type { UpdateAddOn } from './updateBookingSlice'

type DatedPayment = { date: string; method?: string }

/** The later of two payments, or the first one if both have the same date. */
const getMoreRecentDate = <Payment extends DatedPayment>(
  first: Payment | undefined,
  second: Payment,
) =>
  first && compareDates(first.date, second.date, CLASSIC_PAYMENT_FORMATTING) >= 0 ? first : second

export function getLastPayment(payments: DatedPayment[]) {
  const last = payments.reduce<DatedPayment | undefined>(getMoreRecentDate, undefined)
  return { date: last?.date ?? '', card: last?.method ?? '' }
}

/** The chosen add-ons with their price in the quote, which may be newer than what the listing says. */
export const getQuotedAddOns = (addOns: UpdateAddOn[], { children = [] }: PendingContracts) =>
  addOns
    .filter(({ count }) => count > 0)
    .map(({ _id, name = '', count, unitCost = 0 }) => {
      const { custom_price, meta } = children.find(({ item_id }) => item_id === _id) ?? {}
      return { name, count, price: (custom_price ?? meta?.unit_cost ?? unitCost) * count }
    })

/** Whether a quote contains the price of the booking. */
export const isPriced = (quote?: PendingContracts | null) =>
  quote?.master?.calculations?.guest?.payment !== undefined

/** The amounts that the guest accepts with a change: the new total, and what is due now. */
export function getUpdateSums(quote: PendingContracts = {}) {
  const { newTotal, dueNow } = getUpdatePrices(quote)
  return [newTotal, dueNow]
}

/** The amounts of a quote for a change. `originalTotal` is what the booking has cost so far. */
export function getUpdatePrices({ master }: PendingContracts, originalTotal = 0) {
  const sums = master?.calculations ?? {}
  const { guest, update_difference: difference = {} } = sums
  const hasSecondPayment = master?.balance_split_payments ?? false
  const refund = hasSecondPayment
    ? difference.refund_accounting_for_scheduled_payment
    : difference.refund
  // The server sends some totals as strings.
  const newTotal = Number(guest?.payment) || 0
  return {
    originalTotal,
    newTotal,
    finalDifference: newTotal - originalTotal,
    processing: guest?.fee ?? 0,
    splitFee: getSplitFee(master),
    salesTax: guest?.total_tax_amount ?? null,
    charges: getChargeLines(sums).filter(({ price }) => price > 0),
    gratuity: sums.gratuity_amount ?? 0,
    /** In percent. */
    gratuityRate: shiftDecimal(sums.gratuity_rate ?? 0, 2),
    prepaidMenuCost: sums.included_items_guest ?? 0,
    addOnsTaxesAndFees: sums.add_ons?.taxes_and_fees ?? 0,
    totalAmountPaid: sums.amount_paid ?? 0,
    totalAmountScheduled: hasSecondPayment ? (guest?.split_payment?.parts?.[1] ?? 0) : 0,
    /** Negative for a refund. */
    dueNow: difference.due_now || -(refund ?? 0),
  }
}
