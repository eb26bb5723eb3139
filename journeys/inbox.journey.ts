import assert from 'node:assert/strict'
import { test } from 'node:test'
import { atRest, byId, checkScreen, startApp, until } from './app'

const app = startApp()
const path = '/v1/bundles/bookings-inbox'

test('the inbox shows what waits for an answer first, and new messages by itself', async () => {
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
  booking?.messages.push({ ...first, msg_id: 'new', body: 'The door is open.', created })
  await page.getByText('The door is open.').waitFor()

  server.control.failNext(path, 400, 2)
  for (let refused = 0; refused < 2; refused++) {
    await page.waitForResponse((answer) => answer.url().includes(path) && !answer.ok())
  }
  await atRest(page)
  assert.equal(await page.getByText('The door is open.').isVisible(), true)
})

test('the end of the inbox brings the next page also while news are on their way', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'inbox' })
  await byId(page, 'sentMessageCnt').first().waitFor()
  const answer = server.control.holdResponses(path)
  await page.waitForRequest((request) => request.url().includes(path))
  await page.mouse.move(195, 500)
  await until(async () => {
    await page.mouse.wheel(0, 1000)
    return server.control.received(path).some(({ query }) => String(query.offset) === '20')
  })
  answer()
})

test('the inbox of an app that stays open tells how old its messages are by now', async () => {
  const { openPhone } = await app
  const page = await openPhone({ user: 'guest-1' })
  await page.clock.install()
  await page.goto(new URL('/inbox', page.url()).href)
  const newest = byId(page, 'sentMessageDateLbl').filter({ hasText: /\d [ap]m$/ })
  await newest.first().waitFor()
  await page.clock.fastForward(25 * 3600_000)
  await byId(page, 'sentMessageDateLbl').getByText('Yesterday').first().waitFor()
  assert.equal(await newest.count(), 0)
})
