import { getBaseURL } from './baseUrl'
import { encodeSegment } from './path'

type Value = string | number | boolean | null | undefined

export type PathParams = Record<string, Value>

/** Query parameters. Null and undefined are omitted; a list repeats its parameter for each element. */
export type Query = Record<string, Value | readonly Value[]>

/** Servers and proxies reject URLs that are much longer. */
export const MAX_IDS_IN_URL = 50

/** The whole address of a path such as "/v1/projects/:boardId". */
export async function buildUrl(path: string, params?: PathParams | null, query?: Query | null) {
  const filled = Object.entries(params ?? {}).reduce(
    (text, [key, value]) => text.replace(`:${key}`, () => encodeSegment(value)),
    path,
  )
  const url = new URL(filled, await getBaseURL())
  for (const [key, value] of Object.entries(query ?? {})) {
    if (value === null || value === undefined) continue
    for (const element of Array.isArray(value) ? value : [value]) {
      url.searchParams.append(key, String(element))
    }
  }
  return url.toString()
}
