import { list, needed, number, record, type Shape } from 'app/basics/shape'

/** A record of the named fields alone: what else was sent is dropped. */
export const only = ((fields: Parameters<typeof record>[0], fallback: Record<string, unknown>) => {
  const shape = record(fields, fallback)
  return (value: unknown) => {
    const shaped: Record<string, unknown> | undefined = shape(value)
    return shaped && Object.fromEntries(Object.entries(shaped).filter(([key]) => key in fields))
  }
}) as typeof record

/** One of these words or numbers. */
export const oneOf =
  <T extends string | number>(...words: T[]) =>
  (value: unknown) =>
    words.find((word) => word === value)

/** What may be left out, but makes sense where it is sent: else the record is refused. */
export const sound =
  <T>(shape: Shape<T>): Shape<T | undefined> =>
  (value) =>
    value === undefined ? undefined : needed(shape)(value)

/** A list of which every entry makes sense. */
export const every =
  <T>(entry: Shape<T>) =>
  (value: unknown) => {
    const read = list(entry)(value)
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
export const date = only({
  y: needed(count(1)),
  m: needed(between(1, 12)),
  d: needed(between(1, 31)),
})
export const time = only({ h: needed(between(0, 24)), m: needed(between(0, 59)) })
