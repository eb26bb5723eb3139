import { getEventSchedule } from './publicBooking'

const period = (d: number, from: number, until: number) => ({
  start: { date: { y: 2027, m: 3, d }, time: { h: from, m: 0 } },
  end: { date: { y: 2027, m: 3, d: until < from ? d + 1 : d }, time: { h: until, m: 0 } },
})
const booked = [period(5, 18, 1), period(6, 10, 16)]

test.each([
  ['part of the booked time', [period(5, 19, 0), period(6, 10, 12)], true],
  ['no times', [], false],
  ['the time before the booking was moved to another day', [period(4, 19, 0)], false],
  ['the time before it was moved to later hours', [period(5, 14, 18)], false],
])('the event times of an invitation with %s', (_case, guest_schedule, isKept) => {
  const schedule = getEventSchedule({ schedule: booked, public_fields: { guest_schedule } })
  expect(schedule).toBe(isKept ? guest_schedule : booked)
})
