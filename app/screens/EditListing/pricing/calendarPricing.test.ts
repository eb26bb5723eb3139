/*
 * Checks the rules for the hours of a calendar rate, the labels for its days and hours, and the
 * form values read from stored rates. The clocks of the first table go through `timeToTimestamp`,
 * as the form's own times do.
 */
import { withDefaults } from 'app/services/forms/defaults'
import { timeToTimestamp, validateEndTime } from './calendarRate'
import { getRateForm, isEndValid, newRate } from './calendarRateForm'
import { getDayLabel, getRateTimeLabel, Weekends } from './calendarRateLabels'

// The cases bracket the early-morning limit: an end at 6:59 still counts as the next morning, one
// at 7:00 doesn't. From 5:00 to 4:00 fails because the start itself lies before 6:00.
test.each([
  ['9:00', '17:00', true],
  ['17:00', '9:00', false],
  ['22:00', '0:30', true],
  ['20:00', '6:59', true],
  ['20:00', '7:00', false],
  ['5:00', '4:00', false],
  ['6:00', '6:00', true],
  ['12:00', '12:00', false],
])('a rate from %s to %s: %s', (starts, ends, isValid) => {
  const stamp = (clock: string) => {
    const [hours, minutes] = clock.split(':').map(Number)
    return timeToTimestamp(hours, minutes)
  }
  expect(validateEndTime(stamp(starts), stamp(ends))).toBe(isValid)
})

// Sunday before Saturday matches no common set, since sets are compared in week order, so the days
// are listed singly.
test.each([
  [['Friday', ...Weekends], 'Weekends'],
  [['Sunday', 'Saturday'], 'Sun, Sat'],
  [['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', ...Weekends], 'Everyday'],
  [[], undefined],
])('the days %j read "%s"', (days, label) => {
  expect(getDayLabel(days)).toBe(label)
})

const evening = { group_id: 'a', all_day: false, start: { time: { h: 22, m: 0 } } }

test.each([
  [{ ...evening, end: { time: { h: 2, m: 30 } } }, 'en-US', '10:00 pm – 2:30 am'],
  [{ ...evening, end: { time: { h: 2, m: 30 } } }, 'fr-FR', '22:00 – 02:30'],
  [{ group_id: 'a', all_day: true }, 'en-US', 'All day'],
  [evening, 'en-US', '10:00 pm'],
  [undefined, 'en-US', ''],
])('the hours of %j read in %s "%s"', (rate, language, label) => {
  expect(getRateTimeLabel(rate, language)).toBe(label)
})

test('the form opens with a stored rate, and with an end where none is stored', () => {
  const group = { group_id: 'a', name: 'Evening', hourly_rate: 120, dows: [5] }
  const form = withDefaults(
    getRateForm({ prices: [evening], pricesByGroup: [group] }, 'a'),
    newRate,
  )
  expect(form).toMatchObject({
    groupId: 'a',
    hourlyRate: '120',
    days: [5],
    variant: 'CUSTOM_TIME',
    starts: timeToTimestamp(22),
    ends: timeToTimestamp(17),
  })
  // The missing end became the default 17:00, which is neither after 22:00 nor early the next
  // morning.
  expect(isEndValid(form)).toBe(false)
})
