/*
 * Exercises the host calendar over HTTP: the days that list a booking, its buffers or a block, the
 * hours these make unavailable, and the schedules that a changed booking may take. The tests pick
 * bookings out of `server.state`, often alter them in place or push copies, and then read the
 * outcome through calendar and contract endpoints. Preparation and server share these objects, so
 * a change to the state has to come before the request that should see it.
 */
import { createTestClient } from './createTestClient'
import { forAllTests } from './forAllTests'
import { listings, type Listing } from './seed/listings'

const server = forAllTests(createTestClient)

/**
 * Months count from 1 here, so this is May 2040, the same month as `month=5` in the queries but
 * `4` in a `Date` constructor.
 */
const at = (d: number, h: number, m = 0) => ({ date: { y: 2040, m: 5, d }, time: { h, m } })

test('an entry that continues past midnight is listed on both days, also across months', async () => {
  const booking = server.state.bookings.find(({ state }) => state === 'ACTIVE')!
  const { id, listing } = booking
  // Collects the days of a month on which at least one event carries this booking's id. Days that
  // hold other events alone are left out.
  const daysOf = async (month: number) => {
    const path = `v1/calendar/events/space/space-${listing.id}?year=2040&month=${month}`
    const { month_events } = (await server.requestAs(listing.ownerId, 'GET', path)).body
    const isHere = ({ booking_id }: { booking_id?: string }) => booking_id === id
    return Object.keys(month_events).filter((day) => month_events[day].events.some(isHere))
  }
  const june = { y: 2040, m: 6, d: 1 }
  // The first entry ends exactly at midnight and belongs to the 3rd alone. The second runs half an
  // hour into the 11th and is listed on both days. The last one crosses into June, so each month
  // has to report its own part.
  booking.schedule = [
    { start: at(3, 20), end: at(4, 0) },
    { start: at(10, 20), end: at(11, 0, 30) },
    { start: at(31, 20), end: { date: june, time: { h: 0, m: 30 } } },
  ]
  // The days are object keys, hence strings, and integer keys come in ascending order without
  // sorting.
  expect([await daysOf(5), await daysOf(6)]).toEqual([['3', '10', '11', '31'], ['1']])
})

test('the two buffers of a booking are deleted separately', async () => {
  const { listing, ...booking } = server.state.bookings.find(({ state }) => state === 'ACTIVE')!
  const space = `space-${listing.id}`
  const schedule = [{ start: at(20, 10), end: at(20, 12) }]
  server.state.bookings.push({ ...booking, listing, id: 'buffered', schedule })
  // The buffer is in minutes: with 60, hours from 10 to 12 also take 9 to 10 and 12 to 1.
  server.state.bufferTimes.set(space, 60)
  const get = async (path: string) =>
    (await server.requestAs(listing.ownerId, 'GET', `v1/calendar/${path}?year=2040&month=5`)).body
  const buffers = async () => {
    const { events } = (await get(`events/space/${space}`)).month_events[20]
    return events.filter(({ type }: { type?: string }) => type === 'buffer')
  }
  // Relies on the order of the events: the buffer before the booking comes first, and its own
  // group id is what gets deleted.
  const [before, after] = await buffers()
  await server.requestAs(listing.ownerId, 'DELETE', `v1/calendar/events/group/${before.group_id}`)
  expect(await buffers()).toEqual([after])
  const { month_availability } = await get(`bookings/availability/space/${space}/month`)
  // The booking and the remaining buffer form one range, 10 to 12 plus 12 to 1. With the first
  // buffer still there it would begin at 9.
  expect(month_availability[20].booked_times).toEqual(['10:00 am - 1:00 pm'])
  // An earlier day that is added to the booking has its own buffers.
  schedule.unshift({ start: at(19, 10), end: at(19, 12) })
  // `schedule` is the very array that the pushed booking holds, so `unshift` changes the booking.
  // The entry of the 20th moves from index 0 to 1, and its first buffer has to stay deleted all
  // the same.
  expect(await buffers()).toEqual([after])
  // An earlier start would move the buffer before it, which must not bring it back. The end is
  // still 12, so the second buffer is unchanged.
  schedule[1].start = at(20, 9)
  expect(await buffers()).toEqual([after])
})

test('a block of two nights is listed on all three days, and makes their hours unavailable', async () => {
  // Without closed days in the listing, the unavailable hours can't come from its opening days.
  const { listing } = server.state.bookings.find(({ listing }) => !listing.closedOn.length)!
  const space = `space-${listing.id}`
  const schedule = [{ start: at(15, 20), end: at(17, 9), all_day: false }]
  const block = { space_id: space, summary: 'Shooting', schedule }
  await server.requestAs(listing.ownerId, 'POST', 'v1/calendar/events', block)
  const month = 'year=2040&month=5'
  const [{ month_events }, { month_availability }] = await Promise.all(
    [`events/space/${space}`, `bookings/availability/space/${space}/month`].map(
      async (path) =>
        (await server.requestAs(listing.ownerId, 'GET', `v1/calendar/${path}?${month}`)).body,
    ),
  )
  const isWhole = (day: number) =>
    month_events[day].events.map(({ all_day }: { all_day: boolean }) => all_day)
  // The block is sent with `all_day: false`, yet the 16th lies wholly inside it and is reported as
  // a whole day. The 15th and 17th are covered in part.
  expect([15, 16, 17].map(isWhole)).toEqual([[false], [true], [false]])
  expect([15, 17].map((day) => month_availability[day].booked_times)).toEqual([
    ['8:00 pm - 12:00 am*'],
    ['6:00 am - 9:00 am'],
  ])
})

// The same start and end mean no time at all for a block with hours, but one whole day when
// `all_day` is set.
test.each([
  ['an hour', 200, at(3, 10), at(3, 11), false],
  ['no time', 400, at(3, 10), at(3, 10), false],
  ['a time that ends before it begins', 400, at(3, 10), at(2, 11), false],
  ['a whole day', 200, at(3, 0), at(3, 0), true],
  ['days in the wrong order', 400, at(3, 0), at(2, 0), true],
])('a host who blocks %s gets %d', async (_name, status, start, end, all_day) => {
  const { listing } = server.state.bookings[0]
  const schedule = [{ start, end, all_day }]
  const block = { space_id: `space-${listing.id}`, summary: 'Painting', schedule }
  const response = await server.requestAs(listing.ownerId, 'POST', 'v1/calendar/events', block)
  expect(response.status).toBe(status)
})

test.each([
  ['declines', 'REQUESTED', 'request/guest/decline', { canonical_reason: 'space_not_available' }],
  ['cancels', 'ACTIVE', 'host/cancel', { private_reason: 'My space is no longer available' }],
])(
  'when a host %s because the space is not available, its calendar is blocked',
  async (_deed, from, path, why) => {
    const { id, listing, start } = server.state.bookings.find(({ state }) => state === from)!
    const { ownerId } = listing
    const month = `year=${start.getFullYear()}&month=${start.getMonth() + 1}`
    const address = `v1/calendar/bookings/availability/space/space-${listing.id}/month?${month}`
    const read = async () =>
      (await server.requestAs('guest-1', 'GET', address)).body.month_availability[start.getDate()]
    const before = (await read()).booked_times
    await server.requestAs(ownerId, 'POST', `v1/contracts/${id}/${path}`, {
      reason: 'Sorry',
      ...why,
    })
    // An active booking already takes its hours, so the block that replaces it leaves the list as
    // it was. A mere request takes none, so declining it adds one entry, whose text depends on the
    // booking's hours.
    expect((await read()).booked_times).toEqual(from === 'ACTIVE' ? before : [expect.any(String)])
  },
)

test('hosts are asked about their Saturdays in a space that is open then', async () => {
  // Weekdays count from 0 for Sunday, so 6 is Saturday.
  const isClosed = ({ closedOn }: Listing) => closedOn.includes(6)
  const { ownerId } = listings.find(isClosed)!
  const path = `v1/calendar/survey/${ownerId}/availability`
  const { space_id } = (await server.requestAs(ownerId, 'GET', path)).body
  expect(listings.filter(isClosed).map(({ id }) => `space-${id}`)).not.toContain(space_id)
})

test('a booking keeps its terms of cancellation, also on another day', async () => {
  const { bookings, spaceChanges } = server.state
  const { id, guestId, listing } = bookings.find(
    (booking) => booking.state === 'ACTIVE' && !booking.listing.closedOn.length,
  )!
  const { policy } = listing
  // The space gets a policy that differs from the booked one, or the final check couldn't tell the
  // two apart.
  const cancellation_policy = { id: policy === 'flexible' ? 'std_30_d' : 'flexible' }
  spaceChanges.set(`space-${listing.id}`, { cancellation_policy })
  const info = { schedule: [{ start: at(8, 10), end: at(8, 16) }], number_of_guests: 4 }
  const items = [{ type: 'BOOKING', info }]
  const path = `v1/contracts/${id}/update/guest/quote`
  const { body } = await server.requestAs(guestId, 'POST', path, { items })
  expect(body.pending.children[0].meta.booking.cancellation_policy.id).toBe(policy)
})

test('a changed booking keeps its hours, whatever takes them now; all others have to be free', async () => {
  const { bookings, bufferTimes, calendarBlocks } = server.state
  const booking = bookings.find(
    ({ state, listing }) =>
      state === 'ACTIVE' && listing.closedOn.length && listing.kind.uses[0] !== 'Event',
  )!
  const { id, guestId, listing } = booking
  const spaceId = `space-${listing.id}`
  // Seven days in a row contain each weekday once, so a closed day is found. The cases below count
  // on the three days after it being open.
  const closed = Array.from({ length: 7 }, (_, index) => index + 21).find((day) =>
    listing.closedOn.includes(new Date(2040, 4, day).getDay()),
  )!
  const open = closed + 1
  // Hours may have a fraction: 12.5 becomes 12:30.
  const day = (d: number, from: number, to: number) => ({
    start: at(d, Math.floor(from), (from % 1) * 60),
    end: at(d, Math.floor(to), (to % 1) * 60),
  })
  // New bookings couldn't have any of these hours: the first overlap the block from 11 to 13, the
  // second are on a closed day, and the third end at 10, one hour before the next booking instead
  // of two.
  const own = [day(open, 10, 12), day(closed, 10, 12), day(open + 1, 7, 10)]
  booking.schedule = own
  // The host has declined a request for some of these hours, and needs two hours before the next booking.
  const block = { groupId: 'declined', spaceId, summary: '', allDay: false }
  calendarBlocks.push({ ...block, ...day(open, 11, 13) })
  bookings.push({ ...booking, id: 'next', schedule: [day(open + 1, 11, 13)] })
  bufferTimes.set(spaceId, 120)

  const isFreeInCalendar = async ({ start, end }: ReturnType<typeof day>) => {
    const { y, m, d } = start.date
    // Slots are half hours counted from 6:00, so 10:00 is 8 and 12:30 is 13.
    const slots = [start, end].map(({ time }) => (time.h - 6) * 2 + time.m / 30)
    const read = async (side: string, index: number) => {
      const path = `v1/calendar/bookings/availability/space/${spaceId}/day/${side}`
      const query = `year=${y}&month=${m}&day=${d}&time_index=${slots[0]}&exclude_booking_ids=${id}`
      const { body } = await server.requestAs(guestId, 'GET', `${path}?${query}`)
      const found = body[`${side}_availability`] as { time_index: number; available: boolean }[]
      // A slot that isn't listed gives `undefined`, which equals neither `true` nor `false`, so
      // the case fails instead of passing as unavailable.
      return found.find(({ time_index }) => time_index === index)?.available
    }
    return (await read('start', slots[0])) && (await read('end', slots[1]))
  }
  const isAccepted = async (schedule: object[]) => {
    const items = [{ type: 'BOOKING', info: { schedule, number_of_guests: 6 } }]
    const path = `v1/contracts/${id}/update/guest/quote`
    return (await server.requestAs(guestId, 'POST', path, { items })).status === 200
  }
  // Hours that the booking already has are exempt, added ones are not. On the open day, 9 to 12
  // adds a free hour, but 10 to 12:30 adds half an hour of the block.
  for (const [changed, isFree] of [
    ...own.map((same) => [same, true] as const),
    [day(open, 9, 12), true],
    [day(open, 10, 12.5), false],
    [day(open, 12, 13), false],
    [day(closed, 10.5, 12), true],
    [day(closed, 10, 12.5), false],
    [day(open + 1, 8, 10), true],
    [day(open + 1, 6.5, 10), false],
    [day(open + 1, 7, 10.5), false],
    [day(open + 1, 11, 13), false],
    [day(open + 2, 10, 12), true],
    [day(closed + 7, 10, 12), false],
  ] as const) {
    // A quote needs the complete schedule, so the changed entry replaces the one of its day and
    // the others stay.
    const kept = own.filter(({ start }) => start.date.d !== changed.start.date.d)
    expect([changed, await isAccepted([...kept, changed])]).toEqual([changed, isFree])
    expect([changed, await isFreeInCalendar(changed)]).toEqual([changed, isFree])
  }
  // Blocked hours are listed without those of the booking.
  bufferTimes.delete(spaceId)
  const month = `v1/calendar/bookings/availability/space/${spaceId}/month?year=2040&month=5`
  const { month_availability } = (await server.requestAs(guestId, 'GET', month)).body
  // The block from 11 to 13 overlaps the booking until 12, so only its last hour is listed
  // separately.
  expect(month_availability[open].booked_times).toEqual([
    '10:00 am - 12:00 pm',
    '12:00 pm - 1:00 pm',
  ])
  // A request has no hours yet.
  booking.state = 'REQUESTED'
  // These hours overlap the block, and as a request the booking no longer has a claim to them.
  expect(await isFreeInCalendar(own[0])).toBe(false)
})
