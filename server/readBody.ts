import type { Context } from 'hono'
import type { Shape } from 'app/basics/shape'
import { refuse } from './refuse'

/** The body in shape. One that lacks what is needed, or is no body at all, is refused. */
export async function readBody<T>(c: Context, shape: Shape<T>) {
  const body = shape(await c.req.json().catch(() => undefined))
  return body ?? refuse(400, 'Something is missing in this request, or makes no sense')
}
