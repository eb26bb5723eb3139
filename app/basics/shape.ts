import { isRecord } from './isRecord'
import { withoutTurns } from './withoutTurns'

/**
 * Makes a value of its type out of whatever the server or the phone's store holds. What makes no sense
 * gives the fallback, and without one it is left out:
 *
 *   const review = record({ stars: number(0), text: text(''), tags: list(text(), []) })
 *   type Review = Shaped<typeof review>
 */
export type Shape<T> = (value: unknown) => T

export type Shaped<S extends Shape<unknown>> = NonNullable<ReturnType<S>>

type Simple<T> = {
  (): Shape<T | undefined>
  (fallback: T): Shape<T>
  (fallback: null): Shape<T | null>
}

const simple = <T>(read: (value: unknown) => T | undefined) =>
  ((fallback?: T) => (value: unknown) => read(value) ?? fallback) as Simple<T>

/** Some answers hold ids as numbers. */
export const text = simple<string>((value) => {
  if (typeof value === 'string') return withoutTurns(value)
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
export function list<T>(entry: Shape<T>): Shape<Entry<T>[] | undefined>
export function list<T>(entry: Shape<T>, fallback: Entry<T>[]): Shape<Entry<T>[]>
export function list<T>(entry: Shape<T>, fallback?: Entry<T>[]) {
  return (value: unknown) => {
    if (!Array.isArray(value)) return fallback
    const shaped = value.map((item) => entry(item))
    const isSame = shaped.every((item, index) => item === value[index] && item !== undefined)
    return isSame ? value : shaped.filter((item): item is Entry<T> => item !== undefined)
  }
}

type Source = Record<string, unknown>

/** A record whose keys are data, such as days or ids. */
export function dictionary<T>(entry: Shape<T>): Shape<Record<string, Entry<T>> | undefined>
export function dictionary<T>(entry: Shape<T>, fallback: object): Shape<Record<string, Entry<T>>>
export function dictionary<T>(entry: Shape<T>, fallback?: object) {
  return (value: unknown) => {
    if (!isRecord(value)) return fallback
    const entries = Object.entries(value).map(([key, part]) => [key, entry(part)])
    return Object.fromEntries(entries.filter(([, shaped]) => shaped !== undefined))
  }
}

const missing = Symbol('missing')

/** For the field that makes a record what it is, such as its id: without it the record is left out. */
export const needed =
  <T>(shape: Shape<T>) =>
  (value: unknown) => {
    const shaped = shape(value)
    return (shaped === '' ? missing : (shaped ?? missing)) as NonNullable<T>
  }

type Fields = Record<string, Shape<unknown>>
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
export function record<F extends Fields>(fields: F): Shape<Filled<F> | undefined>
export function record<F extends Fields>(fields: F, fallback: Source): Shape<Filled<F>>
export function record(fields: Fields, fallback?: Source) {
  return (value: unknown) => {
    const source = isRecord(value) ? value : fallback
    if (!source) return undefined
    let shaped = source
    for (const key in fields) {
      const part = fields[key](source[key])
      if (part === missing) return undefined
      if (part === source[key]) continue
      // Most of the records in a long answer make sense as they came, and need no copy.
      if (shaped === source) shaped = { ...source }
      if (part === undefined) delete shaped[key]
      else shaped[key] = part
    }
    return shaped
  }
}

/** What may stand in an answer where the app expects a record of this type. */
export type Loose<T> = T extends (infer Item)[]
  ? Loose<Item>[]
  : T extends object
    ? { [Key in keyof T]?: Loose<T[Key]> | null }
    : T
