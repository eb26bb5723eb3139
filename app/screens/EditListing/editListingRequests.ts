/*
 * Sends the reads and writes of the listing editors to the server. The PUT functions come from one
 * factory, which turns a function from id to path into a function of id and body, so they differ
 * only in their paths. The other requests are put together one by one and wrapped where their
 * response needs handling. Apart from loadListing, whose request is built elsewhere, each call
 * passes the current time in milliseconds along.
 */
import { record, array, required, object, string } from 'app/basics/schema'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { listingParts } from 'app/records/listings/parseListing'
import { apiClients } from 'app/services/server/apiClients'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { Endpoints } from 'app/services/server/endpoints'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { putRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

/**
 * Of the requests made on these two clients, only the amenity catalogue uses the anonymous one.
 */
const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

/** Fetches a listing with all its subresources. */
export const loadListing = (listingId: string) =>
  getListingDataRequest({ listingId, subresources: listingParts })

/** Creates a request that updates some fields of a record. The timestamp in its URL prevents caching. */
const createPut = (toPath: (id: string) => string) => (id: string, body: object) =>
  api.put(toPath(id), body, { params: { timestamp: Date.now() } })

// Each field is accepted by one of these endpoints only.
export const putListing = createPut((id) => path`/app/listings/${id}`)
export const putListingSettings = createPut((id) => path`/v1/listings/${id}`)
export const putSpace = createPut((id) => path`/app/spaces/${id}`)
/**
 * Parking, for example, is written here as { parking_info: { is_available, types, description } }.
 */
export const putSpaceSettings = createPut((id) => path`/v1/spaces/${id}`)
/**
 * The id is that of a price, not of a listing.
 */
export const putPrice = createPut((id) => path`/v1/listings/prices/${id}`)

export const updateSpacesRequest = (spaceId: string, brandName: string) =>
  requireResponse(
    'updateSpacesRequest',
    putRequest({
      endpoint: Endpoints.UpdateSpaces,
      params: { spaceId, timestamp: Date.now() },
      data: { venue_name: brandName },
    }),
    () => undefined,
  )

/**
 * Only the id is required. The defaults are an empty string for a name, an empty list for a group
 * and an empty record for the whole.
 */
const catalogue = object({
  amenities: record(array(object({ id: required(string()), name: string('') }), []), {}),
})

/**
 * The time follows the path as a bare query without a parameter name, as in
 * /app/env/listings/de-DE?1700000000000.
 */
export const getAmenitiesListApi = (language: string) =>
  parseResponse(
    catalogue,
    corvantiaAnonymousApi.get(`${path`/app/env/listings/${language}`}?${Date.now()}`),
  )

/**
 * A call that fails may still have stored its amenities, so repeating it blindly could add them
 * twice.
 */
export const addAmenitiesApi = (body: object) =>
  api.post('/app/listings/amenities/batchAdd/', body, { params: { timestamp: Date.now() } })

export const deleteAmenitiesApi = (amenityId: string) =>
  deleteIfExists(
    api.delete(path`/app/listings/amenities/${amenityId}`, { params: { timestamp: Date.now() } }),
  )
