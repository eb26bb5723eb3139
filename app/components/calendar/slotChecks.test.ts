/*
 * Checks which slots can be selected at a fixed moment, and the lookups of a slot by position or
 * by time. The same cases run through the single check and the list filter, so the two must agree.
 */
import { isValidTime, isValidTimeIndex, setEndTimeRecursively, sortValidTimes } from './slotChecks'

const today = '2030-01-05'
/**
 * Months count from 0, so this is 14:10 on the day that `today` names.
 */
const now = +new Date(2030, 0, 5, 14, 10)

it.each([
  ['a free slot of any day', { time: '9:00 am', available: true }, '', true],
  ['a free slot of tomorrow', { time: '9:00 am', available: true }, '2030-01-06', true],
  ['a taken slot of tomorrow', { time: '9:00 am', available: false }, '2030-01-06', false],
  ['a free slot of yesterday', { time: '9:00 pm', available: true }, '2030-01-04', false],
  ['a free slot of today that is over', { time: '2:00 pm', available: true }, today, false],
  ['a free slot of today to come', { time: '2:30 pm', available: true }, today, true],
  ['a taken slot of today to come', { time: '2:30 pm', available: false }, today, false],
  ['the early hours of today', { time: '12:30 am', available: true }, today, false],
  [
    'the early hours after today',
    { time: '12:30 am', available: true, overnight: true },
    today,
    true,
  ],
  ['a slot of unknown availability', { time: '9:00 am' }, today, true],
])('validates %s', (_case, slot, day, isValid) => {
  // A slot is over once its start has passed: 2:00 pm fails at 14:10. Overnight moves 12:30 am to
  // the next day.
  expect(isValidTime(slot, day, now)).toBe(isValid)
  expect(sortValidTimes([slot], day, now)).toEqual(isValid ? [slot] : [])
})

it.each([
  [['a', 'b', 'c', 'd', 'e'], 9, 'e'],
  [['a', 'b', 'c', 'd', 'e'], 2, 'c'],
  [[], 0, undefined],
])('takes from %j the element %i or the last one', (list, index, element) => {
  // Index 9 is cut to 4; an empty list gives -1, which finds nothing.
  expect(setEndTimeRecursively<string>(list, index)).toBe(element)
})

it('finds the slot of a time in either case', () => {
  const slots = [{ time: '9:00 am' }, { time: '2:00 pm' }]
  expect(isValidTimeIndex(slots, '2:00 PM')).toBe(slots[1])
  expect(isValidTimeIndex(slots, '3:00 PM')).toBeUndefined()
  expect(isValidTimeIndex(slots, '')).toBe(false)
})
