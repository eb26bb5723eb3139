import { reportFailure } from 'app/analytics/reportFailure'
import { localizeAllFilters, type LocalizedFilters } from 'app/i18n/filterLabels'
import { localized } from 'app/i18n/localized'
import { apiClients } from 'app/services/server/apiClients'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest, postRequest, type RequestSpecWithData } from 'app/services/server/request'
import type { SearchQuery } from './searchQuery'
import type { DefaultTimes, FilterOption, SearchHit } from './searchSlice'

export type SearchAnswer = {
  hits?: {
    hits?: SearchHit[]
    total?: number
    page_total?: number
    index_of_first_hit?: number
    index_of_last_hit?: number
  }
  suggested_filters?: FilterOption[]
}

const isPresent = ([, value]: [string, unknown]) => value !== null && value !== undefined

/** With `repeatArrays` a list is sent as its key repeated once for each element. */
export const searchListingsApi = {
  findListingsApi: (params: SearchQuery, repeatArrays = false) =>
    apiClients.corvantiaAuthApi.get<SearchAnswer>(Endpoints.Listings, {
      params: {
        ffilter: 'iphone-search',
        ...Object.fromEntries(Object.entries(params).filter(isPresent)),
      },
      ...(repeatArrays && { paramsSerializer: { indexes: null } }),
    }),
}

export const { findListingsApi } = searchListingsApi

/** Requests of visitors: nobody need be signed in, and a failure has one text for all. */
async function ask<Answer>(
  location: string,
  send: typeof getRequest | typeof postRequest,
  spec: RequestSpecWithData,
) {
  try {
    const answer = await send<Answer>({ ...spec, options: { useAccessToken: false } })
    if (answer.status !== 200) throw new Error(JSON.stringify(answer.data))
    return answer
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw new Error(localized('common.exceptions.something_went_wrong'))
  }
}

type FilterAnswer = Parameters<typeof localizeAllFilters>[0]

export const fetchFiltersRequest = (activityId: string) =>
  ask<FilterAnswer>('fetchFiltersRequest', getRequest, {
    endpoint: Endpoints.Filters,
    query: { activity_type: activityId },
  })

type DefaultTimesQuery = { activity_id: string; dow: number[] }

export async function fetchDefaultTimesByActivityRequest({ activity_id, dow }: DefaultTimesQuery) {
  const { data } = await ask<DefaultTimes>('fetchDefaultTimesByActivityRequest', getRequest, {
    endpoint: Endpoints.DefaultTimesByActivity,
    params: { activity: activity_id },
    query: { dow },
  })
  return data
}

type PricesAnswer = { total_prices: number[]; price_currency?: string }

export const postSearchListingsPricesRequest = (body: SearchQuery) =>
  ask<PricesAnswer>('postSearchListingsPricesRequest', postRequest, {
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
    reportFailure('landing/getFiltersRequestByActivity', new Error(stringifyError(error)))
    return {}
  }
}
