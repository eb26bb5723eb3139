/*
 * Tests the weekday conversion, the time picker hook and two selectors against a store built from
 * the app's own reducers. Most cases render the hook through renderPicker, send responses with put
 * and compare the labels of both wheels. Slot indices count half hours from 6:00 am, so 24 is 6:00
 * pm and 36 is midnight. The cases about today run on fake timers, because the offered slots
 * depend on the clock.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import type { SearchFilter } from 'app/records/search/searchFilter'
import {
  getDefaultTimesByActivityRequest,
  getDefaultTimesByActivitySuccess,
  postFiltersRequest,
} from 'app/records/search/searchSlice'
import {
  selectSearchedSlots,
  selectSearchedTimeZone,
} from 'app/screens/Search/derivedSearchSelectors'
import { setZoneFinder } from 'app/services/places/getZoneOfPlace'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { getDefaultTimePayloadForSelections } from './defaultTimeDays'
import { useSearchTimePicker } from './useSearchTimePicker'

const { MULTIPLE, FLEXIBLE } = CalendarTypeEnum

// The saved locale outlives a single test. Without this, the French case would change the labels
// of those that follow.
afterEach(() => saveAppLocale('en-US'))

// June 2 and 9, 2030 are Sundays and June 3 is a Monday, so the first row gives 7, 7 and 1, which
// become [1, 7]. Each row also fills fields of the hidden tab to show that they are ignored.
test.each([
  [MULTIPLE, ['2030-06-02', '2030-06-09', '2030-06-03'], [3], ['2030-06'], [1, 7]],
  [FLEXIBLE, ['2030-06-03'], [3, 0, 3], ['2030-06'], [3, 7]],
  [FLEXIBLE, ['2030-06-03'], [], ['2030-06'], [1, 2, 3, 4, 5, 6, 7]],
  [FLEXIBLE, ['2030-06-03'], [], [], undefined],
])('the weekdays of the shown tab: %s %j %j %j', (calendarType, dates, dows, months, days) =>
  expect(getDefaultTimePayloadForSelections({ calendarType, dates, dows, months })).toEqual(days),
)

const hour = (h: number) => ({ h, m: 0 })
const timesSuccess = (start: number, end: number) =>
  getDefaultTimesByActivitySuccess({ data: { start: hour(start), end: hour(end) } })

function renderPicker(
  isForTodayOnly = false,
  [startIndex, endIndex]: [start: number | null, end: number | null] = [null, null],
  calendar: SearchFilter['calendar'] = {},
) {
  // A new store for each render, so no response or filter leaks into the next test. The filter is
  // set before the hook renders.
  const store = configureStore({ reducer: combineReducers(reducers) })
  store.dispatch(postFiltersRequest({ startIndex, endIndex, calendar }))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  const options = { isForTodayOnly, defaultTimesRequestPayload: [1, 7] }
  const { result } = renderHook(() => useSearchTimePicker(options), { wrapper })
  return {
    // Runs inside act, so the hook has rendered again before the next expectation.
    put: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    // A function, because result.current is replaced on each render and a stored value would be
    // out of date.
    picker: () => result.current,
    times: () => [result.current.startTime, result.current.endTime],
  }
}

test('each response moves the wheels, and the guest can turn them in between', () => {
  const { put, picker, times } = renderPicker()
  // The fallback hours, as no response has arrived yet.
  expect(times()).toEqual(['6:00 am', '9:00 am'])
  put(timesSuccess(18, 22))
  expect(times()).toEqual(['6:00 pm', '10:00 pm'])

  act(() => picker().setSelectedEndIndex(36))
  expect(times()).toEqual(['6:00 pm', '12:00 am'])
  // Neither a pending request nor a response without hours may move the wheels.
  put(getDefaultTimesByActivityRequest([]))
  expect(times()).toEqual(['6:00 pm', '12:00 am'])
  put(getDefaultTimesByActivitySuccess({ data: {} }))
  expect(times()).toEqual(['6:00 pm', '12:00 am'])

  // What the guest turns while the next response is pending stays.
  act(() => picker().getUpdatedDefaultTimes())
  act(() => picker().setSelectedStartIndex(6))
  put(timesSuccess(18, 22))
  expect(times()).toEqual(['9:00 am', '12:00 am'])
  // Marks the wheels as not turned. Otherwise the next response would be ignored like the one
  // before.
  act(() => picker().getUpdatedDefaultTimes())

  // An end that is not after its start is invalid.
  put(timesSuccess(20, 10))
  // 8:00 pm is index 28 and 10:00 am is 8. The end isn't at least two slots later, so the fallback
  // replaces both.
  expect(times()).toEqual(['6:00 am', '9:00 am'])
})

test('the end returns with a start that was turned too far', () => {
  const { put, picker, times } = renderPicker()
  put(timesSuccess(18, 22))
  const turn = (start: number) => act(() => picker().setSelectedStartIndex(start))
  // Index 33 is 10:30 pm, past the end of 10:00 pm, so the end moves to an hour after the start.
  // The chosen end is remembered and comes back with the turn to 22, 5:00 pm.
  turn(33)
  expect(times()).toEqual(['10:30 pm', '11:30 pm'])
  turn(22)
  expect(times()).toEqual(['5:00 pm', '10:00 pm'])
})

test('times that nobody has turned make way for those of other days', () => {
  // 7:30 pm to 8:30 pm, stored in the filter but marked as preselected, so the response may
  // replace them.
  const { put, picker, times } = renderPicker(false, [27, 29], { isPreselected: true })
  expect(picker().isPreselected).toBe(true)
  put(timesSuccess(9, 17))
  expect(times()).toEqual(['9:00 am', '5:00 pm'])
  act(() => picker().setSelectedEndIndex(24))
  expect(picker().isPreselected).toBe(false)
})

test('a time that was selected before is restored with the response', () => {
  const { put, times } = renderPicker(false, [8, 16])
  // Stored hours don't show at once. They are put on the wheels when the response arrives, in
  // place of the hours it brings.
  expect(times()).toEqual(['6:00 am', '9:00 am'])
  put(timesSuccess(18, 22))
  expect(times()).toEqual(['10:00 am', '2:00 pm'])
})

test('signed out, the wheels use the time format of the app’s language; the search keeps its own labels', () => {
  saveAppLocale('fr-FR')
  const { put, picker, times } = renderPicker()
  put(timesSuccess(18, 22))
  const { pickerStartTimes, selectedStartTimeIndex } = picker()
  // All slots are on offer here, so the index is also the position in the list. time_label follows
  // the language, while time stays in English.
  expect(pickerStartTimes[selectedStartTimeIndex].time_label).toBe('18:00')
  expect(times()).toEqual(['6:00 pm', '10:00 pm'])
})

test('the clock of the searched place counts as soon as the time zones are loaded', () => {
  const store = configureStore({ reducer: combineReducers(reducers) })
  store.dispatch(postFiltersRequest({ mapViewport: [41, -75, 40, -73] }))
  const getZone = () => selectSearchedTimeZone(store.getState() as RootState)
  // The state is the same in both reads and only the finder changes, so a memoised selector would
  // keep the empty string.
  expect(getZone()).toBe('')
  setZoneFinder(() => 'America/New_York')
  expect(getZone()).toBe('America/New_York')
})

describe('late today', () => {
  // Months count from 0, so this is June 3, at 10:50 pm.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 3, 22, 50) }))
  afterEach(() => jest.useRealTimers())

  test('slots disappear as their time passes, until none is left', () => {
    const { picker, times } = renderPicker(true)
    const shown = () =>
      [picker().pickerStartTimes, picker().pickerEndTimes].map((slots) =>
        slots.map(({ time }) => time),
      )
    // From 10:50 pm the steps lead to 11:05, 11:20 and 11:35 pm. The first takes away 11:00 pm,
    // the last 11:30 pm.
    const waitQuarter = () => act(() => void jest.advanceTimersByTime(15 * 60_000))
    expect(shown()).toEqual([
      ['11:00 pm', '11:30 pm'],
      ['12:00 am', '12:30 am'],
    ])
    waitQuarter()
    expect(shown()).toEqual([['11:30 pm'], ['12:30 am']])
    expect(times()).toEqual(['11:30 pm', '12:30 am'])
    expect(picker().hasTimeLeft).toBe(true)
    waitQuarter()
    waitQuarter()
    expect(shown()).toEqual([[], []])
    expect(picker().hasTimeLeft).toBe(false)
  })
})

describe('today at 3:10 in the afternoon', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 3, 15, 10) }))
  afterEach(() => jest.useRealTimers())

  test.each<[string, [number, number] | undefined]>([
    ['no time', undefined],
    ['a time that is over', [8, 16]],
  ])('after %s only later slots are offered, and counted', (_name, stored) => {
    const { put, picker, times } = renderPicker(true, stored)
    // 3:30 pm is the first slot after 3:10 pm, and the end follows an hour later. Stored hours
    // from 10:00 am to 2:00 pm are over and give the same result.
    expect(times()).toEqual(['3:30 pm', '4:30 pm'])
    put(timesSuccess(9, 17))
    expect(times()).toEqual(['3:30 pm', '4:30 pm'])
    // With stored hours the response would restore those instead, so 6:00 pm is expected only
    // without them. The last response brings both rows back to the same state for the checks
    // below.
    if (!stored) {
      put(timesSuccess(18, 22))
      expect(times()).toEqual(['6:00 pm', '10:00 pm'])
      put(timesSuccess(9, 17))
    }

    const { pickerStartTimes, pickerEndTimes } = picker()
    expect(pickerStartTimes[0].time).toBe('3:30 pm')
    // An end is at least two slots after the first start, so the ends are the starts without their
    // first two, plus two slots after midnight.
    expect(pickerEndTimes.map(({ time }) => time)).toEqual([
      ...pickerStartTimes.slice(2).map(({ time }) => time),
      '12:00 am',
      '12:30 am',
    ])
    expect(pickerStartTimes.at(-1)?.time).toBe('11:30 pm')
  })

  // At 3:10 pm the start at 18 is over and 19 is next. An end of 20 is too early and becomes 21,
  // while 24 stays. Hours that were chosen, or belong to another day, are left alone.
  test.each([
    ['4 pm, preselected for today', 20, '2030-06-03', true, ['3:30 pm', '4:30 pm']],
    ['6 pm, preselected for today', 24, '2030-06-03', true, ['3:30 pm', '6:00 pm']],
    ['4 pm, chosen for today', 20, '2030-06-03', false, ['3:00 pm', '4:00 pm']],
    ['4 pm, preselected for tomorrow', 20, '2030-06-04', true, ['3:00 pm', '4:00 pm']],
  ])('a search from 3 to %s', (_name, endIndex, date, isPreselected, expected) => {
    const store = configureStore({ reducer: combineReducers(reducers) })
    const hours = { startIndex: 18, endIndex }
    store.dispatch(postFiltersRequest({ ...hours, dates: [date], calendar: { isPreselected } }))
    const { startTime, endTime } = selectSearchedSlots(store.getState() as RootState)
    expect([startTime?.time, endTime?.time]).toEqual(expected)
  })
})
