/*
 * Checks that the lines of a price breakdown add up to the total shown with them, cent for cent.
 * Bookings and quotes come from the test server's own pricing and go through the app's code for
 * receipts, cancellations and checkout. The first test covers booked and cancelled bookings for
 * both sides, the second a quote before payment; both run for four kinds of listing.
 */
import { addDays } from 'date-fns'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { contractSnapshot } from 'app/records/bookings/contractSnapshot'
import { extractContractInformation } from 'app/records/prices/receipt/extractContractInformation'
import {
  getGuestFigures,
  getHostFigures,
} from 'app/screens/ManageBooking/cancel/cancellationFigures'
import { getQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'
import { contractsOf } from 'server/answers/bookingContracts'
import { settle, snapshotAfter } from 'server/cancellation'
import { createQuote } from 'server/quote'
import { addOnsOf } from 'server/seed/addOns'
import { createBookings, type Booking } from 'server/seed/bookings'
import { listings, type Listing } from 'server/seed/listings'
import { createState } from 'server/state'

/**
 * Whole cents avoid binary fractions: 0.1 + 0.2 isn't exactly 0.3, but 10 + 20 is 30.
 */
const toCents = (amount = 0) => Math.round(amount * 100)
/**
 * Rounds each amount before summing, as someone adding up the printed lines would. Two amounts of
 * 10.004 give 2000 cents, although their unrounded sum would round to 2001, so hidden fractions in
 * the lines show up as a failure.
 */
const add = (amounts: number[]) => amounts.reduce((sum, amount) => sum + toCents(amount), 0)
/**
 * Receipt lines carry positive prices and a flag: a price of 25 with `minus` counts as -2500
 * cents.
 */
const addLines = (lines: { price?: number; minus?: boolean }[]) =>
  add(lines.map(({ price = 0, minus }) => (minus ? -price : price)))

/**
 * The `!` assumes that the seed has a match, so each kind of space below needs at least one
 * listing there.
 */
const find = (matches: (listing: Listing) => boolean) => listings.find(matches)!
const spaces = [
  ['a studio', find(({ dayDiscount, isFullService }) => dayDiscount > 0 && !isFullService)],
  ['a venue with full service', find((space) => space.isFullService && !space.isFlatRate)],
  ['a venue with a menu', find(({ isFlatRate }) => isFlatRate)],
  [
    'a space with add-ons',
    find((space) => addOnsOf(space).some(({ type }) => type === 'optional')),
  ],
] as const
/**
 * Orders two of each optional add-on; a listing without any gives an empty list.
 */
const orderable = (listing: Listing) =>
  addOnsOf(listing).flatMap(({ _id: id, type }) => (type === 'optional' ? [{ id, count: 2 }] : []))

const [anyBooking] = createBookings()
/**
 * Uneven cents and a percentage make rounding matter. The hours agree with the 9 set on each
 * booking below.
 */
const agreed = { subtotal: 1000.55, hours: 9, cleaning: 33.33, menu: 77.7, gratuityPercent: 18 }
/**
 * Variations laid over the same booking, one at a time: none, a second payment still to come,
 * credits, and terms agreed separately.
 */
const terms: Partial<Booking>[] = [
  {},
  { secondPaymentOn: addDays(new Date(), 5) },
  { credits: 25 },
  { agreed },
]

test.each(spaces)('what is booked of %s adds up on each receipt', (_name, listing) => {
  for (const more of terms) {
    // `more` is spread last, so its fields win over the defaults.
    const booking = { ...anyBooking, listing, hours: 9, addOns: orderable(listing), ...more }
    for (const userId of [booking.guestId, listing.ownerId]) {
      const contracts: BookingContract[] = contractsOf(booking)
      const receipt = extractContractInformation(contracts, userId, userId === booking.guestId)
      expect(addLines(receipt.payoutItems)).toBe(toCents(receipt.payoutTotal))
      expect(addLines(receipt.spaceRentalItems)).toBe(toCents(receipt.spaceRentalTotal))
    }
    for (const days of [0, 4, 60]) {
      // Moves the start by -9, -5 and +51 days, so that the refund is checked at three distances
      // from the booking.
      const cancelled = { ...booking, state: 'CANCELLED', start: addDays(booking.start, days - 9) }
      const snapshot = contractSnapshot(snapshotAfter(cancelled, settle(cancelled, 'GUEST')))!
      const back = getGuestFigures(snapshot)
      // Discounts are listed as positive amounts but lower the refund, so they are negated before
      // the sum.
      const takenOff = back.discounts.map(({ discount_amount = 0 }) => -discount_amount)
      expect(
        add([
          back.spaceRentalRefund,
          back.addOnsRefund,
          back.cleaningFeeRefund,
          back.includedItems,
          back.gratuity,
          back.processingRefund,
          back.salesTax,
          back.splitPaymentFee,
          ...takenOff,
        ]),
      ).toBe(add([back.cashRefundAmount, back.creditRefundAmount]))
      // For the host, the service fee and the discounts are what is taken off; the rest must equal
      // the new payout.
      const left = getHostFigures(snapshot)
      expect(
        add([
          left.spaceRentalPayout,
          left.addOnsPayout,
          left.includedItemsPayout,
          left.gratuityPayout,
          left.cleaningFeePayout,
          -left.serviceFee,
          ...left.discounts.map(({ amount }) => -amount),
        ]),
      ).toBe(toCents(left.newPayout))
    }
  }
})

test.each(spaces)('the price of %s adds up before it is paid', (_name, listing) => {
  const date = { y: 2030, m: 5, d: 4 }
  // A single day from 9:00 to 18:00, nine hours as in the test above.
  const day = { start: { date, time: { h: 9, m: 0 } }, end: { date, time: { h: 18, m: 0 } } }
  const info = { listing_id: listing.id, number_of_guests: 12, schedule: [day] }
  const items = orderable(listing).map(({ id: item_id, count }) => ({
    type: 'ITEM' as const,
    info: { item_id, count },
  }))
  const body = { items: [{ type: 'BOOKING' as const, info }, ...items] }
  // The 25 credits asked for here are given again as `processedCredits` below; the two must agree
  // for the lines to match the total.
  const contract = createQuote(
    createState(),
    { ...body, guest_payment_cv_credit_amount: 25 },
    'guest-1',
  )
  // A refused quote comes back as an object with a `message`. Throwing shows the reason and
  // narrows the type for the code below.
  if ('message' in contract) throw new Error(contract.message)
  for (const splitPaymentVariant of [SplitPaymentVariant.PayFull, SplitPaymentVariant.PayPart]) {
    const { lineItems, totalLineItem } = getQuoteLineItems(
      { contract, splitPaymentVariant, processedCredits: 25 },
      {
        _id: listing.id,
        country: 'US',
        prices: [{ currency: 'USD' }],
        full_service: { active: listing.isFullService },
      },
      'en-US',
    )
    // Turns a formatted price back into a number: "$1,234.50" becomes 1234.5. A missing total
    // becomes NaN, which fails the comparison instead of passing as 0.
    const read = (text: unknown) => Number(String(text).replace(/[$,]/g, ''))
    expect(add(lineItems.map(({ value }) => read(value)))).toBe(toCents(read(totalLineItem?.value)))
  }
})
