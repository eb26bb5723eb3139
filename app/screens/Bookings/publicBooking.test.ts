import { describeInTimeZones } from 'app/i18n/testTimeZones'
import { getEventSchedule, isUpcomingOrOngoing } from './publicBooking'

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

describeInTimeZones(() => {
  const event = {
    schedule: booked,
    public_fields: { guest_schedule: chosen.slice(0, 1) },
    end: { timezone: { id: 'America/Los_Angeles' } },
    dts_end: '2027-03-07T00:00:00Z',
  }
  afterEach(() => jest.useRealTimers())

  test.each([
    ['its last hour, though more is booked', event, '2027-03-06T08:00:00Z'],
    ['the booking if no hours were chosen', { ...event, public_fields: {} }, event.dts_end],
    ['the booking if the days are missing', { dts_end: event.dts_end }, event.dts_end],
    ['the booking if the time zone is missing', { ...event, end: {} }, event.dts_end],
  ])('an event is over after %s', (_case, invitation, end) => {
    jest.useFakeTimers({ now: Date.parse(end) - 1 })
    expect(isUpcomingOrOngoing(invitation)).toBe(true)
    jest.setSystemTime(Date.parse(end))
    expect(isUpcomingOrOngoing(invitation)).toBe(false)
  })
})
