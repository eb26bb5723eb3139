import { v4 } from 'uuid'
import { createSubject } from 'app/basics/createSubject'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { addAmenitiesApi, deleteAmenitiesApi } from 'app/screens/EditListing/editListingRequests'

/** An amenity that the listing will have. Its name is a catalogue id, or what the host typed. */
export type SelectedAmenity = { _id: string; name: string }

/** What a listing of the use type has to have; the host cannot take it away. */
const requiredFor: Partial<Record<string, string[]>> = {
  [UseType.Meeting]: ['WiFi', 'Chairs', 'Tables'],
}

export const isRequired = (useType: string, id: string) =>
  Boolean(requiredFor[useType]?.includes(id))

/** Ticks an amenity of the catalogue, or takes it away. One that comes again is new to the server. */
export function toggleAmenity(selected: SelectedAmenity[], id: string) {
  const others = selected.filter(({ name }) => name !== id)
  return others.length < selected.length ? others : [...others, { _id: v4(), name: id }]
}

type CustomAmenity = {
  listingId: string
  /** The one that is changed; without it another one is added. */
  amenityId?: string
  /** Without it the amenity is removed. */
  name?: string
}

/** What the host says of an own amenity, for the editor of them all. */
export const CustomAmenitySubject$ = createSubject<CustomAmenity>()

export function changeCustomAmenity(
  selected: SelectedAmenity[],
  { amenityId, name }: CustomAmenity,
) {
  if (name === undefined) return selected.filter(({ _id }) => _id !== amenityId)
  const amenity = { _id: v4(), name }
  return selected.some(({ _id }) => _id === amenityId)
    ? selected.map((other) => (other._id === amenityId ? amenity : other))
    : [...selected, amenity]
}

export const readAmenities = ({ amenities = [] }: ListingDetails): SelectedAmenity[] =>
  amenities.map(({ _id = '', name }) => ({ _id, name }))

/** Adds what the listing lacks of the selected ones, and deletes its others, side by side. */
export async function saveAmenities(
  listing: { parentId: string; ownerId?: string | null },
  selected: SelectedAmenity[],
  stored: SelectedAmenity[] = [],
) {
  const without = (some: SelectedAmenity[], others: SelectedAmenity[]) =>
    some.filter(({ _id }) => !others.some((other) => other._id === _id))
  const added = without(selected, stored).map(({ name }) => ({ name }))
  // What is still under way when one of them fails would be repeated by the next try.
  const outcomes = await Promise.allSettled([
    ...(added.length > 0 ? [addAmenitiesApi({ ...listing, amenities: added })] : []),
    ...without(stored, selected).map(({ _id }) => deleteAmenitiesApi(_id)),
  ])
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  if (failed) throw failed.reason
}
