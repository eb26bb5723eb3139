import { isAxiosError } from 'axios'
import { record, text, type Shape } from 'app/basics/shape'
import { readFailure } from './readFailure'

/** The body of a bad answer in shape; nothing where none came, or one of another form. */
export const readErrorAnswer = <T>(shape: Shape<T>, error: unknown) =>
  isAxiosError<unknown>(error) ? shape(error.response?.data) : undefined

/**
 * What the server says to a request that it refuses. Its words about a fault of its own, or about a lost
 * session, are no words for a person.
 */
export function readRefusal<T>(shape: Shape<T>, error: unknown) {
  const failure = readFailure(error)
  return failure === 'unheard' || failure === 'sessionOver'
    ? undefined
    : readErrorAnswer(shape, error)
}

const errorText = record({ error: text('') })

/** The word by which the server tells apart why it refuses; empty where it has none. */
export const readErrorText = (error: unknown) => readRefusal(errorText, error)?.error ?? ''
