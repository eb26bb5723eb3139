import { isRecord } from 'app/basics/isRecord'

type Whole = readonly unknown[] | string | number | boolean | null | undefined

/** As much of a value as the server holds: what was never stored is undefined, or an empty text. */
export type Held<Value> = [Value] extends [Whole]
  ? Value | undefined
  : { [Part in keyof Value]?: Value[Part] }

const isNothing = (value: unknown) => value === undefined || value === ''

/** What is shown of a value: what the server holds, and where it holds nothing the usual value. */
export function withUsual<Value>(held: Held<NoInfer<Value>>, usual: Value) {
  if (!isRecord(held) || !isRecord(usual)) return (isNothing(held) ? usual : held) as Value
  const stored = Object.entries(held).filter(([, part]) => !isNothing(part))
  return { ...usual, ...Object.fromEntries(stored) } as Value
}

/** Whether the server holds all that is shown. An empty text or list shows nothing. */
export function isShownHeld(held: unknown, usual: unknown): boolean {
  if (isRecord(held) && isRecord(usual)) {
    return Object.entries(usual).every(([name, part]) => isShownHeld(held[name], part))
  }
  return !isNothing(held) || String(usual ?? '') === ''
}
