import { getEventSchedule } from './publicBooking'

const period = (d: number, from: number, until: number) => ({
  start: { date: { y: 2027, m: 3, d }, time: { h: from, m: 0 } },
  end: { date: { y: 2027, m: 3, d: until < from ? d + 1 : d }, time: { h: until, m: 0 } },
})
const booked = [period(5, 18, 1), period(6, 10, 16)]

const chosen = [period(5, 19, 0), period(6, 10, 12)]

test.each([
  ['part of each day', chosen, chosen],
  ['times from before an earlier day was added', [chosen[1]], [chosen[1]]],
  ['no times', [], booked],
  ['the time before the booking was moved to another day', [period(4, 19, 0)], booked],
  ['the time before it was moved to later hours', [period(5, 14, 18)], booked],
  [
    'a day that was removed since, and none for a new one',
    [period(4, 9, 12), chosen[1]],
    [booked[0], chosen[1]],
  ],
])('the event times of an invitation with %s', (_case, guest_schedule, expected) => {
  const event = { schedule: booked, public_fields: { guest_schedule } }
  expect(getEventSchedule(event)).toEqual(expected)
})
