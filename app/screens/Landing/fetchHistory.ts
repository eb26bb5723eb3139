import type { UnknownAction } from '@reduxjs/toolkit'
import { putResolve } from 'typed-redux-saga'
import { historyApi, type HistoryQuery, type PastEvent } from './historyApi'

/**
 * Asks the server anew and keeps nothing: an answer that stayed in the cache would greet the next
 * user of the phone.
 */
export function* fetchHistory(query: HistoryQuery) {
  const read = historyApi.endpoints.getHistory.initiate(query, {
    subscribe: false,
    forceRefetch: true,
  })
  // The store runs this function and answers with the result of the reading.
  const answer: unknown = yield* putResolve(read as unknown as UnknownAction)
  const { data, isSuccess } = answer as { data?: PastEvent[]; isSuccess: boolean }
  return isSuccess ? (data ?? []) : []
}
