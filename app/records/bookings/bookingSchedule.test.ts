import {
  convertReviewDatesToSchedule,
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
