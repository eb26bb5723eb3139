import type { AxiosResponse } from 'axios'
import { type Schema } from 'app/basics/schema'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

/** Parses the body of a response. Rejects if it doesn't match the schema, as for an HTTP error. */
export async function parseResponse<T>(
  schema: Schema<T>,
  request: Promise<AxiosResponse<unknown>>,
) {
  const response = await request
  return { ...response, data: parseOrThrow(schema, response.data) }
}
