import { v4 } from 'uuid'
import { createSubject } from 'app/basics/createSubject'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { addAmenitiesApi, deleteAmenitiesApi } from 'app/screens/EditListing/editListingRequests'

/** An amenity that the listing will have. Its name is a catalogue id, or what the host typed. */
export type SelectedAmenity = { _id: string; name: string }

/** The amenities that a listing of a use type must have. The host can't remove them. */
const requiredFor: Partial<Record<string, string[]>> = {
  [UseType.Meeting]: ['WiFi', 'Chairs', 'Tables'],
}

export const isRequired = (useType: string, id: string) =>
  Boolean(requiredFor[useType]?.includes(id))

/** Selects or deselects a catalogue amenity. Selected again, it has a new id: the server adds it as a new one. */
export function toggleAmenity(selected: SelectedAmenity[], id: string) {
  const others = selected.filter(({ name }) => name !== id)
  return others.length < selected.length ? others : [...others, { _id: v4(), name: id }]
}

type CustomAmenity = {
  listingId: string
  /** The amenity to change. Without an id a new one is added. */
  amenityId?: string
  /** Without a name the amenity is removed. */
  name?: string
}

/** Passes a new, changed or removed custom amenity to `AmenitiesEditor`. */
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

/** Adds the selected amenities that aren't stored, and deletes the stored ones that aren't selected, in parallel. */
export async function saveAmenities(
  listing: { parentId: string; ownerId?: string | null },
  selected: SelectedAmenity[],
  stored: SelectedAmenity[] = [],
) {
  const without = (some: SelectedAmenity[], others: SelectedAmenity[]) =>
    some.filter(({ _id }) => !others.some((other) => other._id === _id))
  const added = without(selected, stored).map(({ name }) => ({ name }))
  // Waits for all requests, even if one fails: a retry would repeat those that are still in flight.
  const outcomes = await Promise.allSettled([
    ...(added.length > 0 ? [addAmenitiesApi({ ...listing, amenities: added })] : []),
    ...without(stored, selected).map(({ _id }) => deleteAmenitiesApi(_id)),
  ])
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  if (failed) throw failed.reason
}
