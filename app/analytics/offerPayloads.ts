/*
 * Turns a booking, with or without its contracts, into one flat object of event properties.
 * `transformBookingData` reads the booking alone. `transformContract` first gathers the contracts
 * into a flat list, takes the payments from the master and the add-ons from the items, and falls
 * back to the booking for several amounts that the master lacks. Both share `getCommonProperties`
 * but hand it different lists of charges, and both pass their result through `omitUndefined`. No
 * state is kept between calls.
 */
import { omitUndefined } from 'app/basics/omitUndefined'
import type { Properties } from 'app/platform/reports/analyticsClient'

/**
 * The outer `amount` is added up to a total with two decimals, while the one in `meta` is a share,
 * added up with four.
 */
type Charge = {
  amount?: number
  meta?: { charge_type?: string; amount?: number }
}

type Breakout = {
  guest?: { broker_fee?: number }
  host?: { broker_fee?: number; payout?: number }
}

type Payment = { payment?: number; payout?: number; fee?: number; fee_percent?: number }

/** The fields of a contract that events use. A booking has one of type MASTER, and one of type ITEM per add-on. */
export type ContractForEvents = {
  type?: string
  _id?: string
  state?: string
  host_sso_id?: string
  name?: string
  units?: number
  /**
   * Zero counts as not set: the event then carries the unit cost from `meta`.
   */
  custom_price?: number
  modified?: unknown
  /**
   * Keyed by id; an add-on's subtotal is the entry under the master's `host_sso_id`.
   */
  primary_amount?: Record<string, number | undefined>
  amounts?: { amount?: Record<string, number | undefined> }
  secondary_charges?: Charge[]
  calculations?: {
    guest?: Payment
    host?: Payment
    add_ons?: { unit_cost?: number; taxes?: number; fees?: number; amount?: number }
    tenant?: { breakouts?: { add_ons?: Breakout; space_rentals?: Breakout } }
  }
  meta?: {
    category?: string | null
    subcategory?: string | null
    label?: string | null
    unit_cost?: number | null
    unit_cost_basis?: string | null
    image_ids?: string[] | null
  }
}

/** A list of contracts, or the object of a pending change, which has contracts among its values. */
export type Contracts = ContractForEvents[] | Record<string, unknown>

/**
 * A charge is read by its `value`. A day rate discount has both numbers: `value` is sent as the
 * percentage and `discount_amount` as the amount.
 */
type Entry = { type?: string; value?: number | null; discount_amount?: number }

/**
 * Fields that are not listed here, such as `obj_state` or `booking_id`, are read by way of
 * `Properties`.
 */
export type BookingForEvents = Properties & {
  start?: { display?: { date?: string; time?: string } }
  end?: { display?: { time?: string } }
  payout?: { total?: number; addtl_charges?: Entry[] }
  addtl_charges?: Entry[]
  discounts?: Entry[]
  daily_durations?: unknown[]
  rate_details?: { is_rate_variable?: boolean; attendee_pricing?: { upcharge?: number } }
  list_price?: { rate?: number; duration?: number }
  listing?: { prices?: { value?: number }[] }
  guest?: { sso_id?: string }
}

/**
 * Sent by `transformBookingData` under the same names as in the booking. `transformContract`
 * doesn't use this list, so a field added here appears in the booking's own events only.
 */
const copiedFields = [
  'guest_payment_amount',
  'guest_payment_processing_fee',
  'guest_payment_processing_fee_percent',
  'guest_subtotal_payment_amount',
  'host_payout_amount',
  'host_payout_processing_fee',
  'host_payout_processing_fee_percent',
  'subtotal_amount',
  'base_subtotal',
  'sales_tax',
  'sales_tax_percent',
  'gratuity',
  'gratuity_percent',
  'guest_id',
  'number_of_guests',
  'dts_start',
  'dts_end',
  'dts_expires',
  'after_midnight',
]

/** The properties that `transformBookingData` and `transformContract` have in common. */
function getCommonProperties(booking: BookingForEvents, charges?: Entry[]) {
  // The callers pass the charges because they keep them in different places: the booking's own
  // events use those of the payout, contract events those of the booking itself. The first match
  // counts.
  const cleaningFee = charges?.find(({ type }) => type === 'CLEANING_FEE')
  const dayRate = booking.discounts?.find(({ type }) => type === 'DAY_RATE_DISCOUNT')
  // An upcharge of 0 is the same as none: the flag is false and the amount 0.
  const upcharge = booking.rate_details?.attendee_pricing?.upcharge
  return {
    cleaning_fee_set: Boolean(cleaningFee),
    cleaning_fee_amount: cleaningFee?.value,
    day_rate_set: Boolean(dayRate),
    day_rate_amount: dayRate?.discount_amount,
    day_rate_percent: dayRate?.value,
    day_count: booking.daily_durations?.length ?? 0,
    booking_id: booking.booking_id || booking._id,
    bkg_has_price_by_day: booking.rate_details?.is_rate_variable ?? false,
    bkg_has_attendee_rate: Boolean(upcharge),
    attendee_upcharge: upcharge ?? 0,
    hourly_rate: booking.list_price?.rate || booking.rate || 0,
    duration: booking.list_price?.duration || booking.duration || 0,
  }
}

/** Flattens a booking into event properties, mostly prices. */
export const transformBookingData = (booking: BookingForEvents): Properties =>
  omitUndefined({
    ...Object.fromEntries(copiedFields.map((field) => [field, booking[field]])),
    value: booking.guest_payment_amount,
    display_date: booking.start?.display?.date,
    display_start: booking.start?.display?.time,
    display_end: booking.end?.display?.time,
    ...getCommonProperties(booking, booking.payout?.addtl_charges),
    booking_status: booking.obj_state,
    is_instant_booking: Boolean(booking.is_instant_booking),
    base_rate: booking.listing?.prices?.[0]?.value ?? 0,
  })

const isItem = ({ type }: ContractForEvents) => type === 'ITEM'
/**
 * Missing numbers count as 0 and an empty list gives 0, so callers can apply `toFixed` to the
 * result without a check.
 */
const sum = (numbers: (number | undefined)[]) =>
  numbers.reduce<number>((total, number) => total + (number ?? 0), 0)

/**
 * `Object.values` accepts both forms, and `flat` opens lists one level deep. For example, {
 * master: M, children: [A, B], note: 'x' } becomes [M, A, B], since texts, numbers and null are
 * dropped. Other objects among the values stay in the list, so callers must select by `type`.
 */
export const contractsOf = (contracts: Contracts) =>
  Object.values(contracts)
    .flat()
    .filter((contract): contract is ContractForEvents => !!contract && typeof contract === 'object')

/**
 * Builds the entry of one add-on. `hostId` selects the host's subtotal; without a master it is
 * empty. Charges of a type other than 'tax' and 'fee' are not counted.
 */
function attachedAddOn(item: ContractForEvents, hostId = '') {
  const { meta = {}, secondary_charges: charges = [] } = item
  const taxes = charges.filter((charge) => charge.meta?.charge_type === 'tax')
  const fees = charges.filter((charge) => charge.meta?.charge_type === 'fee')
  // Only the first image is sent. Without one, both `custom_image` and `image_id` are undefined.
  const [image] = meta.image_ids ?? []
  return omitUndefined({
    item_id: item._id,
    category: meta.category,
    subcategory: meta.subcategory,
    title: meta.label || item.name,
    quantity: item.units,
    price: item.custom_price || meta.unit_cost,
    price_unit: meta.unit_cost_basis,
    subtotal: item.primary_amount?.[hostId],
    taxes_count: taxes.length,
    taxes_percent: sum(taxes.map((tax) => tax.meta?.amount)).toFixed(4),
    taxes_total: sum(taxes.map(({ amount }) => amount)).toFixed(2),
    host_fee_count: fees.length,
    host_fee_total: sum(fees.map(({ amount }) => amount)).toFixed(2),
    item_modified_date: item.modified,
    custom_image: image ? true : undefined,
    image_id: image,
  })
}

/**
 * States of the master contract in which its add-ons are sent as pending instead of attached.
 */
const pendingStates = ['HOST_UPDATE_SUBMITTED', 'OFFER_SUBMITTED', 'PENDING_GUEST_REQUEST_ACCEPT']

/**
 * `subcontracts` matters only if `contract` itself contains no items.
 */
type ContractParts = {
  contract: Contracts
  subcontracts?: ContractForEvents[]
  bookingObj: BookingForEvents
}

/** Flattens the contracts of a booking, or of a change to it, into event properties, mostly prices. */
export function transformContract({
  contract,
  subcontracts = [],
  bookingObj: booking,
}: ContractParts): Properties {
  const contracts = contractsOf(contract)
  // Without a master, the empty object lets each read below end in its default or in the booking's
  // value.
  const master = contracts.find(({ type }) => type === 'MASTER') ?? {}
  const { guest = {}, host = {}, add_ons: addOns = {}, tenant } = master.calculations ?? {}
  const own = contracts.filter(isItem)
  // The two sources are alternatives and are not merged, so an add-on that is present in both is
  // not counted twice.
  const items = own.length ? own : subcontracts.filter(isItem)
  const attached = items.map((item) => attachedAddOn(item, master.host_sso_id))
  // A master without a state is in none of the pending ones, so its add-ons count as attached.
  const isPending = pendingStates.includes(master.state ?? '')

  // Fills each gap with 0, also when the whole breakout is missing, so the sums of guest and host
  // fees below stay numbers. A guest fee of 1.5 and no host fee give '1.50' for the add-ons.
  const fees = ({ guest: ofGuest, host: ofHost }: Breakout = {}) => ({
    guest: ofGuest?.broker_fee ?? 0,
    host: ofHost?.broker_fee ?? 0,
    payout: ofHost?.payout ?? 0,
  })
  const addOnFees = fees(tenant?.breakouts?.add_ons)
  const rentalFees = fees(tenant?.breakouts?.space_rentals)
  // With `||`, a payment of 0 in the contract also falls back to the booking. The result is sent
  // twice, as `guest_payment_amount` and as `value`.
  const payment = guest.payment || booking.guest_payment_amount || 0

  // Host payout amounts fall back to the booking in the same way: with no fee in the master and 7
  // in the booking, 7 is sent. The guest's processing fee and its percentage have no such fallback
  // and become 0.
  return omitUndefined({
    host_add_ons_base: addOns.unit_cost ?? 0,
    host_add_ons_taxes: addOns.taxes ?? 0,
    host_add_ons_fees: addOns.fees ?? 0,
    host_add_ons_subtotal: addOns.amount ?? 0,
    host_add_ons_unique_items_count: items.length,
    host_add_ons_total_items_count: sum(items.map(({ units }) => units)),
    host_add_ons_guest_processing_fee: addOnFees.guest,
    host_add_ons_host_processing_fee: addOnFees.host,
    host_add_ons_processing_fee: (addOnFees.guest + addOnFees.host).toFixed(2),
    host_add_ons_host_payout: addOnFees.payout,
    [isPending ? 'host_add_ons_pending' : 'host_add_ons_attached']: attached,
    space_rental_guest_processing_fee: rentalFees.guest,
    space_rental_host_processing_fee: rentalFees.host,
    space_rental_processing_fee: rentalFees.guest + rentalFees.host,
    space_rental_host_payout: rentalFees.payout,
    guest_payment_amount: payment,
    guest_payment_processing_fee: guest.fee || 0,
    guest_payment_processing_fee_percent: guest.fee_percent || 0,
    host_payout_amount: host.payout || booking.host_payout_amount || 0,
    host_payout_processing_fee: host.fee || booking.host_payout_processing_fee || 0,
    host_payout_processing_fee_percent:
      host.fee_percent || booking.host_payout_processing_fee_percent || 0,
    subtotal_amount:
      master.amounts?.amount?.[master.host_sso_id ?? ''] || booking.host_subtotal_payout_amount,
    ...getCommonProperties(booking, booking.addtl_charges),
    guest_id: booking.guest?.sso_id ?? booking.guest_id,
    number_of_guests: booking.attendees ?? booking.number_of_guests,
    booking_status: master.state,
    is_instant_booking: booking.is_instant_booking,
    visible_add_ons: false,
    host_add_ons_visible: [],
    value: payment,
  })
}
