import type { BaseQueryFn } from '@reduxjs/toolkit/query'
import { createApi } from '@reduxjs/toolkit/query/react'
import axios from 'axios'
import type { PathParams, Query } from './buildUrl'
import { httpRequest, type Method, type RequestOptions } from './request'

export type BaseQueryArgs = {
  /** A path with placeholders such as ":listingId". */
  url: string
  method?: Method
  data?: unknown
  params?: PathParams | null
  query?: Query | null
}

/** The status is 0 when no answer arrived; `data` is the answer's body, or else the message. */
export type BaseQueryError = { status: number; data: unknown }

/** Asks the server, and gives a failure as a value. @internal */
export const httpBaseQuery: BaseQueryFn<
  BaseQueryArgs,
  unknown,
  BaseQueryError,
  RequestOptions
> = async ({ url, method = 'GET', data, params, query }, _api, extraOptions) => {
  try {
    const answer = await httpRequest(method, url, data, params, query, extraOptions)
    const { status, headers } = answer
    // The cache can't hold nothing, so an answer without a body is kept itself.
    const isEmpty = answer.data === null || answer.data === undefined || answer.data === ''
    return { data: isEmpty ? { status, headers: { ...headers } } : answer.data }
  } catch (error) {
    const response = axios.isAxiosError(error) ? error.response : undefined
    return {
      error: { status: response?.status ?? 0, data: response?.data || stringifyError(error) },
    }
  }
}

/** The text of a failure, for its report. */
export function stringifyError(failure: unknown): string {
  if (axios.isAxiosError(failure)) return failure.response?.data?.message ?? failure.message
  return failure instanceof Error ? failure.message : JSON.stringify(failure)
}

/** The cache of server data that is only read and shown. Features inject their endpoints. */
export const corvantiaApi = createApi({
  reducerPath: 'corvantiaApi',
  baseQuery: httpBaseQuery,
  tagTypes: ['Listings', 'ListingDetails', 'MessageTemplates'],
  refetchOnReconnect: true,
  refetchOnFocus: true,
  keepUnusedDataFor: 60,
  endpoints: () => ({}),
})
