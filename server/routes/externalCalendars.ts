/*
 * Keeps one connection per space in `state.externalCalendars` and walks it through its life.
 * Authorizing, by account or by URL, creates the connection with its calendars; connecting then
 * picks one of them. The settings route reports the result and, after a resync, counts its own
 * calls to imitate a sync that takes time. Disconnecting deletes the entry.
 */
import { Hono } from 'hono'
import { string } from 'app/basics/schema'
import { owner } from '../guards'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import type { ServerState } from '../state'

const SPACE = '/v1/calendar/cronofy/space/:spaceId'
/**
 * How many settings responses say `SYNCING` after a resync: the first and second do, the third
 * says `CONNECTED`.
 */
const SYNC_POLLS = 2
const address = strippedObject({ source_url: string(''), calendar_name: string('') })
/** Requires a dot in the host name: names without one aren't on the public internet. */
const CALENDAR_ADDRESS = /^(https?|webcal):\/\/[^\s/?#]+\.[^\s/?#.]+([/?#]|$)/i

/** Mock of the calendar service, through which hosts connect calendars of their accounts, or any by its URL. */
export function externalCalendarRoutes(state: ServerState) {
  const app = new Hono()
  const connectionOf = (spaceId: string) => state.externalCalendars.get(spaceId)

  /** Skips the authorization page of the service: the link leads straight back to the app. */
  app.post('/web-hosting/cronofy/csrf/token', owner('space_id'), (c) => {
    const space_id = `space-${c.var.listing.id}`
    // For listing 7 the code is `code-space-7`. The authorize route rebuilds it from the space ID
    // in its path, so both have to use the same form.
    const query = new URLSearchParams({ space_id, auth_code: `code-${space_id}` })
    // Browsers send their origin. Otherwise the slash of the fallback and the one before
    // `calendar` form the `//` of the app's own scheme.
    const appAddress = c.req.header('origin') ?? 'corvantia:/'
    return c.json({ cronofy_link: `${appAddress}/calendar?${query}` })
  })

  app.post(`${SPACE}/authorize`, owner('spaceId'), async (c) => {
    const spaceId = c.req.param('spaceId')
    const { code } = await readBody(c, strippedObject({ code: string() }))
    if (code !== `code-${spaceId}`) return c.json({ error: 'Invalid code' }, 400)
    // Replaces any earlier connection, including its chosen calendar. `connectedId` is still
    // missing, so the settings say `NOT_CONNECTED` until a calendar is picked.
    state.externalCalendars.set(spaceId, {
      calendars: [
        { calendar_id: 'calendar-work', calendar_name: 'Work' },
        { calendar_id: 'calendar-home', calendar_name: 'Family and friends' },
      ],
      syncedAt: new Date(),
      pollsUntilSynced: 0,
    })
    return c.json({})
  })

  app.post(`${SPACE}/ics/authorize`, owner('spaceId'), async (c) => {
    const { source_url, calendar_name } = await readBody(c, address)
    if (!CALENDAR_ADDRESS.test(source_url) || !URL.canParse(source_url)) {
      return c.json({ error: 'Malformed URL' }, 400)
    }
    state.externalCalendars.set(c.req.param('spaceId'), {
      calendars: [{ calendar_id: 'calendar-ics', calendar_name }],
      syncedAt: new Date(),
      pollsUntilSynced: 0,
    })
    return c.json({})
  })

  app.get(`${SPACE}/calendars`, owner('spaceId'), (c) =>
    c.json({ calendars: connectionOf(c.req.param('spaceId'))?.calendars ?? [] }),
  )

  app.put(`${SPACE}/calendar/:calendarId/connect`, owner('spaceId'), (c) => {
    const connection = connectionOf(c.req.param('spaceId'))
    const id = c.req.param('calendarId')
    // Also true without any connection, so both cases answer 404.
    if (!connection?.calendars.some(({ calendar_id }) => calendar_id === id)) {
      return c.json({ error: 'No such calendar' }, 404)
    }
    connection.connectedId = id
    return c.json({})
  })

  app.get(`${SPACE}/calendar/settings`, owner('spaceId'), (c) => {
    const spaceId = c.req.param('spaceId')
    const connection = connectionOf(spaceId)
    const calendar = connection?.calendars.find(
      ({ calendar_id }) => calendar_id === connection.connectedId,
    )
    if (!connection || !calendar) return c.json({ obj_state: 'NOT_CONNECTED', space_id: spaceId })
    // Read before the countdown, so the response that brings the counter to 0 still says
    // `SYNCING`, though it already carries the new time.
    const isSyncing = connection.pollsUntilSynced > 0
    if (isSyncing) {
      connection.pollsUntilSynced--
      if (!connection.pollsUntilSynced) connection.syncedAt = new Date()
    }
    return c.json({
      ...calendar,
      profile_name: 'Calendar account',
      obj_state: isSyncing ? 'SYNCING' : 'CONNECTED',
      synced_last: connection.syncedAt,
      space_id: spaceId,
    })
  })

  app.put(`${SPACE}/calendar/resync`, owner('spaceId'), (c) => {
    const connection = connectionOf(c.req.param('spaceId'))
    // Without a connection there is nothing to sync, and the answer is the same.
    if (connection) connection.pollsUntilSynced = SYNC_POLLS
    return c.json({})
  })
  app.put(`${SPACE}/calendar/disconnect`, owner('spaceId'), (c) => {
    state.externalCalendars.delete(c.req.param('spaceId'))
    return c.json({})
  })

  return app
}
