import type { Context } from 'hono'
import type { Schema } from 'app/basics/schema'
import { throwHttpError } from './httpErrors'

/** Parses and validates the body of a request. Throws a 400 if it is missing or invalid. */
export async function readBody<T>(c: Context, schema: Schema<T>) {
  const body = schema(await c.req.json().catch(() => undefined))
  return body ?? throwHttpError(400, 'Something is missing in this request, or makes no sense')
}
