import type { Context } from 'hono'
import type { Schema } from 'app/basics/schema'
import { throwHttpError } from './httpErrors'

/** The body in shape. One that lacks what is needed, or is no body at all, is refused. */
export async function readBody<T>(c: Context, schema: Schema<T>) {
  const body = schema(await c.req.json().catch(() => undefined))
  return body ?? throwHttpError(400, 'Something is missing in this request, or makes no sense')
}
