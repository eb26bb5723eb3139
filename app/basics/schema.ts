import { isPlainObject } from './isPlainObject'
import { stripBidiControls } from './stripBidiControls'

/**
 * A schema validates a value from the server or the device's storage, and returns it with its type. An invalid value
 * is replaced by the fallback, or left out if there is none:
 *
 *   const review = object({ stars: number(0), text: string(''), tags: array(string(), []) })
 *   type Review = Infer<typeof review>
 */
export type Schema<T> = (value: unknown) => T

export type Infer<S extends Schema<unknown>> = NonNullable<ReturnType<S>>

type Scalar<T> = {
  (): Schema<T | undefined>
  (fallback: T): Schema<T>
  (fallback: null): Schema<T | null>
}

const scalar = <T>(read: (value: unknown) => T | undefined) =>
  ((fallback?: T) => (value: unknown) => read(value) ?? fallback) as Scalar<T>

/** Some responses contain ids as numbers. */
export const string = scalar<string>((value) => {
  if (typeof value === 'string') return stripBidiControls(value)
  return typeof value === 'number' ? String(value) : undefined
})

/** Some responses contain numbers as texts. */
export const number = scalar<number>((value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined
})

export const boolean = scalar<boolean>((value) => (typeof value === 'boolean' ? value : undefined))

type Entry<T> = Exclude<T, undefined>

/** Leaves out invalid entries. */
export function array<T>(entry: Schema<T>): Schema<Entry<T>[] | undefined>
export function array<T>(entry: Schema<T>, fallback: Entry<T>[]): Schema<Entry<T>[]>
export function array<T>(entry: Schema<T>, fallback?: Entry<T>[]) {
  return (value: unknown) => {
    if (!Array.isArray(value)) return fallback
    const parsed = value.map((item) => entry(item))
    const isUnchanged = parsed.every((item, index) => item === value[index] && item !== undefined)
    return isUnchanged ? value : parsed.filter((item): item is Entry<T> => item !== undefined)
  }
}

type Source = Record<string, unknown>

/** An object whose keys are data, such as days or ids. */
export function record<T>(entry: Schema<T>): Schema<Record<string, Entry<T>> | undefined>
export function record<T>(entry: Schema<T>, fallback: object): Schema<Record<string, Entry<T>>>
export function record<T>(entry: Schema<T>, fallback?: object) {
  return (value: unknown) => {
    if (!isPlainObject(value)) return fallback
    const entries = Object.entries(value).map(([key, part]) => [key, entry(part)])
    return Object.fromEntries(entries.filter(([, parsed]) => parsed !== undefined))
  }
}

const missing = Symbol('missing')

/** For a field without which an object is useless, such as its id: if it is missing, the whole object is invalid. */
export const required =
  <T>(schema: Schema<T>) =>
  (value: unknown) => {
    const parsed = schema(value)
    return (parsed === '' ? missing : (parsed ?? missing)) as NonNullable<T>
  }

type Fields = Record<string, Schema<unknown>>
type FieldType<F extends Fields, Key extends keyof F> = ReturnType<F[Key]>
type OptionalKey<F extends Fields> = {
  [Key in keyof F]: undefined extends FieldType<F, Key> ? Key : never
}[keyof F]
type Simplify<T> = { [Key in keyof T]: T[Key] }
type InferObject<F extends Fields> = Simplify<
  { [Key in Exclude<keyof F, OptionalKey<F>>]: FieldType<F, Key> } & {
    [Key in OptionalKey<F>]?: FieldType<F, Key>
  }
>

/**
 * Fields that the schema doesn't name stay as they are. With `{}` as fallback, a missing object gets the fallbacks of
 * its fields.
 */
export function object<F extends Fields>(fields: F): Schema<InferObject<F> | undefined>
export function object<F extends Fields>(fields: F, fallback: Source): Schema<InferObject<F>>
export function object(fields: Fields, fallback?: Source) {
  return (value: unknown) => {
    const source = isPlainObject(value) ? value : fallback
    if (!source) return undefined
    let parsed = source
    for (const key in fields) {
      const part = fields[key](source[key])
      if (part === missing) return undefined
      if (part === source[key]) continue
      // Most objects of a long response are valid as they are, and need no copy.
      if (parsed === source) parsed = { ...source }
      if (part === undefined) delete parsed[key]
      else parsed[key] = part
    }
    return parsed
  }
}

/** What a response may contain in place of this type: any field may be missing or null. */
export type Unparsed<T> = T extends (infer Item)[]
  ? Unparsed<Item>[]
  : T extends object
    ? { [Key in keyof T]?: Unparsed<T[Key]> | null }
    : T
