/*
 * Drives the date search screen through the real navigator and store: each test opens it with a
 * filter, presses buttons by test ID or label, and then reads the resulting filter and route. The
 * tests cover clearing, the limit of days, the choice between the tabs and a day that is nearly
 * over.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { LOADING } from 'app/basics/constants'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { addDays, formatDateAs } from 'app/i18n/dates'
import { CurrentRoute, Navigate } from 'app/navigation/navigationService'
import type { SearchFilter } from 'app/records/search/searchFilter'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import {
  setPrefilledDate,
  getDefaultTimesByActivitySuccess,
  postFiltersRequest,
} from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import { renderNavigator } from 'app/store/renderNavigator'

/**
 * Counted from the current date, because the calendar offers no earlier days.
 */
const day = (ahead: number) => formatDateAs(addDays(new Date(), ahead), 'YYYY-MM-DD')
/**
 * The async `act` lets state updates and promises that follow the click settle before the next
 * step.
 */
const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)))
const isDisabled = (id: string) => screen.getByTestId(id).getAttribute('aria-disabled') === 'true'

/**
 * The filter is stored before navigating, so the screen opens with it as its initial selection.
 */
async function openDates(filter: Partial<SearchFilter> = {}) {
  const store = await renderNavigator()
  await act(async () => {
    store.dispatch(postFiltersRequest(filter))
    Navigate('SearchDateTimeScreen')
  })
  await screen.findByTestId('flexibleToggleBtn')
  return store
}

test('an empty selection removes the days from the search', async () => {
  const store = await openDates({
    dates: [day(1)],
    startTime: '6:00 am',
    startIndex: 0,
    endIndex: 2,
  })
  await act(async () => void store.dispatch(setPrefilledDate({ dateString: day(1) } as never)))
  await press('clearBtn')
  expect(isDisabled('clearBtn')).toBe(true)
  // Clearing affects only the selection on the screen; the stored filter keeps its day until the
  // choice is applied.
  expect(store.getState().search.filter.dates).toEqual([day(1)])

  await press('applyBtn')
  const { filter, getSearch } = store.getState().search
  expect(filter).toMatchObject({ dates: [], startTime: '', startIndex: null, endIndex: null })
  expect(filter).toMatchObject({ calendarType: CalendarTypeEnum.MULTIPLE, calendar: {} })
  expect(selectPrefilledDate(store.getState() as RootState)).toBeNull()
  expect(getSearch.status).toBe(LOADING)
  expect(CurrentRoute()).toBe('LandingScreen')
})

test('twenty days at most are searched, at the time that the wheels show', async () => {
  const store = await openDates()
  // Days 1 to 20 fill the selection, and the 21st press brings up the warning.
  for (let ahead = 1; ahead <= 21; ahead += 1) await press(day(ahead))
  expect(await screen.findByText('Max dates reached')).toBeTruthy()
  // Removing day 1 leaves 19, so day 21 now fits and the result runs from day 2 to day 21.
  await press(day(1))
  await press(day(21))
  await press('nextBtn')
  const times = { start: { h: 10, m: 0 }, end: { h: 14, m: 0 } }
  // The default times arrive after the time step has opened, and they are submitted without
  // touching the wheels.
  await act(async () => void store.dispatch(getDefaultTimesByActivitySuccess({ data: times })))
  await press('submitDateTimeBtn')

  const { filter } = store.getState().search
  expect(filter.dates).toEqual(Array.from({ length: 20 }, (_, index) => day(index + 2)))
  // Slots are half an hour apart from 6:00 am at index 0, so 10:00 am is 8 and 2:00 pm is 16.
  expect(filter).toMatchObject({
    startTime: '10:00 am',
    startIndex: 8,
    endTime: '2:00 pm',
    endIndex: 16,
    calendar: { timeSelected: true },
  })
  expect(CurrentRoute()).toBe('LandingScreen')
})

test('only the shown tab is searched', async () => {
  const store = await openDates()
  // This day is chosen on the tab that is hidden later, so it must be absent from the filter.
  await press(day(3))
  await press('flexibleToggleBtn')
  expect(screen.getByText('Any day in...')).toBeTruthy()
  await act(async () => void fireEvent.click(screen.getByLabelText('Saturday')))
  // Saturday was pressed first. The heading sorts the weekdays, while the filter keeps the order
  // of the presses, `[6, 0]`.
  await act(async () => void fireEvent.click(screen.getByLabelText('Sunday')))
  expect(screen.getByText('Any Sun, Sat in...')).toBeTruthy()
  await press('nextBtn')
  await press('skipTimeBtn')

  expect(store.getState().search.filter).toMatchObject({
    dates: [],
    dows: [6, 0],
    months: [],
    calendarType: CalendarTypeEnum.FLEXIBLE,
    startTime: '',
    endIndex: null,
    calendar: { timeSelected: false },
  })
})

test('in the last half hour of today the day is searched without a time', async () => {
  // The month is zero-based, so this is 3 June at 23:40. `advanceTimers` keeps the fake clock
  // running, without which awaited timeouts would not fire.
  jest.useFakeTimers({ now: new Date(2030, 5, 3, 23, 40), advanceTimers: true })
  const store = await openDates()
  await press('2030-06-03')
  // The time step is skipped here: this press alone leads to the landing screen.
  await press('nextBtn')
  jest.useRealTimers()
  expect(CurrentRoute()).toBe('LandingScreen')
  expect(store.getState().search.filter).toMatchObject({
    dates: ['2030-06-03'],
    startIndex: null,
    endIndex: null,
    calendar: { timeSelected: false },
  })
})
