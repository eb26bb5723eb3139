/*
 * Checks how chosen days become the server's schedule, how the query for a day's free times is
 * built, and which text is read from a failed response. Chosen days go through
 * `convertReviewDatesToSchedule` first, and its result through `getSchedule`.
 */
import {
  convertReviewDatesToSchedule,
  getSchedule,
  handleStartTimeSelected,
} from './bookingSchedule'
import { bookingError, getProcessingBookingErrorMessage } from './getProcessingBookingErrorMessage'

const at = (y: number, m: number, d: number, hour: number, minute: number) => ({
  date: { y, m, d },
  time: { h: hour, m: minute },
})

// The hour of the end decides its day: 6:30 am has hour 6 and moves to the next day, while 7:00 am
// stays. Months and years roll over, as from 28 February to 1 March.
test.each([
  ['2030-12-31', '6:00 pm', '11:30 pm', at(2030, 12, 31, 18, 0), at(2030, 12, 31, 23, 30)],
  ['2030-12-31', '6:30 pm', '12:00 am', at(2030, 12, 31, 18, 30), at(2031, 1, 1, 0, 0)],
  ['2030-02-28', '5:00 am', '6:30 am', at(2030, 2, 28, 5, 0), at(2030, 3, 1, 6, 30)],
  ['2030-02-28', '5:30 am', '7:00 am', at(2030, 2, 28, 5, 30), at(2030, 2, 28, 7, 0)],
])(
  '%s from %s to %s is booked for these days and times',
  (date, startTime, endTime, start, end) => {
    const schedule = convertReviewDatesToSchedule([{ date, startTime, endTime }])
    expect(schedule[0]).toMatchObject({ dateKey: date, startTime, endTime })
    // `toEqual` would fail if `dateKey` or the two time texts were still there.
    expect(getSchedule(schedule)).toEqual([{ start, end }])
  },
)

test("a day's times are requested by its own keys", () => {
  const choice = { spaceId: 's', listingId: 'l', timeIndex: 4 }
  expect(handleStartTimeSelected('2030-01-05', choice)).toMatchObject({
    dateKeyDay: '05-01-2030',
    dateKeyYear: '2030-01-05',
    bookingRequestData: { day: '05', month: '01', year: '2030', date: '05-01-2030', ...choice },
  })
  expect(handleStartTimeSelected(null, choice)).toBeUndefined()
})

// A text in `body.message` wins over the outer `message`, which is still used if `errors` is no
// list or holds only nulls.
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
