import type { Context } from 'hono'
import { record, type Shape } from 'app/services/values/shape'
import { refuse } from './refuse'

/** A record of the named fields alone: what else was sent is dropped. */
export const only = ((fields: Parameters<typeof record>[0], fallback: Record<string, unknown>) => {
  const shape = record(fields, fallback)
  return (value: unknown) => {
    const shaped: Record<string, unknown> | undefined = shape(value)
    return shaped && Object.fromEntries(Object.entries(shaped).filter(([key]) => key in fields))
  }
}) as typeof record

/** The body in shape. One that lacks what is needed, or is no body at all, is refused. */
export async function readBody<T>(c: Context, shape: Shape<T>) {
  const body = shape(await c.req.json().catch(() => undefined))
  return body ?? refuse(400, 'Something is missing in this request, or makes no sense')
}
