import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { RefundPart } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { type PaymentRecord, classifyPayments } from 'app/records/bookings/payments'
import {
  getChangePaymentText,
  getPaymentDate,
  getRefundText,
  hasBeenPaid,
} from 'app/screens/ManageBooking/paymentHistoryEntries'
import { RefundTypes } from 'app/screens/ManageBooking/refunds'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { usePaymentHistory } from 'app/screens/ManageBooking/usePaymentHistory'
import { getRefundPercentage } from './getRefundPercentage'
import { getRefundLines } from './refundLines'

const ids = testIDs.components.refundPriceDetails

type PriceLine = PriceSummaryLine & { label: string; value: string }

/** What the guest gets refunded for cancelling a booking, according to the last quote. */
export function useCancellationQuote(bookingId: string, booking: BookingBundle | null) {
  const {
    refundMasterContract: master,
    guestCancelPaymentChanges: changes,
    guestCancelBookingType: refundType,
    incentiveCreditEligible: isEligible,
    paymentHistory,
  } = useManagedBooking(bookingId)
  const money = useMoney(getCurrencyFromListing(booking?.details?.listing))
  const { upcomingHistory } = usePaymentHistory(bookingId)

  const { amount_paid, update_difference = {} } = master?.calculations ?? {}
  const { guest_previous_total, refundable = {}, non_refundable = {} } = update_difference
  const percentage = getRefundPercentage(master)
  const isSplit =
    findContract(booking?.contracts, ContractTypes.Master)?.split_payment_checkout ?? false
  const upcomingPayment = upcomingHistory[0]?.amount ?? 0

  const getItemLines = (part: RefundPart, isRefundable: boolean) =>
    getRefundLines(part, { isRefundable, isSplit, percentage, money })

  const { refund_amount = 0, credit_amount = 0, credit_incentive_amount = 0 } = changes ?? {}
  // The guest may have chosen credits after the quote.
  const isForCredit = refundType === RefundTypes.CreditRefund
  const cashRefund = isForCredit ? 0 : refund_amount
  const creditsRefund = isForCredit ? refund_amount + credit_amount : credit_amount
  return {
    mainLineItems: getMainLines(),
    nonRefundableItems: getItemLines(non_refundable, false),
    refundableItems: getItemLines(refundable, true),
    totalNonRefundLabel: money(non_refundable.total),
    totalRefundLabel: money(refundable.total),
    cashRefund,
    cashRefundLabel: money(cashRefund),
    creditsRefund,
    creditsRefundLabel: money(creditsRefund),
    showCreditBonus: isForCredit && isEligible,
    creditBonusSubtotal: money(credit_incentive_amount),
    showUpcomingPaymentAmount: isSplit && upcomingPayment > 0,
    upcomingPaymentAmountLabel: money(upcomingPayment),
  }

  /** What the guest has paid. */
  function getMainLines(): PriceLine[] {
    const text = textsUnder('bookings.cancel_booking')
    if (!isSplit) {
      return [
        {
          label: text('original_payment'),
          value: money(amount_paid),
          boldPrice: true,
          labelTestID: resolveTestID(ids.refundOriginalPaymentLabel),
          valueTestID: resolveTestID(ids.refundOriginalPaymentValueLabel),
        },
      ]
    }
    const total = {
      label: text('total_space_rental'),
      value: money(guest_previous_total),
      boldPrice: true,
      labelTestID: resolveTestID(ids.refundTotalSpaceRentalLabel),
      valueTestID: resolveTestID(ids.refundTotalSpaceRentalValueLabel),
    }
    const { first, second, ofChanges, refundedTotal } = classifyPayments(paymentHistory)
    // After a change there may be no second payment. The quote has the sum even if the payments haven't loaded.
    if (!first || !hasBeenPaid(second)) {
      return [
        total,
        {
          label: text('previously_paid'),
          // Unlike the first payment, this includes payments for changes.
          value: money(amount_paid ?? first?.amount),
          boldPrice: true,
          labelTestID: resolveTestID(ids.refundPreviouslyPaidLabel),
          valueTestID: resolveTestID(ids.refundPreviouslyPaidValueLabel),
        },
      ]
    }
    const line = (label: string, amount?: number) => ({
      label,
      value: money(amount),
      boldPrice: true,
      nested: true,
    })
    const getPaymentLine = (
      key: 'first_payment_on' | 'second_payment_on',
      payment?: PaymentRecord,
    ) =>
      line(
        localizedWithArgs(`bookings.cancel_booking.${key}`, getPaymentDate(payment)),
        payment?.amount,
      )
    return [
      total,
      {
        ...getPaymentLine('first_payment_on', first),
        labelTestID: resolveTestID(ids.refundFirstPaymentLabel),
        valueTestID: resolveTestID(ids.refundFirstPaymentValueLabel),
      },
      {
        ...getPaymentLine('second_payment_on', second),
        labelTestID: resolveTestID(ids.refundSecondPaymentLabel),
        valueTestID: resolveTestID(ids.refundSecondPaymentValueLabel),
      },
      ...ofChanges.map((payment) => line(getChangePaymentText(payment), payment.amount)),
      ...(refundedTotal > 0 ? [line(getRefundText(), -refundedTotal)] : []),
    ]
  }
}
