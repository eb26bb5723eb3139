import { isRecord } from './isRecord'
import { stripBidiControls } from './stripBidiControls'

/**
 * Makes a value of its type out of whatever the server or the phone's store holds. What makes no sense
 * gives the fallback, and without one it is left out:
 *
 *   const review = record({ stars: number(0), text: text(''), tags: list(text(), []) })
 *   type Review = Shaped<typeof review>
 */
export type Schema<T> = (value: unknown) => T

export type Infer<S extends Schema<unknown>> = NonNullable<ReturnType<S>>

type Simple<T> = {
  (): Schema<T | undefined>
  (fallback: T): Schema<T>
  (fallback: null): Schema<T | null>
}

const simple = <T>(read: (value: unknown) => T | undefined) =>
  ((fallback?: T) => (value: unknown) => read(value) ?? fallback) as Simple<T>

/** Some answers hold ids as numbers. */
export const text = simple<string>((value) => {
  if (typeof value === 'string') return stripBidiControls(value)
  return typeof value === 'number' ? String(value) : undefined
})

/** Some answers hold numbers as texts. */
export const number = simple<number>((value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined
})

export const flag = simple<boolean>((value) => (typeof value === 'boolean' ? value : undefined))

type Entry<T> = Exclude<T, undefined>

/** Leaves out the entries that make no sense. */
export function list<T>(entry: Schema<T>): Schema<Entry<T>[] | undefined>
export function list<T>(entry: Schema<T>, fallback: Entry<T>[]): Schema<Entry<T>[]>
export function list<T>(entry: Schema<T>, fallback?: Entry<T>[]) {
  return (value: unknown) => {
    if (!Array.isArray(value)) return fallback
    const parsed = value.map((item) => entry(item))
    const isSame = parsed.every((item, index) => item === value[index] && item !== undefined)
    return isSame ? value : parsed.filter((item): item is Entry<T> => item !== undefined)
  }
}

type Source = Record<string, unknown>

/** A record whose keys are data, such as days or ids. */
export function dictionary<T>(entry: Schema<T>): Schema<Record<string, Entry<T>> | undefined>
export function dictionary<T>(entry: Schema<T>, fallback: object): Schema<Record<string, Entry<T>>>
export function dictionary<T>(entry: Schema<T>, fallback?: object) {
  return (value: unknown) => {
    if (!isRecord(value)) return fallback
    const entries = Object.entries(value).map(([key, part]) => [key, entry(part)])
    return Object.fromEntries(entries.filter(([, parsed]) => parsed !== undefined))
  }
}

const missing = Symbol('missing')

/** For the field that makes a record what it is, such as its id: without it the record is left out. */
export const required =
  <T>(schema: Schema<T>) =>
  (value: unknown) => {
    const parsed = schema(value)
    return (parsed === '' ? missing : (parsed ?? missing)) as NonNullable<T>
  }

type Fields = Record<string, Schema<unknown>>
type Part<F extends Fields, Key extends keyof F> = ReturnType<F[Key]>
type OptionalKey<F extends Fields> = {
  [Key in keyof F]: undefined extends Part<F, Key> ? Key : never
}[keyof F]
type Join<T> = { [Key in keyof T]: T[Key] }
type Filled<F extends Fields> = Join<
  { [Key in Exclude<keyof F, OptionalKey<F>>]: Part<F, Key> } & {
    [Key in OptionalKey<F>]?: Part<F, Key>
  }
>

/** Fields that are not named stay as they came. With the fallback `{}` every field has its own. */
export function record<F extends Fields>(fields: F): Schema<Filled<F> | undefined>
export function record<F extends Fields>(fields: F, fallback: Source): Schema<Filled<F>>
export function record(fields: Fields, fallback?: Source) {
  return (value: unknown) => {
    const source = isRecord(value) ? value : fallback
    if (!source) return undefined
    let parsed = source
    for (const key in fields) {
      const part = fields[key](source[key])
      if (part === missing) return undefined
      if (part === source[key]) continue
      // Most of the records in a long answer make sense as they came, and need no copy.
      if (parsed === source) parsed = { ...source }
      if (part === undefined) delete parsed[key]
      else parsed[key] = part
    }
    return parsed
  }
}

/** What may stand in an answer where the app expects a record of this type. */
export type Unparsed<T> = T extends (infer Item)[]
  ? Unparsed<Item>[]
  : T extends object
    ? { [Key in keyof T]?: Unparsed<T[Key]> | null }
    : T
