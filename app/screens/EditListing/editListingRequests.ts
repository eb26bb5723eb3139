import { apiClients } from 'app/services/server/apiClients'
import { deleteAnyway } from 'app/services/server/deleteAnyway'
import { Endpoints } from 'app/services/server/endpoints'
import { path } from 'app/services/server/path'
import { putRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { dictionary, list, needed, record, text } from 'app/services/values/shape'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

/** Writes some fields of a record. No two writes have the same address, so none is cached. */
const write = (toPath: (id: string) => string) => (id: string, body: object, timestamp: number) =>
  api.put(toPath(id), body, { params: { timestamp } })

// Each field has one address that takes it.
const putListing = write((id) => path`/app/listings/${id}`)
const putListingSettings = write((id) => path`/v1/listings/${id}`)
const putSpace = write((id) => path`/app/spaces/${id}`)
const putSpaceSettings = write((id) => path`/v1/spaces/${id}`)

const catalogue = record({
  amenities: dictionary(list(record({ id: needed(text()), name: text('') }), []), {}),
})

export const editListingAboutApi = {
  updateTitleApi: putListing,
  updateDescriptionApi: putListing,
  updateInstantBookApi: putListingSettings,
  updateSizeApi: putSpace,
  updateSecurityDevicesApi: putSpaceSettings,
  updateProductionFAQApi: putSpaceSettings,
  addAmenitiesApi: (body: object, timestamp: number) =>
    api.post('/app/listings/amenities/batchAdd/', body, { params: { timestamp } }),
  deleteAmenitiesApi: (amenityId: string, timestamp: number) =>
    deleteAnyway(api.delete(path`/app/listings/amenities/${amenityId}`, { params: { timestamp } })),
  getAmenitiesListApi: (language: string, timestamp: number) =>
    shapedAnswer(
      catalogue,
      corvantiaAnonymousApi.get(`${path`/app/env/listings/${language}`}?${timestamp}`),
    ),
}

export const editListingInfoForGuestsApi = {
  updateWifiApi: putSpace,
  updateArrivalApi: putSpace,
  updateParkingApi: putSpaceSettings,
}

export const editListingRulesApi = {
  updateHouseRulesApi: putListing,
  updateAgeRequirementsApi: putListing,
  updateMinimumHoursApi: putListing,
  updateMaximumGuestsApi: putListing,
  updateCancellationPolicyApi: putSpaceSettings,
}

/** The name that only the host sees. */
export const updateSpaceTitleApi = putSpace

export const updateSpacesRequest = (spaceId: string, brandName: string) =>
  requireAnswer(
    'updateSpacesRequest',
    putRequest({
      endpoint: Endpoints.UpdateSpaces,
      params: { spaceId, timestamp: Date.now() },
      data: { venue_name: brandName },
    }),
    () => undefined,
  )
