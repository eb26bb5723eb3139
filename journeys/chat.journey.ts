import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a conversation opens from the inbox, a message goes out, and the host answers', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: 'Inbox' }).click()
  await page.getByText('Is there parking for a small van?').click()
  await byId(page, 'headerUserFullNameLbl').waitFor()
  await byId(page, 'bookingDate').waitFor()
  await checkScreen(page)

  const messages = byId(page, 'messageTextCnt')
  const field = byId(page, 'autoCompleteTxt')
  const send = byId(page, 'sendMessageBtn')
  await field.fill('We come by train: www.example.com/trains')
  await send.dblclick()
  await messages.nth(2).waitFor()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-3')
  assert.equal(booking?.messages.length, 3)
  const link = page.getByRole('link', { name: 'www.example.com/trains' })
  assert.equal(await link.count(), 1)

  server.control.failNext('/chat/channels/channel-3/messages', 500, 50)
  await field.fill('Are you there?')
  await send.click()
  await page.getByText('Not delivered').waitFor()

  server.control.reset()
  await page.getByRole('button', { name: 'Go back' }).click()
  await byId(page, 'inboxSectionCnt').waitFor()
})
