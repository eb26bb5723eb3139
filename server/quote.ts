/*
 * Turns a requested booking into a price in the shape of the contracts it would lead to.
 * `createQuote` has `readItems` check the request, which gives either an error text or the listing
 * with its schedule and add-ons, and `quoteOf` carries on from there. It prices first, then
 * settles the credits against that price, and last builds the answer. One price object feeds the
 * rental, the master and the payment details, so that their amounts agree. The formatting helpers
 * work on any such price, and the contracts of existing bookings use them too.
 */
import { randomUUID } from 'node:crypto'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { calculateCredits } from './credits'
import { findListing } from './currentListing'
import { chargesOf, inventoryOf } from './inventory'
import { secondPaymentDay } from './payments'
import { FEE_PERCENT, mapCharges, priceBooking } from './pricing'
import { hoursOf, toZonedDate } from './schedule'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

/**
 * In milliseconds, to compare with `Date.now()`.
 */
const HOUR = 3_600_000

/**
 * The user's billing address. While a new guest books, the app first saves the region of their language as the country.
 * Quotes anticipate that, so that the price stays the same. A guest who has chosen no language has that of the device.
 */
export function billingOf(state: ServerState, userId = '', deviceLanguage = '') {
  const saved = state.feeProfiles.get(userId)?.find(({ type }) => type === 'BILLING')
  const language = state.profiles.get(userId)?.preferred_locale ?? deviceLanguage
  // Takes the region from the language tag: "en-US" and "en_US" both give "US", while a bare "en"
  // gives undefined.
  const country = /^[a-z]+[-_]([A-Z]{2})/.exec(language)?.[1]
  // A saved billing profile wins as a whole over the region. With neither, the result is undefined
  // rather than an object without a country.
  return saved ?? (country ? { country } : undefined)
}

/**
 * Every field is optional. Missing items end in an error answer, and missing credits count as 0.
 */
export type QuoteBody = {
  items?: ContractItem[]
  guest_payment_cv_credit_amount?: number
  sales_tax_disable?: boolean
}

/** Whether the policy on social events applies to this space. */
export const needsEventPolicy = ({ kind }: Listing) => ['house', 'warehouse'].includes(kind.id)

/**
 * The message is there twice, at the top level and inside `body`. `quoteOf` spreads this object to
 * add an error code.
 */
const toErrorBody = (message: string) => ({ message, body: { message } })

/**
 * Matches the requested add-ons with what the listing offers. The result holds the offered add-on
 * and takes only the count from the request, so costs come from the inventory. Items that don't
 * match are dropped without an error.
 */
export function readAddOns(state: ServerState, listing: Listing, items: ContractItem[] = []) {
  const offered = inventoryOf(state, listing)
  return items.flatMap((item) => {
    // The negated comparison also drops a count that is undefined or NaN, which `count <= 0` would
    // let through.
    if (item.type !== 'ITEM' || !(item.info.count > 0)) return []
    const addOn = offered.find(({ _id }) => _id === item.info.item_id)
    return addOn ? [{ addOn, count: item.info.count }] : []
  })
}

/**
 * Only what `rentalCharges` reads, so a complete price from `priceBooking` fits as well.
 */
type Charges = { discount: number; discountPercent: number; cleaning: number }

/** The discounts of a rental and its additional charges, in the format of the contract. */
export const rentalCharges = ({ discount, discountPercent, cleaning }: Charges) => ({
  discounts: discount
    ? [
        {
          type: 'DAY_RATE_DISCOUNT',
          discount_amount: discount,
          discount_str: `${discountPercent}% day rate discount`,
          title: 'Day rate discount',
        },
      ]
    : [],
  addtl_charges: cleaning ? [{ type: 'CLEANING_FEE', value: cleaning }] : [],
})

/** The parts of a price, in the format of the master contract. */
export const calculationsOf = (price: ReturnType<typeof priceBooking>) => ({
  space_rental_guest: price.subtotal,
  ...mapCharges(price.charges, (amount) => ({ amount })),
  add_ons_guest: price.addOns,
  add_ons_guest_with_tax: price.addOnsWithTax,
  included_items_guest: price.menu,
  gratuity_amount: price.gratuity,
  gratuity_rate: price.gratuity ? price.gratuityRate : 0,
  revenue: price.revenue,
  host: { payout: price.payout, fee: price.hostFee, fee_percent: FEE_PERCENT / 100 },
})

/** The guest's fee, taxes and gratuity, in the same format. */
export const guestChargesOf = (price: ReturnType<typeof priceBooking>) => ({
  fee: price.fee,
  fee_percent: FEE_PERCENT / 100,
  total_tax_amount: price.tax,
  gratuity_amount: price.gratuity,
  gratuity_rate: price.gratuity ? price.gratuityRate : 0,
})

/** Parses the items of a request. Returns an error message if they can't be booked. */
function readItems(state: ServerState, items: ContractItem[] = []) {
  // The first item of type BOOKING decides. Further ones have no effect on the listing or the
  // schedule.
  const info = items.find((item) => item.type === 'BOOKING')?.info
  const listing = findListing(state, info?.listing_id)
  if (!info || !listing) return 'No such listing'
  // An empty schedule is valid here: `quoteOf` then falls back to the listing's own hours.
  const schedule = info.schedule ?? []
  // Equal start and end fail too, as does a length of NaN, since neither is above 0.
  if (schedule.some((part) => !(hoursOf(part) > 0))) return 'The end comes before the start'
  return { info, listing, schedule, addOns: readAddOns(state, listing, items) }
}

/** The price of a booking in the form of its future contracts, or an error. */
export function createQuote(
  state: ServerState,
  body: QuoteBody,
  userId?: string,
  deviceLanguage?: string,
) {
  const requested = readItems(state, body.items)
  // A string is the error text and an object is the parsed request, so the type alone tells them
  // apart. Errors are returned here, not thrown.
  return typeof requested === 'string'
    ? toErrorBody(requested)
    : quoteOf(state, requested, body, userId, deviceLanguage)
}

/**
 * Derived from `readItems`, so that a field added there reaches `quoteOf` without a second
 * declaration.
 */
type RequestedItems = Exclude<ReturnType<typeof readItems>, string>

/** Like `createQuote`, but for items that are already parsed, with their listing. @internal */
export function quoteOf(
  state: ServerState,
  { info, listing, schedule, addOns }: RequestedItems,
  body: QuoteBody,
  userId?: string,
  deviceLanguage?: string,
) {
  // Without a day, the price is that of the shortest booking.
  const hours = schedule.reduce((sum, part) => sum + hoursOf(part), 0) || listing.hours
  // The hours are the sum over all days, so days of 4 and 5 hours are priced as 9. Credits are
  // left out on purpose of the call: they lower what is still due, not the price.
  const price = priceBooking(listing, {
    hours,
    schedule,
    guests: info.number_of_guests,
    addOns: addOns.map(({ addOn, count }) => ({
      cost: addOn.unit_cost,
      count,
      charges: chargesOf(addOn, count).total,
    })),
    withoutSalesTax: body.sales_tax_disable,
    billing: billingOf(state, userId, deviceLanguage),
  })
  const requestedCredits = body.guest_payment_cv_credit_amount ?? 0
  // Credits may cover the whole payment: with a payment of 200, credits of 200 pass and 201 end
  // here. The answer includes the total next to the error.
  if (requestedCredits > price.payment) {
    return {
      ...toErrorBody('The credits exceed the price'),
      error_code: 'subtotal_remaining_negative',
      guest_payment_method_details: { total: price.payment },
    }
  }

  const { usable, credits, due } = calculateCredits(state, userId, price.payment, requestedCredits)
  // The earliest start in the listing's time zone, whatever the order of the request. Sorting
  // works on the array that `map` creates, so the schedule keeps its order. Without a day, `start`
  // is undefined.
  const start = schedule
    .map((part) => toZonedDate(part.start, listing))
    .sort((a, b) => +a - +b)
    .at(0)
  // True for a start less than 24 hours away: at 10:00 today, 09:00 tomorrow is soon and 10:00 is
  // not. Without a day it is false. It rules out both instant booking and a split payment below.
  const isSoon = !!start && +start < Date.now() + 24 * HOUR
  const guests = info.number_of_guests
  // The quote, its rental and its master share this id, which ties them together.
  const id = randomUUID()
  const split = { fee: price.splitFee, parts: [price.firstPart, price.secondPart] }
  // An instant booking needs all four conditions. If no day is chosen, the hours equal the
  // listing's minimum, so the check on the duration passes.
  const rental = {
    type: 'SPACE_RENTAL',
    control_id: id,
    meta: {
      is_instant_booking:
        listing.isInstantBook && guests <= listing.guests && hours >= listing.hours && !isSoon,
      risk: { guest_social_events_policy_agreement_required: needsEventPolicy(listing) },
      listing: {
        _id: listing.id,
        country: listing.metro.country,
        prices: [{ value: listing.hourly, currency: listing.currency }],
      },
      booking: {
        subtotal_amount: price.subtotal,
        guest_payment_amount: price.payment,
        guest_payment_processing_fee: price.fee,
        guest_payment_processing_fee_multiplier: FEE_PERCENT / 100,
        duration: hours,
        dts_start: start?.toISOString(),
        start: { timezone: { id: listing.metro.timezone } },
        number_of_guests: guests,
        schedule,
        tags: info.tags,
        ...rentalCharges(price),
        rate_details: {
          rate: price.rate,
          calendar_pricing: { total_hours: hours },
          attendee_pricing: { upcharge: price.upcharge },
        },
        cancellation_policy: { id: listing.policy },
      },
    },
  }
  // `split_payment_permitted` decides whether the guest may split. The parts and, once there is a
  // day, the date of the second payment are filled in either way, so their presence proves
  // nothing. The tenant summary is keyed by the user and stays empty without one.
  return {
    control_id: id,
    split_payment_permitted: price.canSplit && !isSoon,
    children: [
      rental,
      ...addOns.map(({ addOn, count }) => ({
        type: 'ITEM',
        item_id: addOn._id,
        name: addOn.label,
        units: count,
      })),
    ],
    master: {
      type: 'MASTER',
      control_id: id,
      items: body.items,
      split_payment_charge_date: start && secondPaymentDay(start).toISOString(),
      calculations: {
        ...calculationsOf(price),
        guest: { ...guestChargesOf(price), payment: price.payment, split_payment: split },
        tenant: {
          summary: userId
            ? {
                [userId]: {
                  customer: { payment: price.payment, fee: price.fee, split_payment: split },
                },
              }
            : {},
        },
      },
    },
    guest_payment_method_details: {
      total: price.payment,
      subtotal_remaining: due,
      subtotal_cv_credit: credits,
      suggested: { subtotal_cv_credit: usable },
    },
  }
}
