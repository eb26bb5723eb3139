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
  getDaysOfGroup,
  monthKey,
  parseMonthKey,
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
  selectHasMonthFailed,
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

/** The first space that isn't a draft, or a draft if there is nothing else. */
export const pickSpace = (spaces: HostSpace[]) =>
  (spaces.find(({ status }) => status !== 'DRAFT') ?? spaces.at(0))?._id ?? ''

export const getSpacesWorker = quietWorker(
  'getSpacesRequest',
  function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(hostCalendarApi.getSpacesApi, ssoId)
    // A link may have chosen one while the request was pending.
    if (!(yield* select(selectChosenSpace))) {
      yield* put(postChoseSpace({ spaceId: pickSpace(data.spaces) }))
    }
    yield* put(getSpacesSuccess({ data, message: 'Spaces fetched.' }))
  },
  (message) => getSpacesFailure({ message }),
)

/** Loads the opening hours of a newly chosen space. */
export function* loadOpHoursOfSpace({ payload: { spaceId } }: ReturnType<typeof postChoseSpace>) {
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

/** In ms. Requests that are sent at the same time block scrolling on a slow phone. */
const REQUEST_INTERVAL = 16

/**
 * The number of the request whose response is shown, for each month of a space. It identifies stale responses.
 * `takeLatest` would not do: callers wait for their own request, so a newer one must not cancel it.
 */
const shownRequests = new Map<string, number>()
let lastRequestNumber = 0

function* getCalendarEvents({ month, year }: Month, spaceId: string, index: number) {
  yield* delay(index * REQUEST_INTERVAL)
  const requestNumber = ++lastRequestNumber
  const key = `${spaceId}/${monthKey({ month, year })}`
  const isStale = () => requestNumber < (shownRequests.get(key) ?? 0)
  try {
    const { data } = yield* call(hostCalendarApi.getEventsApi, spaceId, month, year)
    // A stale response would bring back entries that the host has deleted since.
    if (isStale()) return
    shownRequests.set(key, requestNumber)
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
    if (isStale()) return
    yield* put(getCalendarEventsFailure({ message, month: monthKey({ month, year }) }))
  }
}

/** Matches the action that switches the calendar to another space. */
const choosesOtherSpace = (spaceId: string) => (action: Action) =>
  postChoseSpace.match(action) && action.payload.spaceId !== spaceId

function* loadMonths(months: Month[]) {
  const spaceId = yield* select(selectChosenSpace)
  if (!spaceId) return
  const load = cancelOn(choosesOtherSpace(spaceId), getCalendarEvents)
  yield* all(months.map((month, index) => call(load, month, spaceId, index)))
  yield* put(getBookingsData())
}

/** Refetches a month, and with `preload` also loads the months around it that may be visible. */
export function* getCalendarEventsWorker({
  payload = {},
}: Pick<ReturnType<typeof getCalendarEventsRequest>, 'payload'>) {
  const requested = {
    month: payload.month ?? (yield* select(selectHostCalendarActiveMonth)),
    year: payload.year ?? (yield* select(selectHostCalendarActiveYear)),
  }
  const loaded = yield* select(selectLoadedMonths)
  const months = [requested]
  if (payload.preload) {
    const next = monthAfter(requested)
    months.push(next)
    // The calendar starts with the current month. Scrolling may have loaded the previous one already.
    const before = monthBefore(requested)
    const isFirst = monthKey(requested) === monthKey(yield* select(selectHostCalendarToday))
    if (!isFirst && !loaded.includes(monthKey(before))) months.push(before)
    // A tall screen shows one more, which is missing at first. A retry requests it only if it has failed itself.
    const last = monthAfter(next)
    const hasNextFailed = yield* select(selectHasMonthFailed(next))
    const hasLastFailed = yield* select(selectHasMonthFailed(last))
    if (!loaded.length && (!hasNextFailed || hasLastFailed)) months.push(last)
  }
  yield* loadMonths(months)
}

/** Debounce: no bookings are loaded while the host is scrolling. */
const SCROLL_DEBOUNCE = 1000
const BATCH_SIZE = 4

/** The ids of the bookings on all days whose date starts with `prefix`. */
const getBookingIds = (days: CalendarDays, prefix: string) =>
  Object.entries(days)
    .filter(([date]) => date.startsWith(prefix))
    .flatMap(([, { events = [] }]) => events.flatMap((event) => event.booking_id || []))

function* loadBookings(ids: string[]) {
  const queue = [...new Set(ids)]
  while (queue.length) {
    const responses = yield* call(bookingsApi.getBookingsApi, queue.splice(0, BATCH_SIZE))
    const bundles = responses.map(({ key, value }) => [key, value])
    yield* put(getHostBookingsSuccess({ data: Object.fromEntries(bundles) }))
  }
}

/** Loads the bookings that aren't loaded yet, those of the active month first. */
export const getBookingsDataWorker = quietWorker('getBookingsData', function* () {
  yield* delay(SCROLL_DEBOUNCE)
  const days = yield* select(selectEvents)
  const known = yield* select(selectHostBookings)
  const month = twoDigits(yield* select(selectHostCalendarActiveMonth))
  const activeMonth = `${yield* select(selectHostCalendarActiveYear)}-${month}`
  const ids = [...getBookingIds(days, activeMonth), ...getBookingIds(days, '')]
  yield* loadBookings(ids.filter((id) => !known[id]))
})

/** Loads the bookings of a day that the host opens, if need be after its month has loaded. */
export const getBookingsOfDayWorker = quietWorker(
  'getBookingsData',
  function* ({ payload: { dateString } }: ReturnType<typeof handleHostCalDateSelected>) {
    while (!(dateString in (yield* select(selectEvents)))) yield* take(getCalendarEventsSuccess)
    yield* loadBookings(getBookingIds(yield* select(selectEvents), dateString))
  },
)

/** The host may submit the form before the spaces have loaded. */
function* getSpaceToBlock(spaceId: string) {
  const areSpacesLoaded = (yield* select(selectSpaces)).length > 0
  if (!areSpacesLoaded && !(yield* select(selectHaveCalendarSpacesFailed))) {
    yield* race([take(getSpacesSuccess), take(getSpacesFailure)])
  }
  const space = (yield* select(selectSpaces)).find(({ _id }) => _id === spaceId)
  if (!space) throw new Error('There is no space to keep free')
  return space
}

/** The start of an entry in the local time of the space. Whole days have only a date. */
const formatStart = (start: Date | string | number, allDay: boolean, timezone?: string) =>
  formatDateAs(start, LDML_DEFAULT_FORMATTING + (allDay ? '' : ` ${LDML_24H_FORMATTING}`), {
    timezone,
  })

/** Fetches the months in which the blocks start. A long block has an entry for each day, all with one `group_id`. */
async function fetchBlocks(spaceId: string, blocks: NewBlock[]) {
  const months = [...new Set(blocks.map(({ start }) => monthKey(monthOf(start))))].map(
    parseMonthKey,
  )
  const responses = await Promise.all(
    months.map(({ month, year }) => hostCalendarApi.getEventsApi(spaceId, month, year)),
  )
  const days = responses.flatMap(({ data }) => Object.values(data.month_events))
  return days.flatMap(({ events = [] }) =>
    events.map(({ group_id: id, summary: title = '', all_day: allDay = false, start, tzid }) => ({
      id,
      title,
      allDay,
      begins: formatStart(start, allDay, tzid),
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

/** Refetches these months, and all others that still show a deleted entry. */
function* refetchMonths(groupId: string | undefined, months: Month[]) {
  const shown = Object.entries(yield* select(selectHostCalendarEvents))
  const others = shown
    .filter(([, days]) => getDaysOfGroup(groupId, days).length)
    .map(([key]) => key)
  yield* loadMonths([...new Set([...months.map(monthKey), ...others])].map(parseMonthKey))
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
      const sent = { ...block, begins: formatStart(start, allDay) }
      const isShown = spaceId === (yield* select(selectChosenSpace))
      const shown = yield* select(selectHostCalendarEvents)
      const isLoaded = isShown && monthKey(monthOf(start)) in shown
      yield* call(() =>
        addOnce(payload.form, sent, {
          send: () => hostCalendarApi.addNewEventApi(block),
          fetchExisting: (versions) => fetchBlocks(spaceId, versions),
          async change({ id }) {
            replaced = id
            await hostCalendarApi.deleteEventApi(id)
            return hostCalendarApi.addNewEventApi(block)
          },
          existingIds: isLoaded ? Object.values(shown).flatMap(groupsOf) : undefined,
        }),
      )
    } catch (error) {
      yield* put(postCalendarEventFailure({ message: 'No event added.' }))
      throw error
    }
    yield* put(postCalendarEventSuccess({ message: 'Event added.' }))
    yield* refetchMonths(replaced, monthsBetween(start, end))
  },
)

export const deleteCalendarEventWorker = worker(
  'deleteCalendarEventRequest',
  function* ({ payload: { eventId } }: ReturnType<typeof deleteCalendarEventRequest>) {
    if (!eventId) throw new Error('The entry belongs to no group')
    const isLong = getDaysOfGroup(eventId, yield* select(selectEvents)).length > 1
    yield* call(hostCalendarApi.deleteEventApi, eventId)
    const active = {
      month: yield* select(selectHostCalendarActiveMonth),
      year: yield* select(selectHostCalendarActiveYear),
    }
    yield* refetchMonths(eventId, [active])
    yield* put(deleteCalendarEventSuccess({ eventId, message: 'Event deleted.' }))
    // The host has seen it on one day only.
    if (isLong) NotifyUser(localized('host_calendar.event_list.deleted_on_all_days'))
  },
  (message, { payload }) => deleteCalendarEventFailure({ eventId: payload.eventId, message }),
)
