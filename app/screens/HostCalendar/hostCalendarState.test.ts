import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { addDays, formatDateAs } from 'app/i18n/dates'
import { getActiveBookingSuccess } from 'app/records/bookings/bookingsSlice'
import { getProfileSpacesSuccess } from 'app/records/spaces/spacesSlice'
import { signInSuccess } from 'app/screens/Auth/signInSlice'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import type { CalendarDays, HostCalendarEvent } from './calendarEvent'
import { selectIsExternalCalSynced, selectSpaceId } from './connectCalendarSelectors'
import {
  clearTempStates,
  beginConnection,
  setSelectedSpaceId,
  setSyncedCalendar,
  startCalendarRefreshPolling,
} from './connectCalendarSlice'
import {
  selectChosenSpaceById,
  selectDeletingCalendarEventIds,
  selectEvents,
  selectLoadedMonths,
  selectMarkedDates,
  selectOpHoursArray,
  selectSpaces,
} from './hostCalendarSelectors'
import {
  deleteCalendarEventFailure,
  deleteCalendarEventRequest,
  getCalendarEventsSuccess,
  getOpHoursSuccess,
  followToday,
  getSpacesSuccess,
  handleHostCalDateSelected,
  postChoseSpace,
} from './hostCalendarSlice'
import { CalendarSyncStatus, convertSyncedCalendar } from './syncedCalendar'

function createStore() {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const read = <T>(selector: (state: RootState) => T) =>
    selector(store.getState() as unknown as RootState)
  const load = (month: number, events: CalendarDays) =>
    store.dispatch(getCalendarEventsSuccess({ data: { events, month, year: 2030 }, message: '' }))
  return { ...store, read, load }
}

const inDays = (days: number) => formatDateAs(addDays(new Date(), days), CLASSIC_DEFAULT_FORMATTING)

test('each coming day shows one dot for each kind of booking', () => {
  const { dispatch, read, load } = createStore()
  const events = (...states: (string | undefined)[]) =>
    states.map((booking_obj_state) => ({ booking_obj_state }) as HostCalendarEvent)
  const [yesterday, today, tomorrow, later, selected] = [-1, 0, 1, 2, 3].map(inDays)

  dispatch(handleHostCalDateSelected({ dateString: selected, day: 1 }))
  load(1, {
    [yesterday]: { events: events('ACTIVE') },
    [today]: { events: events('CANCELLED', undefined), is_fully_booked: true },
    [tomorrow]: { events: events('HOST_UPDATE_REQUESTED', 'ACTIVE', 'REQUESTED') },
    [selected]: { events: events('ACTIVE') },
  })
  const loadNext = () => load(2, { [later]: { events: events('INQUIRED', 'OFFER_SUBMITTED') } })
  loadNext()

  const marks = read(selectMarkedDates)
  const keys = Object.fromEntries(
    Object.entries(marks).map(([date, mark]) => [
      date,
      'dots' in mark ? mark.dots.map(({ key }) => key) : mark,
    ]),
  )
  expect(keys).toEqual({
    [today]: [],
    [tomorrow]: ['request', 'booking'],
    [later]: ['inquiry', 'offer'],
    [selected]: { selected: true, notes: ['host_calendar.text.booking'] },
  })
  expect(marks[today]).toMatchObject({ disabled: true })
  // Else every return to the calendar would draw all its days again.
  loadNext()
  expect(read(selectMarkedDates)[later]).toBe(marks[later])
})

test('a booking that is answered above the list of its day shows its new state there', () => {
  const { dispatch, read, load } = createStore()
  const entry = (booking_id: string) =>
    ({ booking_id, booking_obj_state: 'REQUESTED' }) as HostCalendarEvent
  load(1, { '2030-01-05': { events: [entry('a'), entry('b')] } })
  const data = { details: { obj_state: 'ACTIVE' } }
  dispatch(getActiveBookingSuccess({ bookingId: 'b', data, message: '' }))
  const states = read(selectEvents)['2030-01-05'].events?.map((event) => event.booking_obj_state)
  expect(states).toEqual(['REQUESTED', 'ACTIVE'])
})

test('the open month and the marked day follow the clock', () => {
  const { dispatch, getState, read, load } = createStore()
  const now = new Date()
  const later = (months: number, day: number) =>
    jest.setSystemTime(new Date(now.getFullYear(), now.getMonth() + months, day, 12))
  const marked = () => Object.keys(read(selectMarkedDates))
  load(1, { [inDays(0)]: {} })
  jest.useFakeTimers()
  later(1, 3)
  dispatch(followToday())
  expect(marked()).toEqual([inDays(0)])
  expect(getState().hostCalendar.activeMonth).toBe(new Date().getMonth() + 1)

  // What the host has chosen stays until it has passed.
  const chosen = inDays(2)
  dispatch(handleHostCalDateSelected({ dateString: chosen, day: 5 }))
  later(1, 4)
  dispatch(followToday())
  expect(marked()).toEqual([chosen])

  // A phone in the far east has begun the month in which the space is tomorrow.
  const first = new Date(now.getFullYear(), now.getMonth() + 3, 1)
  dispatch(followToday(first))
  dispatch(followToday(addDays(first, -1)))
  expect(marked()).toEqual([formatDateAs(addDays(first, -1), CLASSIC_DEFAULT_FORMATTING)])
  expect(getState().hostCalendar.activeMonth).toBe(addDays(first, -1).getMonth() + 1)
  jest.useRealTimers()
})

test("another space or another user never sees the first one's calendar", () => {
  const { dispatch, read, load } = createStore()
  dispatch(getSpacesSuccess({ data: { spaces: [{ _id: 'a' }, { _id: 'b' }] }, message: '' }))
  dispatch(postChoseSpace({ spaceId: 'a' }))
  load(1, { '2030-01-01': {}, '2030-01-02': {} })
  // A month that is loaded again loses the days that are gone.
  load(1, { '2030-01-01': {} })
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(Object.keys(read(selectEvents))).toEqual(['2030-01-01'])
  dispatch(getOpHoursSuccess({ data: ['Closed'], message: '' }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  expect(read(selectOpHoursArray)).toEqual([])
  expect(read(selectEvents)).toEqual({})
  expect(read(selectChosenSpaceById)).toEqual({ _id: 'b' })
  // Whoever turns back need not wait for what was there before, which is loaded again all the same.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(Object.keys(read(selectEvents))).toEqual(['2030-01-01'])
  expect(read(selectLoadedMonths)).toEqual([])
  load(1, { '2030-01-01': {} })
  expect(read(selectLoadedMonths)).toEqual(['1-2030'])
  dispatch(signInSuccess())
  expect(read(selectChosenSpaceById)).toBeNull()
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(read(selectEvents)).toEqual({})
})

test('a calendar counts as synced only in two of its states', () => {
  const { dispatch, getState, read } = createStore()
  dispatch(postChoseSpace({ spaceId: 'a' }))
  const synced = [...Object.values(CalendarSyncStatus), 'OTHER', null].filter((obj_state) => {
    dispatch(setSyncedCalendar({ spaceId: 'a', calendar: convertSyncedCalendar({ obj_state }) }))
    return read(selectIsExternalCalSynced)
  })
  expect(synced).toEqual(['CONNECTED', 'SYNCING'])
  dispatch(startCalendarRefreshPolling({ spaceId: 'a' }))
  dispatch(clearTempStates())
  expect(getState().connectCalendar).toMatchObject({
    isRefreshing: false,
    syncedCalendars: { a: { syncStatus: 'NOT_CONNECTED', calendarName: '' } },
  })
})

test('looking at another space while connecting one leaves the calendar with its own', () => {
  const { dispatch, read } = createStore()
  const calendar = convertSyncedCalendar({ obj_state: 'CONNECTED' })
  dispatch(setSyncedCalendar({ spaceId: 'a', calendar }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('b')
  dispatch(setSelectedSpaceId('a'))
  expect(read(selectSpaceId)).toBe('a')
  expect(read(selectIsExternalCalSynced)).toBe(false)
  // Another look at the same calendar finds the choice again.
  dispatch(clearTempStates())
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('a')
  // Once the calendar has shown another one, it is that of the calendar again.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('a')
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('b')
})

test('each entry that is being deleted shows it until its own deletion has ended', () => {
  const { dispatch, read } = createStore()
  dispatch(deleteCalendarEventRequest({ eventId: 'a' }))
  dispatch(deleteCalendarEventRequest({ eventId: 'b' }))
  expect(read(selectDeletingCalendarEventIds)).toEqual(['a', 'b'])
  dispatch(deleteCalendarEventFailure({ eventId: 'a', message: '' }))
  expect(read(selectDeletingCalendarEventIds)).toEqual(['b'])
})

test('a space that was renamed has its new name in the calendar, too', () => {
  const { dispatch, read } = createStore()
  const spaces = ['a', 'b'].map((_id) => ({ _id, title: 'Loft' }))
  dispatch(getSpacesSuccess({ data: { spaces }, message: '' }))
  dispatch(getProfileSpacesSuccess({ ssoId: '', data: { spaces: [{ _id: 'b', title: 'Attic' }] } }))
  expect(read(selectSpaces).map(({ title }) => title)).toEqual(['Loft', 'Attic'])
})
