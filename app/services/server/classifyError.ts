import { isAxiosError } from 'axios'

/**
 * What an HTTP error means for the caller:
 * - `clientError`: the server has rejected the request, for example because of a validation error
 * - `unauthorized`: no valid credentials were sent; an expired session fails with a 5xx instead
 * - `notFound`: the record doesn't exist, or no longer
 * - `conflict`: another request was faster, and the record has changed
 * - `outcomeUnknown`: a timeout, a server error, or a lost or invalid response; the request may have taken effect or
 *   not
 */
export type ErrorKind = 'clientError' | 'unauthorized' | 'notFound' | 'conflict' | 'outcomeUnknown'

const errorKinds: Partial<Record<number, ErrorKind>> = {
  401: 'unauthorized',
  404: 'notFound',
  408: 'outcomeUnknown',
  409: 'conflict',
  429: 'outcomeUnknown',
}

type ErrorResponse = { status: number; data?: unknown }

const isErrorResponse = (error: unknown): error is ErrorResponse =>
  typeof error === 'object' && error !== null && 'status' in error

/**
 * The response to a failed request, with status 0 if there was none. Undefined for an error that comes from no
 * request.
 */
function findResponse(error: unknown): ErrorResponse | undefined {
  if (isAxiosError<unknown>(error)) return error.response ?? { status: 0 }
  if (isErrorResponse(error)) return error
  return error instanceof Error ? findResponse(error.cause) : undefined
}

/** The server itself never responds with HTML: such a page comes from a gateway in front of it. */
export const isHtml = (body: unknown) => typeof body === 'string' && /^\s*</.test(body)

/** Undefined for an error that comes from no request, but from the app itself. */
export function classifyError(error: unknown): ErrorKind | undefined {
  const response = findResponse(error)
  if (!response) return undefined
  const { status, data } = response
  if (isHtml(data)) return 'outcomeUnknown'
  return errorKinds[status] ?? (status >= 400 && status < 500 ? 'clientError' : 'outcomeUnknown')
}

export const isNotFound = (error: unknown) => classifyError(error) === 'notFound'

/** Whether the record is gone, or belongs to somebody else: a retry is of no use. */
export const isInaccessible = (error: unknown) =>
  isNotFound(error) ||
  (classifyError(error) === 'clientError' && findResponse(error)?.status === 403)

/** Whether there was any response, even an error: the connection works. */
export const hasResponse = (error: unknown) => (findResponse(error)?.status ?? 0) > 0

/** The server responds to an expired session with a server error (5xx), never with 401. */
export const mayBeExpired = (error: unknown) => (findResponse(error)?.status ?? 0) >= 500

/** A 500 of the server itself, not of a gateway in front of one that is down or overloaded. */
export function isInternalServerError(error: unknown) {
  const response = findResponse(error)
  return response?.status === 500 && !isHtml(response.data)
}
