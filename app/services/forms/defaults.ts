import { isRecord } from 'app/basics/isRecord'

type Whole = readonly unknown[] | string | number | boolean | null | undefined

/** As much of a value as the server holds: what was never stored is undefined, or an empty text. */
export type Stored<Value> = [Value] extends [Whole]
  ? Value | undefined
  : { [Part in keyof Value]?: Value[Part] }

const isNothing = (value: unknown) => value === undefined || value === ''

/** What is shown of a value: what the server holds, and where it holds nothing the usual value. */
export function withDefaults<Value>(held: Stored<NoInfer<Value>>, defaultValue: Value) {
  if (!isRecord(held) || !isRecord(defaultValue))
    return (isNothing(held) ? defaultValue : held) as Value
  const stored = Object.entries(held).filter(([, part]) => !isNothing(part))
  return { ...defaultValue, ...Object.fromEntries(stored) } as Value
}

/** Whether the server holds all that is shown. An empty text or list shows nothing. */
export function isFullyStored(held: unknown, defaultValue: unknown): boolean {
  if (isRecord(held) && isRecord(defaultValue)) {
    return Object.entries(defaultValue).every(([name, part]) => isFullyStored(held[name], part))
  }
  return !isNothing(held) || String(defaultValue ?? '') === ''
}
