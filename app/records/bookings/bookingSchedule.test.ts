import type { PickerTime } from 'app/i18n/pickerTimes'
import { timeSlotTable } from 'app/i18n/timeSlots'
import {
  checkValidTimes,
  convertReviewDatesToSchedule,
  getNewSelectedTimes,
  getSchedule,
  handleStartTimeSelected,
} from './bookingSchedule'
import { bookingError, getProcessingBookingErrorMessage } from './getProcessingBookingErrorMessage'

test.each([
  ['2030-12-31', '6:00 pm', '11:30 pm', { y: 2030, m: 12, d: 31 }, { h: 23, m: 30 }],
  ['2030-12-31', '6:00 pm', '12:00 am', { y: 2031, m: 1, d: 1 }, { h: 0, m: 0 }],
  ['2030-02-28', '5:00 am', '6:30 am', { y: 2030, m: 3, d: 1 }, { h: 6, m: 30 }],
  ['2030-02-28', '5:00 am', '7:00 am', { y: 2030, m: 2, d: 28 }, { h: 7, m: 0 }],
])('%s from %s to %s ends on the right day', (date, startTime, endTime, day, time) => {
  const schedule = convertReviewDatesToSchedule([{ date, startTime, endTime }])
  expect(schedule[0]).toMatchObject({ dateKey: date, startTime, endTime })
  const [{ start, end }] = getSchedule(schedule)
  expect(end).toEqual({ date: day, time })
  expect(getSchedule(schedule)).toEqual([{ start, end }])
})

test("a day's times are requested by its own keys", () => {
  const choice = { spaceId: 's', listingId: 'l', timeIndex: 4 }
  expect(handleStartTimeSelected('2030-01-05', choice)).toMatchObject({
    dateKeyDay: '05-01-2030',
    dateKeyYear: '2030-01-05',
    bookingRequestData: { day: '05', month: '01', year: '2030', date: '05-01-2030', ...choice },
  })
  expect(handleStartTimeSelected(null, choice)).toBeUndefined()
})

const slots = (...free: number[]): PickerTime[] =>
  timeSlotTable.map(({ time, time_index }) => ({
    time: time.replace('*', ''),
    time_index,
    available: free.includes(time_index),
  }))

const preferred = { preferredStart: '5:00 pm', preferredEnd: '6:00 pm' }

test.each([
  ['the last free end within the minimum duration', [20, 22], [21, 24, 27], {}, [20, 24]],
  ['no end if all free ones are too late', [20], [30], {}, [20, null]],
  ['the preferred times', [20, 22], [24, 26], preferred, [22, 24]],
  [
    'other times if only a start is preferred',
    [20, 22],
    [24, 26],
    { preferredStart: '5:00 pm' },
    [20, 26],
  ],
  ['the preferred times, even if they are taken', [20], [26], preferred, [22, 24]],
  ['nothing free', [], [24], {}, [null, null]],
])('preselects %s', (_name, starts, ends, preferences, [start, end]) => {
  const free = (indexes: number[]) => slots(...indexes).filter(({ available }) => available)
  const times = checkValidTimes(free(starts), free(ends), {
    minDuration: 3,
    ...preferences,
  })
  expect([times.startTimeIndex, times.endTimeIndex]).toEqual([start, end])
})

test.each([
  ['the first free times', [null, null], [20, 22], [22, 24], {}, [20, 24]],
  ['the chosen ones', [20, 24], [20], [22, 24], preferred, [20, 24]],
  ['the last free end before a taken one', [20, 26], [20], [22, 24], {}, [20, 24]],
  ['the first free end, if none is free before it', [20, 21], [20], [22, 24], {}, [20, 22]],
  ['the first free end, if none was chosen', [20, null], [20], [22, 24], {}, [20, 22]],
  ['a chosen start that is taken', [19, 22], [20], [22, 24], {}, [19, 22]],
  ['the times of the search', [null, null], [20, 22], [24], preferred, [22, 24]],
  ['a searched start that is taken', [null, null], [20], [24], preferred, [22, 24]],
  ['a searched end that is taken', [null, null], [20, 22], [23], preferred, [22, 24]],
  [
    'a searched end that is taken, after a change of the day',
    [22, 24],
    [20, 22],
    [23],
    preferred,
    [22, 24],
  ],
])('a day has %s', (_name, [startTimeIndex, endTimeIndex], starts, ends, preferences, expected) => {
  const day = { date: '2030-01-05', startTimeIndex, endTimeIndex }
  const options = { minDuration: 2, ...preferences }
  const times = getNewSelectedTimes(day, slots(...starts), slots(...ends), new Date(), options)
  const selected = { ...day, ...times }
  expect([selected.startTimeIndex, selected.endTimeIndex]).toEqual(expected)
})

test.each([
  [{ body: { message: 'Taken' }, message: 'No' }, 'Taken'],
  [
    {
      body: {
        errors: [
          ['code', 'x'],
          ['message', 'Too late'],
        ],
      },
    },
    'Too late',
  ],
  [{ message: 'No' }, 'No'],
  [{ body: { message: { code: 1 } } }, expect.stringMatching(/\w/)],
  [{ message: 'No', body: { errors: 'x' } }, 'No'],
  [{ message: 'No', body: { errors: [null, null] } }, 'No'],
  ['<html>', ''],
  [{}, ''],
  [undefined, ''],
  [null, ''],
])('reads the error message from %j', (body, message) => {
  expect(getProcessingBookingErrorMessage(bookingError(body))).toEqual(message)
})
