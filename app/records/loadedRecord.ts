import type { RequestStatus } from 'app/services/state/requestStatus'
import { IDLE } from 'app/services/values/constants'

/** What the server says of a record. */
export type LoadedRecord<T> = {
  /** What was read last; it stays while it is read again, and when that fails. */
  value: T | null
  status: RequestStatus
  /** Why it could not be read. */
  message: string
}

export const unread = { value: null, status: IDLE, message: '' } as const
