/*
 * Tests the calendar on two levels: the functions that compute months and weeks directly, and the
 * rendered component for presses, the first weekday and the header. The rendered tests share a
 * helper that supplies the store and the safe area. Days are found by test IDs equal to their date
 * strings.
 */
import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import CVCalendar from './CVCalendar'
import { getMonths, getWeeks } from './monthDays'

/**
 * With initial metrics the provider renders its children at once, without waiting for a native
 * measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
}

/**
 * The given properties come last and so can replace the default minDate and language.
 */
function renderCalendar(properties: ComponentProps<typeof CVCalendar>, isAuthorized = true) {
  const store = configureStore({ reducer: { auth: () => ({ isAuthorized }) } })
  return render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <CVCalendar minDate="2030-02-10" preferredLang="fr-FR" {...properties} />
      </SafeAreaProvider>
    </Provider>,
  )
}

/**
 * The names in document order, so the first one is the day on which the week starts.
 */
const dayNames = () =>
  screen.getAllByText(/^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)$/).map(({ textContent }) => textContent)

// Each row holds a day, the first weekday (0 is Sunday), the number of weeks, the first week and
// the number of days. June 2030 starts on a Saturday: 6 blanks and 30 days make 36 cells, one more
// than five weeks hold, hence 6 rows.
it.each([
  ['2030-02-10', 0, 5, [null, null, null, null, null, 1, 2], 28],
  ['2030-02-10', 1, 5, [null, null, null, null, 1, 2, 3], 28],
  ['2032-02-01', 0, 5, [1, 2, 3, 4, 5, 6, 7], 29],
  ['2030-06-30', 0, 6, [null, null, null, null, null, null, 1], 30],
])('lays out the month of %s from weekday %i on', (day, firstDay, rows, firstWeek, length) => {
  const [month] = getMonths(day, 0)
  const weeks = getWeeks(month, firstDay)
  expect(weeks).toHaveLength(rows)
  expect(weeks[0].map((cell) => cell?.day ?? null)).toEqual(firstWeek)
  // Drops the blank cells, so that only real days are counted.
  expect(weeks.flat().filter(Boolean)).toHaveLength(length)
})

it('counts months over the end of a year', () => {
  // The second argument counts the months after the first, so 2 gives three months.
  const keys = getMonths('2030-12-31', 2).map(({ dateString }) => dateString)
  expect(keys).toEqual(['2030-12-01', '2031-01-01', '2031-02-01'])
})

it('reports the days that can be selected', () => {
  const onCalendarDayPress = jest.fn()
  renderCalendar({
    onCalendarDayPress,
    selectedDays: ['2030-02-15'],
    disabledMonthDays: {
      '2030-02-12': { disabled: true, disableTouchEvent: true },
      '2030-02-13': { marked: true },
      '2030-02-15': { disabled: true, disableTouchEvent: true },
    },
  })
  // The 9th lies before minDate and the 12th has its touches disabled, so neither reports. The
  // 13th is only marked. The 15th reports although it is disabled, because the marking of a
  // selected day replaces the caller's.
  for (const day of ['09', '12', '13', '15']) fireEvent.click(screen.getByTestId(`2030-02-${day}`))

  const pressed = onCalendarDayPress.mock.calls.map(([day]) => day)
  expect(pressed.map(({ dateString }) => dateString)).toEqual(['2030-02-13', '2030-02-15'])
  // `month` counts from 1, but the Date constructor counts from 0: February is 2 in one and 1 in
  // the other. The timestamp is midnight in local time.
  expect(pressed[0]).toEqual({
    dateString: '2030-02-13',
    day: 13,
    month: 2,
    year: 2030,
    timestamp: +new Date(2030, 1, 13),
  })
  expect(screen.getByTestId('2030-02-15').getAttribute('aria-pressed')).toBe('true')
})

it("starts the week as in the user's language, or as on the device if signed out", () => {
  const { unmount } = renderCalendar({})
  expect(dayNames()[0]).toBe('Mon')
  // Without this the first calendar would stay in the document and its "Mon" would still be the
  // first name found.
  unmount()
  renderCalendar({}, false)
  expect(dayNames()[0]).toBe('Sun')
})

it('renders the header above the first month only', () => {
  renderCalendar({ minDate: '2030-02-01', listHeader: () => <Text>Choose your days</Text> })
  // `getByText` throws if it finds more than one match, so this also checks that the header isn't
  // repeated.
  const header = screen.getByText('Choose your days')
  const title = screen.getByText('February 2030')
  expect(header.compareDocumentPosition(title)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
})
