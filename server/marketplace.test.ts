/*
 * Runs through the marketplace as its guests and hosts do: one user changes something by request,
 * and another user's request shows the effect. Most tests revolve around `booking-1`, which they
 * also alter directly in `server.state` where a situation would be tedious to reach by requests.
 * Prices, availability, credits, reviews, boards and deadlines are covered. The test of deadlines
 * uses a state of its own and passes the time to the scheduled jobs.
 */
import { addDays, addHours, subDays } from 'date-fns'
import { createTestClient } from './createTestClient'
import { forAllTests } from './forAllTests'
import { bookingBundle } from './responses/bookingBundle'
import { momentOf, toZonedDate } from './schedule'
import { hasPendingRequest, runScheduledJobs } from './scheduledJobs'
import { addOnsOf } from './seed/addOns'
import { listings } from './seed/listings'
import { createState } from './state'

const server = forAllTests(createTestClient)
const requestAs = (...request: Parameters<typeof server.requestAs>) => server.requestAs(...request)

/**
 * Looks the booking up at each call and returns the server's own object, so `Object.assign` on it
 * changes what the server answers.
 */
const booking = () => server.state.bookings.find(({ id }) => id === 'booking-1')!
const readDetailsAsGuest = async () =>
  (await requestAs('guest-1', 'GET', 'v1/bundles/bookings-inbox/booking-1')).body.details

/** A time in January 2040 that starts at `hour`. `weekday` is 0 for Sunday; from 7 on it means a later week. */
function someDay(hour: number, hours: number, weekday = 3) {
  // January 1, 2040 is a Sunday, so adding the weekday gives the date: 3 is Wednesday the 4th, 10
  // is Wednesday the 11th. The end has the same date as the start, so `hour + hours` has to stay
  // within the day.
  const day = addDays(new Date(2040, 0, 1), weekday)
  const date = { y: day.getFullYear(), m: 1, d: day.getDate() }
  return {
    start: { date, time: { h: hour, m: 0 } },
    end: { date, time: { h: hour + hours, m: 0 } },
  }
}

/**
 * The common body of quotes, requests and inquiries. Callers add what is particular to theirs,
 * such as a payment intent or an inquiry message.
 */
const bookingOf = (schedule: object[]) => ({
  items: [
    {
      type: 'BOOKING',
      info: {
        listing_id: booking().listing.id,
        schedule,
        number_of_guests: 4,
        booking_use_message: 'Hello',
        alcohol_consumed: true,
        tags: { activity: 'Photo Shoot' },
      },
    },
  ],
})

test('guests see what the host has saved, also in a confirmed booking', async () => {
  const { id, ownerId } = booking().listing
  const parking_info = { is_available: true, types: ['05_valet'], description: 'Ask for Ben.' }
  // The listing and the space each get several partial changes in a row, so a later one must not
  // undo an earlier one.
  const changes = [
    [`app/listings/${id}`, { title: 'Fog Studio' }],
    [`app/listings/${id}`, { rules: 'No tap dance.' }],
    [`app/spaces/space-${id}`, { getting_there: 'Up the ladder.' }],
    [`app/spaces/space-${id}`, { wifi_instructions: 'Shout.' }],
    [`v1/spaces/space-${id}`, { parking_info }],
  ] as const
  for (const [path, body] of changes) await requestAs(ownerId, 'PUT', path, body)
  // What is made for a single offer isn't shown with the space.
  const piano = { label: 'Grand piano', category: 'other', unit_cost: 80, unit_cost_basis: 'fee' }
  // The item is neither marked as visible on the listing nor included, so `inventoryFor` leaves it
  // out for everyone but the owner.
  const made = { space_id: `space-${id}`, additional_charges: [], ...piano }
  expect((await requestAs(ownerId, 'POST', 'v1/inventory/item', made)).status).toBe(200)

  const { listing, space } = await readDetailsAsGuest()
  expect(listing).toMatchObject({ title: 'Fog Studio', rules: 'No tap dance.', parking_info })
  expect(space).toMatchObject({ getting_there: 'Up the ladder.', wifi_instructions: 'Shout.' })
  const found = await requestAs('guest-1', 'GET', `v1/search/listings?id=${id}`)
  expect(found.body.hits.hits[0].title).toBe('Fog Studio')
  // A guest without a booking does not see how to get in.
  const [page, spaces] = await Promise.all([
    requestAs('guest-2', 'GET', `v2/spaces-v2/listings/${id}`),
    requestAs('guest-2', 'GET', `v1/spaces/owner/${ownerId}`),
  ])
  // The owner's page does contain the piano, which shows that it was really stored and that its
  // absence from the guest's page means something.
  const own = await requestAs(ownerId, 'GET', `v2/spaces-v2/listings/${id}`)
  expect(JSON.stringify(own.body)).toMatch(/piano/)
  expect(JSON.stringify([page.body, spaces.body])).not.toMatch(/Up the ladder|Shout|piano/)
})

test.each([
  ['Photo Shoot', 'Production'],
  ['Séance photo', 'Production'],
  ['Meeting', 'Off-Site'],
  ['Knitting', 'Event'],
])('a booking for %s has the use %s, whatever else the space is for', (activity, use) => {
  // This space offers all three uses, so the differing results can only stem from the activity.
  // The bundle is built directly, from a copy, without touching the stored booking.
  const listing = listings.find(({ kind }) => kind.uses.join() === 'Event,Production,Off-Site')!
  const { details } = bookingBundle(server.state, { ...booking(), listing, activity }, 'guest-1')
  expect(details.listing.use_type).toBe(use)
})

test('a space keeps its name and its size, whatever changes in its listing', async () => {
  const { id, ownerId } = booking().listing
  const readSpace = async () => {
    const { spaces } = (await requestAs(ownerId, 'GET', `v1/spaces/owner/${ownerId}`)).body
    return spaces.find(({ _id }: { _id: string }) => _id === `space-${id}`)
  }
  const before = await readSpace()
  await requestAs(ownerId, 'PUT', `app/listings/${id}`, { title: 'New', number_guests: '2' })
  expect(await readSpace()).toEqual(before)
  // Either unit updates the other, rounded to whole numbers: 2000 square feet are 185.8 square
  // metres, shown as 186, and 100 square metres are 1076.4 square feet, shown as 1076. The second
  // change also has to replace the 2000 of the first.
  for (const [change, sizes] of [
    [{ sqft: 2000 }, { sqft: 2000, sqm: 186 }],
    [{ sqm: 100 }, { sqft: 1076, sqm: 100 }],
  ]) {
    await requestAs(ownerId, 'PUT', `app/spaces/space-${id}`, change)
    expect(await readSpace()).toMatchObject(sizes)
  }
})

test('a new add-on joins those of its category', async () => {
  const listing = listings.find((one) => addOnsOf(one).length > 1)!
  const spaceId = `space-${listing.id}`
  const [first] = addOnsOf(listing)
  const tea = { label: 'Tea', category: first.category, unit_cost: 3, unit_cost_basis: 'per_item' }
  const made = { space_id: spaceId, additional_charges: [], ...tea }
  await requestAs(listing.ownerId, 'POST', 'v1/inventory/item', made)
  const path = `v1/inventory/space/${spaceId}/items/active`
  const { inventory } = (await requestAs(listing.ownerId, 'GET', path)).body
  // Tea shares the category of the first add-on and has to follow it directly, ahead of the one
  // that was second before.
  expect(inventory.slice(0, 2)).toMatchObject([first, tea])
})

test('impossible prices and sizes are rejected', async () => {
  const { id, ownerId } = booking().listing
  const rate = { name: 'Night', dows: [1], all_day: true, hourly_rate: -5 }
  const tiers = [{ min: 1, max: 5, value: -5 }]
  // Each body has one impossible value: a price or fee below zero, a discount above 100 percent, a
  // fee without a value, half a guest. Numbers may arrive as text, so '-3' has to fail as well.
  for (const [path, change] of [
    [`v1/listings/prices/price-${id}`, { value: -50, currency: 'USD' }],
    [`v1/listings/${id}`, { day_rate_discount: { value: 150 } }],
    [`v1/listings/${id}`, { cleaning_fee: { value: null } }],
    [`v1/listings/${id}`, { attendee_pricing: { tiers } }],
    [`app/listings/${id}`, { number_guests: '0.5' }],
    [`app/listings/${id}`, { minimum_duration: 'long' }],
    [`app/spaces/space-${id}`, { sqft: '-3' }],
    [`v2/spaces-v2/listings/${id}/calendar-pricing/group/1`, rate],
    [`v1/calendar/buffertimes/space/space-${id}`, { buffer_time: -30 }],
  ] as const) {
    // The path is compared along with the status so that a failure names its case.
    expect([path, (await requestAs(ownerId, 'PUT', path, change)).status]).toEqual([path, 400])
  }
})

test('hours cost what the calendar says, in quotes, for bookings and on cards', async () => {
  const { id, ownerId } = booking().listing
  await requestAs(ownerId, 'PUT', `v1/listings/prices/price-${id}`, { value: 100, currency: 'USD' })
  // From 18:00 on Wednesdays an hour costs 150.50 instead of 100.
  const rate = { name: 'Late', dows: [3], hourly_rate: 150.5, all_day: false }
  await requestAs(ownerId, 'POST', `v2/spaces-v2/listings/${id}/calendar-pricing`, {
    ...rate,
    start: { time: { h: 18, m: 0 } },
  })
  const subtotalOf = async (schedule: object[]) => {
    const path = 'v1/contracts/request/guest/quote'
    const { body } = await requestAs('guest-1', 'POST', path, bookingOf(schedule))
    return body.children[0].meta.booking.subtotal_amount
  }
  // Wednesday from 16 to 20 has two hours at each price: 200 + 301 = 501. On Thursday, below, all
  // four cost 100.
  expect(await subtotalOf([someDay(16, 4)])).toBe(501)
  expect(await subtotalOf([someDay(16, 4, 4)])).toBe(400)
  const card = await requestAs(
    'guest-1',
    'GET',
    `v1/search/listings?id=${id}&availability=[[2040-01-04T18:00,2040-01-04T20:00]]`,
  )
  const { subtotal, total } = card.body.hits.hits[0].detailed_pricing
  // Both hours are after 18:00, so the card has to show 2 × 150.50.
  expect(subtotal).toBe(301)

  // The price limits of a search, and its list of all prices, are for the same hours.
  const availability = '[[2040-01-04T18:00,2040-01-04T20:00]]'
  const findsIt = async (limit: number) => {
    // The large page size keeps the listing from ending up on a later page, where it would seem
    // not to be found.
    const query = `availability=${availability}&size=999&total_price_max=${limit}`
    const { body } = await requestAs('guest-1', 'GET', `v1/search/listings?${query}`)
    return body.hits.hits.some((hit: { id: string }) => hit.id === id)
  }
  // The total may have cents, so the limits are whole amounts on either side of it: rounded up it
  // still includes the listing, one below the rounded-down total it doesn't.
  expect([await findsIt(Math.ceil(total)), await findsIt(Math.floor(total) - 1)]).toEqual([
    true,
    false,
  ])
  const prices = await requestAs('guest-1', 'POST', 'v1/search/listings/prices', {
    availability: [['2040-01-04T18:00', '2040-01-04T20:00']],
  })
  // The list holds totals in whole units, unlike the card.
  expect(prices.body.total_prices).toContain(Math.round(total))
})

test('booked hours are unavailable to others, also while a change is pending', async () => {
  const { listing } = booking()
  const schedule = [someDay(10, 3, 5)]
  // Friday the 6th from 10 to 13. In this state the guest has asked for a change, and the hours
  // have to stay taken meanwhile.
  Object.assign(booking(), { schedule, state: 'GUEST_UPDATE_REQUESTED' })
  const path = `v1/calendar/bookings/availability/space/space-${listing.id}`
  const day = await requestAs('guest-2', 'GET', `${path}/month?year=2040&month=1`)
  expect(day.body.month_availability[6].booked_times).toEqual(['10:00 am - 1:00 pm'])
  // From 12 to 14 overlaps the booking by a single hour, which is enough for a refusal.
  const request = { ...bookingOf([someDay(12, 2, 5)]), payment_intent_id: '' }
  expect(await requestAs('guest-2', 'POST', 'v1/contracts/request/guest', request)).toMatchObject({
    status: 400,
    body: { message: 'The space isn’t free at that time.' },
  })
  const search = await requestAs(
    'guest-2',
    'GET',
    'v1/search/listings?size=999&availability=[[2040-01-06T12:00,2040-01-06T14:00]]',
  )
  const found = search.body.hits.hits.map((hit: { id: string }) => hit.id)
  expect(found).not.toContain(listing.id)
  // Most listings must still be found, or an empty result would satisfy the check above.
  expect(found.length).toBeGreaterThan(listings.length / 2)
})

test('a host learns whether there will be alcohol, and guests whether they may bring some', async () => {
  const { listing } = booking()
  const inquiry = bookingOf([someDay(10, 3, 6)])
  // The inquiry says yes to alcohol through the common body, and the host has to read the same
  // answer in the bundle.
  Object.assign(inquiry.items[0].info, { inquiry_message: 'Hello' })
  const { body } = await requestAs('guest-1', 'POST', 'v1/contracts/inquiry/guest', inquiry)
  const bundle = `v1/bundles/bookings-inbox/${body.control_id}`
  expect((await requestAs(listing.ownerId, 'GET', bundle)).body.details.alcohol_consumed).toBe(true)

  // In both states it is the guest who has to answer: an offer or a change that the host proposed.
  for (const [from, path] of [
    ['OFFER_SUBMITTED', 'offer/accept'],
    ['HOST_UPDATE_REQUESTED', 'update/host/accept'],
  ]) {
    const offer = server.state.bookings.find(({ state }) => state === from)!
    const acceptance = { alcohol_consumed: false, guest_payment_card_id: 'method-4242' }
    // Set to the opposite of the guest's answer, so that `false` afterwards can only come from the
    // acceptance.
    offer.hasAlcohol = true
    await requestAs(offer.guestId, 'POST', `v1/contracts/${offer.id}/${path}`, acceptance)
    expect(offer).toMatchObject({ state: 'ACTIVE', hasAlcohol: false })
  }

  const bring_alcohol = 'no_alcohol_allowed'
  // Saved for the space, but shown on the page of its listing.
  await requestAs('host-1', 'PUT', 'app/spaces/space-10001/faqs/event', { bring_alcohol })
  const page = await requestAs('guest-1', 'GET', 'v2/spaces-v2/listings/10001')
  expect(page.body.event_faq_details).toMatchObject({ bring_alcohol })
})

test('credits are spent once; a declined request returns them and adds a system message', async () => {
  const { listing } = booking()
  const creditsOf = async () =>
    (await requestAs('guest-1', 'GET', 'v1/profiles/me/credit')).body.balance
  const before = await creditsOf()
  const intents = 'v2/payments/users/guest-1/intent'
  // Goes through a payment up to the point of confirming: quote, intent for what the credits don't
  // cover, and the request itself. `confirm` is handed back as a function so that the test can
  // choose the order.
  async function request(day: number, payment_method: string) {
    // `day` is passed as the hour at which the booking starts: all three are on January 11, at 10,
    // 11 and 12. They overlap, which is allowed as long as they are requests. Each one wants to
    // use the whole balance.
    const body = { ...bookingOf([someDay(day, 2, 10)]), guest_payment_cv_credit_amount: before }
    const quote = await requestAs('guest-1', 'POST', 'v1/contracts/request/guest/quote', body)
    const amount = quote.body.guest_payment_method_details.subtotal_remaining
    const payment = { amount, payment_method }
    const { id } = (await requestAs('guest-1', 'POST', `${intents}/create`, payment)).body
    const path = 'v1/contracts/request/guest'
    const created = await requestAs('guest-1', 'POST', path, { ...body, payment_intent_id: id })
    const confirm = () => requestAs('guest-1', 'POST', `${intents}/${id}/confirm`, payment)
    return { created, confirm }
  }
  const { created, confirm } = await request(10, 'card-guest-1')
  const second = await request(11, 'card-guest-1')
  const third = await request(12, 'method-3155')
  // This payment method waits for the guest to act, so confirming it spends nothing yet, and the
  // credits are still there for the first request.
  await third.confirm()
  expect(await creditsOf()).toBe(before)
  await confirm()
  expect(await creditsOf()).toBe(0)
  // The second request counted on credits that the first has used up by now, so its confirmation
  // is refused.
  expect((await second.confirm()).status).toBe(400)
  const thirdId = third.created.body.control_id
  await requestAs('guest-1', 'GET', `v2/payments/bookings/${thirdId}/payments/client_action_data`)
  const response = await requestAs('guest-1', 'GET', `v1/contracts/${thirdId}/count/pending/auth`)
  // The third payment isn't pending but waits for the guest, and asking about it leaves the
  // balance alone.
  expect(response.body).toEqual({ count: 0, client_action_required: true })
  expect(await creditsOf()).toBe(0)

  const requested = server.state.bookings.find((one) => one.id === created.body.control_id)!
  expect(requested).toMatchObject({ state: 'REQUESTED', channelId: expect.any(String) })
  const payments = await requestAs('guest-1', 'GET', `v2/payments?booking_id=${requested.id}`)
  // One booking has two payments, the rest by card and the credits, both authorized and not yet
  // charged.
  expect(payments.body.objects).toMatchObject([
    { method: 'stripe-api', obj_state: 'AUTHORIZED' },
    { method: 'cv-credit', obj_state: 'AUTHORIZED', amount: before },
  ])
  await requestAs(listing.ownerId, 'POST', `v1/contracts/${requested.id}/request/guest/decline`, {})
  // Only the first request had spent credits, so the refund restores the full balance.
  expect(await creditsOf()).toBe(before)
  expect(requested.messages.at(-1)).toMatchObject({
    body: 'Theo declined the booking request.',
    msg_type: 'sy_mg',
    to: { sso_id: 'guest-1' },
  })
})

test('a booking ends with its last hour, and its reviews are published once both are written', async () => {
  const past = server.state.bookings.find(
    ({ state, listing }) => state === 'ACTIVE' && listing.ownerId === 'host-2',
  )!
  const { guestId, listing } = past
  // The booking moves 400 days into the past. Its schedule is cleared so that the new `start`
  // decides when it ends.
  Object.assign(past, { start: subDays(past.start, 400), schedule: undefined })
  const countReviews = async () => {
    const page = await requestAs('guest-1', 'GET', `v1/search/listings?id=${listing.id}`)
    // Subtracts the reviews that the listing had from the outset, so what remains are those
    // published in this test.
    return page.body.hits.hits[0].space_review_count - listing.reviews
  }
  const review = { stars: 5, review_text: 'Lovely' }
  const path = `v1/reviews/review-${past.id}-GUEST`
  // Stars are whole numbers from 1 to 5. Rejected attempts must not count as the guest's review.
  for (const stars of [0, 3.5, 6]) {
    expect((await requestAs(guestId, 'PUT', path, { ...review, stars })).status).toBe(400)
  }
  const counts = []
  for (const [userId, side] of [
    [guestId, 'GUEST'],
    [listing.ownerId, 'HOST'],
  ]) {
    await requestAs(userId, 'PUT', `v1/reviews/review-${past.id}-${side}`, review)
    counts.push(await countReviews())
  }
  // The guest's review alone changes nothing, and the host's then publishes it. The count rises by
  // one, not two, although both wrote. The state has become `EXECUTED` without a request for it.
  expect([past.state, ...counts]).toEqual(['EXECUTED', 0, 1])
})

test('requests, changes and offers expire without an answer', () => {
  const state = createState()
  // Collected before the jobs run, because these change the state of the same objects and
  // `hasPendingRequest` would no longer find them.
  const waiting = state.bookings.filter(hasPendingRequest)
  // After five days the hosts have run out of time: requests expire, and bookings whose guest
  // wanted a change are active again as they were.
  runScheduledJobs(state, addDays(new Date(), 5))
  const outcomes = new Set(waiting.map((one) => one.state))
  // Guests have a week.
  expect([...outcomes].sort()).toEqual([
    'ACTIVE',
    'EXPIRED',
    'HOST_UPDATE_REQUESTED',
    'OFFER_SUBMITTED',
  ])
  // A change to an earlier day can't wait for longer than that.
  const change = waiting.find((one) => one.state === 'HOST_UPDATE_REQUESTED')!
  // The new start is two days away and the jobs run as of day three, well within the guest's week.
  // So it is the passed start that ends the wait, and the booking returns to `ACTIVE`.
  change.pending = { ...change.pending, start: addDays(new Date(), 2) }
  runScheduledJobs(state, addDays(new Date(), 3))
  expect(change.state).toBe('ACTIVE')
})

test('a listing that was removed from the board accepts no comments', async () => {
  const { _id } = server.state.attachments.find(({ ns }) => ns === 'FAV_BOARD')!
  // `value` refers to the attachment that is commented on, here the listing on the board.
  const comment = { ns: 'COMMENT', value: _id, project: 'board-1', data: { text: 'This one!' } }
  const write = async () =>
    (await requestAs('guest-2', 'POST', 'v1/projects/attachments', comment)).status
  expect(await write()).toBe(200)
  const batch = [{ action: 'delete', _id }]
  await requestAs('guest-1', 'POST', 'v1/projects/attachments/batch', { batch })
  // The same request as before, so the removal alone accounts for the different status.
  expect(await write()).toBe(404)
})

test('only the members of a board see e-mail addresses', async () => {
  const path = 'v1/projects/external_id/board-1-shared'
  const read = async (userId: string) =>
    JSON.stringify((await requestAs(userId, 'GET', path)).body.collaborators)
  expect(await read('guest-2')).toContain('maya@example.com')
  const shown = await read('guest-4')
  expect(shown).toContain('Maya')
  // The names stay visible to others. The collaborators are searched as one text, so an address in
  // any of their fields would be found.
  expect(shown).not.toContain('@')
})

test('a new account has no cards and no referral credits', async () => {
  const cardsOf = async (userId: string) =>
    (await requestAs(userId, 'GET', 'v2/payments/users/me/cards')).body.data.length
  // `me` stands for the user who sends the request. The card of `guest-1` shows that the empty
  // list of the new account isn't the answer for everyone.
  expect([await cardsOf('guest-1'), await cardsOf('user-new')]).toEqual([1, 0])
  const path = 'v1/profiles/me/credit?creation_source=GUEST_REFERRAL_FEE'
  expect((await requestAs('user-new', 'GET', path)).body.total_amount_issued).toBe(0)
})

test('the list of bookings has the next evening of several', async () => {
  // Three evenings of three hours: one is over, one is tomorrow and one the day after.
  const [first, next, last] = [-2, 1, 2].map((day) => {
    const start = addDays(new Date(), day)
    return { start: momentOf(start), end: momentOf(addHours(start, 3)) }
  })
  const { listing } = booking()
  const start = toZonedDate(first.start, listing)
  // `start` belongs to the evening that is over, and `hours` is the sum of all three. The list
  // must take neither from here but find the next evening in the schedule.
  Object.assign(booking(), { start, hours: 9, schedule: [first, next, last] })
  const { objects } = (await requestAs('guest-1', 'GET', 'v2/bookings?limit=99')).body
  const found = objects.find((one: { _id: string }) => one._id === booking().id)
  const times = [found.start, found.end].map(({ timestamp }) => Date.parse(timestamp))
  // The entries of a schedule have no time zone of their own, so the listing is needed to turn
  // them into points in time.
  expect(times).toEqual([next.start, next.end].map((time) => +toZonedDate(time, listing)))
})
