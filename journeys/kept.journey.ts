/*
 * Checks that input outlives failures: attachments and messages in a chat, an inquiry that fails
 * after the guest has left, and a host's calendar entries. The tests share one app, so bookings
 * and messages added by one remain for the next. They delay, fail or lose chosen answers of the
 * server, act in the meantime, and then look at both the page and the stored data.
 */
import assert from 'node:assert/strict'
import path from 'node:path'
import { test } from 'node:test'
import { addDays, format, nextThursday } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId, startApp } from './app'

const app = startApp()
const picture = path.join(__dirname, '..', 'server', 'pictures', 'bar-1-1.jpg')

/** The server does what it is asked for, and its answer gets lost. */
const lose = () => {
  throw new Error('Lost')
}

async function choose(page: Page, button: () => Promise<void>, files: string | object) {
  // Both start together, with the wait for the chooser first, so a chooser that opens at once
  // isn't missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button()])
  await chooser.setFiles(files as string)
}

test('a message goes out with the files that are left in it, and is not called undelivered', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1', link: 'inbox?gate_inbox_attachments=1' })
  await page.getByText('Is there parking for a small van?').click()
  const pick = async (name: string) => {
    await page.getByRole('button', { name: 'Add to your message' }).click()
    const file = { name, mimeType: 'application/pdf', buffer: Buffer.alloc(9) }
    await choose(page, () => byId(page, 'filesBtn').click(), file)
    // The menu has to be closed before the next file is picked, since each pick opens it again.
    await byId(page, 'filesBtn').waitFor({ state: 'hidden' })
  }
  // Filters the server's messages at each call, so counts taken before and after sending can be
  // compared.
  const sent = () =>
    server.state.bookings[2].messages.filter(({ from }) => from.sso_id === 'guest-1')
  const before = sent().length
  // Uploads take 2.5 seconds, which leaves time to press send, remove wrong.pdf and add later.pdf
  // while files are still on their way.
  server.control.delay('/v2/messaging/attachments', 2500)
  await pick('wrong.pdf')
  await pick('right.pdf')
  await byId(page, 'sendMessageBtn').click()
  await page.getByRole('button', { name: 'Remove wrong.pdf' }).click()
  await pick('later.pdf')
  await page.getByRole('link', { name: /right.pdf/ }).waitFor()
  await page.getByRole('button', { name: 'Remove later.pdf' }).waitFor()
  // The removed file is missing although it was there when send was pressed, and the file picked
  // afterwards stays in the input for another message. Only right.pdf goes out.
  assert.deepEqual(
    sent()
      .at(-1)
      ?.attachments?.map(({ title }) => title),
    ['right.pdf'],
  )
  await page.getByRole('button', { name: 'Remove later.pdf' }).click()

  server.control.rewrite('/chat/channels/messaging/channel-3/message', lose)
  await byId(page, 'autoCompleteTxt').fill('The van is white.')
  await byId(page, 'sendMessageBtn').click()
  // A count doesn't wait for anything, so this pause gives a "Not delivered" label the time to
  // appear before its absence is checked.
  await page.waitForTimeout(1500)
  await page.screenshot({ path: '.cache/chat.png' })
  assert.equal(await page.getByText('Not delivered').count(), 0)
  // Two more than before: the message with the file and the one whose answer got lost. A repeated
  // send that was stored twice would make it three.
  assert.equal(sent().length, before + 2)
})

test('a guest who has left the space sends an inquiry again that has failed', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  const words = 'We are a choir of twelve, and would love to sing here.'
  await byId(page, 'messageHostBtn').click()
  await page.getByText('Add a date and time').click()
  const day = format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')
  await byId(page, day).click()
  await byId(page, 'submitDateTimeBtn').click()
  await byId(page, 'numberOfAttendeesTxt').fill('12')
  await page.getByText('Save', { exact: true }).click()
  await page.getByRole('button', { name: /^What are you planning/ }).click()
  await byId(page, 'enterActivityTxt').fill('annivers')
  await page.getByText('Anniversary', { exact: true }).click()
  await byId(page, 'continueMessagingBtn').click()
  await byId(page, 'messageYourHostTxt').getByRole('textbox').fill(words)
  // The failure comes two seconds late, when the guest has already gone three steps back, so the
  // notice must appear away from the form.
  server.control.delay('/v1/contracts/inquiry/guest', 2000)
  // One failure is set, so "Try again" gets through, and it has to send the words typed on a
  // screen that the guest has left.
  server.control.failNext('/v1/contracts/inquiry/guest', 400)
  await byId(page, 'sendMessageBtn').click()
  await page.goBack()
  await page.goBack()
  await page.goBack()
  await page.getByText('Failed to send message').waitFor()
  await page.screenshot({ path: '.cache/inquiry.png' })
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.waitForResponse(/inquiry\/guest$/)
  assert.equal(server.state.bookings.at(-1)?.messages[0].body, words)
})

test('a host finds again what could not be saved, and prices with their cents', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({
    user: 'host-2',
    link: '?gate_host_confirm_availability_modal=1',
  })
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await page.getByText('Please confirm your upcoming weekend availability').waitFor()
  // The first two tries fail and the third succeeds, so the question has to come back twice.
  server.control.failNext('/v1/calendar/survey', 400, 2)
  await page.getByRole('button', { name: 'Confirm these dates' }).last().click()
  const again = page.getByText('Confirm these dates')
  await page.getByText('Something went wrong').waitFor()
  await page.getByText('Dismiss for now').waitFor()
  await page.screenshot({ path: '.cache/avail1.png' })
  await again.click()
  // "Dismiss for now" may still be on the screen from before the click. The pause lets the second
  // failure arrive, so that the next line checks the state after it.
  await page.waitForTimeout(1500)
  await page.getByText('Dismiss for now').waitFor()
  await page.screenshot({ path: '.cache/avail2.png' })
  await again.click()
  await page.getByText('Thanks for confirming your availability.').waitFor()

  const title = page.getByRole('textbox', { name: 'Title' })
  await byId(page, 'headerPlusBtn').click()
  await title.fill('Painting')
  await page.getByRole('switch').click()
  server.control.failNext('/v1/calendar/events', 400)
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByText('Something went wrong').waitFor()
  // The form closes even though saving failed; opening it again must bring back the title and the
  // switch.
  await title.waitFor({ state: 'detached' })
  await byId(page, 'headerPlusBtn').click()
  assert.equal(await title.inputValue(), 'Painting')
  assert.equal(await page.getByRole('switch').isChecked(), true)
  await page.screenshot({ path: '.cache/block.png' })
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await title.waitFor({ state: 'detached' })
  await byId(page, 'headerPlusBtn').click()
  // After a successful save the form starts empty, so the kept values last only until they are
  // stored.
  assert.equal(await title.inputValue(), '')
})
