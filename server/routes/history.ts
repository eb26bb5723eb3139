import { Hono } from 'hono'
import { signedIn } from '../guards'
import { signedInId } from '../session'
import type { HistoryEvent, ServerState } from '../state'

/** The users' searches and viewed listings. The app requests them at start-up. */
export function historyRoutes(state: ServerState) {
  const app = new Hono()
  /** Searches have no token. Their `log-key`, which all requests of one app start share, identifies the user. */
  const userByLogKey = new Map<string, string>()

  app.use(async (c, next) => {
    const logKey = c.req.header('log-key') ?? ''
    const userId = signedInId(c, state)
    if (userId) userByLogKey.set(logKey, userId)
    await next()
    const { use_id, is_app_homepage, ...query } = c.req.query()
    const searcher = userByLogKey.get(logKey)
    if (c.req.path !== '/v1/search/listings' || !use_id || !searcher) return
    if (is_app_homepage === 'true' || Number(query.from) > 0) return
    const metadata = {
      keyword: use_id,
      location: encodeURIComponent(encodeURIComponent(query.full_location_str ?? '')),
      place_id: query.place_id,
      search_req_params: { availability: query.availability },
    }
    const event: HistoryEvent = { name: 'search', timestamp: new Date().toISOString(), metadata }
    state.history.set(searcher, [event, ...(state.history.get(searcher) ?? [])])
  })

  app.get('/v1/history/events/:name', signedIn, (c) => {
    const events = state.history.get(c.var.userId) ?? []
    return c.json({ events: events.filter(({ name }) => name === c.req.param('name')) })
  })

  return app
}
