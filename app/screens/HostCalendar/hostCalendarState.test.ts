/*
 * Exercises the store's reducers and selectors without any sagas: actions, including those that
 * carry responses, are dispatched by hand, and the derived state is read back at once. Every test
 * makes its own store through createStore, so state doesn't carry over from one to the next. Days
 * that the code compares with today are built relative to the clock by inDays, while tests about
 * stored events use fixed dates in 2030.
 */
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
  updateToday,
  getSpacesSuccess,
  handleHostCalDateSelected,
  postChoseSpace,
} from './hostCalendarSlice'
import { CalendarSyncStatus, convertSyncedCalendar } from './syncedCalendar'

function createStore() {
  const store = configureStore({ reducer: combineReducers(reducers) })
  // The cast by way of unknown switches off the type check between the store and RootState, so a
  // selector that reads a slice absent from reducers would fail at run time and not in the
  // compiler.
  const read = <T>(selector: (state: RootState) => T) =>
    selector(store.getState() as unknown as RootState)
  // Stands for a successful response for one month. The month and 2030 name the cache entry, and
  // the keys of events needn't lie in that month, which lets the tests load days around today
  // under any entry. Loading the same month again replaces its days.
  const load = (month: number, events: CalendarDays) =>
    store.dispatch(getCalendarEventsSuccess({ data: { events, month, year: 2030 }, message: '' }))
  return { ...store, read, load }
}

/**
 * Reads the clock at the time of the call, so under fake timers the result moves with the faked
 * date.
 */
const inDays = (days: number) => formatDateAs(addDays(new Date(), days), CLASSIC_DEFAULT_FORMATTING)

test('each coming day shows one dot for each kind of booking', () => {
  const { dispatch, read, load } = createStore()
  const events = (...states: (string | undefined)[]) =>
    states.map((booking_obj_state) => ({ booking_id: '1', booking_obj_state }) as HostCalendarEvent)
  // The offsets match the names in order: -1 is yesterday and 4 is changed, so everything from
  // today on counts as coming.
  const [yesterday, today, tomorrow, later, selected, changed] = [-1, 0, 1, 2, 3, 4].map(inDays)

  dispatch(handleHostCalDateSelected({ dateString: selected, day: 1 }))
  // More bookings don't mean more dots: tomorrow has three events but two dots, because the dots
  // are per kind. A single event can also give two, as the changed day does. Today's cancelled
  // event and the one without a state give none.
  load(1, {
    [yesterday]: { events: events('ACTIVE') },
    [today]: { events: [...events('CANCELLED'), {} as HostCalendarEvent], is_fully_booked: true },
    [tomorrow]: { events: events('REQUESTED', 'HOST_UPDATE_REQUESTED', 'SETTLE_BALANCE_REQUIRED') },
    [selected]: { events: events('EXECUTED', 'HOST_UPDATE_REQUESTED') },
    // The host has to answer this one.
    [changed]: { events: events('GUEST_UPDATE_REQUESTED') },
  })
  // The last two states are newer than this version of the app.
  const loadNext = () =>
    load(2, { [later]: { events: events('INQUIRED', 'OFFER_COUNTERED', 'constructor') } })
  // The marks cover both loaded months. The name constructor is inherited by every plain object,
  // so looking it up in an object literal would find a function where an unknown state should find
  // nothing. It has to end as the ordinary booking dot.
  loadNext()

  const marks = read(selectMarkedDates)
  const keys = Object.fromEntries(
    Object.entries(marks).map(([date, mark]) => [date, mark.dots?.map(({ key }) => key)]),
  )
  // Yesterday is left out although it has an active booking, while today keeps a mark with an
  // empty list of dots. The order of the dots counts in this comparison.
  expect(keys).toEqual({
    [today]: [],
    [tomorrow]: ['request', 'booking'],
    [later]: ['inquiry', 'offer', 'booking'],
    [selected]: ['booking'],
    [changed]: ['booking', 'request'],
  })
  expect(marks[selected]).toMatchObject({ selected: true })
  // Being fully booked is enough to disable a day, even one whose events give no dot.
  expect(marks[today]).toMatchObject({ disabled: true })
  // Otherwise every return to the calendar would re-render all its days.
  loadNext()
  // The second load brought new event objects with equal content. toBe compares identity, so the
  // selector has to hand out the earlier mark again and not an equal copy.
  expect(read(selectMarkedDates)[later]).toBe(marks[later])
})

test('a booking that is answered on a screen above the list of its day shows its new state in the list', () => {
  const { dispatch, read, load } = createStore()
  const entry = (booking_id: string) =>
    ({ booking_id, booking_obj_state: 'REQUESTED' }) as HostCalendarEvent
  load(1, { '2030-01-05': { events: [entry('a'), entry('b')] } })
  const data = { details: { obj_state: 'ACTIVE' } }
  // This action belongs to the bookings records, yet the calendar's own entry with the same
  // booking id has to take over the state. The other entry of that day and their order stay as
  // they were.
  dispatch(getActiveBookingSuccess({ bookingId: 'b', data, message: '' }))
  const states = read(selectEvents)['2030-01-05'].events?.map((event) => event.booking_obj_state)
  expect(states).toEqual(['REQUESTED', 'ACTIVE'])
})

test('the active month and the selected day follow the clock', () => {
  const { dispatch, getState, read, load } = createStore()
  const now = new Date()
  // Sets the clock to noon, away from the change of day. The Date constructor carries surplus
  // months into the next year: in December, later(1, 3) gives 3 January. It needs the fake timers
  // to be on already.
  const later = (months: number, day: number) =>
    jest.setSystemTime(new Date(now.getFullYear(), now.getMonth() + months, day, 12))
  const marked = () => Object.keys(read(selectMarkedDates))
  // Loaded under the real clock, so this day has passed once the time moves to the next month, and
  // its mark must go. The new today is then marked without having any events.
  load(1, { [inDays(0)]: {} })
  jest.useFakeTimers()
  later(1, 3)
  dispatch(updateToday())
  expect(marked()).toEqual([inDays(0)])
  expect(getState().hostCalendar.activeMonth).toBe(new Date().getMonth() + 1)

  // A day that the host has selected stays until it has passed.
  const chosen = inDays(2)
  dispatch(handleHostCalDateSelected({ dateString: chosen, day: 5 }))
  later(1, 4)
  // It is now the 4th and the chosen day is the 5th, so the selection stays where it is and
  // doesn't jump to today.
  dispatch(updateToday())
  expect(marked()).toEqual([chosen])

  // In the device's time zone the next month has begun, in the space's it begins tomorrow.
  const first = new Date(now.getFullYear(), now.getMonth() + 3, 1)
  // Today can also move backwards. If the real month is January, first is 1 April and the next
  // call goes back to 31 March: the selected day has to follow, and activeMonth, which counts from
  // 1, has to be 3 again.
  dispatch(updateToday(first))
  dispatch(updateToday(addDays(first, -1)))
  expect(marked()).toEqual([formatDateAs(addDays(first, -1), CLASSIC_DEFAULT_FORMATTING)])
  expect(getState().hostCalendar.activeMonth).toBe(addDays(first, -1).getMonth() + 1)
  // Fake timers would otherwise stay on for the tests that follow in this file.
  jest.useRealTimers()
})

test("another space or another user never sees the first one's calendar", () => {
  const { dispatch, read, load } = createStore()
  dispatch(getSpacesSuccess({ data: { spaces: [{ _id: 'a' }, { _id: 'b' }] }, message: '' }))
  dispatch(postChoseSpace({ spaceId: 'a' }))
  load(1, { '2030-01-01': {}, '2030-01-02': {} })
  // A refetched month loses the days that the response no longer has.
  load(1, { '2030-01-01': {} })
  // Choosing the space that is already shown must not empty its calendar.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(Object.keys(read(selectEvents))).toEqual(['2030-01-01'])
  // Opening hours are filled for the first space so that the switch to the second has something to
  // clear.
  dispatch(getOpHoursSuccess({ data: ['Closed'], message: '' }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  expect(read(selectOpHoursArray)).toEqual([])
  expect(read(selectEvents)).toEqual({})
  expect(read(selectChosenSpaceById)).toEqual({ _id: 'b' })
  // A space that was shown before has its cached months at once, but they are refetched.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(Object.keys(read(selectEvents))).toEqual(['2030-01-01'])
  expect(read(selectLoadedMonths)).toEqual([])
  load(1, { '2030-01-01': {} })
  expect(read(selectLoadedMonths)).toEqual(['1-2030'])
  dispatch(signInSuccess())
  expect(read(selectChosenSpaceById)).toBeNull()
  // The same id is chosen again after the sign-in, so months still cached from the previous
  // session would show up here.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  expect(read(selectEvents)).toEqual({})
})

test('a calendar counts as synced only in two of its states', () => {
  const { dispatch, getState, read } = createStore()
  dispatch(postChoseSpace({ spaceId: 'a' }))
  // Goes through the known statuses, an unknown one and null, storing each before reading the
  // selector. Null comes last, so the calendar checked at the end of the test is the one converted
  // from null.
  const synced = [...Object.values(CalendarSyncStatus), 'OTHER', null].filter((obj_state) => {
    dispatch(setSyncedCalendar({ spaceId: 'a', calendar: convertSyncedCalendar({ obj_state }) }))
    return read(selectIsExternalCalSynced)
  })
  expect(synced).toEqual(['CONNECTED', 'SYNCING'])
  // No saga runs to finish the polling, so clearTempStates has to leave isRefreshing false, while
  // the synced calendars stay in place.
  dispatch(startCalendarRefreshPolling({ spaceId: 'a' }))
  dispatch(clearTempStates())
  expect(getState().connectCalendar).toMatchObject({
    isRefreshing: false,
    syncedCalendars: { a: { syncStatus: 'NOT_CONNECTED', calendarName: '' } },
  })
})

test("selecting another space to connect doesn't change the space of the calendar", () => {
  const { dispatch, read } = createStore()
  const calendar = convertSyncedCalendar({ obj_state: 'CONNECTED' })
  dispatch(setSyncedCalendar({ spaceId: 'a', calendar }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('b')
  dispatch(setSelectedSpaceId('a'))
  expect(read(selectSpaceId)).toBe('a')
  // The calendar still shows space b, which has no synced calendar. If this selector followed the
  // space selected for connecting, it would find the connected one of a.
  expect(read(selectIsExternalCalSynced)).toBe(false)
  // Another connection from the same calendar keeps the selected space.
  dispatch(clearTempStates())
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('a')
  // After the calendar has shown another space, the next connection begins with the calendar's.
  dispatch(postChoseSpace({ spaceId: 'a' }))
  dispatch(postChoseSpace({ spaceId: 'b' }))
  // Showing another space doesn't change the selection by itself; the next beginConnection does.
  expect(read(selectSpaceId)).toBe('a')
  dispatch(beginConnection({ spaceId: 'b' }))
  expect(read(selectSpaceId)).toBe('b')
})

test('each entry counts as being deleted until its own deletion has ended', () => {
  const { dispatch, read } = createStore()
  dispatch(deleteCalendarEventRequest({ eventId: 'a' }))
  dispatch(deleteCalendarEventRequest({ eventId: 'b' }))
  expect(read(selectDeletingCalendarEventIds)).toEqual(['a', 'b'])
  // A failure ends the deletion just as a success would, and must take out its own id only.
  dispatch(deleteCalendarEventFailure({ eventId: 'a', message: '' }))
  expect(read(selectDeletingCalendarEventIds)).toEqual(['b'])
})

test('a space that was renamed has its new name in the calendar, too', () => {
  const { dispatch, read } = createStore()
  const spaces = ['a', 'b'].map((_id) => ({ _id, title: 'Loft' }))
  dispatch(getSpacesSuccess({ data: { spaces }, message: '' }))
  // The profile's response holds one of the two spaces. It has to be merged by id, since replacing
  // the list would lose the first space.
  dispatch(getProfileSpacesSuccess({ ssoId: '', data: { spaces: [{ _id: 'b', title: 'Attic' }] } }))
  expect(read(selectSpaces).map(({ title }) => title)).toEqual(['Loft', 'Attic'])
})
