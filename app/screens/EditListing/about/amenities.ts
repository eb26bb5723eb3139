import { v4 } from 'uuid'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { selectEditedListing } from 'app/screens/EditListing/editedListingsSlice'
import { listingParts } from 'app/records/listings/shapeListing'
import { UseType } from 'app/records/listings/useTypes'
import { addAmenitiesApi, deleteAmenitiesApi } from 'app/screens/EditListing/editListingRequests'
import { createSubject } from 'app/services/state/createSubject'
import type { RootState } from 'app/session/rootState'

/** One that the listing will have. Its name is a catalogue id, or what the host typed. */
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

/** The listings of which the last save failed. Some or all of it may be stored all the same. */
const unsureListings = new Set<string>()

/** Adds what the host has ticked, and deletes what the host has unticked, side by side. */
export async function saveAmenities(
  listingId: string,
  selected: SelectedAmenity[],
  state: RootState,
) {
  const known = selectEditedListing(state, listingId)
  // It is forgotten when the host leaves it before the turn of this save.
  const isUnsure = unsureListings.has(listingId) || !known._id
  const { ownerId, amenities = [] } = isUnsure
    ? await getListingDataRequest({ listingId, subresources: listingParts })
    : known
  // What an earlier try has added has got an id from the server.
  const isSame = (one: Partial<SelectedAmenity>, other: Partial<SelectedAmenity>) =>
    one._id === other._id || (isUnsure && one.name === other.name)
  const added = selected.filter((one) => !amenities.some((other) => isSame(one, other)))
  const removed = amenities.filter((one) => !selected.some((other) => isSame(one, other)))
  unsureListings.add(listingId)
  // What is still under way when one of them fails would be repeated by the next try.
  const outcomes = await Promise.allSettled([
    ...(added.length > 0
      ? [
          addAmenitiesApi({
            parentId: listingId,
            ownerId,
            amenities: added.map(({ name }) => ({ name })),
          }),
        ]
      : []),
    ...removed.flatMap(({ _id }) => (_id ? [deleteAmenitiesApi(_id)] : [])),
  ])
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  if (failed) throw failed.reason
  unsureListings.delete(listingId)
}
