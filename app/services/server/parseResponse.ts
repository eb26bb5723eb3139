import type { AxiosResponse } from 'axios'
import { type Schema } from 'app/basics/schema'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

/** The answer with its body in shape. A body of another form fails like a refused request. */
export async function parseResponse<T>(
  schema: Schema<T>,
  request: Promise<AxiosResponse<unknown>>,
) {
  const answer = await request
  return { ...answer, data: parseOrThrow(schema, answer.data) }
}
