/*
 * Derives the amenities of a listing from its features, first use and id, and offers hosts a
 * translated list to select from. Both draw on the same tables, in which the English name doubles
 * as the id. Several features share a name, so sets remove the duplicates while keeping the order
 * of first appearance.
 */
import type { Listing } from './listings'
import { createTranslator } from './translations'

/** The amenity for each feature that searches can filter by. */
const namesOfFeatures: Record<string, string> = {
  bar: 'Bar',
  'blackout-blinds': 'Blackout blinds',
  cameras: 'Video Equipment',
  'city-view': 'View',
  coffee: 'Coffee',
  cyclorama: 'White Backdrop',
  elevator: 'Freight Elevators',
  fireplace: 'Fireplace',
  garden: 'Outdoor Area',
  'green-screen': 'Green Screen',
  grill: 'Grill',
  heaters: 'Patio heaters',
  kitchen: 'Kitchen',
  'large-table': 'Tables',
  'loading-dock': 'Loading dock',
  'makeup-room': 'Dressing Room',
  'natural-light': 'Natural Light',
  'outdoor-seating': 'Outdoor Area',
  parking: 'Parking Space(s)',
  pool: 'Pool',
  projector: 'Projector',
  'sound-system': 'Speakers',
  soundproof: 'Soundproof',
  stage: 'Stage',
  'street-level': 'Street level access',
  'wheelchair-accessible': 'Wheelchair Accessible',
  whiteboard: 'Whiteboard',
  wifi: 'WiFi',
}

/**
 * These names also count as common amenities and appear in the lists for hosts, so an addition
 * here changes all three.
 */
const amenitiesByUse = {
  Event: ['Tables', 'Chairs', 'Restrooms'],
  Production: ['Lighting Equipment', 'Wardrobe Rack', 'Restrooms'],
  'Off-Site': ['Monitor', 'Chairs', 'Restrooms'],
}

/** Custom amenities of some hosts. */
const customAmenities = {
  Event: 'Dance floor',
  Production: 'Apple boxes',
  'Off-Site': 'Sticky notes',
}

export function amenitiesOf({ id, features, kind }: Listing) {
  // A feature without an entry adds nothing, because `flatMap` drops the empty array. The custom
  // amenity goes to ids that leave 1 when divided by 3: 10000 gets one, 10002 doesn't.
  const names = [
    ...features.flatMap((feature) => namesOfFeatures[feature] ?? []),
    ...amenitiesByUse[kind.uses[0]],
    ...(Number(id) % 3 === 1 ? [customAmenities[kind.uses[0]]] : []),
  ]
  // A listing with both a garden and outdoor seating gets 'Outdoor Area' once; without the set,
  // two entries would have the same `_id`.
  return [...new Set(names)].map((name) => ({
    _id: `${id}-${name.toLowerCase().replace(/\W+/g, '-')}`,
    name,
  }))
}

const featureAmenities = [...new Set(Object.values(namesOfFeatures))]

/** The names of common amenities are ids, too, and stay the same in every language. */
export const isCommonAmenity = (name: string) =>
  [...featureAmenities, ...Object.values(amenitiesByUse).flat()].includes(name)

/** The amenities that hosts can select, by the use of the listing. */
export function amenitiesIn(locale: string) {
  const translate = createTranslator(locale)
  // The id stays the untranslated name, and only `name` depends on the locale.
  const list = (ids: string[]) =>
    [...new Set([...featureAmenities, ...ids])].map((id) => ({ id, name: translate(id) }))
  return {
    offsite: list([...amenitiesByUse['Off-Site'], 'Chairs', 'Tables']),
    production: list(amenitiesByUse.Production),
    events: list(amenitiesByUse.Event),
  }
}
