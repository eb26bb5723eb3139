import type { RequestStatus } from 'app/services/state/requestStatus'
import { IDLE } from 'app/services/values/constants'

type HeldRecord<T> = {
  /** What was read last; it stays while it is read again, and when that fails. */
  value: T | null
  status: RequestStatus
  /** Why it could not be read. */
  message: string
  /** How many screens show it. */
  screens: number
}

/** Records by their id, each for as long as a screen shows it. What comes later is let go. */
export type HeldRecords<T> = Partial<Record<string, HeldRecord<T>>>

/** There is nothing else inside: a broken link may name a record "constructor". */
export const createHeldRecords = <T>(): HeldRecords<T> => Object.create(null)

export function holdRecord<T>(records: HeldRecords<T>, id: string) {
  const record = (records[id] ??= { value: null, status: IDLE, message: '', screens: 0 })
  record.screens++
}

export function dropRecord(records: Partial<Record<string, { screens: number }>>, id: string) {
  const record = records[id]
  if (record && --record.screens <= 0) delete records[id]
}

export function changeRecord<T>(
  records: HeldRecords<T>,
  id: string,
  changes: Partial<Omit<HeldRecord<T>, 'screens'>>,
) {
  const record = records[id]
  if (record) Object.assign(record, changes)
}
