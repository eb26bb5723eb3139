/*
 * Turns a booking, its payments and its contract snapshot into the texts and amounts of the
 * receipt. getBookingDetailsStrings picks the contracts that apply, lets extractReceipt work out
 * the prices, and then adjusts the total for a guest whose booking has ended. getPaymentItems adds
 * the lines of a split payment, or none if the data doesn't allow a reliable list. Everything is
 * computed from the arguments, with no state kept between calls.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { formatTimeByLocale, localizeCommonDateString } from 'app/i18n/dateTexts'
import { joinWithColon } from 'app/i18n/labels'
import { localized, localizedValue, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { BookingStatus, ContractTypes } from 'app/records/bookings/bookingStates'
import { PaymentStatus, classifyPayments } from 'app/records/bookings/payments'
import { declineBookingModalOptions } from 'app/screens/ManageBooking/declineReasons'
import {
  getChangePaymentText,
  getPaymentStatusText,
  getRefundText,
} from 'app/screens/ManageBooking/paymentHistoryEntries'
import { extractReceipt, isGuestOf, type ReceiptSource } from './receiptSource'

const { Cancelled, Withdrawn, Declined, Expired } = BookingStatus
/**
 * Typed as plain strings so that includes accepts any state, not only these four.
 */
const endedStates: string[] = [Cancelled, Withdrawn, Declined, Expired]

const text = textsUnder('manage_booking.booking_details')

/**
 * The lines of a split payment: both parts with their status, then the payments and refunds for changes. A change
 * that makes the booking cheaper reduces the second part, which shows the new amount already during the review.
 */
function getPaymentItems(
  { booking, payments, userId, locale }: ReceiptSource,
  master: BookingContract | undefined,
  isReviewingChange: boolean,
) {
  const chargeDate = master?.split_payment_charge_date
  if (!isGuestOf(booking) || !master?.split_payment_checkout || !chargeDate) return []
  const { first, second, ofChanges, refundedTotal } = classifyPayments(payments)
  // A missing second payment is fine, as its status is then undefined and not null. A second
  // payment whose status is null drops the whole list.
  if (!first?.date_created || !first.obj_state || second?.obj_state === null) return []
  // One of these payments may be the second part, but the server doesn't say which.
  if (!second && ofChanges.length > 0) return []
  const partsOf = (contract?: BookingContract) =>
    contract?.calculations?.tenant?.summary?.[userId]?.customer?.split_payment?.parts
  const parts = partsOf(master)
  // The defaults replace undefined only, so a null status still reaches getPaymentStatusText.
  // Status and date go on a second line below the label.
  const line = (label: string, price = 0, status: string | null = '', date = '') => ({
    label: [
      `${label} `,
      joinWithColon(getPaymentStatusText(status), localizeCommonDateString(date, locale, true)),
    ].join('\n'),
    price,
  })
  const { Scheduled } = PaymentStatus
  // With no second payment recorded yet, it counts as scheduled and its amount comes from the
  // contract's second part.
  const secondStatus = second?.obj_state ?? Scheduled
  const secondSum = second?.amount ?? parts?.[1]
  // Only a scheduled payment can still change, so in any other status the pending contract is
  // ignored.
  const changed =
    isReviewingChange && secondStatus === Scheduled
      ? findContract(booking.pending_contracts, ContractTypes.Master)
      : undefined
  const changedSum = partsOf(changed)?.[1]
  const secondLine = line(
    text('second_payment'),
    changedSum ?? secondSum,
    secondStatus,
    // If the change moves the booking to an earlier day, the payment is due earlier, too.
    changed?.split_payment_charge_date ?? chargeDate,
  )
  // If the second part falls from 200 to 150, the line is priced 150 and its label also mentions
  // the 200. An unchanged amount adds nothing.
  if (changedSum !== undefined && changedSum !== secondSum) {
    const currency = getCurrencyFromListing(booking.details?.listing)
    const before = localizedCurrencyNative(secondSum, currency, locale)
    secondLine.label += `\n${localizedWithArgs('manage_booking.booking_details.instead_of', before)}`
  }
  // The recorded amount of the first payment goes before the contract's. Refunds are summed into
  // one line, left out when the sum is 0.
  return [
    line(text('first_payment'), first.amount ?? parts?.[0], first.obj_state, first.date_created),
    secondLine,
    ...ofChanges.map((payment) =>
      line(getChangePaymentText(payment), payment.amount, payment.obj_state, payment.date_created),
    ),
    ...(refundedTotal > 0 ? [{ label: getRefundText(), price: refundedTotal, minus: true }] : []),
  ]
}

/** The receipt of a booking with its current terms, or with its last ones if it has ended. */
export function getBookingDetailsStrings(source: ReceiptSource, isReviewingChange: boolean) {
  const { booking, snapshot, locale } = source
  const { details, dts_last_msg: lastMessage } = booking
  const state = details?.obj_state ?? ''
  const isGuest = isGuestOf(booking)
  // An empty list also falls back to the pending contracts, so a booking without agreed terms
  // still gets a receipt.
  const contracts = booking.contracts?.length ? booking.contracts : booking.pending_contracts
  const master = findContract(contracts, ContractTypes.Master)
  // For a cancelled booking the prices come from the terms before the cancellation, while master
  // above, used for the invoice and the payments, still comes from the booking's own contracts.
  const receipt = extractReceipt(source, state === Cancelled ? snapshot.previous : contracts)
  const { payoutTotal, payoutItems } = receipt

  // The receipt of an ended booking deducts what the guest no longer pays.
  const hasEnded = isGuest && endedStates.includes(state)
  // A declined booking of 500 deducts all 500 and ends at 0. A cancelled one deducts only the
  // snapshot's difference: 300 of 500 leaves 200, and without a difference the total stays.
  const deduction = state === Cancelled ? (snapshot.delta?.guest?.payment ?? 0) : payoutTotal
  const closingItem = {
    label: localizedValue('booking_statuses', state.toLowerCase()),
    price: -deduction,
    testID: testIDs.screens.manageBooking.guestReceipt.price.cancelledContainer,
  }
  const side = isGuest ? 'guest' : 'host'
  // The receipt is spread first so that the adjusted items and total replace its own. Items and
  // total change together, which keeps the closing line and the sum in step.
  return {
    ...receipt,
    payoutItems: hasEnded ? [...payoutItems, closingItem] : payoutItems,
    payoutTotal: hasEnded ? payoutTotal - deduction : payoutTotal,
    bookingId: details?.booking_id ?? '',
    invoiceId: master?.invoice_id ?? '',
    /** Empty before the first message. */
    formattedLastUpdated: lastMessage
      ? `${localizeCommonDateString(lastMessage, locale, true)}, ${formatTimeByLocale({ value: lastMessage, currentLocale: locale })}`
      : '',
    screenTitle: isGuest
      ? text('guest.title')
      : localized('bookings.navigation_title.booking_details'),
    summaryCardTitle: text(`${side}.summary_title`),
    summaryCardTotalLabel: text(isGuest ? 'receipt_total' : 'payout'),
    isGuest,
    paymentItems: getPaymentItems(source, master, isReviewingChange),
    declineModalStrings: {
      modalOptions: declineBookingModalOptions(),
      title: localized('manage_booking.decline_booking.title'),
      subtitle: localized('manage_booking.decline_booking.subtitle'),
      buttonSubtitle: null,
    },
  }
}
