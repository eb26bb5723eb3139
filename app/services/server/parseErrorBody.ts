import { isAxiosError } from 'axios'
import { record, text, type Schema } from 'app/basics/schema'
import { classifyError } from './classifyError'

/** The body of a bad answer in shape; nothing where none came, or one of another form. */
export const parseErrorBody = <T>(schema: Schema<T>, error: unknown) =>
  isAxiosError<unknown>(error) ? schema(error.response?.data) : undefined

/**
 * What the server says to a request that it refuses. Its words about a fault of its own, or about a lost
 * session, are no words for a person.
 */
export function parseClientError<T>(schema: Schema<T>, error: unknown) {
  const failure = classifyError(error)
  return failure === 'outcomeUnknown' || failure === 'unauthorized'
    ? undefined
    : parseErrorBody(schema, error)
}

const errorText = record({ error: text('') })

/** The word by which the server tells apart why it refuses; empty where it has none. */
export const readErrorCode = (error: unknown) => parseClientError(errorText, error)?.error ?? ''
