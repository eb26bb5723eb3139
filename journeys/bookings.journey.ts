/*
 * Follows bookings and invitations after they are made: a guest finds a booking, answers or writes
 * an invitation, and saves its dates to a calendar. Pages that one test opens share that test's
 * server, so an answer given on one shows in the guest list of another. The tests also reach into
 * the server: they edit a booking in `server.state` before the page that should show it opens,
 * hold or fail requests, and count the received ones to prove that a double press sends one.
 */
import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import { test } from 'node:test'
import { addDays, addHours, subDays } from 'date-fns'
import { waitUntilStable, byId, checkScreen, followLink, startApp } from './app'

test('a guest finds a booking with all that it takes to get there', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: /Bookings/ }).click()
  const panel = byId(page, 'bookingDetailsCnt').first()
  await panel.getByText('Message Host').waitFor()
  await checkScreen(page)

  // Listening starts before the press, as the event could otherwise pass unseen.
  const download = page.waitForEvent('download')
  await panel.getByText('Add to Calendar').click()
  assert.equal((await download).suggestedFilename(), 'event.ics')

  // The data that is already loaded shows before the server responds.
  const release = server.control.holdRequests('/v1/bundles')
  await byId(panel, 'bookingDetailsBtn').click()
  await byId(page, 'manageBookingBtn').waitFor()
  release()
  await page.getByText('Wi-Fi Access').waitFor()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Host Rules' }).click()
  await page.getByText(/Recording devices in bathrooms/).waitFor()
  await checkScreen(page)
  await page.goBack()
  await page.goBack()
  await byId(page, 'manageBookingBtn').waitFor({ state: 'detached' })

  await page.getByRole('tab', { name: 'Completed' }).click()
  await page.getByText('Basement Jazz Bar with a Small Stage').waitFor()
  // The tab that was left can keep its buttons in the page, so the count is limited to visible
  // ones.
  assert.equal(await page.getByText('Add to Calendar').filter({ visible: true }).count(), 0)
})

test('anyone with the link can read an invitation; a signed-in guest accepts it', async () => {
  const { openPhone, server } = await startApp()
  const link = 'invite/pid-slow-light'
  const stranger = await openPhone({ link })
  await stranger.getByText("You're Invited!").waitFor()
  await checkScreen(stranger)
  await byId(stranger, 'guestNameLbl').click()
  await byId(stranger, 'listingTitleLbl').waitFor()
  await stranger.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last().click()
  await stranger.getByText("You're Invited!").waitFor()
  await stranger.waitForURL(/invite\/pid-slow-light$/)
  await byId(stranger, 'acceptBtn').click()
  await stranger.getByText('Sign up', { exact: true }).last().waitFor()
  assert.equal(server.control.received('/v1/attendees/rsvp/').length, 0)

  const guest = await openPhone({ link, user: 'guest-3' })
  // A double press must send one answer; the count is read after the guest list button appears,
  // when the press has had its effect.
  await byId(guest, 'acceptBtn').dblclick()
  await byId(guest, 'viewGuestListBtn').waitFor()
  assert.equal(server.control.received('/v1/attendees/rsvp/').length, 1)
  await checkScreen(guest)
  await byId(guest, 'viewGuestListBtn').click()
  // The list has the organizer too, who is not counted.
  await guest.getByText('Attending (1)').waitFor()
  const row = byId(guest, 'guestListCnt').filter({ hasText: 'Priya R.' })
  await row.getByText('Accepted').waitFor()
  await guest.goBack()
  await guest.goBack()
  await guest.getByRole('tab', { name: 'Invites' }).waitFor()

  // The stranger has an account, and needn't press "Accept" again after signing in.
  await byId(stranger, 'logInBtn').last().click()
  await byId(stranger, 'logInEmailAddressTxt').fill('jonah@example.com')
  await byId(stranger, 'logInPasswordTxt').fill('password1')
  await byId(stranger, 'logInLogInBtn').click()
  await byId(stranger, 'viewGuestListBtn').click()
  await stranger.getByText('Attending (2)').waitFor()
})

test('a guest changes their answer to an invitation, and the link shows the latest one', async () => {
  const { openPhone, server } = await startApp()
  const link = 'invite/pid-jonahs-party'
  // Held by reference: the answer read below is the one the server stored, and the new start set
  // further down is what the last page loads.
  const party = server.state.bookings.find(({ id }) => id === 'booking-7')!
  const guest = await openPhone({ link, user: 'guest-1' })
  const accept = byId(guest, 'acceptBtn')
  const decline = byId(guest, 'declineBtn')
  await guest.getByText('Accepted').waitFor()
  // After an answer, the button for that answer is gone and the other one stays, here and after
  // the decline below.
  assert.equal(await accept.count(), 0)
  // One failure is queued, so the press on Decline fails and Try again gets through. The stored
  // answer is read once the tabs are back, as the assertion itself doesn't wait.
  server.control.failNext('/v1/attendees/rsvp/', 400)
  await decline.click()
  await guest.getByRole('button', { name: 'Try again' }).click()
  await guest.getByRole('tab', { name: /Bookings/ }).waitFor()
  assert.equal(party.answers.get('guest-1'), false)

  await followLink(guest, link)
  await guest.getByText('Declined', { exact: true }).waitFor()
  await checkScreen(guest)
  assert.equal(await decline.count(), 0)
  await accept.click()
  await byId(guest, 'viewGuestListBtn').click()
  // Somebody else has declined.
  await guest.getByText('Attending (1)').waitFor()

  // The event is still open below the invitation.
  await guest.goBack()
  await followLink(guest, link)
  await decline.click()
  await guest.getByText('Jonah turns thirty: Declined').waitFor()
  await byId(guest, 'viewGuestListBtn').waitFor({ state: 'detached' })

  const organizer = await openPhone({ link, user: party.guestId })
  await byId(organizer, 'guestNameLbl').waitFor()
  await checkScreen(organizer)
  assert.equal(await byId(organizer, 'acceptBtn').count(), 0)
  // Moving the start back by 30 days makes the event a past one before the next page loads it, and
  // it can't be accepted any more.
  party.start = subDays(party.start, 30)
  const late = await openPhone({ link, user: 'guest-3' })
  await late.getByText('Completed').waitFor()
  assert.equal(await byId(late, 'acceptBtn').count(), 0)
})

test('an invited guest saves the evenings that are shown, and sees nothing of the booking itself', async () => {
  const { openPhone, server } = await startApp()
  const party = server.state.bookings.find(({ id }) => id === 'booking-7')!
  const evening = (ahead: number) => {
    const day = addDays(party.start, ahead)
    // Plain calendar parts with no time zone; `getMonth` counts from 0, hence the 1.
    const date = { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate() }
    return { start: { date, time: { h: 21, m: 0 } }, end: { date, time: { h: 23, m: 0 } } }
  }
  party.schedule = [evening(0), evening(2)]
  party.state = 'GUEST_UPDATE_REQUESTED'
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: /Bookings/ }).click()
  await page.getByRole('tab', { name: 'Invites' }).click()
  const panel = byId(page, 'rsvpCnt')
  await panel.getByText('9:00 pm - 11:00 pm Pacific Time').waitFor()
  assert.doesNotMatch(await panel.innerText(), /UPDATE/)

  const download = page.waitForEvent('download')
  await panel.getByText('Add to Calendar').click()
  const file = await readFile(await (await download).path(), 'utf8')
  // Takes the moments in file order, start then end for each evening, four in all. A line with a
  // parameter after the name, as in `DTSTART;TZID=`, wouldn't match, so the times have to be
  // written in UTC.
  const written = [...file.matchAll(/DT(?:START|END):(.*)/g)].map(([, moment]) => moment.trim())
  // The booking itself starts at seven.
  const shown = [0, 2].flatMap((ahead) =>
    [2, 4].map((hours) => addHours(addDays(party.start, ahead), hours)),
  )
  // The party starts at 19:00, so 2 and 4 hours later are the 21:00 and 23:00 of the schedule.
  // Dropping dashes, colons and zero milliseconds turns a time such as T04:00:00.000Z into
  // T040000Z, the form that calendar files use.
  assert.deepEqual(
    written,
    shown.map((moment) => new Date(+moment).toISOString().replace(/[-:]|\.000/g, '')),
  )
})

test('a booking that waits for another card is managed on its web page', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-2', link: 'booking_details/booking-12' })
  await byId(page, 'manageBookingBtn').click()
  const web = page.frameLocator('iframe')
  await web.getByText(/: NO_AUTH$/).waitFor()
  // A new screen ignores clicks for a moment. Playwright notices that on the iframe, but not on a button in it.
  await page.locator('iframe').click({ trial: true })
  await web.getByRole('button', { name: 'Done' }).click()
  await page.locator('iframe').waitFor({ state: 'detached' })
  await byId(page, 'manageBookingBtn').waitFor()
})

test('a guest writes an invitation, shares it, and finds it again', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  // Sharing copies the link to the clipboard, which the browser may refuse without this
  // permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.getByRole('tab', { name: /Bookings/ }).click()
  await byId(page, 'inviteGuestBtn').first().click()
  const title = byId(page, 'bookingTitleTxt')
  await title.waitFor()
  await checkScreen(page)

  await title.fill('')
  await page.getByText('Please enter a name.').waitFor()
  // Pressed with an empty name, this must send nothing: the two requests counted below are the one
  // that gets the 404 and the one that succeeds.
  await byId(page, 'saveAndPreviewBtn').click()
  await title.fill('Rooftop supper')
  await byId(page, 'guestTimePckr').first().click()
  const wheel = byId(page, 'startTimePicker')
  await waitUntilStable(page, wheel)
  await wheel.press('ArrowDown')
  // The wheel keeps turning for a moment.
  await waitUntilStable(page)
  await byId(page, 'submitDateTimeBtn').filter({ visible: true }).click()

  const address = '/v2/bookings/booking-1/guest/update'
  server.control.failNext(address, 404)
  await byId(page, 'saveAndPreviewBtn').click()
  await page.getByRole('button', { name: 'OK' }).click()
  await byId(page, 'saveAndPreviewBtn').dblclick()
  await byId(page, 'sendInviteBtn').waitFor()
  // Skips the request that failed. The pattern needs the name before the time in the body; 10:30
  // am is the start after one step of the wheel.
  const [, saved] = server.control.received(address)
  assert.equal(server.control.received(address).length, 2)
  assert.match(JSON.stringify(saved?.body), /Rooftop supper.*10:30 am/)
  await checkScreen(page)
  await byId(page, 'inviteLnk').click()
  await page.getByText('Copied').waitFor()
  await byId(page, 'bookingDetailsLnk').click()

  await byId(page, 'manageInviteBtn').first().click()
  await byId(page, 'viewGuestListBtn').click()
  await page.getByText('Organizer').waitFor()
  await checkScreen(page)
})
