/*
 * Saves what hosts edit: prices, listing and space fields, amenities, answers about events and
 * calendar rates. Most edits are merged into maps of changes in `state`, and handlers that extend
 * a value first read the current one through `editedListing`. Event answers are stored as a
 * complete set. Calendar rates of all listings share one list and are checked for overlaps before
 * they are stored.
 */
import { randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { record, boolean, array, required, number, string } from 'app/basics/schema'
import { overlap } from '../calendarRates'
import { editedListing } from '../editedListing'
import { publicRoute, owner, signedIn } from '../guards'
import { listingChanges, MAX_PER_HOUR, spaceChanges } from '../hostChanges'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { convertArea } from '../responses/listingRecord'
import { between, strippedObject, time } from '../schemas'
import { amenitiesIn } from '../seed/amenities'
import type { Listing } from '../seed/listings'
import type { CalendarRate, ServerState } from '../state'
import { listingsOf } from './account'

type Changes = Record<string, unknown>

const price = strippedObject({ value: required(between(0, MAX_PER_HOUR)), currency: string('') })

const amenity = strippedObject({ name: required(string()) })

/** An answer to a question about events: a flag, an option, a quantity or a time. */
const answer = (value: unknown) =>
  boolean()(value) ??
  string()(value) ??
  strippedObject({
    deleted: boolean(),
    description: string(),
    quantity: number(),
    h: number(),
    m: number(),
  })(value)

const clock = strippedObject({ time: required(time) })

const calendarRate = strippedObject({
  name: required(string()),
  dows: array(between(1, 7), []),
  hourly_rate: required(between(0)),
  all_day: boolean(false),
  start: clock,
  end: clock,
})

/**
 * Starts with Monday because rates number their days from 1 to 7: day 1 reads index 0, and day 7
 * index 6.
 */
const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** Changes that hosts make to their spaces and listings. */
export function listingEditorRoutes(state: ServerState) {
  const app = new Hono()

  // Merges only the top level. A field in `changes` replaces the kept one whole, so callers must
  // pass complete lists and objects; fields that aren't in `changes` stay.
  const change = <T extends object>(kept: Map<string, T>, id: string, changes: T) =>
    void kept.set(id, { ...kept.get(id), ...changes })

  app.put('/v1/listings/prices/:id', owner(), async (c) => {
    const { id } = c.var.listing
    // The id is derived from the listing's, so a later save replaces the price under the same id.
    const prices = [{ _id: `price-${id}`, type: 'HOURLY_RATE', ...(await readBody(c, price)) }]
    change(state.listingChanges, id, { prices })
    return c.json({})
  })

  app.put('/:kind{app|v1}/listings/:id', owner(), async (c) => {
    change(state.listingChanges, c.var.listing.id, await readBody(c, listingChanges))
    return c.json({})
  })

  app.put('/:kind{app|v1}/spaces/:id', owner(), async (c) => {
    const { listing } = c.var
    // The answers are split off because `change` would replace the earlier ones whole. Laid over
    // the known answers, a request with a single answer keeps the rest.
    const { production_details: answers, ...changes } = await readBody(c, spaceChanges)
    const known = editedListing(state, listing).production_details
    const production_details = { ...known, ...answers }
    // Space changes are keyed with the `space-` prefix, listing changes without it. Fields from
    // `convertArea` come later and win over fields of the same name in the body.
    change(state.spaceChanges, `space-${listing.id}`, {
      ...changes,
      ...convertArea(changes),
      ...(answers && { production_details }),
    })
    return c.json({})
  })

  app.post('/app/listings/amenities/batchAdd/', owner('parentId'), async (c) => {
    const { listing } = c.var
    const { amenities } = await readBody(c, strippedObject({ amenities: array(amenity, []) }))
    const added = amenities.map(({ name }) => ({ _id: randomUUID(), name }))
    const known = editedListing(state, listing).amenities
    // The known amenities have to be included, since the new list replaces the kept one.
    change(state.listingChanges, listing.id, { amenities: [...known, ...added] })
    return c.json({})
  })
  app.delete('/app/listings/amenities/:id', signedIn, (c) => {
    const id = c.req.param('id')
    // The path names only the amenity, so its listing is searched for among the user's own.
    // Another host's amenity therefore ends in the 404.
    const listing = listingsOf(state, c.var.userId).find((own) =>
      editedListing(state, own).amenities.some(({ _id }) => _id === id),
    )
    if (!listing) return throwHttpError(404, 'No such amenity')
    const amenities = editedListing(state, listing).amenities.filter(({ _id }) => _id !== id)
    change(state.listingChanges, listing.id, { amenities })
    return c.json({})
  })
  app.get('/app/env/listings/:language', publicRoute, (c) =>
    c.json({ amenities: amenitiesIn(c.req.param('language')) }),
  )

  const answersOf = (listing: Listing): Changes =>
    (editedListing(state, listing).event_faq_details as Changes | undefined) ?? {}
  app.get('/app/spaces/:id/faqs/event', owner(), (c) => c.json({ data: answersOf(c.var.listing) }))
  app.put('/app/spaces/:id/faqs/event', owner(), async (c) => {
    const { listing } = c.var
    const changes = await readBody(c, record(answer))
    const answers = Object.entries({ ...answersOf(listing), ...changes })
    // A client removes an answer by sending an object with `deleted` set to true. The merge comes
    // first, so that this object has already taken the place of the earlier answer.
    const kept = answers.filter(([, one]) => !(one as { deleted?: boolean } | null)?.deleted)
    state.eventAnswers.set(`space-${listing.id}`, Object.fromEntries(kept))
    return c.json({})
  })

  const ratesOf = (listingId: string) =>
    state.calendarRates.filter((rate) => rate.listingId === listingId)

  app.get('/v2/spaces-v2/listings/:id/calendar-pricing', publicRoute, (c) => {
    const rates = ratesOf(c.req.param('id'))
    // Each rate appears in both lists, joined by `group_id`: once with its times, once with its
    // price and days. All-day rates go out without times.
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

  // Creates a rate, or replaces the one with `groupId`. Nothing is stored until the overlap check
  // has passed.
  async function saveRate(c: Context, listing: Listing, groupId?: string) {
    const body = await readBody(c, calendarRate)
    // Sorting as text is enough for the days, which are single digits. The spread copies the list
    // first, and a missing end is stored as midnight.
    const rate: CalendarRate = {
      ...body,
      dows: [...body.dows].sort(),
      end: body.end ?? { time: { h: 0, m: 0 } },
      listingId: listing.id,
      group_id: groupId ?? randomUUID(),
    }
    // The edited rate is left out, as it would otherwise be compared with its own earlier version.
    // If leaving it out doesn't shorten the list, this listing has no such rate.
    const others = ratesOf(listing.id).filter(({ group_id }) => group_id !== groupId)
    if (groupId && others.length === ratesOf(listing.id).length)
      return throwHttpError(404, 'No such rate')
    // Collects the days in conflict: a rate for days 1, 2 and 3 against an overlapping one for 3
    // and 4 gives 3. A day hit by several rates is reported once, because days become object keys.
    const taken = others
      .filter((other) => overlap(rate, other))
      .flatMap(({ dows }) => dows.filter((day) => rate.dows.includes(day)))
    if (taken.length > 0) {
      const error = Object.fromEntries(taken.map((day) => [day, 'overlaps']))
      return c.json({ error_type: 'overlapping_prices', error }, 400)
    }
    // An edited rate keeps its position, and rates of other listings pass through unchanged.
    state.calendarRates = groupId
      ? state.calendarRates.map((other) => (other.group_id === groupId ? rate : other))
      : [...state.calendarRates, rate]
    return c.json({})
  }
  app.post('/v2/spaces-v2/listings/:id/calendar-pricing', owner(), (c) =>
    saveRate(c, c.var.listing),
  )
  app.put('/v2/spaces-v2/listings/:id/calendar-pricing/group/:group', owner(), (c) =>
    saveRate(c, c.var.listing, c.req.param('group')),
  )
  app.delete('/v2/spaces-v2/listings/calendar-pricing/group/:group', signedIn, (c) => {
    // The path has no listing id, so only rates of the user's own listings are searched; others
    // end in the 404.
    const rate = listingsOf(state, c.var.userId)
      .flatMap(({ id }) => ratesOf(id))
      .find(({ group_id }) => group_id === c.req.param('group'))
    if (!rate) return throwHttpError(404, 'No such rate')
    state.calendarRates = state.calendarRates.filter((other) => other !== rate)
    return c.json({})
  })

  return app
}
