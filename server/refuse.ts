/*
 * Lets code at any depth of a request stop it with a JSON answer, by throwing.
 */
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends the request with this answer. */
export function refuse(status: ContentfulStatusCode, message: string, more?: object): never {
  // `more` is spread last, so a `message` in it replaces the argument.
  throw new HTTPException(status, { res: Response.json({ message, ...more }, { status }) })
}
