/*
 * Checks how a block's dates react to a series of choices, by running the real picker and form
 * hooks against a real store. `chooseDays` replays the choices one by one, as a host would make
 * them, and returns the resulting start and end as short texts. The three tables cover moving to
 * another day, doing so while "All day" is on, and which days "All day" covers late in the
 * evening.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import { format } from 'date-fns'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from 'app/store/rootReducer'
import { toggleAllDay } from './block'
import { useBlock } from './useBlock'
import { useBlockTimeCalendar } from './useBlockTimeCalendar'

/** A day for the start or the end, and a slot unless the preselected one is kept. "All day" turns that on or off. */
type Choice = [side: 'start' | 'end' | 'all day', day?: string, slotIndex?: number]

/** Opens the form, chooses these days, and returns the new times. */
function chooseDays(openedAt: Date, choices: Choice[]) {
  // The initial block and the check whether it is over both depend on the clock. Fixing it at the
  // opening time makes the result independent of the real date.
  jest.useFakeTimers({ now: openedAt })
  const store = configureStore({ reducer: rootReducer })
  // The last part must be the opening time in milliseconds, from which `useBlock` derives the
  // initial hour.
  const form = `calendarBlock/space-1/${+openedAt}` as const
  // Both hooks run in one component with the same key, so that a change through the picker reaches
  // `block` and the other way round.
  const { result, rerender } = renderHook(
    ([side, day]) => ({
      picker: useBlockTimeCalendar(form, day, side === 'start'),
      ...useBlock(form),
    }),
    {
      initialProps: choices[0],
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  )
  for (const choice of choices) {
    // The side and day must be set before `result.current` is read. Otherwise the picker would
    // change the previous side, and `storedIndex` would belong to that side too.
    rerender(choice)
    const { picker, block, updateValues } = result.current
    // Without a slot the preselected one is submitted, as if the host confirmed the wheel
    // untouched.
    const [side, day = '', slotIndex = picker.storedIndex] = choice
    act(() => {
      // With "All day" on no slot is passed, just as the screen does for a date-only choice.
      if (side === 'all day') updateValues(toggleAllDay(block))
      else picker.submitDateAndTime(day, block.allDay ? undefined : slotIndex)
    })
  }
  const { startDate, endDate } = result.current.block
  jest.useRealTimers()
  // Day of the month and time are enough, as the cases stay within one month.
  return [startDate, endDate].map((date) => format(date, 'd HH:mm'))
}

/**
 * Rounded up to the next half-hour, the block opened at 19:40 runs from 20:00 to 21:00.
 */
const evening = new Date(2030, 0, 5, 19, 40)
/**
 * Slots are half-hours counted from 6:00, so 23:00 is (23 - 6) * 2 = 34, and 19:00 is 26.
 */
const ELEVEN = 34

test.each<[string, Date, Choice[], string[]]>([
  ['the start', evening, [['start', '2030-01-07']], ['7 20:00', '7 21:00']],
  ['the end', evening, [['end', '2030-01-07']], ['5 20:00', '7 21:00']],
  [
    'an end before the start',
    evening,
    [
      ['start', '2030-01-07'],
      ['end', '2030-01-07', ELEVEN],
      ['end', '2030-01-06'],
    ],
    ['7 20:00', '7 23:00'],
  ],
  [
    'a start that was too late at first',
    evening,
    [
      ['start', '2030-01-20'],
      ['start', '2030-01-07'],
    ],
    ['7 20:00', '7 21:00'],
  ],
  [
    'a start that was after the chosen end at first',
    evening,
    [
      ['end', '2030-01-09'],
      ['start', '2030-01-20'],
      ['start', '2030-01-07'],
    ],
    ['7 20:00', '9 21:00'],
  ],
  [
    'a start that is earlier on the day to which the chosen times have moved',
    evening,
    [
      ['end', '2030-01-05', ELEVEN],
      ['start', '2030-01-07'],
      ['start', '2030-01-07', 26],
    ],
    ['7 19:00', '7 23:00'],
  ],
  [
    'a start late in the evening',
    new Date(2030, 0, 5, 22, 40),
    [['start', '2030-01-07']],
    ['7 23:00', '8 00:00'],
  ],
  [
    // Only times from 6 am on can be chosen.
    'a start in the night',
    new Date(2030, 0, 5, 1, 40),
    [['start', '2030-01-07']],
    ['7 06:00', '7 07:00'],
  ],
])('choosing another day for %s keeps the time of day', (_case, openedAt, days, expected) => {
  // For an end before the start, 23:00 on the 6th is chosen while the block starts at 20:00 on the
  // 7th. `setEnd` measures the length up to 23:00 on the 7th, three hours, and the block ends
  // there.
  expect(chooseDays(openedAt, days)).toEqual(expected)
})

test.each<[string, Choice[], string[]]>([
  ['another start', [['start', '2030-01-07']], ['7 22:00', '7 23:00']],
  ['another end', [['end', '2030-01-07']], ['5 22:00', '7 23:00']],
])('with %s the times of day are back once "All day" is off', (_case, days, expected) => {
  // Switching on first and off last shows that the hidden times of day survive a change of day in
  // between.
  const choices: Choice[] = [['all day'], ...days, ['all day']]
  expect(chooseDays(new Date(2030, 0, 5, 21, 40), choices)).toEqual(expected)
})

test.each<[string, Choice[], string[]]>([
  ['one day', [['all day']], ['5', '5']],
  ['the day of another start', [['start', '2030-01-07'], ['all day']], ['7', '7']],
  [
    'only the start if the end had to give way to it',
    [['end', '2030-01-06', 12], ['start', '2030-01-06', 34], ['all day']],
    ['6', '6'],
  ],
  [
    'one day if the evening ends after midnight since it starts later',
    [
      ['start', '2030-01-07', 28],
      ['end', '2030-01-07', 32],
      ['start', '2030-01-09', 34],
      ['all day'],
    ],
    ['9', '9'],
  ],
  [
    'one day if a night has moved into it',
    [['end', '2030-01-06', 4], ['start', '2030-01-09', 8], ['all day']],
    ['9', '9'],
  ],
  [
    'as many days as were chosen if the start is after them, also when it is off again',
    [['end', '2030-01-07'], ['start', '2030-01-16'], ['all day'], ['all day']],
    ['16', '18'],
  ],
  ['a chosen end, too', [['end', '2030-01-06'], ['all day']], ['5', '6']],
  [
    'the same days when it is on again',
    [['all day'], ['end', '2030-01-07'], ['all day'], ['all day']],
    ['5', '7'],
  ],
])('late in the evening "All day" blocks %s', (_case, choices, expected) => {
  // The block opened at 22:40 runs from 23:00 to midnight, which already belongs to the 6th. With
  // a length of 0 days, "All day" still covers the 5th alone.
  const times = chooseDays(new Date(2030, 0, 5, 22, 40), choices)
  // Only the days are compared, since some cases end with "All day" off and have a time.
  expect(times.map((time) => time.split(' ')[0])).toEqual(expected)
})
