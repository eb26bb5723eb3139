import { isPlainObject } from 'app/basics/isPlainObject'

type Whole = readonly unknown[] | string | number | boolean | null | undefined

/** The part of a value that the server has stored. The rest is undefined, or an empty text. */
export type Stored<Value> = [Value] extends [Whole]
  ? Value | undefined
  : { [Part in keyof Value]?: Value[Part] }

const isEmpty = (value: unknown) => value === undefined || value === ''

/** The initial values of a form: what the server has stored, and defaults for the rest. */
export function withDefaults<Value>(stored: Stored<NoInfer<Value>>, defaultValue: Value) {
  if (!isPlainObject(stored) || !isPlainObject(defaultValue))
    return (isEmpty(stored) ? defaultValue : stored) as Value
  const storedParts = Object.entries(stored).filter(([, part]) => !isEmpty(part))
  return { ...defaultValue, ...Object.fromEntries(storedParts) } as Value
}

/**
 * Whether the server has stored everything that the form shows, so that no default is left to save. An empty text or
 * list shows nothing.
 */
export function isFullyStored(stored: unknown, defaultValue: unknown): boolean {
  if (isPlainObject(stored) && isPlainObject(defaultValue)) {
    return Object.entries(defaultValue).every(([name, part]) => isFullyStored(stored[name], part))
  }
  return !isEmpty(stored) || String(defaultValue ?? '') === ''
}
