/*
 * Renders price breakdowns for made-up bookings and checks that the amounts shown above a total
 * add up to it. Terms say how a booking departs from a plain one, `book` turns them into a
 * booking, and an entry of `breakdowns` turns that booking into tables through the server's
 * pricing code and the app's own converters. `getDifference` then reads the amounts back from the
 * rendered text, so a line that is computed but not displayed counts as missing. To cover another
 * breakdown, add an entry to `breakdowns`; the test runs once per entry.
 */
import { render } from '@testing-library/react'
import { addDays, addHours, format } from 'date-fns'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { PriceSummary, type PriceSummaryLine } from 'app/components/text/PriceSummary'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { chargeNames } from 'app/records/bookings/charges'
import { contractSnapshot } from 'app/records/bookings/contractSnapshot'
import { extractContractInformation } from 'app/records/prices/receipt/extractContractInformation'
import { PriceBlock, type PriceRow } from 'app/records/prices/receipt/PriceBlock'
import { extractSpaceRentalBooking } from 'app/records/prices/spaceRental'
import { getOfferPrices } from 'app/screens/CustomOffer/offer/offerPrices'
import { getPriceLineItems, getTotalAmountLineItem } from 'app/screens/Listing/priceLineItems'
import { getEstimatedLineItems } from 'app/screens/Listing/useEstimatedLineItems'
import { totalPriceProps } from 'app/screens/ListingCards/captionPrice'
import { totalModalParams } from 'app/screens/ListingCards/cardPrice'
import { GuestCancellationSummary } from 'app/screens/ManageBooking/cancel/GuestCancellationSummary'
import { HostCancellationSummary } from 'app/screens/ManageBooking/cancel/HostCancellationSummary'
import { getRefundLines } from 'app/screens/ManageBooking/cancel/refundLines'
import { getPriceBreakdown } from 'app/screens/Messages/inquiry/usePriceBreakdown'
import { getQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'
import { getAddOnLines, sumAddOnLines } from 'app/screens/UpdateBooking/addOnLines'
import { ChangeBreakdown } from 'app/screens/UpdateBooking/priceCard/ChangeBreakdown'
import { getQuotedAddOns } from 'app/screens/UpdateBooking/reviewPricing'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { convertPriceEstimateDto } from 'app/services/listings/convertPriceEstimateDto'
import { startTestStore } from 'app/store/startTestStore'
import { bookedAddOns, priceOf } from 'server/bookingPrice'
import { calculateSettlement, snapshotAfter } from 'server/cancellation'
import { quoteOf } from 'server/quote'
import { contractsOf } from 'server/responses/bookingContracts'
import { listingPrice } from 'server/responses/listingPrice'
import { searchHit } from 'server/responses/searchHit'
import { scheduleOf } from 'server/schedule'
import { describeAddOn } from 'server/seed/addOns'
import { createBookings, type Booking } from 'server/seed/bookings'
import { listings, type Listing } from 'server/seed/listings'
import { createState } from 'server/state'

const locale = 'en-US'
const store = startTestStore([])
const state = createState()

/** A price breakdown to render. Its last amounts are the totals, usually one. */
const table = (element: ReactElement, totals = 1) => ({ element, totals })
type Table = ReturnType<typeof table>

const summary = (lineItems: PriceSummaryLine[], total?: PriceSummaryLine) =>
  table(<PriceSummary lineItems={lineItems} total={total} />)
/**
 * Dollars serve for the other countries too, because only the digits are compared. A missing total
 * counts as 0.
 */
const block = (prices: PriceRow[], totalPrice = 0) =>
  table(<PriceBlock currency="USD" prices={prices} totalLabel="Total" totalPrice={totalPrice} />)

/** The fields of a listing that the breakdowns need. */
const pageOf = ({ id, currency, metro, isFullService }: Listing) => ({
  _id: id,
  country: metro.country,
  prices: [{ currency }],
  full_service: { active: isFullService },
  ownerFirstName: '',
  ownerLastName: '',
})

/** Before the booking, overtime is unknown. */
const asListed = ({ listing }: Booking): Listing => ({
  ...listing,
  charges: { ...listing.charges, overtime: 0 },
})

/**
 * Prices the booking with the server's quote code and returns the contract. With `isBeforeTaxes`
 * the request turns sales tax off.
 */
function quote(booking: Booking, isBeforeTaxes = false) {
  const { listing, attendees: number_of_guests, credits } = booking
  const schedule = scheduleOf(booking)
  const asked = {
    listing,
    info: { number_of_guests, schedule },
    schedule,
    addOns: bookedAddOns(booking),
  }
  const body = { sales_tax_disable: isBeforeTaxes, guest_payment_cv_credit_amount: credits }
  const contract = quoteOf(state, asked, body, 'guest-1')
  // A refused quote is an object with a `message`. Throwing here stops the test with that text and
  // leaves only the contract type for the callers.
  if ('message' in contract) throw new Error(contract.message)
  return contract
}

const getContracts = (booking: Booking) => {
  // The master contract has to come first in the server's list; the rest are taken as its
  // children.
  const [master, ...children]: BookingContract[] = contractsOf(booking)
  return { master, children }
}

const money = (amount?: number) => localizedCurrencyNative(amount, 'USD', locale)
const isAddOn = ({ type }: BookingContract) => type === ContractTypes.Item

/** Cancellations that refund nothing, half and everything. */
const cancel = (booking: Booking) =>
  [0, 10, 60].map((days) => {
    // The start moves by `days - 9`, so 0, 10 and 60 give nine days earlier, one day later and 51
    // days later. Nothing else differs between the three, so the distance to the start alone
    // changes the refund.
    const cancelled = { ...booking, state: 'CANCELLED', start: addDays(booking.start, days - 9) }
    return contractSnapshot(snapshotAfter(cancelled, calculateSettlement(cancelled, 'GUEST')))!
  })

/** All price breakdowns of a booking, by the file with their lines. */
const breakdowns: Record<string, (booking: Booking) => Table[]> = {
  'app/screens/Listing/priceLineItems.ts'(booking) {
    const listing = asListed(booking)
    const times = [booking.start, addHours(booking.start, booking.hours)]
    const day = times.map((time) => format(time, "yyyy-MM-dd'T'HH:mm"))
    // The same listing is priced with a start and end time, without times but with the flag set,
    // and with neither. `showTotal` comes last in the spread so that it overrides the card's own
    // value.
    const cards = [
      totalModalParams(convertListingItemProps(searchHit(listing, day)).price),
      totalModalParams(convertListingItemProps(searchHit(listing, [], true)).price),
      totalPriceProps(convertListingItemProps(searchHit(listing)).price, {}),
    ].map((card) => ({ ...card, showTotal: true }))
    return cards.map((card) =>
      summary(getPriceLineItems(card, locale), getTotalAmountLineItem(card, locale)),
    )
  },

  'app/screens/Listing/useEstimatedLineItems.tsx'(booking) {
    const listing = asListed(booking)
    const estimate = convertPriceEstimateDto(listingPrice(listing, [], true))
    const { lineItems, totalLineItem } = getEstimatedLineItems(estimate, pageOf(listing), locale)
    return [summary(lineItems, totalLineItem)]
  },

  'app/screens/NewBooking/useQuoteLineItems.tsx'(booking) {
    const listing = pageOf(booking.listing)
    const withoutCredits = { ...booking, credits: 0 }
    const atCheckout = [
      { contract: quote(booking), processedCredits: booking.credits },
      { contract: quote(withoutCredits), splitPaymentVariant: SplitPaymentVariant.PayPart },
    ]
    // The third contract is quoted before taxes, and `disableSalesTax` tells the lines the same.
    // If only one of them were set, lines and total could disagree.
    const onPage = { disableSalesTax: true, hideCleaningFee: false }
    return [...atCheckout, { contract: quote(withoutCredits, true), ...onPage }].map((options) => {
      const { lineItems, totalLineItem } = getQuoteLineItems(options, listing, locale)
      return summary(lineItems, totalLineItem)
    })
  },

  'app/screens/Messages/inquiry/usePriceBreakdown.ts'(booking) {
    const contract = quote(booking)
    const listing = asListed(booking)
    const estimate = convertPriceEstimateDto(listingPrice(listing, [], true))
    const asked = { listing: pageOf(listing), estimate, locale }
    const quoted = { quote: contract, rental: extractSpaceRentalBooking(contract) }
    // A flat rate gets a second table with an empty quote and no rental, which leaves only the
    // estimate to take the lines from.
    return [quoted, ...(estimate.isFlatRate ? [{ quote: {}, rental: null }] : [])].map((priced) => {
      const { breakdown, total } = getPriceBreakdown({ ...asked, ...priced })
      return summary(breakdown, total)
    })
  },

  'app/records/prices/receipt/extractContractInformation.ts'(booking) {
    const { master, children } = getContracts(booking)
    const { guestId, listing } = booking
    // Guest and owner each get three blocks, so a booking yields six tables here. The last
    // argument of `getAddOnLines` is true for the owner.
    return [guestId, listing.ownerId].flatMap((userId) => {
      const isGuest = userId === guestId
      const receipt = extractContractInformation([master, ...children], userId, isGuest)
      const addOns = getAddOnLines(children.filter(isAddOn), master, !isGuest)
      return [
        block(receipt.spaceRentalItems, receipt.spaceRentalTotal),
        block(addOns, receipt.addOnsTotal ?? 0),
        block(receipt.payoutItems, receipt.payoutTotal),
      ]
    })
  },

  'app/screens/UpdateBooking/priceCard/ChangeBreakdown.tsx'(booking) {
    const contracts = getContracts(booking)
    const chosen = bookedAddOns(booking).map(({ addOn, count }) => ({ _id: addOn._id, count }))
    return [
      table(
        <ChangeBreakdown
          quote={contracts}
          listing={pageOf(booking.listing)}
          addOns={getQuotedAddOns(chosen, contracts)}
        />,
      ),
    ]
  },

  'app/screens/CustomOffer/offer/offerPrices.ts'(booking) {
    // Feeds the booking's computed price back as an agreed one, so the contracts and the offer's
    // form values start from the same amounts. The discount is taken off beforehand: a subtotal of
    // 1000 with a discount of 70 is offered as 930.
    const { subtotal, discount, cleaning, menu, gratuity } = priceOf(booking)
    const asked = { subtotal: subtotal - discount, cleaning, menu }
    // The percentage is 20 wherever the price has a gratuity, whatever percentage the booking
    // itself had agreed.
    const agreed = { ...asked, hours: booking.hours, gratuityPercent: gratuity ? 20 : 0 }
    const { master, children } = getContracts({ ...booking, agreed })
    const addOns = getAddOnLines(children.filter(isAddOn), master, true)
    const offer = getOfferPrices({
      quote: { master, children },
      values: { customSubtotal: asked.subtotal, customCleaningTotal: cleaning },
      isFSV: booking.listing.isFullService,
      addOnsTotal: addOns.length > 0 ? sumAddOnLines(addOns) : undefined,
    })
    return [
      block(offer.spaceRentalCosts.breakdown, offer.spaceRentalCosts.total),
      block(offer.summaryItems.prices, offer.summaryItems.total),
      block(offer.payout.breakdown, offer.payout.total.price),
      block(offer.payment.breakdown, offer.payment.total.price),
    ]
  },

  'app/screens/ManageBooking/cancel/refundLines.tsx': (booking) =>
    cancel(booking).flatMap(({ contracts }) => {
      const { update_difference: difference } =
        findContract(contracts, ContractTypes.Master)?.calculations ?? {}
      // The order of the two parts matters, as index 0 marks the refundable one. An absent part
      // becomes an empty object, so reading its total gives undefined instead of throwing.
      return [difference?.refundable, difference?.non_refundable].map((part = {}, index) => {
        const options = { isRefundable: index === 0, isSplit: true, percentage: 100, money }
        return summary(getRefundLines(part, options), { label: 'Total', value: money(part.total) })
      })
    }),

  'app/screens/ManageBooking/cancel/{Guest,Host}CancellationSummary.tsx': (booking) =>
    cancel(booking).flatMap((snapshot) => {
      const { refund_amount = 0, credit_amount = 0 } = snapshot.payment_changes ?? {}
      // The guest's summary ends with a total for each positive amount. A refund of 80 and a
      // credit of 25 make two totals, and the lines have to add up to 105. With neither, `totals`
      // is 0 and the lines have to cancel each other out.
      const totals = [refund_amount, credit_amount].filter((amount) => amount > 0).length
      return [
        table(<GuestCancellationSummary snapshot={snapshot} />, totals),
        table(<HostCancellationSummary snapshot={snapshot} />),
      ]
    }),
}

/** A listing that charges for nothing but the rental. */
const findPlain = (country: string) =>
  listings.find(
    ({ metro, cleaning, dayDiscount, isFullService }) =>
      metro.country === country && !cleaning && !dayDiscount && !isFullService,
  )!

type Terms = Partial<Omit<Booking, 'listing'>> & { listing?: Partial<Listing> }

/**
 * Three arches at 4.55 make 13.65, and 0.0825 of that is 1.126125, so the tax doesn't come out in
 * whole cents. The fee of 20 adds a charge that isn't a percentage.
 */
const offered = describeAddOn(
  {
    _id: 'arch',
    category: 'party_addons',
    label: 'Balloon arch',
    description: '',
    type: 'optional',
    unit_cost: 4.55,
    unit_cost_basis: 'per_item',
    additional_charges: [
      { charge_type: 'tax', charge_unit: '%', amount: 0.0825 },
      { charge_type: 'fee', charge_unit: '$', amount: 20 },
    ],
    visible_on_listing: true,
  },
  { currency: 'USD' },
)
const addOns = [{ id: offered._id, count: 3, offered }]
/**
 * Uneven amounts bring out rounding: 18 percent of 1000.55 alone is 180.099.
 */
const agreed = { subtotal: 1000.55, hours: 9, cleaning: 33.33, menu: 77.7, gratuityPercent: 18 }
/**
 * Counted from now, so the second payment is still ahead whenever the test runs.
 */
const secondPaymentOn = addDays(new Date(), 5)
/**
 * Each charge has an amount of its own, 45.55, 46.55, 47.55 and so on, so the difference in a
 * failure points to the charge without a line.
 */
const extras = {
  cleaning: 33.33,
  dayDiscount: 7,
  hours: 8,
  tiers: [{ min: 1, max: 99, value: 12.5 }],
  charges: Object.fromEntries(chargeNames.map((name, index) => [name, 45.55 + index])),
}

/** One component of the price at a time. */
const kinds: Record<string, Terms> = {
  cleaning: { listing: { cleaning: 33.33 } },
  discount: { listing: { dayDiscount: 7 } },
  menu: { listing: { isFullService: true, isFlatRate: true } },
  'add-ons': { addOns },
  'two payments': { secondPaymentOn },
  credits: { credits: 25 },
  'agreed price': { agreed },
  ...Object.fromEntries(
    Object.entries(extras.charges).map(([name, amount]) => [
      name,
      { listing: { charges: { [name]: amount } } },
    ]),
  ),
}

/** As many components as can be combined. */
const together: Record<string, Terms> = {
  'an hourly price': { listing: extras, addOns, credits: 25 },
  'full service': { listing: { ...extras, isFullService: true }, addOns, secondPaymentOn },
  'a flat rate': { listing: { ...extras, isFullService: true, isFlatRate: true }, addOns },
  'an agreed price': { listing: extras, addOns, agreed, secondPaymentOn },
}

const [anyBooking] = createBookings()
/**
 * Later spreads win: terms can replace the 9 hours, and the listing's fields can replace the
 * policy. The merge is one level deep, so `charges` in the terms replace the listing's whole set
 * of charges.
 */
const book = (country: string, { listing, ...terms }: Terms): Booking => ({
  ...anyBooking,
  hours: 9,
  ...terms,
  listing: { ...findPlain(country), policy: 'std_30_d', ...listing },
})

/**
 * Matches a text that is an amount and nothing else: "$1,000.55" and "- $25.00" pass, while
 * "$45.00 per hour" doesn't, so rates within labels aren't added up.
 */
const isAmount = (text: string) => /^(- ?)?[$£€][\d,.]+$/.test(text)
/**
 * "- $1,000.55" becomes -100055. Whole cents add up exactly, where decimal fractions could leave a
 * tiny difference that fails the test.
 */
const toCents = (text: string) => Math.round(Number(text.replace(/[^\d.-]/g, '')) * 100)

/** The difference between a table's total and the sum of its lines. */
function getDifference({ element, totals }: Table) {
  const { container, unmount } = render(<Provider store={store}>{element}</Provider>)
  // Takes only elements without child elements, so a text isn't counted again for each of its
  // ancestors. An amount has to be an element's entire text to be found.
  const texts = [...container.querySelectorAll(':not(:has(*))')].map(
    ({ textContent }) => textContent,
  )
  unmount()
  const amounts = texts.filter(isAmount).map(toCents)
  // Without this, a table that shows no amounts would have a difference of 0 and pass.
  if (!amounts.length) throw new Error(`No amounts in ${texts.join(', ')}`)
  const sum = (some: number[]) => some.reduce((all, amount) => all + amount, 0)
  // `splice` moves the lines out and leaves the totals in `amounts`, so it has to run before the
  // sums below. For 10000, -2500 and 7500 with one total, the lines make 7500 and the result is 0;
  // without the -2500 line it would be -25.
  const lines = amounts.splice(0, amounts.length - totals)
  return (sum(amounts) - sum(lines)) / 100
}

// A failure shows this difference for each table of the file.
test.each(Object.entries(breakdowns))('%s has a line for each charge', (_file, getTables) => {
  // Keeps only the cases with a nonzero difference, under their names, so a failed comparison
  // lists just these, with a number for each table.
  const findDifferences = (country: string, all: Record<string, Terms>) =>
    Object.fromEntries(
      Object.entries(all)
        .map(([name, terms]) => [name, getTables(book(country, terms)).map(getDifference)] as const)
        .filter(([, amounts]) => amounts.some(Boolean)),
    )
  // One component at a time shows which of them lacks a line; the combinations below catch those
  // that go wrong only together.
  expect(findDifferences('US', kinds)).toEqual({})
  for (const country of ['US', 'GB', 'DE']) expect(findDifferences(country, together)).toEqual({})
})
