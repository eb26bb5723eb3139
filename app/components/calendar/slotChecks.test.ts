import { isValidTime, isValidTimeIndex, setEndTimeRecursively, sortValidTimes } from './slotChecks'

const now = +new Date(2030, 0, 5, 14, 10)

it.each([
  ['a free slot of another day', { time: '9:00 am', available: true }, false, true],
  ['a taken slot of another day', { time: '9:00 am', available: false }, false, false],
  ['a free slot of today that is over', { time: '2:00 pm', available: true }, true, false],
  ['a free slot of today to come', { time: '2:30 pm', available: true }, true, true],
  ['a taken slot of today to come', { time: '2:30 pm', available: false }, true, false],
  ['the early hours of today', { time: '12:30 am', available: true }, true, false],
  [
    'the early hours after today',
    { time: '12:30 am', available: true, overnight: true },
    true,
    true,
  ],
  ['a slot of which nothing is known', { time: '9:00 am' }, true, true],
])('judges %s', (_case, slot, isToday, isValid) => {
  expect(isValidTime(slot, isToday, now)).toBe(isValid)
  expect(sortValidTimes([slot], isToday, now)).toEqual(isValid ? [slot] : [])
})

it.each([
  [['a', 'b', 'c', 'd', 'e'], 9, 'e'],
  [['a', 'b', 'c', 'd', 'e'], 2, 'c'],
  [[], 0, undefined],
])('takes from %j the element %i or the last one', (list, index, element) => {
  expect(setEndTimeRecursively<string>(list, index)).toBe(element)
})

it('finds the slot of a time in either case', () => {
  const slots = [{ time: '9:00 am' }, { time: '2:00 pm' }]
  expect(isValidTimeIndex(slots, '2:00 PM')).toBe(slots[1])
  expect(isValidTimeIndex(slots, '3:00 PM')).toBeUndefined()
  expect(isValidTimeIndex(slots, '')).toBe(false)
})
