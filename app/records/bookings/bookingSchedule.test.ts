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
  ['other times if the preferred ones are taken', [20], [24, 26], preferred, [20, 26]],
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
  ['stays', 24, 24],
  ['gives way to the last free one before it when it is taken', 26, 24],
  ['is the first free one when none is free before it', 21, 22],
  ['is the first free one when none was chosen', null, 22],
])('the end of a chosen start %s', (_name, chosen, end) => {
  const day = { date: '2030-01-05', startTimeIndex: 20, endTimeIndex: chosen }
  const times = getNewSelectedTimes(day, slots(20), slots(22, 24), new Date())
  expect(times).toMatchObject({ endTimeIndex: end })
  expect(times).not.toHaveProperty('startTime')
})

test('a day whose chosen start is taken gets new times', () => {
  const day = { date: '2030-01-05', startTimeIndex: 19, endTimeIndex: 22 }
  const times = getNewSelectedTimes(day, slots(20), slots(22, 24), new Date(), { minDuration: 2 })
  expect(times).toMatchObject({ startTimeIndex: 20, endTimeIndex: 24 })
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
