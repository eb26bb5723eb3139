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

/** The status is 0 if there was no response; `data` is the body of the response, or else the message. */
export type BaseQueryError = { status: number; data: unknown }

/** The base query of RTK Query: returns errors as values instead of throwing them. @internal */
export const httpBaseQuery: BaseQueryFn<
  BaseQueryArgs,
  unknown,
  BaseQueryError,
  RequestOptions
> = async ({ url, method = 'GET', data, params, query }, _api, extraOptions) => {
  try {
    const response = await httpRequest(method, url, data, params, query, extraOptions)
    const { status, headers } = response
    // The cache can't hold an empty value, so a response without a body is stored as its status and headers.
    const isEmpty = response.data === null || response.data === undefined || response.data === ''
    return { data: isEmpty ? { status, headers: { ...headers } } : response.data }
  } catch (error) {
    const response = axios.isAxiosError(error) ? error.response : undefined
    return {
      error: { status: response?.status ?? 0, data: response?.data || stringifyError(error) },
    }
  }
}

/** The message of an error for reports, from the body of the response if there is one. */
export function stringifyError(failure: unknown): string {
  if (axios.isAxiosError(failure)) return failure.response?.data?.message ?? failure.message
  return failure instanceof Error ? failure.message : JSON.stringify(failure)
}

/**
 * The RTK Query api. Take it for data that is only read and shown, or that one screen alone changes, such as the
 * message templates. Take a slice with workers for data that other features or workers change, too. Features inject
 * their endpoints.
 */
export const corvantiaApi = createApi({
  reducerPath: 'corvantiaApi',
  baseQuery: httpBaseQuery,
  tagTypes: ['Listings', 'ListingDetails', 'MessageTemplates'],
  refetchOnReconnect: true,
  refetchOnFocus: true,
  keepUnusedDataFor: 60,
  endpoints: () => ({}),
})
