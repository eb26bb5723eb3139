/*
 * Sends booking requests to a test server as different users and checks the answers, stored
 * bookings, inboxes and credits. A booking goes through request, which asks for a quote, creates a
 * payment intent for its amount and sends the booking, then hands back pay, so that a test can
 * look at the booking before its payment. The tests share one server and change its state directly
 * to set up names, credits or ages. The last argument of day spreads the bookings over different
 * days, so that paid ones don't take each other's hours.
 */
import { TZDate } from '@date-fns/tz'
import { addDays, addHours, addMinutes, set, subMinutes } from 'date-fns'
import { createTestClient } from './createTestClient'
import { forAllTests } from './forAllTests'
import { toZonedDate, momentOf } from './schedule'
import { runScheduledJobs } from './scheduledJobs'
import { listings } from './seed/listings'
import { setToday } from './setToday'

setToday()

const server = forAllTests(createTestClient)
const requestAs = (...request: Parameters<typeof server.requestAs>) => server.requestAs(...request)

/** Can be booked instantly, for two hours at least, and is closed on one day of the week. */
const studio = listings.find(
  ({ kind, isInstantBook, hours, closedOn }) =>
    kind.uses[0] === 'Production' && isInstantBook && hours === 2 && closedOn.length > 0,
)!
/**
 * The noon tests need a space without closed days, because the next noon can fall on any day of
 * the week.
 */
const open = listings.find(
  ({ isInstantBook, hours, closedOn }) => isInstantBook && hours === 2 && !closedOn.length,
)!
const NOON = { hours: 12, minutes: 0 }
const lists = ['accepted', 'requested', 'not_requested']
const inboxes = lists.map((q) => `v1/bundles/bookings-inbox/?limit=99&q=${q}`)

/** Hours far ahead, `later` days after one on which the studio is closed. */
function day(from: number, to: number, later = 1, year = 2040) {
  // January 1, 2040 is a Sunday, so adding a weekday number, with Sunday as 0, gives that weekday.
  // If the studio is closed on 3, a `later` of 0 gives January 4, a Wednesday, and 1 the Thursday.
  // A `later` of 7 or 14 would land on the closed weekday again.
  const date = { y: year, m: 1, d: 1 + studio.closedOn[0] + later }
  const at = (hour: number) => ({ date, time: { h: Math.floor(hour), m: (hour % 1) * 60 } })
  return { start: at(from), end: at(to) }
}

type Info = { listing_id: string; schedule: object[]; number_of_guests: number }

/** Sends a request, which can then be paid. */
async function request(
  info: Partial<Info>,
  card = 'method-4242',
  userId = 'guest-1',
  guest_payment_cv_credit_amount = 0,
) {
  const completed = { listing_id: studio.id, schedule: [day(10, 18)], number_of_guests: 1, ...info }
  const items = [{ type: 'BOOKING', info: { ...completed, booking_use_message: 'Hello' } }]
  const terms = { items, guest_payment_cv_credit_amount }
  const quote = await requestAs(userId, 'POST', 'v1/contracts/request/guest/quote', terms)
  // A quote without payment details leaves the amount undefined instead of throwing, so that a
  // rejection test still gets the answer to the booking request itself.
  const amount = quote.body.guest_payment_method_details?.subtotal_remaining
  const payment = { amount, payment_method: card }
  const intents = `v2/payments/users/${userId}/intent`
  const { id } = (await requestAs(userId, 'POST', `${intents}/create`, payment)).body
  const body = { ...terms, payment_intent_id: id }
  const response = await requestAs(userId, 'POST', 'v1/contracts/request/guest', body)
  // After a rejection no booking is found, which the `!` hides from the types. Only tests that
  // expect success may use `booking`.
  const booking = server.state.bookings.find((one) => one.id === response.body.control_id)!
  const pay = () => requestAs(userId, 'POST', `${intents}/${id}/confirm`, payment)
  return { response, booking, pay }
}

const notFree = 'The space isn’t free at that time.'
const upTo1000 = 'This space allows up to 1000 attendees.'

// Each row spoils one thing about an otherwise valid request. The overlap is the hour from 12 to
// 13, and the last three share a message because 0, -5 and 5000 are all outside the allowed
// numbers.
test.each<[string, Partial<Info>, string]>([
  ['without a day', { schedule: [] }, 'Choose a day first'],
  ['that ends too early', { schedule: [day(18, 10)] }, 'The end comes before the start'],
  ['of half an hour', { schedule: [day(10, 10.5)] }, 'A booking takes an hour at least'],
  ['of one hour twice', { schedule: [day(12, 15), day(9, 13)] }, 'Some of these times overlap'],
  ['in the past', { schedule: [day(10, 18, 1, 2020)] }, 'The start has passed'],
  ['on a closed day', { schedule: [day(10, 18, 0)] }, notFree],
  ['before the space opens', { schedule: [day(7, 12)] }, notFree],
  ['for nobody', { number_of_guests: 0 }, upTo1000],
  ['for a negative number of people', { number_of_guests: -5 }, upTo1000],
  ['for a whole town', { number_of_guests: 5000 }, upTo1000],
])('a booking %s is rejected', async (_name, info, message) => {
  const before = server.state.bookings.length
  const { response } = await request(info)
  expect(response).toMatchObject({ status: 400, body: { message } })
  expect(server.state.bookings).toHaveLength(before)
})

test('a new guest’s price stays the same when the app saves their country, and so does that of an offer', async () => {
  const userId = 'guest-5'
  server.state.profiles.get(userId)!.preferred_locale = 'de-DE'
  const inquiry = server.state.bookings.find(({ state }) => state === 'INQUIRED')!
  // The guest's quote and the host's offer name the same booking, so it must belong to this guest
  // and to the space whose owner sends the offer.
  Object.assign(inquiry, { guestId: userId, listing: open })
  const schedule = [day(10, 18)]
  const info = { listing_id: open.id, schedule, number_of_guests: 1, custom_subtotal_amount: 900 }
  const body = { control_id: inquiry.id, items: [{ type: 'BOOKING', info }] }
  async function readTotals() {
    const quote = await requestAs(userId, 'POST', 'v1/contracts/request/guest/quote', body)
    const offer = await requestAs(open.ownerId, 'POST', 'v1/contracts/offer/quote', body)
    const { guest } = offer.body.pending.master.calculations
    return [quote.body.guest_payment_method_details.total, guest.payment]
  }
  const save = (country: string) =>
    requestAs(userId, 'POST', `v1/fees/profiles/${userId}`, { type: 'BILLING', country })
  const first = await readTotals()
  // The locale de-DE already counts as Germany, so saving DE must change neither total. Saving US
  // then has to lower both, which shows that the saved country matters.
  await save('DE')
  expect(await readTotals()).toEqual(first)
  await save('US')
  const [total, offered] = await readTotals()
  expect(total).toBeLessThan(first[0])
  expect(offered).toBeLessThan(first[1])
})

test('full service lasts as long as its host says', async () => {
  const { id, hours, closedOn } = listings.find(({ isFullService }) => isFullService)!
  // Takes the day after the studio's closed one, or the next if this space is closed then. With a
  // studio closed on 6, (6 + 1) % 7 is 0, so a space closed on Sundays gets 2, a Monday.
  const later = closedOn.includes((studio.closedOn[0] + 1) % 7) ? 2 : 1
  const statuses = [hours - 1, hours, hours + 1].map(async (length) => {
    const schedule = [day(12, 12 + length, later)]
    return (await request({ listing_id: id, schedule })).response.status
  })
  // An hour less is refused and so is an hour more: for full service, `hours` is an exact length,
  // not a minimum.
  expect(await Promise.all(statuses)).toEqual([400, 200, 400])
})

test('hosts cannot book their own spaces', async () => {
  const { response } = await request({}, 'method-4242', studio.ownerId)
  expect(response).toMatchObject({
    status: 400,
    body: { message: 'You can’t book your own space.' },
  })
})

test('a guest without a name gets an error, and can book once it is there', async () => {
  const me = 'v1/profiles/guest-1'
  const schedule = [day(14, 16, 6)]
  Object.assign(server.state.profiles.get('guest-1')!, { first_name: '', last_name: ' ' })
  const missing = ['First Name', 'Last Name']
  expect((await requestAs('guest-1', 'GET', `${me}/status/transact`)).body).toEqual({ missing })
  const { response } = await request({ schedule })
  expect(response).toMatchObject({
    status: 400,
    body: { body: { errors: [['missing', missing]] } },
  })

  // Also gives guest-1 a full name again, which the later bookings of this guest need.
  await requestAs('guest-1', 'PUT', me, { first_name: 'Maya', last_name: 'Okafor' })
  expect((await request({ schedule })).response.status).toBe(200)
})

test('a referral gives credits to the friend at once, and to the referrer for the friend’s first booking', async () => {
  // The redirect is not followed, so that its target can be read. What comes after the last slash
  // is the referral, which the sign-up passes on as entitlement_id.
  const link = await fetch(`${server.url}claim/referral-guest-1`, { redirect: 'manual' })
  const [referral] = /[^/]+$/.exec(link.headers.get('location')!)!
  const account = { grant_type: 'signup', username: 'ada@example.com', password: 'passw0rd' }
  const signUp = { ...account, entitlement_id: referral }
  const { SSOid: friend } = (await requestAs('guest-1', 'POST', 'v1/profiles', signUp)).body
  await requestAs(friend, 'PUT', 'v1/profiles/me', { first_name: 'Ada', last_name: 'Moss' })
  // Returns the balance and the amount issued as referral fees. The friend's 50 credits count in
  // the first but not in the second.
  const readCredits = async (userId: string) => {
    const path = 'v1/profiles/me/credit'
    const { total_amount_issued } = (
      await requestAs(userId, 'GET', `${path}?creation_source=GUEST_REFERRAL_FEE`)
    ).body
    return [(await requestAs(userId, 'GET', path)).body.balance, total_amount_issued]
  }
  expect(await readCredits(friend)).toEqual([50, 0])
  const [balance, earned] = await readCredits('guest-1')
  // Both rounds expect the same sums: the first booking brings the referrer 50, the second nothing
  // more.
  for (const hour of [10, 14]) {
    const { pay } = await request({ schedule: [day(hour, hour + 3, 6)] }, 'method-4242', friend)
    await pay()
    expect(await readCredits('guest-1')).toEqual([balance + 50, earned + 50])
  }
})

/** The next noon in the time zone of the space, or a later one. */
function noon(daysLater: number) {
  // The hour is read in the time zone of the space. At 9:00 there, noon(0) is 3 hours away and
  // noon(1) a day more. From 12:00 on, counting starts with tomorrow.
  const now = new TZDate(Date.now(), open.metro.timezone)
  const ahead = daysLater + (now.getHours() < 12 ? 0 : 1)
  const [from, to] = [0, 2].map((hours) => addHours(set(addDays(now, ahead), NOON), hours))
  return { listing_id: open.id, schedule: [{ start: momentOf(from), end: momentOf(to) }] }
}

// Payment alone makes a booking ACTIVE if it keeps to the host's terms. One hour instead of two,
// too many people or too little notice leave it REQUESTED. The noon rows read the clock while this
// table is built, before the tests run.
test.each<[string, string, Partial<Info>]>([
  ['as the host wants it', 'ACTIVE', {}],
  ['shorter than the host wants it', 'REQUESTED', { schedule: [day(10, 11, 2)] }],
  [
    'for more people than the host allows',
    'REQUESTED',
    { schedule: [day(10, 18, 3)], number_of_guests: 99 },
  ],
  ['of two days, the later one first,', 'ACTIVE', { schedule: [day(10, 18, 16), day(10, 18, 15)] }],
  ['of the next noon', 'REQUESTED', noon(0)],
  ['of the noon after that', 'ACTIVE', noon(1)],
])('a booking %s is %s once it is paid', async (_name, state, info) => {
  const { booking, pay } = await request(info)
  expect(booking.state).toBe('NO_AUTH')
  await pay()
  expect(booking.state).toBe(state)
  const days = booking.schedule!.map(({ start }) => start.date.d)
  // toSorted returns a copy. Sorting in place would reorder `days` itself, and the comparison
  // would pass for any order.
  expect(days).toEqual(days.toSorted((a, b) => a - b))
})

test('a booking whose card is declined is in no list, and its host is not notified', async () => {
  const readInboxes = async (userId: string) => {
    const paths = ['v1/messages/user/threads/count', ...inboxes]
    const responses = await Promise.all(paths.map((path) => requestAs(userId, 'GET', path)))
    return responses.map(({ body }) => body)
  }
  const [guest, host] = ['guest-1', studio.ownerId]
  const before = [await readInboxes(guest), await readInboxes(host)]
  const schedule = [day(12, 16, 4)]
  const declined = await request({ schedule }, 'method-0002')
  expect((await declined.pay()).status).toBe(402)
  expect([await readInboxes(guest), await readInboxes(host)]).toEqual(before)

  // The same hours with a working card must change the host's inbox, or the equality above would
  // prove little.
  const { booking, pay } = await request({ schedule })
  await pay()
  expect(booking.state).toBe('ACTIVE')
  expect(await readInboxes(host)).not.toEqual(before[1])
  expect(booking.messages).toMatchObject([{ body: 'Hello', to: { sso_id: host } }])
})

test('after a lost response the app can find out that its request was stored', async () => {
  const count = async () => {
    const path = `v1/contracts/guest/guest-1/listing/${studio.id}/count/pending`
    const dts_start = new Date(+toZonedDate(day(10, 12, 5).start, studio)).toISOString()
    return (await requestAs('guest-1', 'POST', path, { dts_start })).body.count
  }
  const schedule = [day(10, 12, 5)]
  expect(await count()).toBe(0)
  const declined = await request({ schedule }, 'method-0002')
  expect(await count()).toBe(1)
  // After a declined card the app may try another one.
  await declined.pay()
  expect(await count()).toBe(0)
  const lost = await request({ schedule })
  // An unpaid request that is two minutes old no longer counts as pending.
  lost.booking.askedAt = subMinutes(new Date(), 2)
  expect(await count()).toBe(0)
})

test.each([
  ['guest confirms it later', '3155', 8],
  ['bank agrees later', '0060', 9],
  ['bank refuses later', '0061', 10],
  ['payment arrives later', '4242', 11],
])(
  'a request that another card has replaced stays closed if its %s',
  async (_name, card, later) => {
    const { credits } = server.state
    credits.set('guest-1', 25)
    const schedule = [day(10, 12, later)]
    const first = await request({ schedule }, `method-${card}`, 'guest-1', 10)
    // In the last row the first request is paid only after the second has replaced it, so its
    // payment comes late.
    if (card !== '4242') await first.pay()
    const second = await request({ schedule }, 'method-4242', 'guest-1', 10)
    await second.pay()

    const { id } = first.booking
    const action = `v2/payments/bookings/${id}/payments/client_action_data`
    // From here on, the app's questions, the scheduled jobs and a late confirmation all touch the
    // first request. None of them may revive it or disturb the second.
    await requestAs('guest-1', 'GET', action)
    await requestAs('guest-1', 'GET', `v1/contracts/${id}/count/pending/auth`)
    runScheduledJobs(server.state, addMinutes(new Date(), 2))
    expect((await first.pay()).status).toBe(400)
    runScheduledJobs(server.state, addMinutes(new Date(), 2))
    expect([first.booking.state, second.booking.state]).toEqual(['WITHDRAWN', 'ACTIVE'])
    // An offer returns the credits of the request that it replaces. Here, none were spent.
    const info = { schedule: [day(14, 16, later)], number_of_guests: 1 }
    const offer = { items: [{ type: 'BOOKING', info }] }
    // Each request asked for 10 of the 25 credits, and only the second keeps them, which leaves
    // 15. Returning those of the withdrawn request once more would give 25.
    await requestAs(studio.ownerId, 'POST', `v1/contracts/${id}/update/host`, offer)
    expect([first.booking.state, credits.get('guest-1')]).toEqual(['OFFER_SUBMITTED', 15])
  },
)

test('the credits of a request return once if its card is refused when the host accepts', async () => {
  const { credits } = server.state
  credits.set('guest-1', 25)
  const balances: unknown[] = []
  const pay = async (card: string) => {
    // Too short to be booked instantly.
    const info = { schedule: [day(10, 11, 12)] }
    const { booking, pay } = await request(info, `method-${card}`, 'guest-1', 10)
    await pay()
    balances.push([booking.state, credits.get('guest-1')])
    return booking
  }
  const answer = async ({ id }: { id: string }, path: string, body = {}) => {
    const response = await requestAs(studio.ownerId, 'POST', `v1/contracts/${id}/${path}`, body)
    // The host's answer succeeds even if the guest's card is refused, so here the refusal shows
    // only in the balance.
    expect(response.status).toBe(200)
    balances.push(credits.get('guest-1'))
  }
  const refused = await pay('0341')
  await answer(refused, 'request/guest/accept')
  const next = await pay('4242')
  const info = { schedule: [day(10, 11, 13)], number_of_guests: 1 }
  await answer(refused, 'update/host', { items: [{ type: 'BOOKING', info }] })
  await answer(next, 'request/guest/decline')
  // Each request spends 10 of 25 credits. The refused card brings them back to 25, the second
  // request takes them to 15, the offer on the refused one returns nothing more, and declining the
  // second restores 25.
  expect(balances).toEqual([['REQUESTED', 15], 25, ['REQUESTED', 15], 15, 25])
})
