import type { Listing } from './listings'

type Basis = 'per_person' | 'per_hour' | 'per_item' | 'flat_fee'
const units: Record<Basis, string> = {
  per_person: '/ person',
  per_hour: '/ hour',
  per_item: '/ item',
  flat_fee: 'flat fee',
}

const categories: Record<string, string> = {
  food_drinks: 'Food and drinks',
  staffing: 'Staffing',
  party_addons: 'Party add-ons',
  furniture: 'Furniture',
  production_equipment: 'Production equipment',
  office_supplies: 'Office supplies',
}

type Offer = [
  category: string,
  label: string,
  cost: number,
  basis: Basis,
  description: string,
  more?: { image?: string; count?: number; delivery?: number },
]

const offers: Record<string, Offer[]> = {
  Event: [
    [
      'food_drinks',
      'Welcome drinks',
      12,
      'per_person',
      'A glass of sparkling wine or juice.',
      { image: 'bar-1-2' },
    ],
    ['staffing', 'Bartender', 50, 'per_hour', 'Mixes, pours and cleans up.'],
    [
      'party_addons',
      'Balloon arch',
      180,
      'flat_fee',
      'Two metres high and three wide, in two colours of your choice, and put up before you arrive.',
      { count: 1, delivery: 20 },
    ],
    ['furniture', 'Folding chairs', 4.5, 'per_item', 'White, with a padded seat.', { count: 60 }],
  ],
  Production: [
    ['production_equipment', 'Continuous light kit', 95, 'flat_fee', 'Three heads with softboxes.'],
    ['staffing', 'Studio assistant', 35, 'per_hour', 'Knows every stand and socket.'],
  ],
  'Off-Site': [
    ['food_drinks', 'Coffee and pastries', 14, 'per_person', 'Refilled through the morning.'],
    ['office_supplies', 'Workshop kit', 30, 'flat_fee', 'Sticky notes, markers and paper.'],
  ],
}

const sign: Record<string, string> = { GBP: '£', EUR: '€' }

type Details = Pick<Listing, 'id' | 'currency'> & { type: string }

const addOn = (offer: Offer, { id, currency, type }: Details) => {
  const [category, label, unit_cost, unit_cost_basis, description, more = {}] = offer
  const symbol = sign[currency] ?? '$'
  return {
    _id: `${id}-${label.toLowerCase().replace(/\W+/g, '-')}`,
    category,
    category_display_string: categories[category],
    label,
    description,
    type,
    unit_cost,
    unit_cost_basis,
    cost_display_string: `${symbol}${unit_cost} ${units[unit_cost_basis]}`,
    ...(more.image && { image_ids: [more.image] }),
    ...(more.count && { count: more.count }),
    additional_charges: more.delivery
      ? [
          {
            charge_id: 'delivery',
            label: 'Delivery',
            cost_display_string: `${symbol}${more.delivery} flat fee`,
            amount: more.delivery,
          },
        ]
      : [],
    currency: { symbol, code: currency },
    visible_on_listing: type !== 'included',
    active: true,
  }
}

/** What comes with a full-service booking, and what can be added to every second listing's. */
export function addOnsOf({
  id,
  currency,
  kind,
  hourly,
  hours,
  isFullService,
  isFlatRate,
}: Listing) {
  const credit = isFlatRate ? hourly * hours : 0
  const included: Offer[] = [
    ['food_drinks', 'Menu credit', credit, 'flat_fee', 'To spend on food and drinks.'],
    ['staffing', 'Service team', 0, 'flat_fee', 'Serves your guests throughout.'],
  ]
  return [
    ...(isFullService
      ? included.map((offer) => addOn(offer, { id, currency, type: 'included' }))
      : []),
    ...(Number(id) % 2 === 0
      ? offers[kind.uses[0]].map((offer) => addOn(offer, { id, currency, type: 'optional' }))
      : []),
  ]
}
