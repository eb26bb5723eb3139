import type { Shape } from 'app/basics/shape'
import { localized } from 'app/i18n/localized'

/** Nobody can tell from it what became of the request. */
export class UnreadableAnswer extends Error {
  readonly status = 200
  constructor() {
    super(localized('common.exceptions.something_went_wrong'))
  }
}

/** The body of an answer. The server gives good ones with 200: another one says nothing of the request. */
export function goodBody(
  { status, data }: { status: number; data: unknown },
  refusal = JSON.stringify(data),
) {
  if (status !== 200) throw Object.assign(new Error(refusal), { status })
  return data
}

/** The body of a good answer. One of another form than asked for is a failure. */
export function answered<T>(shape: Shape<T>, answer: unknown): Exclude<T, undefined> {
  const shaped = shape(answer)
  if (shaped === undefined) throw new UnreadableAnswer()
  return shaped as Exclude<T, undefined>
}
