import { addHours, subDays, subHours } from 'date-fns'
import { roundToCents, priceOf } from './bookingPrice'
import { paidOf } from './payments'
import { FEE_PERCENT, mapCharges } from './pricing'
import { rentalCharges } from './quote'
import { contractsOf } from './responses/bookingContracts'
import type { Booking, Side } from './seed/bookings'
import { findPolicy } from './seed/policies'

const BONUS_PERCENT = 20

/** The deadlines for a full refund and for half of it. */
function deadlinesOf({ listing, start }: Booking) {
  const { fullDays, halfDays } = findPolicy(listing)
  return {
    full: subDays(start, fullDays),
    half: halfDays === undefined ? null : subDays(start, halfDays),
  }
}

/** A full refund is possible for 24 hours after the confirmation, but only until 48 hours before the start. */
const isInGracePeriod = ({ confirmedAt, start }: Booking, at: Date) =>
  confirmedAt !== undefined && at < addHours(confirmedAt, 24) && at <= subHours(start, 48)

const toText = (date: Date | null) => date && new Date(+date).toISOString()

const toAmount = (amount: number) => ({ amount })

const sumOf = (part: object) =>
  roundToCents(Object.values(part).reduce((sum: number, amount) => sum + Number(amount), 0))

/** `amount` × `part` / `whole`, rounded to cents; 0 if `whole` is 0. */
const shareOf = (amount: number, part: number, whole: number) =>
  whole ? roundToCents((amount * part) / whole) : 0

/** What the guest has paid, by the lines of the price. Excludes a scheduled second payment: it is never made. */
function paidPart(booking: Booking) {
  const price = priceOf(booking)
  const { total: paid, card: byCard } = paidOf(booking)
  const share = (amount: number) => shareOf(amount, paid, price.total)
  const more = mapCharges(price.charges, share)
  const charges = {
    cleaning: share(price.cleaning),
    menu: share(price.menu),
    gratuity: share(price.gratuity),
    addOns: share(price.addOns),
    tax: share(price.tax),
    fee: share(price.fee),
    splitFee: booking.secondPaymentOn ? share(price.splitFee) : 0,
  }
  const discount = share(price.discount)
  const subtotal = roundToCents(paid - sumOf(charges) - sumOf(more) + discount)
  return { ...charges, charges: more, discount, subtotal, paid, byCard }
}

/** What a cancellation refunds, and what the host and the marketplace keep. */
export function calculateSettlement(booking: Booking, by: Side, at = new Date()) {
  const price = paidPart(booking)
  const { full, half } = deadlinesOf(booking)
  const isFullRefund = by === 'HOST' || at < full || isInGracePeriod(booking, at)
  const percentage = isFullRefund ? 100 : half && at < half ? 50 : 0
  const refundOf = (amount: number) => Math.round(amount * percentage) / 100
  // Cleaning and service haven't been provided yet: refunded in full, unless it is too late for any refund.
  const unlessLate = (amount: number) => (percentage > 0 ? amount : 0)
  const ifFullRefund = (amount: number) => (percentage === 100 ? amount : 0)

  const rent = {
    space_rental: refundOf(price.subtotal),
    discount: -refundOf(price.discount),
    cleaning_fee: unlessLate(price.cleaning),
  }
  const menu = { included_items: refundOf(price.menu), gratuity: unlessLate(price.gratuity) }
  const addOns = refundOf(price.addOns)
  const charges = mapCharges(price.charges, refundOf)
  const rentTotal = price.subtotal - price.discount + price.cleaning
  const tax = refundOf(price.tax)
  const refundable = {
    ...rent,
    ...menu,
    ...charges,
    add_ons: addOns,
    total_tax: tax,
    platform_fee: ifFullRefund(price.fee),
    split_payment_fee: ifFullRefund(price.splitFee),
  }
  const keptCharges = mapCharges(price.charges, (amount) => roundToCents(amount - refundOf(amount)))
  const kept = {
    ...keptCharges,
    space_rental: roundToCents(rentTotal - sumOf(rent)),
    included_items: roundToCents(price.menu + price.gratuity - sumOf(menu)),
    add_ons: roundToCents(price.addOns - addOns),
    total_tax: roundToCents(price.tax - tax),
    platform_fee: roundToCents(price.fee - refundable.platform_fee),
    split_payment_fee: roundToCents(price.splitFee - refundable.split_payment_fee),
  }
  const refund = sumOf(refundable)
  // What was paid with credits is refunded as credits.
  const cash = Math.min(refund, price.byCard)
  // The bonus is on the whole refund, and credits earn none.
  const isByCard = cash > 0 && price.byCard === price.paid
  const isEligible = by === 'GUEST' && isByCard && booking.listing.metro.country === 'US'
  return {
    price,
    percentage,
    refundable,
    kept,
    charges,
    keptCharges,
    refund,
    cash,
    isEligible,
    bonus: isEligible ? roundToCents((cash * BONUS_PERCENT) / 100) : 0,
  }
}

type Settlement = ReturnType<typeof calculateSettlement>

export const paymentChanges = ({ refund, cash, bonus, price }: Settlement, inCredits: boolean) => ({
  refund_amount: inCredits ? 0 : cash,
  credit_amount: inCredits ? refund : roundToCents(refund - cash),
  credit_payment_amount: roundToCents(price.paid - price.byCard),
  credit_incentive_amount: bonus,
})

/** The refund of a cancelled booking. Undefined for other bookings. */
export const settlementOf = (booking: Booking) =>
  booking.state === 'CANCELLED'
    ? calculateSettlement(booking, booking.cancelledBy ?? 'HOST', booking.cancelledAt)
    : undefined

/** The contracts of a booking with the amounts that remain after a cancellation. */
export function contractsAfter(booking: Booking, settlement: Settlement) {
  const { price, percentage, refundable, kept, keptCharges, refund } = settlement
  const { total, discountPercent } = priceOf(booking)
  const policy = findPolicy(booking.listing)
  const { full, half } = deadlinesOf(booking)
  const revenue = kept.space_rental + kept.included_items + kept.add_ons + sumOf(keptCharges)
  const fee = roundToCents((revenue * FEE_PERCENT) / 100)
  return contractsOf(booking).map((contract) => {
    if ('calculations' in contract) {
      return {
        ...contract,
        calculations: {
          ...contract.calculations,
          host: { payout: roundToCents(revenue - fee), fee, fee_percent: FEE_PERCENT / 100 },
          ...mapCharges(keptCharges, toAmount),
          add_ons: { amount: kept.add_ons },
          included_items_guest: roundToCents(price.menu - refundable.included_items),
          gratuity_amount: roundToCents(price.gratuity - refundable.gratuity),
          amount_paid: price.paid,
          update_difference: {
            guest_previous_total: total,
            refundable: { ...refundable, percentage, total: refund },
            non_refundable: { ...kept, percentage: 100 - percentage, total: sumOf(kept) },
          },
        },
      }
    }
    if (!('secondary_charges' in contract)) return contract
    return {
      ...contract,
      meta: {
        ...contract.meta,
        booking: {
          ...contract.meta.booking,
          ...rentalCharges({
            discountPercent,
            discount: roundToCents(price.discount + refundable.discount),
            cleaning: roundToCents(price.cleaning - refundable.cleaning_fee),
          }),
          subtotal_amount: roundToCents(price.subtotal - refundable.space_rental),
          cancellation_policy: {
            id: policy.id,
            dts_full_refund: toText(full),
            dts_half_refund: toText(half),
          },
        },
        cancel_details: {
          refund_percentage: `${percentage}%`,
          cancel_charge_multiplier: 1 - percentage / 100,
          cancellation_policy: { name: policy.name },
        },
      },
    }
  })
}

/** The contracts of a cancelled booking before and after, and the refund for each line of its price. */
export function snapshotAfter(booking: Booking, settlement: Settlement) {
  const { refundable, charges, refund, price } = settlement
  const changes = paymentChanges(settlement, booking.isRefundedInCredits ?? false)
  const bonus = booking.isRefundedInCredits ? changes.credit_incentive_amount : 0
  return {
    contracts: contractsAfter(booking, settlement),
    previous: contractsOf(booking),
    delta: {
      guest: {
        // The refund, and a scheduled second payment that is no longer due.
        payment: roundToCents(priceOf(booking).total - price.paid + refund),
        fee: refundable.platform_fee,
        total_tax_amount: refundable.total_tax,
      },
      space_rentals: { guest_subtotal_payment_amount: refundable.space_rental },
      ...mapCharges(charges, toAmount),
      add_ons: { amount: refundable.add_ons },
      cleaning_fee: refundable.cleaning_fee,
      gratuity_amount: refundable.gratuity,
      included_items_guest: refundable.included_items,
    },
    payment_changes: {
      ...changes,
      // Includes the bonus.
      credit_amount: roundToCents(changes.credit_amount + bonus),
      credit_incentive_amount: bonus,
    },
  }
}
