import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { lowerCaseInSentence } from 'app/i18n/labels'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useMoney } from 'app/i18n/useMoney'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { RefundPart } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { type PaymentRecord, sortPayments } from 'app/records/bookings/payments'
import {
  openExplainingSheet,
  openGratuitySheet,
  openPrepaidMenuSheet,
  ProcessingBottomSheetV2,
  SplitPaymentBottomSheet,
} from 'app/records/prices/explainingSheets'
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

const ids = testIDs.components.refundPriceDetails

type PriceLine = PriceSummaryLine & { label: string; value: string }

type Item = {
  field: Exclude<keyof RefundPart, 'percentage' | 'total'>
  labelKey: TextKey
  /** The part of its test identifiers that both lists share. */
  id: string
  /** Tells when half of it is given back. */
  showsHalf?: boolean
  onlyRefundable?: boolean
  onlySplit?: boolean
  onPress?: () => void
}

const openSplitPaymentSheet = () =>
  openExplainingSheet(<SplitPaymentBottomSheet />, 'components.split_payment_bottom_sheet.title')

const explainProcessingFee = () =>
  openTooltipSheet(<ProcessingBottomSheetV2 />, {
    title: localized('bookings.cancel_booking.processing_bottom_sheet.title'),
  })

/** What a price is made of, in the order of both lists. */
const items: Item[] = [
  {
    field: 'space_rental',
    labelKey: 'bookings.cancel_booking.space_rental',
    id: 'SpaceRental',
    showsHalf: true,
  },
  { field: 'add_ons', labelKey: 'bookings.cancel_booking.add_ons', id: 'AddOns', showsHalf: true },
  {
    field: 'included_items',
    labelKey: 'components.price_details.prepaid_menu.subtitle',
    id: 'PrepaidItems',
    showsHalf: true,
    onPress: openPrepaidMenuSheet,
  },
  {
    field: 'total_tax',
    labelKey: 'manage_booking.booking_details.taxes',
    id: 'Taxes',
    showsHalf: true,
  },
  {
    field: 'discount',
    labelKey: 'common.placeholders.discounts.common',
    id: 'Discounts',
    onlyRefundable: true,
  },
  {
    field: 'cleaning_fee',
    labelKey: 'list_item.price_details.cleaning_fee',
    id: 'CleaningFee',
    onlyRefundable: true,
  },
  {
    field: 'gratuity',
    labelKey: 'bookings.cancel_booking.staff_gratuity',
    id: 'Gratuity',
    onlyRefundable: true,
    onPress: openGratuitySheet,
  },
  {
    field: 'platform_fee',
    labelKey: 'list_item.price_details.total.processing_fee',
    id: 'ProcessingFee',
    onPress: explainProcessingFee,
  },
  {
    field: 'split_payment_fee',
    labelKey: 'screens.checkout.label.pay_part_now_line_item',
    id: 'SpFee',
    onlySplit: true,
    onPress: openSplitPaymentSheet,
  },
]

const getLineItemLabel = (label: string, percentage: number) =>
  percentage === 50 ? `50% ${lowerCaseInSentence(label)}` : label

/** What the guest of a booking gets back for cancelling it, by the last quote. */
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
    items.flatMap((item): PriceLine[] => {
      const amount = part[item.field] ?? 0
      const isDiscount = item.field === 'discount'
      const isShown =
        (isRefundable || !item.onlyRefundable) &&
        (isSplit || !item.onlySplit) &&
        (isDiscount ? amount !== 0 : amount > 0)
      if (!isShown) return []
      const label = localized(item.labelKey)
      const id = (isRefundable ? 'checkout' : 'nonRefund') + item.id
      return [
        {
          label: item.showsHalf ? getLineItemLabel(label, percentage) : label,
          value: money(amount),
          highlighted: isDiscount,
          onPress: item.onPress,
          labelTestID: resolveTestID(`${id}Lbl`),
          valueTestID: resolveTestID(`${id}ValueLbl`),
        },
      ]
    })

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
    const { first, second, ofChanges, givenBack } = sortPayments(paymentHistory)
    // A change may have left nothing of the second part. Without the payments the sum is known all the same.
    if (!first || !hasBeenPaid(second)) {
      return [
        total,
        {
          label: text('previously_paid'),
          // A change may have been paid beside the first part.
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
    const getPart = (key: 'first_payment_on' | 'second_payment_on', payment?: PaymentRecord) =>
      line(
        localizedWithArgs(`bookings.cancel_booking.${key}`, getPaymentDate(payment)),
        payment?.amount,
      )
    return [
      total,
      {
        ...getPart('first_payment_on', first),
        labelTestID: resolveTestID(ids.refundFirstPaymentLabel),
        valueTestID: resolveTestID(ids.refundFirstPaymentValueLabel),
      },
      {
        ...getPart('second_payment_on', second),
        labelTestID: resolveTestID(ids.refundSecondPaymentLabel),
        valueTestID: resolveTestID(ids.refundSecondPaymentValueLabel),
      },
      ...ofChanges.map((payment) => line(getChangePaymentText(payment), payment.amount)),
      ...(givenBack > 0 ? [line(getRefundText(), -givenBack)] : []),
    ]
  }
}
