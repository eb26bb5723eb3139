/*
 * Checks that the inbox keeps itself current: new messages appear through polling, failed polls
 * leave the list alone, paging works during a poll, and dates age with the clock. The tests share
 * one app and its server, whose state and answers they change directly. Requests are recognised by
 * the path of the inbox bundle.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { waitUntilStable, byId, checkScreen, startApp, until } from './app'

const app = startApp()
const path = '/v1/bundles/bookings-inbox'

test('the inbox lists unanswered requests first, and shows new messages automatically', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: 'Inbox' }).click()
  const rows = byId(page, 'sentMessageCnt')
  await rows.filter({ hasText: 'New Request' }).waitFor()
  assert.match((await rows.first().textContent()) ?? '', /New Request/)
  await checkScreen(page)

  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')
  const [first] = booking?.messages ?? []
  const created = new Date().toISOString()
  // The copy keeps the other fields of the first message and changes its id, text and time. It
  // goes straight into the server's state, so the page can learn of it only by asking again.
  booking?.messages.push({ ...first, msg_id: 'new', body: 'The door is open.', created })
  await page.getByText('The door is open.').waitFor()

  server.control.failNext(path, 400, 2)
  for (let errors = 0; errors < 2; errors++) {
    // Waits for one failed answer per round, so both failures have reached the page before the
    // text is checked.
    await page.waitForResponse((response) => response.url().includes(path) && !response.ok())
  }
  await waitUntilStable(page)
  assert.equal(await page.getByText('The door is open.').isVisible(), true)
})

test('the end of the inbox loads the next page even while a poll is in flight', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'inbox' })
  await byId(page, 'sentMessageCnt').first().waitFor()
  const release = server.control.holdRequests(path)
  await page.waitForRequest((request) => request.url().includes(path))
  await page.mouse.move(195, 500)
  // Keeps scrolling until a request with offset 20 arrives. The poll is still held then, as its
  // release comes afterwards.
  await until(async () => {
    await page.mouse.wheel(0, 1000)
    return server.control.received(path).some(({ query }) => String(query.offset) === '20')
  })
  release()
})

test('the inbox of an app that stays open updates the dates of its messages', async () => {
  const { openPhone } = await app
  const page = await openPhone({ user: 'guest-1' })
  await page.clock.install()
  // Loads the page again after the clock is installed, so that the app runs on the controlled time
  // from its start.
  await page.goto(new URL('/inbox', page.url()).href)
  const dates = byId(page, 'sentMessageDateLbl')
  // A time, or "Yesterday" shortly after midnight.
  const newest = await dates.first().textContent()
  // Since 25 hours are more than a day, a message dated today belongs to an earlier day
  // afterwards, and no date may still end in a time such as "5 pm".
  await page.clock.fastForward(25 * 3600_000)
  await until(async () => (await dates.first().textContent()) !== newest)
  assert.equal(await dates.filter({ hasText: /\d [ap]m$/ }).count(), 0)
})
