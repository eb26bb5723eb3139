import { isPlainObject } from 'app/basics/isPlainObject'
import { array, required, number, object, type Schema } from 'app/basics/schema'
import { throwUnsupported } from './httpErrors'

/** An object schema that strips unknown fields. */
export const strippedObject = ((
  fields: Parameters<typeof object>[0],
  fallback: Record<string, unknown>,
) => {
  const schema = object(fields, fallback)
  return (value: unknown) => {
    const parsed: Record<string, unknown> | undefined = schema(value)
    return parsed && Object.fromEntries(Object.entries(parsed).filter(([key]) => key in fields))
  }
}) as typeof object

/** Creates object schemas that throw for unknown fields. The error names `file` as the place to add them. */
export const strictObjectIn = (file: string) =>
  ((fields: Parameters<typeof object>[0]) => {
    const schema = object(fields)
    return (value: unknown) => {
      const unknown =
        isPlainObject(value) && Object.keys(value).find((key) => !Object.hasOwn(fields, key))
      return unknown ? throwUnsupported(`the field "${unknown}"`, file) : schema(value)
    }
  }) as typeof object

/** One of these values. */
export const enumOf =
  <T extends string | number>(...options: T[]) =>
  (value: unknown) =>
    options.find((option) => option === value)

/** An optional field. If it is sent, it must be valid: else the whole object is invalid. */
export const optionalField =
  <T>(schema: Schema<T>): Schema<T | undefined> =>
  (value) =>
    value === undefined ? undefined : required(schema)(value)

/** A list in which every entry must be valid. */
export const strictArray =
  <T>(entry: Schema<T>) =>
  (value: unknown) => {
    const read = array(entry)(value)
    return read?.length === (value as unknown[])?.length ? read : undefined
  }

/** A number within limits. */
export const between =
  (lowest: number, highest = Infinity) =>
  (value: unknown) => {
    const read = number(NaN)(value)
    return read >= lowest && read <= highest ? read : undefined
  }

export const count = (lowest: number) => (value: unknown) => {
  const read = between(lowest)(value)
  return Number.isInteger(read) ? read : undefined
}

/** A day, and a time of the day, as the app writes them. */
export const date = strippedObject({
  y: required(count(1)),
  m: required(between(1, 12)),
  d: required(between(1, 31)),
})
export const time = strippedObject({ h: required(between(0, 24)), m: required(between(0, 59)) })
