import { dictionary, list, required, record, text } from 'app/basics/schema'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { listingParts } from 'app/records/listings/parseListing'
import { apiClients } from 'app/services/server/apiClients'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { Endpoints } from 'app/services/server/endpoints'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { putRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

/** A listing as the server holds it now, with all its parts. */
export const loadListing = (listingId: string) =>
  getListingDataRequest({ listingId, subresources: listingParts })

/** Writes some fields of a record. No two writes have the same address, so none is cached. */
const write = (toPath: (id: string) => string) => (id: string, body: object) =>
  api.put(toPath(id), body, { params: { timestamp: Date.now() } })

// Each field has one address that takes it.
export const putListing = write((id) => path`/app/listings/${id}`)
export const putListingSettings = write((id) => path`/v1/listings/${id}`)
export const putSpace = write((id) => path`/app/spaces/${id}`)
export const putSpaceSettings = write((id) => path`/v1/spaces/${id}`)
export const putPrice = write((id) => path`/v1/listings/prices/${id}`)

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

const catalogue = record({
  amenities: dictionary(list(record({ id: required(text()), name: text('') }), []), {}),
})

export const getAmenitiesListApi = (language: string) =>
  parseResponse(
    catalogue,
    corvantiaAnonymousApi.get(`${path`/app/env/listings/${language}`}?${Date.now()}`),
  )

export const addAmenitiesApi = (body: object) =>
  api.post('/app/listings/amenities/batchAdd/', body, { params: { timestamp: Date.now() } })

export const deleteAmenitiesApi = (amenityId: string) =>
  deleteIfExists(
    api.delete(path`/app/listings/amenities/${amenityId}`, { params: { timestamp: Date.now() } }),
  )
