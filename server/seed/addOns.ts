/*
 * Turns compact offer tuples into the add-ons of a listing, with prices formatted for display.
 * `addOnsOf` picks the offers by the listing's service, id and first use, `addOn` unpacks each
 * tuple into named values, and `describeAddOn` adds the display strings and charge ids. Amounts
 * are never converted: the listing's currency only decides the symbol and code.
 */
import type { AddOnCharge } from 'app/services/listings/addOnsConverter'
import { nameOfCategory } from './addOnCategories'
import type { Listing } from './listings'

type Basis = 'per_person' | 'per_hour' | 'per_item' | 'flat_fee'
const units: Record<Basis, string> = {
  per_person: '/ person',
  per_hour: '/ hour',
  per_item: '/ item',
  flat_fee: 'flat fee',
}

/**
 * A `delivery` cost becomes an additional charge of the add-on and isn't part of `cost`.
 */
type Offer = [
  category: string,
  subcategory: string,
  label: string,
  cost: number,
  basis: Basis,
  description: string,
  more?: { image?: string; count?: number; delivery?: number },
]

/**
 * The keys are matched with the first entry of a listing's `kind.uses`. The first two strings of
 * an offer have to be ids from the category table, otherwise its display names are undefined. A
 * cost of 12 per person reads '£12 / person' for a listing in GBP and '€12 / person' in EUR.
 */
const offers: Record<string, Offer[]> = {
  Event: [
    [
      'food_drinks',
      'bar_service',
      'Welcome drinks',
      12,
      'per_person',
      'A glass of sparkling wine or juice.',
      { image: 'bar-1-2' },
    ],
    ['staffing', 'bartender', 'Bartender', 50, 'per_hour', 'Mixes, pours and cleans up.'],
    [
      'party_addons',
      'decoration',
      'Balloon arch',
      180,
      'flat_fee',
      'Two metres high and three wide, in two colours of your choice, and put up before you arrive.',
      { count: 1, delivery: 20 },
    ],
    [
      'furniture',
      'chairs',
      'Folding chairs',
      4.5,
      'per_item',
      'White, with a padded seat.',
      { count: 60 },
    ],
  ],
  Production: [
    [
      'production_equipment',
      'lighting',
      'Continuous light kit',
      95,
      'flat_fee',
      'Three heads with softboxes.',
    ],
    ['staffing', 'assistant', 'Studio assistant', 35, 'per_hour', 'Knows every stand and socket.'],
  ],
  'Off-Site': [
    [
      'food_drinks',
      'coffee_and_tea',
      'Coffee and pastries',
      14,
      'per_person',
      'Refilled through the morning.',
    ],
    [
      'office_supplies',
      'workshop_kit',
      'Workshop kit',
      30,
      'flat_fee',
      'Sticky notes, markers and paper.',
    ],
  ],
}

/**
 * A currency without an entry gets the dollar sign, both in the display strings and as the unit of
 * the delivery charge.
 */
const currencySymbols: Record<string, string> = { GBP: '£', EUR: '€' }

type Details = Pick<Listing, 'id' | 'currency'> & { type: string }

/** The values of an add-on that its host has entered. */
type AddOnValues = {
  _id: string
  category: string
  subcategory?: string
  label: string
  description: string
  type: string
  /**
   * In whole units of the currency, not in cents: 4.5 is shown as 4.50.
   */
  unit_cost: number
  unit_cost_basis: string
  count?: number
  image_ids?: string[]
  additional_charges: AddOnCharge[]
  visible_on_listing: boolean
}

/** Whole amounts without cents, all others with both digits. */
const formatAmount = (amount: number) => (Number.isInteger(amount) ? amount : amount.toFixed(2))

/** An add-on with the fields that the server adds, such as display strings. */
export function describeAddOn(values: AddOnValues, { currency }: Pick<Listing, 'currency'>) {
  const { category, subcategory, unit_cost, unit_cost_basis, additional_charges } = values
  const symbol = currencySymbols[currency] ?? '$'
  // Charges in percent hold a fraction: 0.07 times 100 is slightly more than 7 in floating point,
  // `toFixed` rounds it to 7.00 and `Number` shortens that to 7%. Charges that come without an id
  // are numbered by their position from charge-1 on, so such an id depends on their order. A
  // missing amount counts as zero.
  return {
    ...values,
    category_display_string: nameOfCategory(category),
    subcategory_display_string: subcategory && nameOfCategory(category, subcategory),
    cost_display_string: `${symbol}${formatAmount(unit_cost)} ${units[unit_cost_basis as Basis]}`,
    additional_charges: additional_charges.map((charge, index) => ({
      ...charge,
      charge_id: charge.charge_id ?? `charge-${index + 1}`,
      cost_display_string:
        charge.charge_unit === '%'
          ? `${Number(((charge.amount ?? 0) * 100).toFixed(2))}%`
          : `${symbol}${formatAmount(charge.amount ?? 0)}`,
    })),
    currency: { symbol, code: currency },
    active: true,
  }
}

export type AddOn = ReturnType<typeof describeAddOn>

/**
 * The add-on's id joins the listing's id and the label, as in 10000-balloon-arch, so labels have
 * to differ within a listing.
 */
const addOn = (offer: Offer, { id, currency, type }: Details) => {
  const [category, subcategory, label, unit_cost, unit_cost_basis, description, more = {}] = offer
  // Extras that aren't set leave their keys out of the result altogether, and a count of zero is
  // treated the same way. A delivery cost of 20 gives one charge with the id 'delivery', which
  // `describeAddOn` keeps.
  const { image, count, delivery } = more
  return describeAddOn(
    {
      _id: `${id}-${label.toLowerCase().replace(/\W+/g, '-')}`,
      category,
      subcategory,
      label,
      description,
      type,
      unit_cost,
      unit_cost_basis,
      ...(image && { image_ids: [image] }),
      ...(count && { count }),
      additional_charges: delivery
        ? [
            {
              charge_id: 'delivery',
              charge_type: 'fee',
              charge_unit: currencySymbols[currency] ?? '$',
              label: 'Delivery',
              amount: delivery,
            },
          ]
        : [],
      visible_on_listing: type !== 'included',
    },
    { currency },
  )
}

/** The seeded add-ons: included ones for full service, and optional ones for every second listing. */
export function addOnsOf({
  id,
  currency,
  kind,
  hourly,
  hours,
  isFullService,
  isFlatRate,
}: Listing): AddOn[] {
  // With a flat rate the credit equals the price of all hours: 100 an hour for 5 hours gives 500.
  // Otherwise it is zero.
  const credit = isFlatRate ? hourly * hours : 0
  const included: Offer[] = [
    ['food_drinks', 'catering', 'Menu credit', credit, 'flat_fee', 'To spend on food and drinks.'],
    ['staffing', 'assistant', 'Service team', 0, 'flat_fee', 'Serves your guests throughout.'],
  ]
  // A listing can get both groups, one of them or none. The id has to be numeric for the second
  // group, because only even numbers pass.
  return [
    ...(isFullService
      ? included.map((offer) => addOn(offer, { id, currency, type: 'included' }))
      : []),
    ...(Number(id) % 2 === 0
      ? offers[kind.uses[0]].map((offer) => addOn(offer, { id, currency, type: 'optional' }))
      : []),
  ]
}
