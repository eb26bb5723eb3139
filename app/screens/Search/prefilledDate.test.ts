/*
 * Checks how the queried range of the first hit becomes the calendar's initial day and slots, and
 * which ranges give nothing.
 */
import { convertAvailabilityHits } from 'app/services/listings/convertListingItemProps'
import { getPrefilledDate } from './prefilledDate'

const prefill = (start?: string | null, end?: string | null) =>
  getPrefilledDate([convertAvailabilityHits({ queried_range: { start, end } })])

test('a found day and its half hours go into the booking calendar', () => {
  // Months count from 0 in `Date`, so 5 is June. Slot 8 is 10:00 am; 2:30 pm is nine half hours
  // later, slot 17, and 12:30 am is 29 later, slot 37.
  const found = {
    date: new Date(2025, 5, 14).toISOString(),
    dateString: '2025-06-14',
    startTime: '10:00 am',
    startTimeIndex: 8,
  }
  expect(prefill('2025-06-14T10:00:00', '2025-06-14T14:30:00')).toEqual({
    ...found,
    endTime: '2:30 pm',
    endTimeIndex: 17,
  })
  expect(prefill('2025-06-14T10:00', '2025-06-15T00:30')).toEqual({
    ...found,
    endTime: '12:30 am',
    endTimeIndex: 37,
  })
})

test.each([
  ['no times', '2025-06-14', '2025-06-15'],
  ['a time between the half hours', '2025-06-14T10:15:00', '2025-06-14T12:00:00'],
  ['no end', '2025-06-14T10:00:00', null],
  ['no day', 'T10:00:00', 'T12:00:00'],
])('with %s there is nothing to prefill', (_case, start, end) => {
  expect(prefill(start, end)).toBeUndefined()
  expect(getPrefilledDate([])).toBeUndefined()
})
