/*
 * Describes the server calls of the search screens and checks each body against a schema. The
 * listing search takes its client from `apiClients`, while filters, default times and prices go
 * through `publicRequest`, which turns the access token off. `getFiltersRequestByActivity` catches
 * its failures and returns an empty object; the other requests have no catch, so their callers
 * have to handle a rejection.
 */
import { array, required, number, object, string, type Schema } from 'app/basics/schema'
import { localizeAllFilters, type LocalizedFilters } from 'app/i18n/filterLabels'
import { searchHit } from 'app/records/listings/searchHit'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { parseResponse } from 'app/services/server/parseResponse'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { getRequest, postRequest, type RequestSpecWithData } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import type { SearchQuery } from './searchQuery'

/**
 * An index of 0 would name a real first hit, so the two hit indexes use -1 as their empty value
 * while the counts use 0.
 */
const searchResponse = object({
  hits: object(
    {
      hits: array(searchHit, []),
      total: number(0),
      page_total: number(0),
      index_of_first_hit: number(-1),
      index_of_last_hit: number(-1),
    },
    {},
  ),
  suggested_filters: array(
    object({
      name: required(string()),
      display_name: string(''),
      canonical_id: string(),
      cloudinary_id: string(),
      rank: number(),
      estimated_total: number(),
      section: string(),
    }),
    [],
  ),
})

/**
 * Tests for null and undefined instead of truthiness, so that 0, false and '' are still sent. `{
 * from: 0, size: 24, bbox: undefined }` keeps `from` and `size`.
 */
const isPresent = ([, value]: [string, unknown]) => value !== null && value !== undefined

/** `repeatArrays` sends a list as a repeated key: `id=1&id=2`. */
const searchListingsApi = {
  // The query is spread after `ffilter`, so a field of that name in `params` would win. Without
  // `indexes: null`, axios would write a list as `id[]=1&id[]=2`.
  findListingsApi: (params: SearchQuery, repeatArrays = false) =>
    parseResponse(
      searchResponse,
      apiClients.corvantiaAuthApi.get(Endpoints.Listings, {
        params: {
          ffilter: 'iphone-search',
          ...Object.fromEntries(Object.entries(params).filter(isPresent)),
        },
        ...(repeatArrays && { paramsSerializer: { indexes: null } }),
      }),
    ),
}

export const { findListingsApi } = searchListingsApi

/** Sends a request without authentication. Returns the whole response, with its body parsed. */
async function publicRequest<T>(
  location: string,
  schema: Schema<T>,
  send: typeof getRequest | typeof postRequest,
  spec: RequestSpecWithData,
) {
  // `options` comes after the spread, so it replaces options that the caller put into `spec`.
  const request = send({ ...spec, options: { useAccessToken: false } })
  const data = await requireResponse(location, request, (body) => parseOrThrow(schema, body))
  // Awaiting the same promise again doesn't send a second request. `data` has to come last, or the
  // unparsed body would overwrite the parsed one.
  return { ...(await request), data }
}

const filterList = array(object({ canonical_id: required(string()), display_name: string('') }), [])

const filterLists = object({
  space_types: filterList,
  production_features: filterList,
  indoor_features: filterList,
  outdoor_features: filterList,
  amenities: filterList,
  styles: filterList,
  ranked_space_types: filterList,
})

export const fetchFiltersRequest = (activityId: string) =>
  publicRequest('fetchFiltersRequest', filterLists, getRequest, {
    endpoint: Endpoints.Filters,
    query: { activity_type: activityId },
  })

/**
 * The hour is required but the minutes are not: `{ h: 9 }` is read as 9:00.
 */
const timeOfDay = object({ h: required(number()), m: number(0) })

type DefaultTimesQuery = { activity_id: string; dow: number[] }

/**
 * Unlike the other requests here, it resolves to the parsed body alone, not to the whole response.
 */
export async function fetchDefaultTimesByActivityRequest({ activity_id, dow }: DefaultTimesQuery) {
  const times = object({ start: timeOfDay, end: timeOfDay })
  const { data } = await publicRequest('fetchDefaultTimesByActivityRequest', times, getRequest, {
    endpoint: Endpoints.DefaultTimesByActivity,
    params: { activity: activity_id },
    query: { dow },
  })
  return data
}

/**
 * The currency has no default here; `searchListingsPricesWorker` uses USD if it is undefined.
 */
const pricesResponse = object({ total_prices: array(number(0), []), price_currency: string() })

export const postSearchListingsPricesRequest = (body: SearchQuery) =>
  publicRequest('postSearchListingsPricesRequest', pricesResponse, postRequest, {
    endpoint: Endpoints.SearchListingsPrices,
    data: { ...body },
  })

/** The filter lists of an activity in the user's language. Empty if the request fails. */
export async function getFiltersRequestByActivity(
  activityId: string,
): Promise<Partial<LocalizedFilters>> {
  try {
    // Awaited inside the `try`, so that a rejected request ends in the `catch`. An error thrown
    // while localizing ends there too.
    const { data } = await fetchFiltersRequest(activityId)
    return localizeAllFilters(data)
  } catch (error) {
    reportServerFailure('landing/getFiltersRequestByActivity', error)
    return {}
  }
}
