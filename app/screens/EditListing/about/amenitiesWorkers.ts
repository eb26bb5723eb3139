import axios from 'axios'
import { call, put, select } from 'typed-redux-saga'
import { v4 } from 'uuid'
import { editListingAboutApi as api } from 'app/screens/EditListing/editListingRequests'
import { selectEditListingAmenities } from 'app/screens/EditListing/editListingSelectors'
import { refuseIf } from 'app/screens/EditListing/saveField'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { worker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'
import {
  getAmenitiesListFailure,
  getAmenitiesListSuccess,
  setAmenities,
  type SelectedAmenity,
} from './amenitiesSlice'

/**
 * Those of the open listing that the server has taken already, by the ids that the editor gave them.
 * A save that fails in part is tried again, and must not add them twice.
 */
let stored = { listingId: '', ids: new Set<string>() }

async function deleteAmenity(id: string) {
  try {
    await api.deleteAmenitiesApi(id, Date.now())
  } catch (error) {
    // An earlier try has deleted it.
    if (!axios.isAxiosError(error) || error.response?.status !== 404) throw error
  }
}

async function addAmenities(ownerId: string, parentId: string, added: SelectedAmenity[]) {
  const amenities = added.map(({ name }) => ({ name }))
  await api.addAmenitiesApi({ parentId, ownerId, amenities }, Date.now())
  for (const { _id } of added) stored.ids.add(_id)
}

/** Adds what the host has ticked, and deletes what the host has unticked, side by side. */
export function* changeAmenitiesWorker() {
  const { _id: listingId, ownerId, amenities = [] } = yield* select(selectActiveListing)
  const { selectedAmenities } = yield* select(selectEditListingAmenities)
  if (stored.listingId !== listingId) stored = { listingId, ids: new Set() }
  const known = new Set([...amenities.map(({ _id }) => _id), ...stored.ids])
  const selected = new Set(selectedAmenities.map(({ _id }) => _id))
  const added = selectedAmenities.filter(({ _id }) => !known.has(_id))
  const removed = amenities.flatMap(({ _id }) => (_id && !selected.has(_id) ? [_id] : []))
  const requests = [
    ...(added.length > 0 ? [addAmenities(ownerId, listingId, added)] : []),
    ...removed.map(deleteAmenity),
  ]
  // What is still under way when one of them fails would be repeated by the next try.
  const outcomes = yield* call(() => Promise.allSettled(requests))
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  if (failed) throw failed.reason
}

/** Puts the host's own amenity among the chosen ones. The editor below stores them all. */
export function* addEditCustomAmenityWorker() {
  const { customAmenity, selectedAmenities } = yield* select(selectEditListingAmenities)
  refuseIf(!customAmenity.isValid, 'about.amenities.add_edit_amenity.input_error')
  const amenity = { _id: v4(), name: customAmenity.title }
  const isHeld = selectedAmenities.some(({ _id }) => _id === customAmenity.id)
  yield* put(
    setAmenities(
      isHeld
        ? selectedAmenities.map((other) => (other._id === customAmenity.id ? amenity : other))
        : [...selectedAmenities, amenity],
    ),
  )
}

export const requestAmenitiesList = worker(
  'getAmenitiesListRequest',
  function* () {
    const language = (yield* select(preferredLangSelector)) ?? ''
    const { data } = yield* call(api.getAmenitiesListApi, language, Date.now())
    yield* put(getAmenitiesListSuccess(data.amenities))
  },
  getAmenitiesListFailure,
)
