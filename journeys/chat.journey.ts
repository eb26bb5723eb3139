/*
 * Runs conversations between guests and hosts in browser pages, with the server's state open to
 * the tests. Some messages go through the page, others are pushed straight into a booking, as if
 * written while nobody was looking. Held and failing requests, closed sockets and an offline
 * browser interrupt sending and loading, and the tests then check that texts arrive once or stay
 * available. In the conversation about the van the seeded question comes first, so slice(1) gives
 * what was added.
 */
import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { test } from 'node:test'
import { HTTPException } from 'hono/http-exception'
import type { FileChooser, Page, WebSocketRoute } from 'playwright-core'
import { postSystemMessage } from '../server/conversation'
import { createMessage, type Booking } from '../server/seed/bookings'
import { byId, checkScreen, followLink, startApp, until } from './app'

const picture = path.join(__dirname, '..', 'server', 'pictures', 'bar-1-1.jpg')
/**
 * Claims to be a JPEG, but its eight bytes only spell the marker of an HEIC file, so there is no
 * image to show.
 */
const broken = { name: 'heic.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('ftypheic') }
const chair = { name: 'chair.png', mimeType: 'image/png', buffer: readFileSync(picture) }

/**
 * Adds sixty messages from the host to the server's state without sending them through the chat,
 * so an open page gets no event for them.
 */
function writeNotes({ messages, guestId, listing }: Booking) {
  for (let count = 1; count <= 60; count++) {
    messages.push(createMessage(listing.ownerId, guestId, `Note ${count}.`))
  }
}

/** Scrolls from the latest note up to the first one. */
async function readNotes(page: Page) {
  // The wheel scrolls whatever is under the pointer, so the pointer goes to the list first. The
  // wheel call doesn't wait for the scrolling to end, hence the repeated check. This works after
  // one call of writeNotes; after two, the first note could match twice and isVisible would throw.
  await page.getByText('Note 60.').filter({ visible: true }).hover()
  const first = page.getByText('Note 1.', { exact: true })
  await until(async () => {
    await page.mouse.wheel(0, -600)
    return first.isVisible()
  })
}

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
  // The question, the guest's message and the answer make three. A second copy from the double
  // click would raise the booking's count below.
  await messages.nth(2).waitFor()
  assert.equal(await page.getByRole('progressbar').count(), 0)
  // The log is the region that a screen reader announces: it has to start with the new message,
  // followed by the answer, without the earlier question.
  const news = await byId(page.getByRole('log'), 'messageTextCnt').allInnerTexts()
  assert.match(news.join('\n'), /^We come by train.*\n./)
  const booking = server.state.bookings.find(({ id }) => id === 'booking-3')
  assert.equal(booking?.messages.length, 3)
  const link = page.getByRole('link', { name: 'www.example.com/trains' })
  assert.equal(await link.count(), 1)

  // A guest who leaves before the message fails is told, too.
  const path = '/chat/channels/messaging/channel-3/message'
  const fail = server.control.holdRequests(path)
  server.control.failNext(path, 500, 50)
  await field.fill('Are you there?')
  await send.click()
  await page.getByRole('button', { name: 'Go back' }).click()
  await byId(page, 'inboxSectionCnt').waitFor()
  // The failure is let through once the inbox is open, so the conversation is no longer there to
  // show it.
  fail()
  await page.getByText('Not delivered: Are you there?').waitFor()

  // The unsent message and the text in the field survive a reload, and reopening the conversation.
  server.control.reset()
  // A reload empties the page's memory, so what comes back has been stored.
  await page.reload()
  await page.getByText('Lukas Ellison').click()
  await page.getByText('Not delivered').waitFor()
  await field.fill('I have another question')
  await page.getByRole('button', { name: 'Go back' }).click()
  await byId(page, 'inboxSectionCnt').waitFor()
  await followLink(page, 'inbox/booking-3')
  await page.getByRole('button', { name: /^Not delivered/ }).dblclick()
  await page.getByText('Not delivered').waitFor({ state: 'detached' })
  assert.equal(await field.inputValue(), 'I have another question')
  // The message is not marked as undelivered while it is being sent.
  const arrived = () => booking?.messages.filter(({ body }) => body === 'Are you there?').length
  await until(() => arrived() !== 0)
  assert.equal(arrived(), 1)
})

test('files are sent with a message, after a retry where one has failed; a message is reported', async () => {
  const { openPhone, server } = await startApp()
  // The third booking is booking-3, which a link further down opens. The video has to be attached
  // before the page loads the conversation.
  const [question] = server.state.bookings[2].messages
  question.attachments = [{ type: 'video', title: 'van.mp4', asset_url: '/van.mp4' }]
  const page = await openPhone({ user: 'guest-1', link: 'inbox?gate_inbox_attachments=1' })
  await page.getByText('Is there parking for a small van?').click()

  // Each click on the bar of a video seeks, also in the same place. The duration is set as if it had loaded.
  await page.getByRole('button', { name: 'Video van.mp4' }).click()
  await page.evaluate(() => {
    Object.defineProperty(HTMLMediaElement.prototype, 'duration', { value: 60 })
  })
  // A click lands in the middle of the bar, so half of 60 seconds gives 30. Going back to 0 first
  // makes the second click prove that it seeks too.
  for (let click = 1; click <= 2; click++) {
    await page.locator('video').evaluate((video: HTMLVideoElement) => void (video.currentTime = 0))
    await byId(page, 'progress-control').click()
    await page.waitForFunction(
      () => Math.round(document.querySelector('video')!.currentTime) === 30,
    )
  }
  await page.getByRole('button', { name: 'Close' }).click()

  // Opens the menu, presses the given button and hands the files to the chooser. The wait for the
  // chooser starts together with the click, since its event would otherwise be missed. It ends
  // when the menu is gone, so calls can follow each other.
  async function pick(button: string, files: Parameters<FileChooser['setFiles']>[0]) {
    await page.getByRole('button', { name: 'Add to your message' }).click()
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      byId(page, button).click(),
    ])
    await chooser.setFiles(files)
    await byId(page, button).waitFor({ state: 'hidden' })
  }
  await pick('photoGalleryBtn', Array(6).fill(picture))
  const arrived = '/v2/messaging/attachments/upload/completed'
  // All six uploads have to be done, or the failures set up next could hit them.
  await until(() => server.control.received(arrived).length === 6)
  server.control.failNext('/v2/messaging/attachments/upload', 400, 2)
  await pick('photoGalleryBtn', [broken, chair])
  await page.getByText('Your photo could not be added.').waitFor()
  // A CSS selector instead of a role, because isSeen passes it to querySelector inside the page.
  const again = '[aria-label="Try again: chair.png"]'
  await page.locator(again).waitFor()
  // Sending tries the failed upload again, which uses up the second of the two failures.
  await byId(page, 'sendMessageBtn').click()
  await page.getByText('Not delivered: chair.png').waitFor()
  // The photo that blocks the message scrolls into view.
  const isSeen = (button: string) =>
    document.querySelector(button)!.getBoundingClientRect().right <= innerWidth
  await page.waitForFunction(isSeen, again)
  // Six pictures and the chair make seven. Removing six from the end leaves one picture for the
  // message.
  for (let left = 6; left > 0; left--) {
    await page
      .getByRole('button', { name: /^Remove/ })
      .last()
      .click()
  }

  server.control.failNext('/v2/messaging/attachments/upload', 400)
  const plan = { name: 'Plan & notes.pdf', mimeType: 'application/pdf', buffer: Buffer.alloc(2e6) }
  await pick('filesBtn', plan)
  // Waits for the failure before the next pick, so that it hits the plan and not the chair.
  await page.getByRole('button', { name: 'Try again: Plan & notes.pdf' }).waitFor()
  // An image that is picked as a file is sent as a file.
  await pick('filesBtn', chair)
  // Nobody presses the retry button: sending uploads the plan again by itself.
  await byId(page, 'sendMessageBtn').click()

  await page.getByRole('link', { name: /Plan & notes.pdf\s*2 MB/ }).waitFor()
  // The answer moves the photo.
  await page.getByText('Good point.').waitFor()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Photo bar-1-1.jpg' }).click()
  await page.getByText('1 of 1').waitFor()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Close' }).click()
  const [sent] = server.state.bookings[2].messages.slice(1)
  assert.deepEqual(
    sent.attachments?.map(({ type }) => type),
    ['image', 'file', 'file'],
  )

  // Holding the button down for 800 ms makes this a long press, which opens the menu with
  // "Report".
  await page.getByText('Good point.').click({ delay: 800 })
  await page.getByText('Report', { exact: true }).click()
  await byId(page, 'scamOrSpamBtn').click()
  await page.getByText('They asked me to pay outside of Corvantia').click()
  await byId(page, 'submitBtn').click()
  await page.getByText(/^Thank you for your report/).waitFor()
  assert.match(server.state.flaggedMessages[0].reason, /^Scam or spam \/ Comment: They asked me/)

  // Picked files stay in the conversation until they are sent.
  const store = server.control.holdRequests('/v2/messaging/attachments')
  // As in a browser that is set to load no images: they fire no event.
  await page.evaluate(() => void Object.assign(window, { Image: Object }))
  // The upload stays held until the guest is logging out, so the photo is unfinished through all
  // the steps between.
  await pick('photoGalleryBtn', picture)
  await page.goBack()
  await byId(page, 'inboxSectionCnt').waitFor()
  await followLink(page, 'inbox/booking-3')
  await page.getByRole('button', { name: 'Remove bar-1-1.jpg' }).waitFor()

  // The message is sent even if the guest logs out while the file is still uploading.
  await byId(page, 'autoCompleteTxt').fill('The van is this one.')
  const response = page.waitForResponse(/messaging\/channel-3\/message\b/)
  await byId(page, 'sendMessageBtn').click()
  await page.goBack()
  await page.getByRole('tab', { name: 'Account' }).click()
  await byId(page, 'logOutBtn').getByRole('button').click()
  // The button keeps loading while the upload is held, which shows that the logout waits for the
  // message.
  await byId(page, 'logOutBtn').getByLabel('Loading').waitFor()
  store()
  assert.equal((await response).status(), 200)
})

test('a guest who returns to a conversation sees everything that was written meanwhile', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'inbox' })
  let isOnline = true
  const sockets: WebSocketRoute[] = []
  // Has to be in place before the page opens a socket. While isOnline is false, a new socket is
  // closed at once; otherwise it is connected to the server and kept, so the test can cut it
  // later. The flag has no effect on sockets that are already open.
  await page.routeWebSocket(/connect/, (socket) => {
    if (!isOnline) return void socket.close()
    socket.connectToServer()
    sockets.push(socket)
  })
  const conversation = page.getByText('Is there parking for a small van?')
  // If the guest leaves while the chat connects, it disconnects as soon as it has connected.
  const connect = server.control.holdRequests('/v1/messages/stream/token')
  await conversation.click()
  await until(() => server.control.received('/v1/messages/stream/token').length > 0)
  const connection = page.waitForEvent('websocket')
  await page.goBack()
  await byId(page, 'inboxSectionCnt').waitFor()
  connect()
  await (await connection).waitForEvent('close')

  await conversation.click()
  await byId(page, 'bookingDate').click()
  await byId(page, 'bookingDate').waitFor({ state: 'hidden' })
  writeNotes(server.state.bookings[2])
  await page.goBack()
  await readNotes(page)

  isOnline = false
  // The flag goes down before the sockets close, so an automatic reconnect is refused until the
  // second batch of notes is written.
  await Promise.all(sockets.map((socket) => socket.close()))
  writeNotes(server.state.bookings[2])
  isOnline = true
  const isUnread = () => server.state.bookings[2].messages.slice(1).some(({ is_read }) => !is_read)
  // Once nothing is unread, the page has caught up by itself: the test has not touched it since
  // the sockets closed.
  await until(() => !isUnread())

  await byId(page, 'autoCompleteTxt').fill('I have read it all.')
  await byId(page, 'sendMessageBtn').click()
  // The list counts its scroll position from the latest message, so 0 is the end. The guest had
  // scrolled up to the first note before.
  const isAtEnd = () => document.querySelector('[data-testid=messageListCnt]')?.scrollTop === 0
  await page.waitForFunction(isAtEnd)

  // Offline the conversation stays readable, and reconnects automatically.
  await byId(page, 'bookingDate').click()
  await byId(page, 'bookingDate').waitFor({ state: 'hidden' })
  await page.context().setOffline(true)
  await page.goBack()
  const failure = page.getByText('This couldn’t be loaded.').filter({ visible: true })
  await failure.waitFor()
  await page.getByText('I have read it all.').waitFor()
  await page.context().setOffline(false)
  await failure.waitFor({ state: 'hidden' })

  // The marketplace server works, and only the chat service is down.
  await byId(page, 'bookingDate').click()
  await byId(page, 'bookingDate').waitFor({ state: 'hidden' })
  isOnline = false
  // Returning has to open a new socket, which is refused while ordinary requests still get
  // through.
  await page.goBack()
  await page.getByText(/undergoing maintenance/).waitFor()
})

test('a host writes with a template; a message that fails to send returns to its field', async () => {
  const { openPhone, server } = await startApp()
  const gates = 'gate_inbox_attachments=1&gate_message_templates=1'
  const host = await openPhone({ user: 'host-1', link: `inbox/booking-2?${gates}` })
  await byId(host, 'autoCompleteTxt').fill('Typed before')
  await host.getByRole('button', { name: 'Add to your message' }).click()
  await byId(host, 'messageTemplatesBtn').click()
  await byId(host, 'createNewTemplateHeader').click()
  await byId(host, 'templateTitleTxt').fill('Wi-Fi')
  await byId(host, 'templateDescriptionTxt').fill('The password is on the board.')
  await byId(host, 'saveTemplateBtn').click()
  await host.getByText('The password is on the board.').click()
  // The template takes the place of what was typed before; the check of the first field below
  // relies on it.
  await byId(host, 'autoCompleteTxt').and(host.getByText('The password')).waitFor()

  // The text in a conversation below another one stays.
  await followLink(host, 'inbox/booking-1')
  const fields = byId(host, 'autoCompleteTxt')
  // Two fields show that the first conversation is still there underneath; the second belongs to
  // the one on top.
  await fields.nth(1).waitFor()
  await host.getByRole('button', { name: 'Add to your message' }).last().click()
  await byId(host, 'messageTemplatesBtn').click()
  await host.getByText('Parking', { exact: true }).click()
  await until(async () => (await fields.nth(1).inputValue()).startsWith('There are two places'))
  assert.match(await fields.first().inputValue(), /^The password/)

  writeNotes(server.state.bookings[3])
  const guest = await openPhone({ user: 'guest-1', link: 'inbox' })
  await guest.getByText('Note 60.').click()
  await readNotes(guest)
  const field = byId(guest, 'messageTextTxt')
  await field.fill('See you next year!')
  server.control.failNext('/v1/message/send', 400)
  await guest.getByRole('button', { name: 'Send' }).click()
  await guest.getByText(/^Something went wrong/).waitFor()
  assert.equal(await field.inputValue(), 'See you next year!')
  await checkScreen(guest)
  await guest.getByRole('button', { name: 'Send' }).click()
  await guest.getByText('See you next year!').and(byId(guest, 'messageValueLbl')).waitFor()
})

test('a message sent while the network drops arrives once, and can be sent again on purpose', async () => {
  const { openPhone, server } = await startApp()
  const guest = await openPhone({ user: 'guest-1', link: 'inbox/booking-4' })
  const field = byId(guest, 'messageTextTxt')
  const send = guest.getByRole('button', { name: 'Send' })
  const shown = guest.getByText('Yes', { exact: true }).and(byId(guest, 'messageValueLbl'))
  const failure = guest.getByText(/^Something went wrong/)
  // Sends "Yes" and cuts the connection while the server answers. The first wait lets the notice
  // of an earlier round go, which would otherwise satisfy the wait after the click. The rewrite is
  // removed before the network returns, so what follows gets ordinary answers.
  async function loseNetwork() {
    await failure.waitFor({ state: 'detached' })
    server.control.rewrite('/v1/message/send', () => {
      void guest.context().setOffline(true)
      throw new HTTPException(504)
    })
    await field.fill('Yes')
    await send.click()
    await failure.waitFor()
    server.control.reset()
    await guest.context().setOffline(false)
    // The field clears without another click.
    await until(async () => (await field.inputValue()) === '')
  }
  await loseNetwork()
  await shown.waitFor()
  assert.equal(await shown.count(), 1)

  await loseNetwork()
  await field.fill('Yes')
  await send.click()
  // Two rounds leave two messages, and this deliberate click makes the third, at index 2. The same
  // text must not be taken for a repeat.
  await shown.nth(2).waitFor()
})

test('a guest and a host who are both online chat live, and see what the other decides', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-2')!
  const link = `inbox/${booking.id}`
  const guest = await openPhone({ user: booking.guestId, link })
  const host = await openPhone({ user: booking.listing.ownerId, link })
  // The other page isn't reloaded, so the text has to reach it live.
  const say = async (page: Page, text: string, other: Page) => {
    await byId(page, 'autoCompleteTxt').fill(text)
    await byId(page, 'sendMessageBtn').click()
    await other.getByText(text).waitFor()
  }
  await say(guest, 'Is there a lift?', host)
  await say(host, 'There is one for cars.', guest)

  await byId(host, 'bookingHeaderCnt').click()
  await host.getByText('Review Booking Request').click()
  await host.getByText('Decline', { exact: true }).click()
  await host.getByRole('radio', { name: "This activity doesn't fit with our space" }).click()
  await byId(host, 'declineBookingBtn').last().click()
  const state = byId(guest, 'bookingStatus')
  await state.getByText('Declined').waitFor()
  const said = booking.messages.slice(-3).map(({ body }) => body)
  assert.deepEqual(said, [
    'Is there a lift?',
    'There is one for cars.',
    'Theo declined the booking request.',
  ])

  // A conversation below another screen is up to date when the guest returns.
  await byId(guest, 'bookingHeaderCnt').click()
  await guest.getByText('Theo declined your booking request').waitFor()
  // Changes the booking on the server while its details cover the guest's conversation.
  booking.state = 'OFFER_SUBMITTED'
  postSystemMessage(server.state, booking, 'HOST', 'sent an offer')
  await guest.goBack()
  await state.getByText('Offer Pending').waitFor()
})
