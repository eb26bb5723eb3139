import { Hono, type Context } from 'hono'
import { randomUUID } from 'node:crypto'
import { overlap } from '../calendarRates'
import { editedListing } from '../editedListing'
import { isPossible } from '../possibleNumbers'
import { amenitiesIn } from '../seed/amenities'
import { listingOfSpace, listings, type Listing } from '../seed/listings'
import { noSession, signedInId } from '../session'
import type { CalendarRate, ServerState } from '../state'

type Changes = Record<string, unknown>

/** The app sends these as the host typed them. */
const numbers = ['min_age', 'minimum_duration', 'number_guests', 'sqft', 'sqm']

const readNumbers = (body: Changes) =>
  Object.fromEntries(
    Object.entries(body).map(([key, value]) => [
      key,
      numbers.includes(key) ? Number(value) : value,
    ]),
  )

/** The answer to a number that nothing can have. */
function refuseImpossible(c: Context, changes: object) {
  const found = Object.entries(changes).find(([name, value]) => !isPossible(name, value))
  return found && c.json({ error: `No listing can have this ${found[0]}` }, 400)
}

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** What hosts change of their spaces and listings. */
export function listingEditorRoutes(state: ServerState) {
  const app = new Hono()

  const findOwn = (c: Context, listing?: Listing) =>
    listing && listing.ownerId === signedInId(c, state) ? listing : undefined
  const byId = (id: string) => listings.find((listing) => listing.id === id)
  const refuse = (c: Context) =>
    signedInId(c, state)
      ? c.json({ error: 'This listing belongs to somebody else' }, 403)
      : noSession(c)

  const change = (kept: Map<string, Changes>, id: string, changes: Changes) =>
    void kept.set(id, { ...kept.get(id), ...changes })

  app.put('/v1/listings/prices/:id', async (c) => {
    const id = c.req.param('id').replace('price-', '')
    const listing = findOwn(c, byId(id))
    if (!listing) return refuse(c)
    const { value, currency } = await c.req.json()
    const refusal = refuseImpossible(c, { hourly_rate: value })
    if (refusal) return refusal
    const prices = [{ _id: `price-${id}`, type: 'HOURLY_RATE', value, currency }]
    change(state.listingChanges, id, { prices })
    return c.json({})
  })

  app.put('/:kind{app|v1}/listings/:id', async (c) => {
    const listing = findOwn(c, byId(c.req.param('id')))
    if (!listing) return refuse(c)
    const changes = readNumbers(await c.req.json())
    const refusal = refuseImpossible(c, changes)
    if (refusal) return refusal
    change(state.listingChanges, listing.id, changes)
    return c.json({})
  })

  app.put('/:kind{app|v1}/spaces/:id', async (c) => {
    const listing = findOwn(c, listingOfSpace(c.req.param('id')))
    if (!listing) return refuse(c)
    const { production_details, ...body } = readNumbers(await c.req.json())
    const refusal = refuseImpossible(c, body)
    if (refusal) return refusal
    const answers = production_details && {
      production_details: {
        ...editedListing(state, listing).production_details,
        ...(production_details as object),
      },
    }
    change(state.spaceChanges, c.req.param('id'), { ...body, ...(answers || {}) })
    return c.json({})
  })

  app.post('/app/listings/amenities/batchAdd/', async (c) => {
    const { parentId, amenities = [] } = await c.req.json()
    const listing = findOwn(c, byId(parentId))
    if (!listing) return refuse(c)
    const added = amenities.map(({ name }: { name: string }) => ({ _id: randomUUID(), name }))
    const known = editedListing(state, listing).amenities
    change(state.listingChanges, listing.id, { amenities: [...known, ...added] })
    return c.json({})
  })
  app.delete('/app/listings/amenities/:id', (c) => {
    const own = listings.filter((listing) => findOwn(c, listing))
    const id = c.req.param('id')
    const listing = own.find((other) =>
      editedListing(state, other).amenities.some(({ _id }) => _id === id),
    )
    if (!listing) return c.json({ error: 'No such amenity' }, 404)
    const amenities = editedListing(state, listing).amenities.filter(({ _id }) => _id !== id)
    change(state.listingChanges, listing.id, { amenities })
    return c.json({})
  })
  app.get('/app/env/listings/:language', (c) =>
    c.json({ amenities: amenitiesIn(c.req.param('language')) }),
  )

  const answersOf = (listing: Listing): Changes =>
    (editedListing(state, listing).event_faq_details as Changes | undefined) ?? {}
  app.get('/app/spaces/:id/faqs/event', (c) => {
    const listing = findOwn(c, listingOfSpace(c.req.param('id')))
    return listing ? c.json({ data: answersOf(listing) }) : refuse(c)
  })
  app.put('/app/spaces/:id/faqs/event', async (c) => {
    const listing = findOwn(c, listingOfSpace(c.req.param('id')))
    if (!listing) return refuse(c)
    const answers = Object.entries({ ...answersOf(listing), ...(await c.req.json<Changes>()) })
    const kept = answers.filter(([, answer]) => !(answer as { deleted?: boolean } | null)?.deleted)
    state.eventAnswers.set(c.req.param('id'), Object.fromEntries(kept))
    return c.json({})
  })

  const ratesOf = (listingId: string) =>
    state.calendarRates.filter((rate) => rate.listingId === listingId)

  app.get('/v2/spaces-v2/listings/:id/calendar-pricing', (c) => {
    const rates = ratesOf(c.req.param('id'))
    return c.json({
      prices: rates.map(({ group_id, all_day, start, end }) => ({
        group_id,
        all_day,
        ...(!all_day && { start, end }),
      })),
      prices_by_group: rates.map(({ group_id, name, hourly_rate, dows }) => ({
        group_id,
        name,
        hourly_rate,
        dows,
        dow_strings: dows.map((day) => weekdays[day - 1]),
      })),
    })
  })

  async function saveRate(c: Context, groupId?: string) {
    const listing = findOwn(c, byId(c.req.param('id') ?? ''))
    if (!listing) return refuse(c)
    const body = await c.req.json<CalendarRate>()
    const refusal = refuseImpossible(c, { calendar_rate: body.hourly_rate })
    if (refusal) return refusal
    const rate: CalendarRate = {
      ...body,
      dows: [...body.dows].sort(),
      end: body.end ?? { time: { h: 0, m: 0 } },
      listingId: listing.id,
      group_id: groupId ?? randomUUID(),
    }
    const others = ratesOf(listing.id).filter(({ group_id }) => group_id !== groupId)
    const taken = others
      .filter((other) => overlap(rate, other))
      .flatMap(({ dows }) => dows.filter((day) => rate.dows.includes(day)))
    if (taken.length > 0) {
      const error = Object.fromEntries(taken.map((day) => [day, 'overlaps']))
      return c.json({ error_type: 'overlapping_prices', error }, 400)
    }
    state.calendarRates = groupId
      ? state.calendarRates.map((other) => (other.group_id === groupId ? rate : other))
      : [...state.calendarRates, rate]
    return c.json({})
  }
  app.post('/v2/spaces-v2/listings/:id/calendar-pricing', (c) => saveRate(c))
  app.put('/v2/spaces-v2/listings/:id/calendar-pricing/group/:group', (c) =>
    saveRate(c, c.req.param('group')),
  )
  app.delete('/v2/spaces-v2/listings/calendar-pricing/group/:group', (c) => {
    const rate = state.calendarRates.find(({ group_id }) => group_id === c.req.param('group'))
    if (!rate || !findOwn(c, byId(rate.listingId))) return c.json({ message: 'No such rate' }, 404)
    state.calendarRates = state.calendarRates.filter((other) => other !== rate)
    return c.json({})
  })

  return app
}
