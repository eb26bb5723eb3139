import { call, put, select } from 'typed-redux-saga'
import { v4 } from 'uuid'
import { editListingAboutApi as api } from 'app/screens/EditListing/editListingRequests'
import { selectEditListingAmenities } from 'app/screens/EditListing/editListingSelectors'
import { refuseIf } from 'app/screens/EditListing/saveField'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { listingParts } from 'app/records/listings/shapeListing'
import { worker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'
import { getAmenitiesListFailure, getAmenitiesListSuccess, setAmenities } from './amenitiesSlice'

type Amenity = { _id?: string; name: string }

/** The listing of which the last save failed. Some or all of it may be stored all the same. */
let unsureListingId = ''

/** Adds what the host has ticked, and deletes what the host has unticked, side by side. */
export function* changeAmenitiesWorker() {
  const listing = yield* select(selectActiveListing)
  const { _id: listingId, ownerId } = listing
  const { selectedAmenities } = yield* select(selectEditListingAmenities)
  const isUnsure = listingId === unsureListingId
  const { amenities = [] } = isUnsure
    ? yield* call(getListingDataRequest, { listingId, subresources: listingParts })
    : listing
  // What an earlier try has added has got an id from the server.
  const isSame = (one: Amenity, other: Amenity) =>
    one._id === other._id || (isUnsure && one.name === other.name)
  const isIn = (others: Amenity[]) => (one: Amenity) => others.some((other) => isSame(one, other))

  const added = selectedAmenities.filter((one) => !isIn(amenities)(one))
  const removed = amenities.filter((one) => !isIn(selectedAmenities)(one))
  const names = added.map(({ name }) => ({ name }))
  unsureListingId = listingId
  const requests = [
    ...(names.length > 0
      ? [api.addAmenitiesApi({ parentId: listingId, ownerId, amenities: names }, Date.now())]
      : []),
    ...removed.flatMap(({ _id }) => (_id ? [api.deleteAmenitiesApi(_id, Date.now())] : [])),
  ]
  // What is still under way when one of them fails would be repeated by the next try.
  const outcomes = yield* call(() => Promise.allSettled(requests))
  const failed = outcomes.find((outcome) => outcome.status === 'rejected')
  if (failed) throw failed.reason
  unsureListingId = ''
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
