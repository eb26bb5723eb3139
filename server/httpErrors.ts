import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends the request with this answer. */
export function throwHttpError(
  status: ContentfulStatusCode,
  message: string,
  more?: object,
): never {
  throw new HTTPException(status, { res: Response.json({ message, ...more }, { status }) })
}

/**
 * Refuses what the app knows and this server doesn't yet. Left out in silence it would look as if the app
 * itself had lost it.
 */
export function refuseUnknown(
  what: string,
  file: string,
  status: ContentfulStatusCode = 400,
): never {
  const message = `The local server doesn't know ${what}: add it in ${file}`
  console.error(message)
  return throwHttpError(status, message)
}
