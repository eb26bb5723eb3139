/*
 * Checks the conversions between schedules, review dates and display text, and the expiry, order
 * and validity checks built on them. One schedule and its review form serve as shared fixtures for
 * the first group, whose dates are mostly built from local parts to match how the code reads them.
 * Tests that depend on the current moment freeze the clock first.
 */
import { describeInTimeZones } from './testTimeZones'
import {
  checkDatesMatch,
  compareDates,
  convertHMtoTimeString,
  formatDateByType,
  formatScheduleForDate,
  getDaysDifference,
  getEarliestScheduleTimestamp,
  getFromDate,
  haveAnyTimesExpired,
  isSelectedTimeValid,
  getScheduleInstant,
  timeRangeValid,
  TimeUtils,
} from './timeUtils'

/**
 * Runs from 22:00 to midnight, so the end already falls on the next day.
 */
const schedule = {
  start: { date: { y: 2024, m: 3, d: 9 }, time: { h: 22, m: 0 } },
  end: { date: { y: 2024, m: 3, d: 10 }, time: { h: 0, m: 0 } },
}
/**
 * The same period with a single date: the end's own day, 10 March, is lost here.
 */
const review = { date: '2024-03-09', startTime: '10:00 pm', endTime: '12:00 am' }

// Without this, a clock frozen by one test would still be frozen in the next.
afterEach(() => jest.useRealTimers())

describeInTimeZones(() => {
  test('turns schedules into review dates and back', () => {
    expect(TimeUtils.scheduleToReviewDates(schedule)).toEqual(review)
    // The way back is lossy: the end gets the start's day, 9 March instead of 10 March.
    expect(TimeUtils.reviewToScheduleDates(review)).toEqual({
      start: schedule.start,
      end: { date: schedule.start.date, time: schedule.end.time },
    })
    // `Date` counts months from 0, so 2 is the March that the schedule writes as 3.
    const start = new Date(2024, 2, 9, 22)
    expect(TimeUtils.formatSchedule('start', schedule)).toEqual(start)
    expect(TimeUtils.scheduleHash('start', start)).toEqual({ start: schedule.start })
    expect(TimeUtils.scheduleHash('end')).toEqual({ end: {} })
    expect(TimeUtils.formatDateForSchedule(review.date)).toEqual(schedule.start.date)
  })

  test('tells whether a booked time has begun', () => {
    // One minute past the 22:00 start.
    jest.useFakeTimers({ now: new Date(2024, 2, 9, 22, 1) })
    expect(haveAnyTimesExpired([schedule])).toBe(true)
    expect(haveAnyTimesExpired([review], 'review')).toBe(true)
    expect(haveAnyTimesExpired([{ ...review, startTime: '10:30 PM' }], 'review')).toBe(false)
    // A start without a time does not count as begun, even on a past day, because no valid moment
    // comes out of it to compare with now.
    expect(haveAnyTimesExpired([{ start: { date: { y: 2024, m: 3, d: 1 } } }])).toBe(false)
    expect(haveAnyTimesExpired([])).toBe(false)

    // This is 22:30 on 9 March in Los Angeles, past the 22:00 start, but only 20:30 in Honolulu.
    jest.setSystemTime(new Date('2024-03-10T06:30:00Z'))
    expect(haveAnyTimesExpired([schedule], 'schedule', 'America/Los_Angeles')).toBe(true)
    expect(haveAnyTimesExpired([review], 'review', 'Pacific/Honolulu')).toBe(false)
  })

  test('finds the earliest start', () => {
    // The earlier start comes second in the list, so the search has to replace its first
    // candidate.
    const earlier = { start: { ...schedule.start, date: { y: 2024, m: 2, d: 29 } } }
    const first = new Date(2024, 1, 29, 22)
    expect(getEarliestScheduleTimestamp([schedule, earlier])).toEqual(first)
    expect(getEarliestScheduleTimestamp([])).toBe('')
  })

  test('counts days and compares dates across the start of daylight saving time', () => {
    // Calendar days count, not elapsed time: little more than two days pass between these moments,
    // yet the dates are three apart.
    expect(getDaysDifference('2024-03-12', new Date(2024, 2, 9, 23, 59))).toBe(3)
    expect(compareDates('2024-03-09', '2024-03-08')).toBe(24 * 60 * 60 * 1000)
    expect(checkDatesMatch('2024-03-10', new Date(2024, 2, 10, 23, 59))).toBe(true)
    expect(checkDatesMatch('2024-03-10', undefined)).toBe(false)
    // Unreadable dates format to an empty string, and two empty strings must not pass as the same
    // day.
    expect(checkDatesMatch('soon', 'soon')).toBe(false)
  })

  test('formats days', () => {
    jest.useFakeTimers({ now: new Date(2024, 2, 9, 23, 59) })
    expect(formatScheduleForDate({ day: 7, month: 3, year: 2025 })).toBe('2025-03-07')
    // An incomplete record falls back to today, taken from the frozen clock.
    expect(formatScheduleForDate({ day: null, month: null, year: null })).toBe('2024-03-09')
    // Here the month counts from 0, so 2 gives "03", while `formatScheduleForDate` above takes 3
    // for March.
    expect(formatDateByType({ year: 2025, month: 2, day: 7 }, 'MM-DD-YYYY')).toBe('03-07-2025')
  })
})

// Despite their names, "hh" gives the whole 24-hour time and "hour" the whole 12-hour time.
test.each([
  ['month', '01'],
  ['year', '2024'],
  ['day', '05'],
  ['dayName', 'Friday'],
  ['monthName', 'Jan'],
  ['hh', '18:05'],
  ['mm', '05'],
  ['hour', '6:05 PM'],
])('returns the %s of a date', (part, text) => {
  expect(getFromDate(new Date(2024, 0, 5, 18, 5), part)).toBe(text)
})

test('formats the ordinal day, or the whole date with a pattern', () => {
  expect(getFromDate(new Date(2024, 0, 2), 'day', true)).toBe('2nd')
  expect(getFromDate('2024-01-05', undefined, false, 'DD/MM')).toBe('05/01')
  // Text needs a pattern: without one the result is undefined, even when a part is named.
  expect(getFromDate('2024-01-05', 'month')).toBeUndefined()
})

// Hour 0 is a valid value and gives 12 am; only a missing hour or minute gives an empty string.
test.each([
  [{ h: 0, m: 5 }, 'en-US', '12:05 am'],
  [{ h: 12, m: 0 }, undefined, '12:00 pm'],
  [{ h: 23, m: 30 }, 'fr-FR', '23:30'],
  [{ h: 23 }, 'fr-FR', ''],
])('formats %p on the clock of %s', (time, locale, text) => {
  expect(convertHMtoTimeString(time, locale)).toBe(text)
})

// For 03:00 in Los Angeles, the first guess uses the offset of -8 hours and gives 11:00 UTC. That
// is after the change at 10:00 UTC, so the second pass uses -7 hours and gives 10:00 UTC.
test.each([
  ['America/Los_Angeles', { y: 2027, m: 3, d: 14 }, '2027-03-14T01:00:00-08:00'],
  // The first moment of daylight saving time.
  ['America/Los_Angeles', { y: 2027, m: 3, d: 14 }, '2027-03-14T03:00:00-07:00'],
  ['Australia/Sydney', { y: 2027, m: 1, d: 1 }, '2027-01-01T00:30:00+11:00'],
])('the schedule of a space in %s is in its local time on %p', (zone, date, moment) => {
  // The hour and minute are cut from the text because `Date` getters would return them in the
  // device's zone.
  const part = { date, time: { h: Number(moment.slice(11, 13)), m: Number(moment.slice(14, 16)) } }
  const instant = getScheduleInstant('start', { start: part, end: part }, zone)
  expect(instant).toEqual(new Date(moment))
})

// 12 counts as hour 0 of its half day, so 12 pm comes before 1 pm. Equal hours are not a valid
// range.
test.each([
  ['11 am', '1 pm', true],
  ['1 PM', '11 AM', false],
  ['12 pm', '1 pm', true],
  ['1 pm', '1 pm', false],
])('a time from %s to %s: %p', (start, end, isValid) => {
  const [[startHour, startSuffix], [endHour, endSuffix]] = [start.split(' '), end.split(' ')]
  expect(isSelectedTimeValid(startHour, endHour, startSuffix, endSuffix)).toBe(isValid)
})

// In 2026 the years run from 26 up to but not including 46. Text such as "x" becomes NaN and fails
// both bounds.
test.each([
  ['month', ['0', '1', '12', '13', 'x'], ['1', '12']],
  ['year', [25, 26, 45, 46], [26, 45]],
])('checks the %s of a card', (kind, values, valid) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 1) })
  expect((values as (string | number)[]).filter((value) => timeRangeValid(kind, value))).toEqual(
    valid,
  )
})
