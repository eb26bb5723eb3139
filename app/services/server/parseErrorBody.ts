import { isAxiosError } from 'axios'
import { object, string, type Schema } from 'app/basics/schema'
import { classifyError } from './classifyError'

/**
 * The parsed body of an error response; undefined if there was no response, or if its body doesn't match the schema.
 */
export const parseErrorBody = <T>(schema: Schema<T>, error: unknown) =>
  isAxiosError<unknown>(error) ? schema(error.response?.data) : undefined

/**
 * The parsed body of the response to a rejected request, such as a validation error. Undefined for server errors and
 * ended sessions, whose messages aren't meant for users.
 */
export function parseClientError<T>(schema: Schema<T>, error: unknown) {
  const kind = classifyError(error)
  return kind === 'outcomeUnknown' || kind === 'unauthorized'
    ? undefined
    : parseErrorBody(schema, error)
}

const errorText = object({ error: string('') })

/** The error code of the server, which tells the reasons of a rejection apart. Empty if there is none. */
export const readErrorCode = (error: unknown) => parseClientError(errorText, error)?.error ?? ''
