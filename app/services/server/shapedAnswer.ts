import type { AxiosResponse } from 'axios'
import { type Shape } from 'app/basics/shape'
import { answered } from 'app/services/server/answered'

/** The answer with its body in shape. A body of another form fails like a refused request. */
export async function shapedAnswer<T>(shape: Shape<T>, request: Promise<AxiosResponse<unknown>>) {
  const answer = await request
  return { ...answer, data: answered(shape, answer.data) }
}
