import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { Charge } from 'app/records/bookings/charges'
import { pricesByHalfHour } from './calendarRates'
import { stateOf, type Metro } from './seed/metros'
import type { CalendarRate } from './state'

// Every price is calculated here. `responses/listingPrice.ts` returns it for cards and pages, `quote.ts` for the
// checkout, and `cancellation.ts` for refunds.

/** The marketplace's fee in percent, for the guest and for the host. */
export const FEE_PERCENT = 15

/** From this many hours on, the listing's day rate discount applies. */
const DAY_HOURS = 8
const GRATUITY_PERCENT = 20
const SPLIT_PERCENT = 2
/** The minimum price for paying in two parts. */
const SPLIT_FROM = 500

/** Added to the price in these countries; elsewhere prices include the tax. */
const salesTax: Record<string, number> = { US: 8.5 }

/** Whether the marketplace collects the sales tax. Hosts can't add their own there. */
export const collectsSalesTax = ({ metro }: Pick<PricedSpace, 'metro'>) => metro.country in salesTax

/** Tax on the processing fee in percent, by the guest's country or province. */
const feeTax: Record<string, number> = {
  GB: 20,
  FR: 20,
  DE: 19,
  ES: 21,
  AU: 10,
  CA: 5,
  'CA-ON': 13,
  'CA-BC': 12,
  'CA-QC': 15,
}

const homeOf = ({ metro }: PricedSpace) => ({ country: metro.country, state: stateOf(metro) })

/** Additional charges, by their names in the contract. */
export type Charges = Partial<Record<Charge, number>>

export const mapCharges = <T>(charges: Charges, read: (amount: number) => T) =>
  Object.fromEntries(
    Object.entries(charges).map(([name, amount]) => [name, read(amount)]),
  ) as Partial<Record<Charge, T>>

type AttendeeTier = { min: number; max: number; value: number }

type PricedSpace = {
  hourly: number
  cleaning: number
  /** Percent off for whole days. */
  dayDiscount: number
  /** The menu costs as much as the space, on top. */
  isFlatRate: boolean
  /** There is no fee for paying in two parts. */
  isFullService: boolean
  /** Hourly surcharges for bigger groups. */
  tiers: AttendeeTier[]
  /** Other hourly prices on some days or at some times. */
  rates?: CalendarRate[]
  metro: Pick<Metro, 'country' | 'title'>
  /** Additional charges. */
  charges?: Charges
}

/** A host's custom price, which replaces the listing's prices. */
export type AgreedPrice = {
  /** The rental of the space for all hours. */
  subtotal: number
  cleaning: number
  /** For food and drinks. */
  menu: number
  gratuityPercent: number
}

export type Terms = {
  hours: number
  /** Without a schedule, calendar rates don't apply. */
  schedule?: BookingSchedule[]
  agreed?: AgreedPrice
  guests?: number
  /** `charges` is added once, whatever the `count`. */
  addOns?: { cost: number; count: number; charges?: number }[]
  withoutSalesTax?: boolean
  /** The guest's billing address. Until it is known, the guest is taken for a local. */
  billing?: { country?: string; state?: string }
}

// Calculates in whole cents, to avoid floating-point errors.
const toCents = (amount: number) => Math.round(amount * 100)
const share = (amount: number, percent: number) => Math.round((amount * percent) / 100)

/** The price of the hours alone. `more` is the hourly surcharge for the size of the group. */
function rentalOf({ hourly, rates = [] }: PricedSpace, { hours, schedule }: Terms, more: number) {
  if (!schedule?.length || !rates.length) return Math.round(toCents(hourly + more) * hours)
  const prices = pricesByHalfHour(hourly, rates, schedule)
  return Math.round(prices.reduce((sum, price) => sum + toCents(price + more), 0) / 2)
}

/** The price of a booking with all its parts, in major currency units (dollars, not cents). */
export function priceBooking(space: PricedSpace, terms: Terms) {
  const { hours, agreed, guests = 0, addOns = [], withoutSalesTax = false } = terms
  const { country = '', state = '' } = terms.billing ?? homeOf(space)
  const upcharge = space.tiers.findLast(({ min }) => min <= guests)?.value ?? 0
  const rental = agreed ? toCents(agreed.subtotal) : rentalOf(space, terms, upcharge)
  const rate = hours ? Math.round(rental / hours) : toCents(space.hourly + upcharge)
  const discount = !agreed && hours >= DAY_HOURS ? share(rental, space.dayDiscount) : 0
  const cleaning = toCents(agreed?.cleaning ?? space.cleaning)
  const listedMenu = space.isFlatRate ? rental : 0
  const menu = agreed ? toCents(agreed.menu) : listedMenu
  const extras = addOns.reduce(
    (sum, { cost, count, charges = 0 }) => sum + toCents(cost) * count + toCents(charges),
    0,
  )
  const { charges = {} } = space
  const more = Object.values(charges).reduce((sum, amount) => sum + toCents(amount), 0)
  const gratuityPercent = agreed?.gratuityPercent ?? GRATUITY_PERCENT
  // With a flat rate the gratuity is on the menu alone, so that an unedited offer costs as much as the booking.
  const served = agreed && !space.isFlatRate ? rental + menu + extras : menu
  const gratuity = share(served, gratuityPercent)
  const base = rental - discount + cleaning + menu + extras + more
  const net = share(base, FEE_PERCENT)
  const fee = net + share(net, feeTax[`${country}-${state}`] ?? feeTax[country] ?? 0)
  const taxPercent = withoutSalesTax ? 0 : (salesTax[space.metro.country] ?? 0)
  const tax = share(base, taxPercent)
  const payment = base + gratuity + fee + tax
  // A percentage of the full price, because paying in two parts excludes credits.
  const splitFee = space.isFullService ? 0 : share(payment, SPLIT_PERCENT)
  const second = Math.floor((payment + splitFee) / 2)
  const revenue = base + gratuity

  const amounts = {
    rate,
    subtotal: rental,
    discount,
    cleaning,
    menu,
    gratuity,
    addOns: extras,
    addOnsWithTax: extras + share(extras, taxPercent),
    fee,
    tax,
    /** What the guest pays if it is all paid at once. Paying in two parts adds `splitFee`. */
    payment,
    splitFee,
    firstPart: payment + splitFee - second,
    secondPart: second,
    revenue,
    hostFee: share(revenue, FEE_PERCENT),
    payout: revenue - share(revenue, FEE_PERCENT),
  }
  const major = Object.fromEntries(
    Object.entries(amounts).map(([name, amount]) => [name, amount / 100]),
  ) as typeof amounts
  return {
    ...major,
    charges,
    hours,
    discountPercent: discount ? space.dayDiscount : 0,
    gratuityRate: gratuityPercent / 100,
    upcharge,
    canSplit: payment >= toCents(SPLIT_FROM),
  }
}
