import { isAxiosError } from 'axios'

/**
 * What a failed request means for whoever has sent it:
 * - `refused`: the server has understood it, and says no
 * - `sessionOver`: it no longer knows the user
 * - `gone`: it has no such record, or no longer
 * - `overtaken`: somebody was quicker, and the record is another one by now
 * - `unheard`: nobody can tell what became of it
 */
export type ErrorKind = 'clientError' | 'unauthorized' | 'notFound' | 'conflict' | 'outcomeUnknown'

const meanings: Partial<Record<number, ErrorKind>> = {
  401: 'unauthorized',
  404: 'notFound',
  408: 'outcomeUnknown',
  409: 'conflict',
  429: 'outcomeUnknown',
}

type Answer = { status: number; data?: unknown }

const isAnswer = (error: unknown): error is Answer =>
  typeof error === 'object' && error !== null && 'status' in error

/** The answer to a failed request, its status 0 where none came. Nothing where no request has failed. */
function findAnswer(error: unknown): Answer | undefined {
  if (isAxiosError<unknown>(error)) return error.response ?? { status: 0 }
  if (isAnswer(error)) return error
  return error instanceof Error ? findAnswer(error.cause) : undefined
}

/** The server itself answers with data, or with nothing: a page comes from a gateway before it. */
export const isHtml = (body: unknown) => typeof body === 'string' && /^\s*</.test(body)

/** Nothing where no request has failed, but something of the app's own. */
export function classifyError(error: unknown): ErrorKind | undefined {
  const answer = findAnswer(error)
  if (!answer) return undefined
  const { status, data } = answer
  if (isHtml(data)) return 'outcomeUnknown'
  return meanings[status] ?? (status >= 400 && status < 500 ? 'clientError' : 'outcomeUnknown')
}

export const isNotFound = (error: unknown) => classifyError(error) === 'notFound'

/** Something has come back, whatever it says: the connection stands. */
export const hasResponse = (error: unknown) => (findAnswer(error)?.status ?? 0) > 0

/** The server answers an expired session with a fault of its own, never with 401. */
export const mayBeExpired = (error: unknown) => (findAnswer(error)?.status ?? 0) >= 500

/** The server itself has stumbled: no gateway speaks for one that is away, or has too much to do. */
export function isInternalServerError(error: unknown) {
  const answer = findAnswer(error)
  return answer?.status === 500 && !isHtml(answer.data)
}
