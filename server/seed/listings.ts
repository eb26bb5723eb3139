import { spacePictures } from '../pictures/catalogue'
import type { Charges } from '../pricing'
import type { CalendarRate } from '../state'
import { ownerOf } from './hosts'
import { metros, type Metro } from './metros'
import { moveToLand } from './moveToLand'
import { cancellationPolicies } from './policies'
import { createRandom } from './random'
import { spaceKinds, type SpaceKind } from './spaceKinds'

const currencies: Record<string, string> = { GB: 'GBP', FR: 'EUR', DE: 'EUR', ES: 'EUR' }
const neighbourhoods: Record<string, string[]> = {
  'San Francisco': [
    'SoMa',
    'the Mission',
    'Potrero Hill',
    'Dogpatch',
    'North Beach',
    'Hayes Valley',
    'the Sunset',
  ],
  'Los Angeles': ['Echo Park', 'Venice', 'the Arts District', 'Silver Lake', 'Highland Park'],
  'New York': ['Williamsburg', 'Chelsea', 'Bushwick', 'SoHo', 'Long Island City'],
}

/** Rounds a rating to an average that this number of reviews with whole stars can have. */
const roundRating = (rating: number, reviews: number) =>
  Math.round((Math.round(rating * reviews) / reviews) * 100) / 100

/** Some countries write the house number after the street. */
function addressOf(id: string, { country, streets }: Metro) {
  const [street, number] = [streets[Number(id) % streets.length], (Number(id) % 89) * 3 + 7]
  return ['DE', 'ES'].includes(country) ? `${street} ${number}` : `${number} ${street}`
}

/** A listing for new bookings. Each booking keeps a copy from when it was made. */
export type Listing = ReturnType<typeof createListing>

/** The length of a flat-rate booking, whose price includes a menu. */
const FLAT_RATE_HOURS = 4

/** Attendee pricing: big groups pay more per hour. */
function tiersOf(hourly: number, guests: number) {
  const half = Math.floor(guests / 2)
  return [
    { min: 1, max: half, value: 0 },
    { min: half + 1, max: guests, value: Math.round(hourly / 25) * 5 },
  ]
}

function createListing(id: string, kind: SpaceKind, index: number, city: number, ownerId: string) {
  const metro = metros[city]
  const random = createRandom(Number(id))
  const [low, high] = kind.hourly
  const hourly = Math.round(random.between(low, high) / 5) * 5
  const isFlatRate = kind.tag === 'restaurant' && index % 4 === 3
  const shortest = random.whole(1, 4)
  const hours = isFlatRate ? FLAT_RATE_HOURS : shortest
  const cleaningFee = random.chance(0.6) ? random.whole(4, 20) * 10 : 0
  const cleaning = isFlatRate ? 0 : cleaningFee
  const places = neighbourhoods[metro.city]
  const titles = Object.entries(kind.titles)
  // Each city starts with another title.
  const [title, space] = titles[(index + city) % titles.length]
  const round = Math.floor(index / titles.length)
  const alike = titles.filter(([, shown]) => shown === space)
  const turn = round * alike.length + alike.findIndex(([other]) => other === title)
  const reviews = random.chance(0.12) ? 0 : random.whole(1, 180)
  const guests = Math.round(random.between(...kind.guests) / 5) * 5 || kind.guests[0]
  const name = round && places ? `${title} in ${places[(index + round) % places.length]}` : title
  return {
    hourly,
    cleaning,
    isFlatRate,
    dayDiscount: Number(id) % 4 === 1 ? 10 : 0,
    tiers: kind.id === 'warehouse' ? tiersOf(hourly, guests) : [],
    rates: [] as CalendarRate[],
    charges: {} as Charges,
    policy: cancellationPolicies[Number(id) % cancellationPolicies.length].id,
    metro,
    id,
    kind,
    street: addressOf(id, metro),
    neighbourhood: places?.[(index + round) % places.length].replace('the ', '') ?? '',
    ownerId,
    title: name,
    /** The host's own name for the space. It stays if the title of the listing changes. */
    nickname: name,
    currency: currencies[metro.country] ?? 'USD',
    hours,
    guests,
    /** The capacity of the space. It stays if the host changes the limit `guests`. */
    room: guests,
    reviews,
    stars: reviews ? roundRating(random.between(4.3, 5), reviews) : 0,
    isInstantBook: random.chance(0.45),
    isTopHost: random.chance(0.25),
    isFullService: (Boolean(kind.tag) && random.chance(0.7)) || isFlatRate,
    isBoosted: random.chance(0.08),
    hasAward: random.chance(0.1),
    isNew: reviews === 0,
    hasEnhancedCleaning: random.chance(0.4),
    responseHours: [1, 1, 2, 4, 12, 24][random.whole(0, 5)],
    features: random.some(kind.features, 0.75),
    styles: kind.styles,
    location: moveToLand(
      {
        lat: metro.map_center.latitude + random.between(-0.045, 0.045),
        lon: metro.map_center.longitude + random.between(-0.055, 0.055),
      },
      metro.map_center,
    ),
    /** Weekdays on which the space is closed, 0 for Sunday. */
    closedOn: random.chance(0.3) ? [random.whole(0, 6)] : [],
    pictures: spacePictures(`${kind.id}-${space}`, turn).slice(
      0,
      Number(id) % 29 === 23 ? 0 : random.whole(1, 10),
    ),
  }
}

const created = metros.flatMap((metro, city) => {
  const count = city === 0 ? 240 : city < 3 ? 72 : 36
  return Array.from({ length: count }, (_, place) => {
    const kind = spaceKinds[place % spaceKinds.length]
    const index = Math.floor(place / spaceKinds.length)
    const ownerId = ownerOf(metro.city, city, place, count)
    return createListing(String(10000 + city * 1000 + place), kind, index, city, ownerId)
  })
})

/** All listings that can be booked: many in the first city, fewer in the others. */
export const listings: Listing[] = created.map((listing) => {
  // These belong to the host, so they are the same for all of a host's listings.
  const first = created.find(({ ownerId }) => ownerId === listing.ownerId) ?? listing
  return { ...listing, isTopHost: first.isTopHost, responseHours: first.responseHours }
})

export const listingOfSpace = (spaceId?: string | null) =>
  listings.find(({ id }) => `space-${id}` === spaceId)

/** A deactivated listing: search doesn't find it, but old links still lead to it. */
export const retiredListing: Listing = { ...listings[17], id: '9017' }
