import type { Schema } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'

/** Nobody can tell from it what became of the request. */
export class InvalidResponseError extends Error {
  readonly status = 200
  constructor() {
    super(localized('common.exceptions.something_went_wrong'))
  }
}

/** The body of an answer. The server gives good ones with 200: another one says nothing of the request. */
export function requireOkBody(
  { status, data }: { status: number; data: unknown },
  refusal = JSON.stringify(data),
) {
  if (status !== 200) throw Object.assign(new Error(refusal), { status })
  return data
}

/** The body of a good answer. One of another form than asked for is a failure. */
export function parseOrThrow<T>(schema: Schema<T>, answer: unknown): Exclude<T, undefined> {
  const parsed = schema(answer)
  if (parsed === undefined) throw new InvalidResponseError()
  return parsed as Exclude<T, undefined>
}
