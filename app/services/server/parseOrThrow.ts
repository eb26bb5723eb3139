import type { Schema } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'

/** The body of a response doesn't match its schema: the outcome of the request is unknown. */
export class InvalidResponseError extends Error {
  readonly status = 200
  constructor() {
    super(localized('common.exceptions.something_went_wrong'))
  }
}

/** The body of a response. Throws unless the status is 200, which the server uses for every success. */
export function requireOkBody(
  { status, data }: { status: number; data: unknown },
  message = JSON.stringify(data),
) {
  if (status !== 200) throw Object.assign(new Error(message), { status })
  return data
}

/** Parses the body of a successful response. Throws if it doesn't match the schema. */
export function parseOrThrow<T>(schema: Schema<T>, body: unknown): Exclude<T, undefined> {
  const parsed = schema(body)
  if (parsed === undefined) throw new InvalidResponseError()
  return parsed as Exclude<T, undefined>
}
