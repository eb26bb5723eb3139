import type { Action } from '@reduxjs/toolkit'
import { all, call, delay, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { LDML_24H_FORMATTING, LDML_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { formatDateAs } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { twoDigits } from 'app/i18n/twoDigits'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { selectHostBookings } from 'app/records/bookings/bookingsSelectors'
import { getHostBookingsSuccess } from 'app/records/bookings/bookingsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { addOnce } from 'app/services/server/addOnce'
import { cancelOn } from 'app/services/state/cancelOn'
import { quietWorker, worker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  monthKey,
  readMonthKey,
  type CalendarDays,
  type CalendarMonth as Month,
  type HostSpace,
} from './calendarEvent'
import { hostCalendarApi, type NewBlock } from './hostCalendarRequests'
import {
  selectChosenSpace,
  selectEvents,
  selectHostCalendarActiveMonth,
  selectHostCalendarActiveYear,
  selectHostCalendarEvents,
  selectHostCalendarToday,
  selectHaveCalendarSpacesFailed,
  selectLoadedMonths,
  selectSpaces,
} from './hostCalendarSelectors'
import {
  deleteCalendarEventFailure,
  deleteCalendarEventSuccess,
  getBookingsData,
  getCalendarEventsFailure,
  getCalendarEventsSuccess,
  getOpHoursFailure,
  getOpHoursRequest,
  getOpHoursSuccess,
  getSpacesFailure,
  getSpacesSuccess,
  postCalendarEventFailure,
  postCalendarEventSuccess,
  postChoseSpace,
  type deleteCalendarEventRequest,
  type getCalendarEventsRequest,
  type handleHostCalDateSelected,
  type postCalendarEventRequest,
} from './hostCalendarSlice'

/** The first space that guests can see; a draft where there is nothing else. */
export const pickSpace = (spaces: HostSpace[]) =>
  (spaces.find(({ status }) => status !== 'DRAFT') ?? spaces.at(0))?._id ?? ''

export const getSpacesWorker = quietWorker(
  'getSpacesRequest',
  function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(hostCalendarApi.getSpacesApi, ssoId)
    // A link may have chosen one while the spaces were on their way.
    if (!(yield* select(selectChosenSpace))) {
      yield* put(postChoseSpace({ spaceId: pickSpace(data.spaces) }))
    }
    yield* put(getSpacesSuccess({ data, message: 'Spaces fetched.' }))
  },
  (message) => getSpacesFailure({ message }),
)

/** Whoever chooses a space finds its opening hours. */
export function* followChosenSpace({ payload: { spaceId } }: ReturnType<typeof postChoseSpace>) {
  if (spaceId) yield* put(getOpHoursRequest({ spaceId }))
}

export const getOpHoursWorker = quietWorker(
  'getOpHoursRequest',
  function* ({ payload: { spaceId } }: ReturnType<typeof getOpHoursRequest>) {
    const { data } = yield* call(hostCalendarApi.getOpHoursApi, spaceId)
    yield* put(
      getOpHoursSuccess({
        data: Object.values(data.operating_hours_by_dow_strings),
        message: 'Op hours fetched.',
      }),
    )
  },
  (message) => getOpHoursFailure({ message }),
)

const monthOf = (date: Date): Month => ({ month: date.getMonth() + 1, year: date.getFullYear() })
const monthAfter = ({ month, year }: Month) => monthOf(new Date(year, month))
const monthBefore = ({ month, year }: Month) => monthOf(new Date(year, month - 2))

/** Requests that are sent together hold up the scrolling on a slow phone. */
const APART = 16

/**
 * The number of the request whose answer each month of a space shows. Requests overlap, and each is
 * waited for by the one who asked: a newer one must not end it.
 */
const shownTurns = new Map<string, number>()
let lastTurn = 0

function* getCalendarEvents({ month, year }: Month, spaceId: string, place: number) {
  try {
    yield* delay(place * APART)
    const turn = ++lastTurn
    const { data } = yield* call(hostCalendarApi.getEventsApi, spaceId, month, year)
    // An overtaken answer would bring back what the host has deleted since.
    const key = `${spaceId}/${monthKey({ month, year })}`
    if (turn < (shownTurns.get(key) ?? 0)) return
    shownTurns.set(key, turn)
    const events: CalendarDays = Object.fromEntries(
      Object.entries(data.month_events).map(([day, record]) => [
        `${year}-${twoDigits(month)}-${twoDigits(day)}`,
        record,
      ]),
    )
    yield* put(
      getCalendarEventsSuccess({ data: { events, year, month }, message: 'Events fetched.' }),
    )
  } catch (error) {
    const message = reportFailure('getCalendarEventsRequest', error)
    yield* put(getCalendarEventsFailure({ message, month: monthKey({ month, year }) }))
  }
}

/** The calendar has turned to another space than the one that was asked about. */
const turnedFrom = (spaceId: string) => (action: Action) =>
  postChoseSpace.match(action) && action.payload.spaceId !== spaceId

function* loadMonths(months: Month[]) {
  const spaceId = yield* select(selectChosenSpace)
  if (!spaceId) return
  const load = cancelOn(turnedFrom(spaceId), getCalendarEvents)
  yield* all(months.map((month, place) => call(load, month, spaceId, place)))
  yield* put(getBookingsData())
}

/** Loads a month anew, and on request what else of those around it may be in view. */
export function* getCalendarEventsWorker({
  payload = {},
}: Pick<ReturnType<typeof getCalendarEventsRequest>, 'payload'>) {
  const asked = {
    month: payload.month ?? (yield* select(selectHostCalendarActiveMonth)),
    year: payload.year ?? (yield* select(selectHostCalendarActiveYear)),
  }
  const loaded = yield* select(selectLoadedMonths)
  const months = [asked]
  if (payload.preload) {
    const next = monthAfter(asked)
    months.push(next)
    // Whoever has scrolled through the month before has it. The calendar begins with the month of today.
    const before = monthBefore(asked)
    const isFirst = monthKey(asked) === monthKey(yield* select(selectHostCalendarToday))
    if (!isFirst && !loaded.includes(monthKey(before))) months.push(before)
    if (!loaded.length) months.push(monthAfter(next))
  }
  yield* loadMonths(months)
}

/** Whoever scrolls on needs none of them yet. */
const SCROLL_PAUSE = 1000
const AT_ONCE = 4

/** The bookings of the days whose dates begin like this. */
const bookingsOf = (days: CalendarDays, beginning: string) =>
  Object.entries(days)
    .filter(([date]) => date.startsWith(beginning))
    .flatMap(([, { events = [] }]) => events.flatMap((event) => event.booking_id || []))

function* loadBookings(ids: string[]) {
  const waiting = [...new Set(ids)]
  while (waiting.length) {
    const answers = yield* call(bookingsApi.getBookingsApi, waiting.splice(0, AT_ONCE))
    const bundles = answers.map(({ key, answer }) => [key, answer])
    yield* put(getHostBookingsSuccess({ data: Object.fromEntries(bundles) }))
  }
}

/** What the day list tells of the bookings that are not known yet, those of the active month first. */
export const getBookingsDataWorker = quietWorker('getBookingsData', function* () {
  yield* delay(SCROLL_PAUSE)
  const days = yield* select(selectEvents)
  const known = yield* select(selectHostBookings)
  const month = twoDigits(yield* select(selectHostCalendarActiveMonth))
  const activeMonth = `${yield* select(selectHostCalendarActiveYear)}-${month}`
  const ids = [...bookingsOf(days, activeMonth), ...bookingsOf(days, '')]
  yield* loadBookings(ids.filter((id) => !known[id]))
})

/** Whoever opens a day sees its bookings at once, or as soon as the calendar is there. */
export const getBookingsOfDayWorker = quietWorker(
  'getBookingsData',
  function* ({ payload: { dateString } }: ReturnType<typeof handleHostCalDateSelected>) {
    while (!(dateString in (yield* select(selectEvents)))) yield* take(getCalendarEventsSuccess)
    yield* loadBookings(bookingsOf(yield* select(selectEvents), dateString))
  },
)

/** A quick host fills the form before the spaces are there. */
function* getSpaceToBlock(spaceId: string) {
  const areSpacesKnown = (yield* select(selectSpaces)).length > 0
  if (!areSpacesKnown && !(yield* select(selectHaveCalendarSpacesFailed))) {
    yield* race([take(getSpacesSuccess), take(getSpacesFailure)])
  }
  const space = (yield* select(selectSpaces)).find(({ _id }) => _id === spaceId)
  if (!space) throw new Error('There is no space to keep free')
  return space
}

/** When an entry begins, on the clock of the space. A whole day has no hour. */
const writeStart = (start: Date | string | number, allDay: boolean, timezone?: string) =>
  formatDateAs(start, LDML_DEFAULT_FORMATTING + (allDay ? '' : ` ${LDML_24H_FORMATTING}`), {
    timezone,
  })

/** The entries of the months in which blocks begin. Each day of a long one has its own, of the same group. */
async function readBlocks(spaceId: string, blocks: NewBlock[]) {
  const months = [...new Set(blocks.map(({ start }) => monthKey(monthOf(start))))].map(readMonthKey)
  const answers = await Promise.all(
    months.map(({ month, year }) => hostCalendarApi.getEventsApi(spaceId, month, year)),
  )
  const days = answers.flatMap(({ data }) => Object.values(data.month_events))
  return days.flatMap(({ events = [] }) =>
    events.map(({ group_id: id, summary: title = '', all_day: allDay = false, start, tzid }) => ({
      id,
      title,
      allDay,
      begins: writeStart(start, allDay, tzid),
    })),
  )
}

const groupsOf = (days: CalendarDays) =>
  Object.values(days).flatMap(({ events = [] }) => events.map(({ group_id }) => group_id))

function monthsBetween(start: Date, end: Date) {
  const months = [monthOf(start)]
  let next = monthAfter(months[0])
  while (new Date(next.year, next.month - 1) <= end) {
    months.push(next)
    next = monthAfter(next)
  }
  return months
}

const countDaysOf = (groupId: string | undefined, days: CalendarDays) =>
  Object.values(days).filter(({ events }) => events?.some(({ group_id }) => group_id === groupId))
    .length

/** Loads these months anew, and all others that still show an entry which was deleted. */
function* loadMonthsWithout(groupId: string | undefined, months: Month[]) {
  const shown = Object.entries(yield* select(selectHostCalendarEvents))
  const others = shown.filter(([, days]) => countDaysOf(groupId, days)).map(([key]) => key)
  yield* loadMonths([...new Set([...months.map(monthKey), ...others])].map(readMonthKey))
}

export const postCalendarEventWorker = formWorker(
  'postCalendarEventRequest',
  ({ payload }: ReturnType<typeof postCalendarEventRequest>) => payload.form,
  function* ({ payload }) {
    const { title, allDay = false } = payload
    const [start, end] = [new Date(payload.start), new Date(payload.end)]
    let replaced: string | undefined
    try {
      const space = yield* getSpaceToBlock(payload.spaceId)
      const { _id: spaceId, longitude: spaceLng, latitude: spaceLat } = space
      const block = { spaceId, spaceLng, spaceLat, title, allDay, start, end }
      const sent = { ...block, begins: writeStart(start, allDay) }
      const isShown = spaceId === (yield* select(selectChosenSpace))
      const shown = yield* select(selectHostCalendarEvents)
      const isLoaded = isShown && monthKey(monthOf(start)) in shown
      yield* call(() =>
        addOnce(payload.form, sent, {
          send: () => hostCalendarApi.addNewEventApi(block),
          read: (versions) => readBlocks(spaceId, versions),
          async change({ id }) {
            replaced = id
            await hostCalendarApi.deleteEventApi(id)
            return hostCalendarApi.addNewEventApi(block)
          },
          held: isLoaded ? Object.values(shown).flatMap(groupsOf) : undefined,
        }),
      )
    } catch (error) {
      yield* put(postCalendarEventFailure({ message: 'No event added.' }))
      throw error
    }
    yield* put(postCalendarEventSuccess({ message: 'Event added.' }))
    yield* loadMonthsWithout(replaced, monthsBetween(start, end))
  },
)

export const deleteCalendarEventWorker = worker(
  'deleteCalendarEventRequest',
  function* ({ payload: { eventId } }: ReturnType<typeof deleteCalendarEventRequest>) {
    if (!eventId) throw new Error('The entry belongs to no group')
    const isLong = countDaysOf(eventId, yield* select(selectEvents)) > 1
    yield* call(hostCalendarApi.deleteEventApi, eventId)
    const active = {
      month: yield* select(selectHostCalendarActiveMonth),
      year: yield* select(selectHostCalendarActiveYear),
    }
    yield* loadMonthsWithout(eventId, [active])
    yield* put(deleteCalendarEventSuccess({ eventId, message: 'Event deleted.' }))
    // The host has pressed it on one of them.
    if (isLong) NotifyUser(localized('host_calendar.event_list.all_days_open'))
  },
  (message, { payload }) => deleteCalendarEventFailure({ eventId: payload.eventId, message }),
)
