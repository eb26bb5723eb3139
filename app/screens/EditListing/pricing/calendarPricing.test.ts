import { getDayLabel, getRateTimeLabel, Weekends } from './calendarRateLabels'
import { clockStamp, validateEndTime } from './calendarRate'
import {
  calendarPricingSlice,
  clearCalendarPricingFields,
  getCalendarPricesSuccess,
  setDay,
  setRateByGroupId,
} from './calendarPricingSlice'

const { reducer } = calendarPricingSlice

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
    return clockStamp(hours, minutes)
  }
  expect(validateEndTime(stamp(starts), stamp(ends))).toBe(isValid)
})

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

test('the form opens with a stored rate and leaves the list alone when it closes', () => {
  const group = { group_id: 'a', name: 'Evening', hourly_rate: 120, dows: [5] }
  const loaded = reducer(
    undefined,
    getCalendarPricesSuccess({ prices: [evening], pricesByGroup: [group] }),
  )
  const form = [setRateByGroupId('a'), setDay(3), setDay(1), setDay(3)].reduce(reducer, loaded)
  expect(form).toMatchObject({
    selectedGroupId: 'a',
    hourlyRate: { value: '120', isValid: true },
    applyToDays: [5, 1],
    applyToTime: {
      variant: 'CUSTOM_TIME',
      custom: { starts: clockStamp(22), ends: clockStamp(17), isEndValid: false },
    },
  })
  expect(reducer(form, clearCalendarPricingFields())).toEqual(loaded)
})
