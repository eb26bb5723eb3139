/*
 * Drives the app in a browser page against a test server that can hold, fail or rewrite requests,
 * and checks that what a user entered survives saves that are slow, refused or answered too late.
 * The tests share one app, and the server's controls are reset after each of them. Within a test
 * the order matters: a hold or failure is set up before the click that sends the request, and
 * response waits start before the action they watch. The checks then compare what the page shows
 * with what the server has stored.
 */
import assert from 'node:assert/strict'
import path from 'node:path'
import { afterEach, test } from 'node:test'
import { addDays, format, nextThursday } from 'date-fns'
import type { FileChooser, Locator, Page } from 'playwright-core'
import { waitUntilStable, byId, followLink, startApp, until } from './app'
import { describeEvent } from './goToCheckout'

/**
 * The promise is kept instead of its result, so the tests and the reset await the same app.
 */
const app = startApp()
afterEach(async () => (await app).server.control.reset())
const picture = path.join(__dirname, '..', 'server', 'pictures', 'bar-1-1.jpg')

/** The server carries out the request, and the response gets lost. */
const loseResponse = () => {
  throw new Error('Lost')
}

/**
 * The wait for the chooser starts together with the click. If it started after the click, the
 * event could already be over and the wait would time out. `files` can be a path, such as
 * `picture`, or a file built in memory.
 */
async function choose(page: Page, button: Locator, files: Parameters<FileChooser['setFiles']>[0]) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.click()])
  await chooser.setFiles(files)
}

// The guest sends while two uploads are held, then removes one file and adds a third. The removed
// file must not be sent, and the third must stay in the composer for a next message.
test('a message is sent with its remaining files, and is not marked as undelivered', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1', link: 'inbox?gate_inbox_attachments=1' })
  await page.getByText('Is there parking for a small van?').click()
  // Waiting for the files button to hide makes sure that the menu has closed, so that the next
  // call opens it instead of meeting the old one.
  const pick = async (name: string) => {
    await page.getByRole('button', { name: 'Add to your message' }).click()
    const file = { name, mimeType: 'application/pdf', buffer: Buffer.alloc(9) }
    await choose(page, byId(page, 'filesBtn'), file)
    await byId(page, 'filesBtn').waitFor({ state: 'hidden' })
  }
  // Reads the server's state afresh at each call, so the counts from before and after sending can
  // be compared.
  const sent = () =>
    server.state.bookings[2].messages.filter(({ from }) => from.sso_id === 'guest-1')
  const before = sent().length
  // Both files are still uploading when the message is sent, which leaves room to remove one of
  // them.
  const release = server.control.holdRequests('/v2/messaging/attachments')
  await pick('wrong.pdf')
  await pick('right.pdf')
  await byId(page, 'sendMessageBtn').click()
  await page.getByRole('button', { name: 'Remove wrong.pdf' }).click()
  await pick('later.pdf')
  // Optimistic: the message shows before the server has it.
  const stored = page.waitForResponse(/channel-3\/message\b/)
  release()
  await stored
  // As a link, right.pdf is part of the sent message. A Remove button for later.pdf means that
  // this file is still waiting in the composer.
  await page.getByRole('link', { name: /right.pdf/ }).waitFor()
  await page.getByRole('button', { name: 'Remove later.pdf' }).waitFor()
  // Collects the attachments of all messages by this guest, with an empty list for messages that
  // have none. A single title therefore rules out wrong.pdf and later.pdf in any of them.
  const titles = sent().flatMap(({ attachments = [] }) => attachments.map(({ title }) => title))
  assert.deepEqual(titles, ['right.pdf'])
  await page.getByRole('button', { name: 'Remove later.pdf' }).click()

  server.control.rewrite('/chat/channels/messaging/channel-3/message', loseResponse)
  await byId(page, 'autoCompleteTxt').fill('The van is white.')
  const lost = page.waitForResponse(/channel-3\/message\b/)
  await byId(page, 'sendMessageBtn').click()
  await lost
  // `count()` answers at once, so without this pause the check for zero could pass before a label
  // had time to appear.
  await waitUntilStable(page)
  assert.equal(await page.getByText('Not delivered').count(), 0)
  // One message carried right.pdf and the other lost its response. Had the app sent the second one
  // again and the server stored it twice, this would be `before + 3`.
  assert.equal(sent().length, before + 2)
})

// The inquiry fails after the guest has gone back out of the space, so the form that sent it no
// longer exists. The text has to come back when the same space is opened again.
test('a guest who has left the space can send a failed inquiry again', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  const message = 'We are a choir of twelve, and would love to sing here.'
  const field = byId(page, 'messageYourHostTxt').getByRole('textbox')
  async function plan() {
    await byId(page, 'messageHostBtn').click()
    await page.getByText('Add a date and time').click()
    // The day lies 8 to 14 days ahead, so it is never today. From Monday the 1st, adding 7 days
    // gives Monday the 8th, and the next Thursday is the 11th. The formatted date is also the test
    // id of the day in the calendar.
    const day = format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')
    await byId(page, day).click()
    await byId(page, 'submitDateTimeBtn').click()
    await describeEvent(page)
    await byId(page, 'continueMessagingBtn').click()
  }
  await plan()
  await field.fill(message)
  // With the hold and the failure on the same request, the error arrives after `release()`, when
  // the guest has already left.
  const release = server.control.holdRequests('POST /v1/contracts/inquiry/guest$')
  server.control.failNext('POST /v1/contracts/inquiry/guest$', 400)
  await byId(page, 'sendMessageBtn').click()
  // Each step back waits until a button of the closed step is gone. Otherwise the next Back could
  // come while the previous one is still under way.
  const leave = async (id: string) => {
    await page.goBack()
    await byId(page, id).waitFor({ state: 'detached' })
  }
  await leave('sendMessageBtn')
  await leave('continueMessagingBtn')
  // The listing's page has raised its sheet for the chosen day, and Back would only lower it.
  await page.getByRole('button', { name: 'Close', exact: true }).click()
  await leave('messageHostBtn')
  release()
  await page.getByText(/^Message host: /).waitFor()
  await followLink(page, 'pages/listings/10062')
  await plan()
  await page.getByText('Failed to send message').waitFor()
  // `plan` doesn't fill this field, so the text can only have been restored by the app.
  assert.equal(await field.inputValue(), message)
  await byId(page, 'sendMessageBtn').click()
  // The page gives no sign to wait for here, so the server's newest booking is polled until it
  // holds the message.
  await until(() => server.state.bookings.at(-1)?.messages[0].body === message)
})

// Covers a survey, a calendar event and the listing editors in turn. A failed save must leave the
// entered values in place, and a successful one must clear the event form.
test('a form keeps the values that could not be saved, and prices keep their cents', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({
    user: 'host-2',
    link: '?gate_host_confirm_availability_modal=1',
  })
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await page.getByText('Please confirm your upcoming weekend availability').waitFor()
  // The first two attempts fail and the third succeeds, which matches the three clicks on the
  // confirm button below.
  server.control.failNext('/v1/calendar/survey', 400, 2)
  await page.getByRole('button', { name: 'Confirm these dates' }).last().click()
  const again = page.getByText('Confirm these dates')
  await page.getByText('Something went wrong').waitFor()
  await page.getByText('Dismiss for now').waitFor()
  // "Dismiss for now" is still there from the first failure, so waiting for that text alone would
  // pass at once. The response shows that the second attempt has really ended.
  const surveyResponse = page.waitForResponse(/calendar\/survey/)
  await again.click()
  await surveyResponse
  await page.getByText('Dismiss for now').waitFor()
  await again.click()
  await page.getByText('Thanks for confirming your availability.').waitFor()

  const title = page.getByRole('textbox', { name: 'Title' })
  await byId(page, 'headerPlusBtn').click()
  await title.fill('Painting')
  await page.getByRole('switch').click()
  server.control.failNext('POST /v1/calendar/events', 400)
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByText('Something went wrong').waitFor()
  await title.waitFor({ state: 'detached' })
  await byId(page, 'headerPlusBtn').click()
  // The form closed after the failure, so these values were kept outside it. After the next save,
  // which succeeds, the same field has to be empty.
  assert.equal(await title.inputValue(), 'Painting')
  assert.equal(await page.getByRole('switch').isChecked(), true)
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await title.waitFor({ state: 'detached' })
  await byId(page, 'headerPlusBtn').click()
  assert.equal(await title.inputValue(), '')

  await page.goto(new URL('/mylistings', page.url()).href)
  await byId(page, 'spaceListingStatusLbl').first().click()
  const save = byId(page, 'saveAddBtn').last()
  const rate = byId(page, 'hourlyRateSectionCnt')
  const brand = byId(page, 'titleSectionCnt').nth(1)
  // The last textbox is taken as the editor's field. Waiting until it is detached keeps the next
  // edit from finding the old one.
  const edit = async (section: Locator, text: string) => {
    await section.getByRole('button').click()
    const field = page.getByRole('textbox').last()
    await field.fill(text)
    await save.click()
    await field.waitFor({ state: 'detached' })
  }
  // The trailing zero is the point: a price turned into a plain number would show as $150.9.
  await edit(rate, '150.90')
  await rate.getByText('$150.90').waitFor()
  await edit(brand, 'Studio Fog')
  await brand.getByText('Studio Fog').waitFor()
  // An emptied field has to be saved as empty, and must not bring back the earlier name.
  await edit(brand, '')
  await brand.getByText('Studio Fog').waitFor({ state: 'detached' })
})

// Three saves in one visit: a cancellation that fails twice, a profile saved while its photo is
// uploading, and a switch whose first change is refused.
test('a guest loses no reason, photo or setting through slow and failing saves', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'guest-1', link: 'manage_booking/booking-10' })
  await byId(page, 'cancelBookingBtn').click()
  await page.getByRole('radio', { name: 'Other', exact: true }).click()
  await page.getByRole('textbox').first().fill('Rained out')
  await page.getByRole('textbox').last().fill('We are so sorry')
  // Within this test the name hides the imported `path` module, which was needed only for
  // `picture`.
  const path = '/v1/contracts/booking-10/guest/cancel'
  server.control.failNext(path, 400)
  const cancel = page.getByRole('button', { name: 'Cancel booking' })
  await cancel.click()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await cancel.waitFor()
  // The second error arrives when the form is closed.
  server.control.failNext(path, 400)
  // The held failure arrives after Back has closed the form, so the error must show without it,
  // and the texts must still be there on reopening.
  const release = server.control.holdRequests(path)
  await cancel.click()
  await page.goBack()
  release()
  await page.getByText('Something went wrong').waitFor()
  // Drops the hold and the planned failures, so that the third attempt goes through.
  server.control.reset()
  await byId(page, 'cancelBookingBtn').click()
  await cancel.click()
  await page.getByText('You cancelled your booking').waitFor()
  // The texts were typed once, before the first attempt, so the last request proves that they
  // survived both failures. The first textbox became the private reason and the last one the
  // reason.
  assert.deepEqual(server.control.received(path).at(-1)?.body, {
    reason: 'We are so sorry',
    private_reason: 'Rained out',
    credits_requested: false,
  })

  await page.goto(new URL('/', page.url()).href)
  await page.getByRole('tab', { name: 'Account' }).click()
  await byId(page, 'userAvatar').first().click()
  // Save is pressed while the photo is still uploading, so the form has to cope with an upload
  // that ends later.
  const takePhoto = server.control.holdRequests('/v1_1/')
  await choose(page, page.getByText('Edit Photo'), picture)
  await byId(page, 'professionTxt').fill('')
  await page.getByText('Save', { exact: true }).click()
  takePhoto()
  await byId(page, 'professionTxt').waitFor({ state: 'detached' })
  const maya = server.state.profiles.get('guest-1')
  assert.equal(maya?.profession, '')
  // The cropped picture may be stored after the form has closed, so its address is polled, while
  // the profession is compared directly.
  await until(() => /c_crop/.test(maya?.avatar_url ?? ''))

  await byId(page, 'notificationBtn').getByRole('button').click()
  server.control.failNext('PUT /v1/profiles/guest-1', 400)
  const offers = page.getByRole('switch').last()
  // The starting position is read instead of assumed: the refused change must return to it, and
  // the accepted one must end at its opposite.
  const wasOn = await offers.isChecked()
  await offers.click()
  await page.getByText('Something went wrong').waitFor()
  assert.equal(await offers.isChecked(), wasOn)
  const stored = page.waitForResponse(/profiles\/guest-1$/)
  await offers.click()
  await stored
  // Gives a late refetch the chance to flip the switch back, which the check below would then
  // catch.
  await waitUntilStable(page)
  assert.equal(await offers.isChecked(), !wasOn)
})

// The count of comments is compared before and after a second member opens the save sheet for a
// space that the shared board already holds.
test('the comments on a space stay when another user saves it again', async () => {
  const { openPhone } = await app
  const link = 'boards/board-1-shared?project_invite_id=invite-theo'
  const page = await openPhone({ user: 'host-1', link })
  const comments = page.getByText('2 comments')
  await comments.waitFor()
  await byId(page, 'joinBoardBtn').click()
  await byId(page, 'joinBoardBtn').waitFor({ state: 'hidden' })
  const heart = byId(page, 'boardListingCardCnt').first().getByTestId('favoriteBtn')
  // The heart fills when the host's boards have been refetched.
  await byId(heart, 'filledInHeartIcon').waitFor()
  await heart.click()
  const board = byId(page, 'boardItemCheckbox').first()
  // The checkbox is read once, without retrying, so the sheet has to come to rest first.
  await waitUntilStable(page, board)
  assert.equal(await board.isChecked(), true)
  await page.mouse.click(195, 60)
  await comments.waitFor()
})

// The guest taps a heart, is asked to sign up and goes back. Signing up later from the Account tab
// must not resume that save.
test('closing the sign-up abandons the save that led to it', async () => {
  const { openPhone } = await app
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'favoriteBtn').first().click()
  await page.getByText('Sign up').first().waitFor()
  await page.goBack()
  await page.getByRole('tab', { name: 'Account' }).click()
  await byId(page, 'signUpEmailAddressTxt').fill('maya@example.com')
  await byId(page, 'signUpPasswordTxt').fill('password1')
  await byId(page, 'signUpSignUpBtn').click()
  await page.getByText('Back to your board').waitFor()
  // By now the sheet would have opened.
  await waitUntilStable(page)
  assert.equal(await page.getByText('Create new board').isVisible(), false)
})
