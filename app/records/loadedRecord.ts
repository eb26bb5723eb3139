import { original } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/**
 * A record of the server's, with the status of its load. Its last value stays while it is refetched, and when that
 * fails (stale-while-revalidate).
 */
export type LoadedRecord<T> = {
  /** Null before the first response. */
  value: T | null
  status: RequestStatus
  /** The error message if `status` is FAILURE. */
  message: string
  /** Status of a background refetch, which shows no loader. */
  backgroundStatus: RequestStatus
  /** According to the last response there is no such record, or not for this user: a retry is of no use. */
  isNotFound: boolean
}

export const initialRecord = {
  value: null,
  status: IDLE,
  message: '',
  backgroundStatus: IDLE,
  isNotFound: false,
} as const

/** Reducers for the steps of a load. `takeLatestById` cancels all but the latest load of a record. */
export const startLoad = <T>(record: LoadedRecord<T>, inBackground = false): LoadedRecord<T> =>
  inBackground
    ? { ...record, backgroundStatus: LOADING }
    : { ...record, status: LOADING, message: '', backgroundStatus: IDLE }

export function finishLoad<T>(record: LoadedRecord<T>, value: T): LoadedRecord<T> {
  const previous = original<unknown>(record) as LoadedRecord<T>
  // Structural sharing: unchanged data keeps its reference, so it causes no re-render and runs no effect.
  const kept: T = copyWithStructuralSharing(previous.value, value)
  // Since this refetch began, the user has started a change of the record, which refetches it again when it ends.
  const isUpdatePending = record.backgroundStatus === LOADING && record.status === LOADING
  const status = isUpdatePending ? LOADING : SUCCESS
  return { value: kept, status, message: '', backgroundStatus: IDLE, isNotFound: false }
}

export const failLoad = <T>(
  record: LoadedRecord<T>,
  message: string,
  isNotFound = false,
): LoadedRecord<T> =>
  record.backgroundStatus === LOADING
    ? { ...record, backgroundStatus: FAILURE, isNotFound }
    : { ...record, status: FAILURE, message, isNotFound }
