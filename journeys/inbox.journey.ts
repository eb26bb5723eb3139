import assert from 'node:assert/strict'
import { test } from 'node:test'
import { atRest, byId, checkScreen, startApp } from './app'

test('the inbox shows what waits for an answer first, and new messages by itself', async () => {
  const { openPhone, server } = await startApp()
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

  const path = '/v1/bundles/bookings-inbox'
  server.control.failNext(path, 400, 2)
  for (let refused = 0; refused < 2; refused++) {
    await page.waitForResponse((answer) => answer.url().includes(path) && !answer.ok())
  }
  await atRest(page)
  assert.equal(await page.getByText('The door is open.').isVisible(), true)
})

test('the inbox of an app that stays open tells how old its messages are by now', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.clock.install()
  await page.goto(new URL('/inbox', page.url()).href)
  const newest = byId(page, 'sentMessageDateLbl').filter({ hasText: /\d [ap]m$/ })
  await newest.first().waitFor()
  await page.clock.fastForward(25 * 3600_000)
  await byId(page, 'sentMessageDateLbl').getByText('Yesterday').first().waitFor()
  assert.equal(await newest.count(), 0)
})
