import { isAxiosError } from 'axios'

/** The server has no such record, so that another try is of no use. */
class NotFound extends Error {}

export const isNotFound = (error: unknown) =>
  error instanceof NotFound || (isAxiosError(error) && error.response?.status === 404)

/** The failure with a text for the user in the place of its own. */
export const failWith = (text: string, error: unknown) =>
  isNotFound(error) ? new NotFound(text) : new Error(text)
