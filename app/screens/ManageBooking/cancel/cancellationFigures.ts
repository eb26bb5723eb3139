import { getCurrencyFromListing } from 'app/i18n/currency'
import {
  findContract,
  getCleaningFeeFromSpaceRentalBooking,
} from 'app/records/bookings/activeBookingTerms'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { getChargeLines } from 'app/records/bookings/charges'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'

type Discount = NonNullable<SpaceRentalBooking['discounts']>[number]

/** A booking's terms before and after it was cancelled. */
function getTerms({ previous, contracts }: ContractSnapshot) {
  const booked = findContract(previous, ContractTypes.SpaceRental)?.meta?.booking
  const bookedSums = findContract(previous, ContractTypes.Master)
  return {
    booked,
    bookedSums,
    remaining: findContract(contracts, ContractTypes.SpaceRental)?.meta,
    remainingSums: findContract(contracts, ContractTypes.Master)?.calculations,
    currencyType: getCurrencyFromListing(booked?.listing),
    bookedCharges: getChargeLines(bookedSums?.calculations).filter(({ price }) => price > 0),
    showAddons: (bookedSums?.calculations?.add_ons?.amount ?? 0) > 0,
    showCleaningFee: getCleaningFeeFromSpaceRentalBooking(booked) > 0,
  }
}

/** Prorates the discounts: a partial refund is reduced by only a part of what they have taken off the price. */
function prorateDiscounts(discounts: Discount[], refunded?: number) {
  const whole = discounts.reduce((sum, { discount_amount = 0 }) => sum + discount_amount, 0)
  if (refunded === undefined || !whole) return discounts
  return discounts.map((discount) => ({
    ...discount,
    discount_amount: ((discount.discount_amount ?? 0) * Math.abs(refunded)) / whole,
  }))
}

/** The guest's refund for a cancelled booking. */
export function getGuestFigures(snapshot: ContractSnapshot) {
  const { delta = {}, payment_changes = {} } = snapshot
  const { booked, bookedSums, bookedCharges, remaining, remainingSums, ...common } =
    getTerms(snapshot)
  const { refund_amount = 0, credit_amount = 0, credit_incentive_amount = 0 } = payment_changes
  const refundable = remainingSums?.update_difference?.refundable
  const bookedFigures = bookedSums?.calculations
  const bookedSplitFee = bookedFigures?.guest?.split_payment_fee_amount ?? 0
  return {
    ...common,
    isCreditRefund: credit_amount > 0 && !refund_amount,
    refundPercent: remaining?.cancel_details?.refund_percentage,
    spaceRentalRefund: delta.space_rentals?.guest_subtotal_payment_amount ?? 0,
    charges: bookedCharges.map(({ name, label }) => ({ label, refund: delta[name]?.amount ?? 0 })),
    addOnsRefund: delta.add_ons?.amount ?? 0,
    discounts: prorateDiscounts(booked?.discounts ?? [], refundable?.discount),
    cleaningFeeRefund: delta.cleaning_fee ?? 0,
    includedItems: delta.included_items_guest ?? 0,
    gratuity: delta.gratuity_amount ?? 0,
    processingRefund: delta.guest?.fee ?? 0,
    salesTax: delta.guest?.total_tax_amount ?? 0,
    splitPaymentFee: bookedSums?.split_payment_checkout
      ? (refundable?.split_payment_fee ?? bookedSplitFee)
      : 0,
    /** The original amounts of the lines above. */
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

/** The host's remaining payout for a cancelled booking. */
export function getHostFigures(snapshot: ContractSnapshot) {
  const { booked, bookedCharges, remaining, remainingSums, ...common } = getTerms(snapshot)
  const remainingDiscounts = remaining?.booking?.discounts ?? []
  return {
    ...common,
    spaceRentalPayout: remaining?.booking?.subtotal_amount ?? 0,
    charges: bookedCharges.map(({ name, label }) => ({
      label,
      payout: remainingSums?.[name]?.amount ?? 0,
    })),
    addOnsPayout: remainingSums?.add_ons?.amount ?? 0,
    includedItemsPayout: remainingSums?.included_items_guest ?? 0,
    gratuityPayout: remainingSums?.gratuity_amount ?? 0,
    cleaningFeePayout: getCleaningFeeFromSpaceRentalBooking(remaining?.booking),
    /** The discounts that still apply, each with its new amount. */
    discounts: (booked?.discounts ?? []).flatMap(({ type, title = '' }) => {
      const remainingDiscount = remainingDiscounts.find(
        (other) => other.type === type && (other.title ?? '') === title,
      )
      return remainingDiscount ? [{ title, amount: remainingDiscount.discount_amount ?? 0 }] : []
    }),
    serviceFee: remainingSums?.host?.fee ?? 0,
    newPayout: remainingSums?.host?.payout ?? 0,
  }
}
