/*
 * Covers the correction of start and end in the time picker, and the dates that an event gets
 * around midnight and six in the morning.
 */
import { availablePickerValuesWithinRange } from 'app/i18n/pickerTimes'
import { getInviteSchedule, moveEnd, moveStart } from './inviteTimes'

test('the time picker keeps a range within the booked time', () => {
  const { startTimes, endTimes } = availablePickerValuesWithinRange('6:00 am', '8:00 am', 'en-US')
  const choice = { start: 1, end: 2 }
  expect(moveStart(choice, 0, startTimes)).toMatchObject({ start: 0, end: 2 })
  expect(moveStart(choice, 2, startTimes)).toMatchObject({ start: 2, end: 3 })
  // Index 4 is refused as a start but accepted as an end below. `toBe` checks that a refused move
  // returns the very same object.
  expect(moveStart(choice, 4, startTimes)).toBe(choice)
  expect(moveEnd(choice, 4, endTimes)).toMatchObject({ start: 1, end: 4 })
  expect(moveEnd(choice, 1, endTimes)).toMatchObject({ start: 0, end: 1 })
  expect(moveEnd(choice, 5, endTimes)).toBe(choice)

  // An end that had to give way is back as soon as there is room for it.
  const laterStart = moveStart(choice, 3, startTimes)
  // Start 3 pushed the end from 2 to 4; back at start 0, the end is the larger of 2 and 1.
  expect(moveStart(laterStart, 0, startTimes)).toMatchObject({ start: 0, end: 2 })
})

// The numbers are days of the month: 31 January, or 1 February after midnight.
test.each([
  ['7:00 pm', '11:00 pm', 31, 31],
  ['7:00 pm', '12:00 am', 31, 1],
  ['12:00 am', '12:30 am', 1, 1],
  ['6:00 am', '6:30 am', 31, 31],
])('an event from %s to %s has the right dates', (startTime, endTime, from, to) => {
  const [day] = getInviteSchedule([{ date: '2027-01-31', startTime, endTime }])
  expect([day?.start.date.d, day?.end.date.d]).toEqual([from, to])
  expect(day?.dateKey).toBe(new Date(2027, 0, 31).toISOString())
})
