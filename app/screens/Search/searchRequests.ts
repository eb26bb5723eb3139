import { list, required, number, record, text, type Schema } from 'app/basics/schema'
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

const searchAnswer = record({
  hits: record(
    {
      hits: list(searchHit, []),
      total: number(0),
      page_total: number(0),
      index_of_first_hit: number(-1),
      index_of_last_hit: number(-1),
    },
    {},
  ),
  suggested_filters: list(
    record({
      name: required(text()),
      display_name: text(''),
      canonical_id: text(),
      cloudinary_id: text(),
      rank: number(),
      estimated_total: number(),
      section: text(),
    }),
    [],
  ),
})

const isPresent = ([, value]: [string, unknown]) => value !== null && value !== undefined

/** With `repeatArrays` a list is sent as its key repeated once for each element. */
const searchListingsApi = {
  findListingsApi: (params: SearchQuery, repeatArrays = false) =>
    parseResponse(
      searchAnswer,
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

/** The whole answer to a request of visitors, who need not be signed in. */
async function ask<T>(
  location: string,
  schema: Schema<T>,
  send: typeof getRequest | typeof postRequest,
  spec: RequestSpecWithData,
) {
  const request = send({ ...spec, options: { useAccessToken: false } })
  const data = await requireResponse(location, request, (answer) => parseOrThrow(schema, answer))
  return { ...(await request), data }
}

const filterList = list(record({ canonical_id: required(text()), display_name: text('') }), [])

const filterLists = record({
  space_types: filterList,
  production_features: filterList,
  indoor_features: filterList,
  outdoor_features: filterList,
  amenities: filterList,
  styles: filterList,
  ranked_space_types: filterList,
})

export const fetchFiltersRequest = (activityId: string) =>
  ask('fetchFiltersRequest', filterLists, getRequest, {
    endpoint: Endpoints.Filters,
    query: { activity_type: activityId },
  })

const timeOfDay = record({ h: required(number()), m: number(0) })

type DefaultTimesQuery = { activity_id: string; dow: number[] }

export async function fetchDefaultTimesByActivityRequest({ activity_id, dow }: DefaultTimesQuery) {
  const times = record({ start: timeOfDay, end: timeOfDay })
  const { data } = await ask('fetchDefaultTimesByActivityRequest', times, getRequest, {
    endpoint: Endpoints.DefaultTimesByActivity,
    params: { activity: activity_id },
    query: { dow },
  })
  return data
}

const pricesAnswer = record({ total_prices: list(number(0), []), price_currency: text() })

export const postSearchListingsPricesRequest = (body: SearchQuery) =>
  ask('postSearchListingsPricesRequest', pricesAnswer, postRequest, {
    endpoint: Endpoints.SearchListingsPrices,
    data: { ...body },
  })

/** The filter lists of an activity in the user's language; none when they can't be had. */
export async function getFiltersRequestByActivity(
  activityId: string,
): Promise<Partial<LocalizedFilters>> {
  try {
    const { data } = await fetchFiltersRequest(activityId)
    return localizeAllFilters(data)
  } catch (error) {
    reportServerFailure('landing/getFiltersRequestByActivity', error)
    return {}
  }
}
