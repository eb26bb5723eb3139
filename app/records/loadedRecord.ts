import { original } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { RequestStatus } from 'app/services/state/requestStatus'

/** What the server says of a record. */
export type LoadedRecord<T> = {
  /** What was read last; it stays while it is read again, and when that fails. */
  value: T | null
  status: RequestStatus
  /** Why it could not be read. */
  message: string
  /** The status of a read of which no screen tells: what it shows stays as it is until the answer comes. */
  backgroundStatus: RequestStatus
}

export const initialRecord = {
  value: null,
  status: IDLE,
  message: '',
  backgroundStatus: IDLE,
} as const

/** The reducers' parts of a read. Only the latest one of a record goes on. */
export const startLoad = <T>(record: LoadedRecord<T>, isQuiet = false): LoadedRecord<T> =>
  isQuiet
    ? { ...record, backgroundStatus: LOADING }
    : { ...record, status: LOADING, message: '', backgroundStatus: IDLE }

export function finishLoad<T>(record: LoadedRecord<T>, value: T): LoadedRecord<T> {
  const previous = original<unknown>(record) as LoadedRecord<T>
  // What is as it was is not drawn again, and starts nothing.
  const kept: T = copyWithStructuralSharing(previous.value, value)
  // Work on the record that has begun meanwhile reads it once more at its end.
  const isWorkUnderWay = record.backgroundStatus === LOADING && record.status === LOADING
  const status = isWorkUnderWay ? LOADING : SUCCESS
  return { value: kept, status, message: '', backgroundStatus: IDLE }
}

export const failLoad = <T>(record: LoadedRecord<T>, message: string): LoadedRecord<T> =>
  record.backgroundStatus === LOADING
    ? { ...record, backgroundStatus: FAILURE }
    : { ...record, status: FAILURE, message }
