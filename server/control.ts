import type { MiddlewareHandler } from 'hono'

type ReceivedRequest = {
  method: string
  path: string
  query: Record<string, string[]>
  headers: Record<string, string>
  body: unknown
}

type Fault = { path: string; status: number; times: number; storesAfter?: number }

/**
 * Test control: makes the server slow or faulty, and records the requests that it receives. A path matches by
 * prefix. Except for `received`, it may begin with a method ("PUT /v1/…"), and with a "$" at the end it must match
 * in full.
 */
export function createControl() {
  const faults: Fault[] = []
  const delays: { path: string; ms: number }[] = []
  const holds: { path: string; times: number; end: Promise<void>; release: () => void }[] = []
  const changes: { path: string; change: (body: unknown) => unknown }[] = []
  const control = {
    /** The last 500 requests, oldest first. */
    requests: [] as ReceivedRequest[],
    /** The number of requests in flight. */
    pending: 0,
    /** Whether session refreshes are rejected with 401. */
    rejectRefresh: false,
    /** How many of the next environment responses have no metros. */
    responsesWithoutMetros: 0,
    /** Responds with `status` to the next `times` requests to `path`, without handling them. */
    failNext(path: string, status = 500, times = 1) {
      faults.push({ path, status, times })
    },
    /**
     * Loses the responses to the next `times` requests, like a gateway timeout (504). The server handles the requests
     * all the same, `storesAfter` milliseconds later.
     */
    dropResponses(path: string, times = 1, storesAfter = 0) {
      faults.push({ path, status: 504, times, storesAfter })
    },
    /** Delays all requests to `path`, before they are handled. */
    delay(path: string, ms: number) {
      delays.push({ path, ms })
    },
    /** Holds the next `times` requests to `path`, before they are handled, until the returned function is called. */
    holdRequests(path: string, times = Infinity) {
      let release = () => {}
      const end = new Promise<void>((resolve) => (release = resolve))
      holds.push({ path, times, end, release })
      return release
    },
    /** Changes the response bodies of `path`. */
    rewrite(path: string, change: (body: unknown) => unknown) {
      changes.push({ path, change })
    },
    received: (path: string) => control.requests.filter((request) => request.path.startsWith(path)),
    reset() {
      faults.length = 0
      delays.length = 0
      for (const { release } of holds.splice(0)) release()
      changes.length = 0
      control.requests.length = 0
      control.rejectRefresh = false
      control.responsesWithoutMetros = 0
    },
    count: (async (_, next) => {
      control.pending++
      await next()
      control.pending--
    }) satisfies MiddlewareHandler,
    middleware: (async (c, next) => {
      const path = c.req.path
      const isText = /json|text|urlencoded/.test(c.req.header('content-type') ?? '')
      const text = isText && c.req.method !== 'GET' ? await c.req.text() : ''
      control.requests.push({
        method: c.req.method,
        path,
        query: c.req.queries(),
        headers: c.req.header(),
        body: parse(text),
      })
      if (control.requests.length > 500) control.requests.shift()

      const matches = (item: { path: string }) =>
        [`${path}$`, `${c.req.method} ${path}$`].some((whole) => whole.startsWith(item.path))
      const wait = delays.reduce((ms, slow) => (matches(slow) ? slow.ms : ms), 0)
      if (wait) await new Promise((resolve) => setTimeout(resolve, wait))
      const held = holds.filter((item) => matches(item) && item.times-- > 0)
      await Promise.all(held.map(({ end }) => end))

      const fault = faults.find((item) => item.times > 0 && matches(item))
      if (fault) fault.times--
      if (!fault || fault.storesAfter === 0) await next()
      if (fault) {
        if (fault.storesAfter) setTimeout(() => void next(), fault.storesAfter)
        c.res = c.json({ message: 'Told to fail' }, fault.status as 500)
        return
      }

      const rewritten = changes.find(matches)
      if (rewritten) {
        const body = rewritten.change(parse(await c.res.text()))
        c.res = new Response(typeof body === 'string' ? body : JSON.stringify(body), c.res)
      }
    }) satisfies MiddlewareHandler,
  }
  return control
}

export type Control = ReturnType<typeof createControl>

function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return text
  }
}
