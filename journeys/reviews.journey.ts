/*
 * Takes a host and a guest through a queue of two owed reviews. Each test starts its own app,
 * marks two bookings in the server's state as owing a review, and then works through the screens.
 * The outcome is read from that same state, and for the host also from the requests that the
 * server received.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Response } from 'playwright-core'
import { byId, checkScreen, followLink, startApp } from './app'

test('a host who is asked for two reviews snoozes one and writes the other', async () => {
  const { openPhone, server } = await startApp()
  const find = (id: string) => server.state.bookings.find((booking) => booking.id === id)!
  const [first, second] = ['booking-16', 'booking-31'].map(find)
  // Each booking gets an object of its own, so a skip that is counted for one doesn't show up in
  // the other.
  for (const booking of [first, second]) booking.owedReviews = { HOST: { timesSkipped: 0 } }

  let statusResponse: Promise<Response> | undefined
  const page = await openPhone({
    user: 'host-2',
    link: 'inbox/booking-13',
    // Starts the wait while the phone is being opened, as the response may come before openPhone
    // returns. The `void` matters: an async function that returned the promise would itself last
    // until the response.
    prepare: async (page) => void (statusResponse = page.waitForResponse(/status\/transact$/)),
  })
  // Before this response the header leads to the booking instead.
  await (await statusResponse)?.finished()
  await byId(page, 'bookingHeaderCnt').click()
  await page.getByRole('button', { name: 'Show reviews' }).click()
  await page.getByText('1 of 2 reviews').waitFor()
  // The space is in Sydney, where it was already the next day.
  await page.getByText(format(first.start, 'EEE, MMM d, yyyy')).waitFor()
  await checkScreen(page)
  // The second click must not snooze the next review as well, which still has to be there to be
  // written.
  await page.getByText('Snooze, I’ll do this later').dblclick()

  await page.getByText('2 of 2 reviews').waitFor()
  const field = page.getByRole('textbox', { name: 'Share your experience' }).last()
  const submit = byId(page, 'submitBtn').last()
  // Spaces alone don't count as a response. This press may bring up the message but no request,
  // since `sent` has just two entries.
  await field.fill('   ')
  await submit.click()
  await page.getByText('Please fill in your response').waitFor()
  await field.fill('Left everything tidy')
  // The second star from the end: the fourth of five, hence `stars: 4` below.
  await byId(page, 'ratingStarCnt').nth(-2).click()
  await submit.dblclick()
  await submit.waitFor({ state: 'detached' })
  assert.deepEqual(first.owedReviews, { HOST: { timesSkipped: 1, isSkipped: true } })
  assert.deepEqual(second.owedReviews, {})
  // The snooze comes first and has no body. The double click on the submit button must add one
  // review, not two.
  const sent = server.control.received('/v1/reviews/review-').map(({ body }) => body)
  const review_text = 'Left everything tidy'
  assert.deepEqual(sent, [
    undefined,
    { review_text, stars: 4, would_you_book_again: true, review_text_private: review_text },
  ])
})

test('a guest who owes two reviews writes that of the booking, and leaves the other for later', async () => {
  const { openPhone, server } = await startApp()
  // The guest opens the later of the two, so the order of the bookings can't be what puts its
  // review first.
  const [other, booking] = ['booking-30', 'booking-31'].map((id) => {
    const past = server.state.bookings.find((one) => one.id === id)!
    return Object.assign(past, { owedReviews: { GUEST: { timesSkipped: 0 } } })
  })
  const page = await openPhone({ user: 'guest-2', link: `manage_booking/${booking.id}` })
  await byId(page, 'reviewHostBtn').click()
  await page.getByText('1 of 2 reviews').waitFor()
  await page.getByRole('textbox', { name: 'Share your experience' }).fill('Inés was great')
  await byId(page, 'submitBtn').click()
  await page.getByText('2 of 2 reviews').waitFor()
  assert.equal(server.state.reviews[0].bookingId, booking.id)
  // The written review is no longer owed, so its count is undefined. The other still has zero
  // skips, and leaving it with the back button below doesn't settle it.
  assert.deepEqual(
    [booking, other].map(({ owedReviews }) => owedReviews?.GUEST?.timesSkipped),
    [undefined, 0],
  )
  await page.getByRole('button', { name: 'Go back' }).last().click()
  await page.getByText('Your booking with Inés is complete').waitFor()
  await followLink(page, `manage_booking/${other.id}`)
  await byId(page, 'reviewHostBtn').waitFor()
})
