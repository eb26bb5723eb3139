import type { UnknownAction } from '@reduxjs/toolkit'
import { putResolve } from 'typed-redux-saga'
import { historyApi, type HistoryQuery, type PastEvent } from './historyApi'

/** Bypasses the RTK Query cache: the next user of the phone must not get a cached response. */
export function* fetchHistory(query: HistoryQuery) {
  const thunk = historyApi.endpoints.getHistory.initiate(query, {
    subscribe: false,
    forceRefetch: true,
  })
  // The store runs the thunk, and `putResolve` returns the query's result.
  const result: unknown = yield* putResolve(thunk as unknown as UnknownAction)
  const { data, isSuccess } = result as { data?: PastEvent[]; isSuccess: boolean }
  return isSuccess ? (data ?? []) : []
}
