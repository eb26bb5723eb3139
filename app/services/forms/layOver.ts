import { isRecord } from 'app/services/values/isRecord'
import { isSame } from 'app/services/values/isSame'

/**
 * What is stored `now`, changed as the user has changed it: of `typed` only what differs from what the form
 * `began` with. Everything else may have been changed by another device since. Over `{}` it gives the changes
 * alone.
 */
export function layOver<Value>(now: Value, began: unknown, typed: unknown): Value
export function layOver(now: unknown, began: unknown, typed: unknown) {
  if (isSame(began, typed)) return now
  if (!isRecord(now) || !isRecord(began) || !isRecord(typed)) return typed
  const changed = Object.keys(typed).filter((name) => !isSame(began[name], typed[name]))
  const parts = changed.map((name) => [name, layOver(now[name], began[name], typed[name])])
  return { ...now, ...Object.fromEntries(parts) }
}
