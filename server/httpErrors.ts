import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends the request with an error response. */
export function throwHttpError(
  status: ContentfulStatusCode,
  message: string,
  more?: object,
): never {
  throw new HTTPException(status, { res: Response.json({ message, ...more }, { status }) })
}

/** Rejects what the app sends but this server doesn't support yet. Ignoring it would look like a bug in the app. */
export function throwUnsupported(
  what: string,
  file: string,
  status: ContentfulStatusCode = 400,
): never {
  const message = `The local server doesn't know ${what}: add it in ${file}`
  console.error(message)
  return throwHttpError(status, message)
}
