import { getCurrencyFromListing } from 'app/i18n/currency'
import {
  findContract,
  getCleaningFeeFromSpaceRentalBooking,
} from 'app/records/bookings/activeBookingTerms'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'

type Discount = NonNullable<SpaceRentalBooking['discounts']>[number]

/** A booking's terms before and after it was cancelled. */
function readTerms({ previous, contracts }: ContractSnapshot) {
  const booked = findContract(previous, ContractTypes.SpaceRental)?.meta?.booking
  const bookedSums = findContract(previous, ContractTypes.Master)
  return {
    booked,
    bookedSums,
    left: findContract(contracts, ContractTypes.SpaceRental)?.meta,
    leftSums: findContract(contracts, ContractTypes.Master)?.calculations,
    currencyType: getCurrencyFromListing(booked?.listing),
    showOvertime: (bookedSums?.calculations?.overtime?.amount ?? 0) > 0,
    showAddons: (bookedSums?.calculations?.add_ons?.amount ?? 0) > 0,
    showCleaningFee: getCleaningFeeFromSpaceRentalBooking(booked) > 0,
  }
}

/** What the booking's discounts have taken off the refund: less than off the price, when only a part came back. */
function shareDiscounts(discounts: Discount[], refunded?: number) {
  const whole = discounts.reduce((sum, { discount_amount = 0 }) => sum + discount_amount, 0)
  if (refunded === undefined || !whole) return discounts
  return discounts.map((discount) => ({
    ...discount,
    discount_amount: ((discount.discount_amount ?? 0) * Math.abs(refunded)) / whole,
  }))
}

/** What a cancelled booking gave back to its guest. */
export function getGuestFigures(snapshot: ContractSnapshot) {
  const { delta = {}, payment_changes = {} } = snapshot
  const { booked, bookedSums, left, leftSums, ...common } = readTerms(snapshot)
  const { refund_amount = 0, credit_amount = 0, credit_incentive_amount = 0 } = payment_changes
  const refundable = leftSums?.update_difference?.refundable
  const bookedFigures = bookedSums?.calculations
  const bookedSplitFee = bookedFigures?.guest?.split_payment_fee_amount ?? 0
  return {
    ...common,
    isCreditRefund: credit_amount > 0 && !refund_amount,
    refundPercent: left?.cancel_details?.refund_percentage,
    spaceRentalRefund: delta.space_rentals?.guest_subtotal_payment_amount ?? 0,
    overtimeRefund: delta.overtime?.amount ?? 0,
    addOnsRefund: delta.add_ons?.amount ?? 0,
    discounts: shareDiscounts(booked?.discounts ?? [], refundable?.discount),
    cleaningFeeRefund: delta.cleaning_fee ?? 0,
    includedItems: delta.included_items_guest ?? 0,
    gratuity: delta.gratuity_amount ?? 0,
    processingRefund: delta.guest?.fee ?? 0,
    salesTax: delta.guest?.total_tax_amount ?? 0,
    splitPaymentFee: bookedSums?.split_payment_checkout
      ? (refundable?.split_payment_fee ?? bookedSplitFee)
      : 0,
    /** What each of these had cost. */
    price: {
      cleaning: getCleaningFeeFromSpaceRentalBooking(booked),
      includedItems: bookedFigures?.included_items_guest ?? 0,
      gratuity: bookedFigures?.gratuity_amount ?? 0,
      processing: bookedFigures?.guest?.fee ?? 0,
      salesTax: bookedFigures?.guest?.total_tax_amount ?? 0,
      splitPaymentFee: bookedSplitFee,
    },
    creditIncentive: credit_incentive_amount,
    creditRefundAmount: credit_amount,
    cashRefundAmount: refund_amount,
  }
}

/** What a cancelled booking still brings its host. */
export function getHostFigures(snapshot: ContractSnapshot) {
  const { booked, left, leftSums, ...common } = readTerms(snapshot)
  const discountsLeft = left?.booking?.discounts ?? []
  return {
    ...common,
    spaceRentalPayout: left?.booking?.subtotal_amount ?? 0,
    overtimePayout: leftSums?.overtime?.amount ?? 0,
    addOnsPayout: leftSums?.add_ons?.amount ?? 0,
    includedItemsPayout: leftSums?.included_items_guest ?? 0,
    gratuityPayout: leftSums?.gratuity_amount ?? 0,
    cleaningFeePayout: getCleaningFeeFromSpaceRentalBooking(left?.booking),
    /** The discounts that still count, each with what it takes off now. */
    discounts: (booked?.discounts ?? []).flatMap(({ type, title = '' }) => {
      const now = discountsLeft.find(
        (other) => other.type === type && (other.title ?? '') === title,
      )
      return now ? [{ title, amount: now.discount_amount ?? 0 }] : []
    }),
    serviceFee: leftSums?.host?.fee ?? 0,
    newPayout: leftSums?.host?.payout ?? 0,
  }
}
