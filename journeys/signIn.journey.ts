/*
 * Plays sign-in, session loss and sign-out in a real browser against a test server whose state the
 * tests read and change directly. A session's end is staged with two switches, rejectRefresh and
 * failNext for one path, both set before the press that sends the request; the dialog's OK then
 * leads to the log-in form. What the user had begun, such as a typed message, an open form or a
 * space to save, must survive that detour. The later tests open several tabs in one browser
 * context: these share local storage, while session storage belongs to a single tab, so a session
 * has to be passed on between them.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays } from 'date-fns'
import type { Page } from 'playwright-core'
import { waitUntilStable, byId, checkScreen, startApp, until } from './app'
import { calendarForms } from './forms/calendarForms'

const logIn = async (page: Page, name = 'maya') => {
  await byId(page, 'logInEmailAddressTxt').fill(`${name}@example.com`)
  await byId(page, 'logInPasswordTxt').fill('password1')
  await byId(page, 'logInLogInBtn').click()
  await byId(page, 'logInLogInBtn').waitFor({ state: 'detached' })
}

test('a user logs in with e-mail and password, and with Google when that is the way', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone()
  await byId(page, 'logInBtn').click()
  await checkScreen(page)
  await byId(page, 'logInEmailAddressTxt').fill('maya@example.com')
  // Differs from the password in logIn, so this attempt has to be refused. The form stays open
  // with the e-mail in it, which is why only the password is filled in again below.
  await byId(page, 'logInPasswordTxt').fill('passw0rd')
  await byId(page, 'logInLogInBtn').click()
  await page.getByText('Email and password combination is incorrect.').waitFor()
  await page.getByText('OK', { exact: true }).click()
  await byId(page, 'logInPasswordTxt').fill('password1')
  await byId(page, 'logInLogInBtn').click()
  await byId(page, 'logInLogInBtn').waitFor({ state: 'detached' })
  await page.getByText('Top-rated spaces').waitFor()
  // The map leads from token to user id, so this proves that the server has issued a token to
  // guest-1, the user behind maya's address.
  assert.ok([...server.state.accessTokens.values()].includes('guest-1'))

  const other = await openPhone()
  await byId(other, 'logInBtn').click()
  await byId(other, 'logInEmailAddressTxt').fill('priya@example.com')
  // Pressed without a password: the address alone has to be enough for the hint about the other
  // way to sign in.
  await byId(other, 'logInLogInBtn').click()
  await byId(other, 'providerErrorMssg')
    .getByText(/using your Google account/)
    .waitFor()
  await byId(other, 'logInContinueGoogleBtn').click()
  await other.getByText('priya@example.com', { exact: true }).click()
  await byId(other, 'logInContinueGoogleBtn').waitFor({ state: 'detached' })
})

test('a link to a booking opens after the sign-in, even after a page reload', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ link: 'booking_details/booking-2' })
  await byId(page, 'signUpBtn').click()
  await byId(page, 'signUpSignUpBtn').waitFor()
  await waitUntilStable(page)
  // The log-in fields are filled straight after the reload, with no press on logInBtn. The
  // reloaded page must therefore come up with that form, and still remember the booking that the
  // link named.
  await page.reload()
  await byId(page, 'logInEmailAddressTxt').fill('maya@example.com')
  await byId(page, 'logInPasswordTxt').fill('password1')
  await byId(page, 'logInLogInBtn').click()
  await page.getByText('Message host').waitFor()
  // Going back from the booking must lead to the list of bookings, not to the sign-in that was
  // passed on the way.
  await page.goBack()
  await page.getByRole('tab', { name: 'Upcoming' }).waitFor()
})

test('an unsent message is still there after the server has ended the session', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'inbox/booking-4' })
  const field = byId(page, 'messageTextTxt')
  await field.fill('See you next year!')
  // Both switches are needed before the press: the send has to fail, and a refused refresh keeps
  // the app from quietly renewing the session and sending again.
  server.control.rejectRefresh = true
  server.control.failNext('/v1/message/send')
  await page.getByRole('button', { name: 'Send' }).click()
  await page.getByText('OK', { exact: true }).click()
  // No sign-up: a new account would have no access to this screen.
  assert.equal(await byId(page, 'signUpBtn').count(), 0)
  await logIn(page)
  // Reads the value at once, without retrying. That works because logIn has waited until the form
  // above the conversation is gone.
  assert.equal(await field.inputValue(), 'See you next year!')
  await page.getByRole('button', { name: 'Send' }).click()
  // One element must have both the text and the test id, so the same words elsewhere on the screen
  // don't pass for a sent message.
  await page.getByText('See you next year!').and(byId(page, 'messageValueLbl')).waitFor()
})

test('a session that ends while a form is saved shows one message, and the form stays open below the sign-in', async () => {
  const { openPhone, server } = await startApp()
  // The entry supplies the user, the link, the request path and the steps of the form, so this
  // test adds no more than the value and the session's end.
  const { bufferTime: form } = calendarForms
  const page = await openPhone({ user: form.user, link: form.link })
  await form.open(page)
  await form.enter(page, '2 hours')
  server.control.rejectRefresh = true
  server.control.failNext(form.path)
  await form.save(page)
  await page.getByText('OK', { exact: true }).click()
  // count() doesn't wait. A second dialog that came slightly later would be missed if the page
  // weren't at rest first.
  await waitUntilStable(page)
  assert.equal(await page.getByRole('alertdialog').count(), 0)
  await logIn(page, 'theo')
  assert.equal(await form.read(page), '2 hours')
  await form.save(page)
  await form.field(page).waitFor({ state: 'detached' })
})

test('saving a space, and taking it off a board, continue after the sign-in that they led to', async () => {
  const { openPhone, server } = await startApp()
  // Taken before anything happens, for the comparison after the sign-up: the form is filled with
  // the address and password of an existing account, which must sign that user in and not add a
  // profile.
  const users = server.state.profiles.size
  const page = await openPhone()
  // Always the same space: after the sign-in, other rows appear above it.
  const label = 'Save Sunlit Brick Loft with a Skyline View'
  const heart = page.getByLabel(label, { exact: true }).first()
  await byId(page, 'continueAsGuestBtn').click()
  await heart.click()
  await page.getByText('Sign up to save this space').waitFor()
  await byId(page, 'signUpEmailAddressTxt').fill('maya@example.com')
  await byId(page, 'signUpPasswordTxt').fill('password1')
  await byId(page, 'signUpSignUpBtn').click()
  await byId(page, 'boardsBottomSheetListItem').first().click()
  // A press near the top of the screen, outside the list of boards, ends the choice. The message
  // about the saved space is expected only after it.
  await page.mouse.click(200, 60)
  await page.getByText('Saved to Rooftop birthday').waitFor()
  assert.equal(server.state.profiles.size, users)

  await heart.click()
  await byId(page, 'boardsBottomSheetListItem').nth(1).click()
  // Set after the board is chosen and before the press that ends the choice, because the batch
  // request follows from that press. rejectRefresh stays on for the rest of the test, so the
  // removal below only needs its own failNext.
  server.control.rejectRefresh = true
  server.control.failNext('/v1/projects/attachments/batch')
  await page.mouse.click(200, 60)
  await page.getByText('OK', { exact: true }).click()
  await logIn(page)
  await page.getByText('Saved to Spring lookbook').waitFor()

  // Checked as true before the removal starts. Otherwise the final wait for the opposite could
  // succeed on a space that had never reached board-2.
  const isSaved = () => server.state.attachments.some(({ project_id }) => project_id === 'board-2')
  assert.ok(isSaved())
  // Choosing the same board a second time takes the space off it again.
  await heart.click()
  await byId(page, 'boardsBottomSheetListItem').nth(1).click()
  server.control.failNext('/v1/projects/attachments/batch')
  await page.mouse.click(200, 60)
  // The request waits for the end of "Undo".
  await page.getByText('OK', { exact: true }).click()
  await logIn(page)
  await until(() => !isSaved())
})

test('a link in a new tab opens with the session, which is not in the browser’s local storage', async () => {
  const { openPhone, server, address } = await startApp()
  // Set before the phone opens, so that the German text in the new tab shows that it has loaded
  // this user's profile, and not merely a board that anyone with the link can see.
  server.state.profiles.get('guest-1')!.preferred_locale = 'de-DE'
  const page = await openPhone({ user: 'guest-1' })
  await byId(page, 'accountTab').waitFor()
  const tab = await page.context().newPage()
  await tab.goto(`${address}boards/board-1-shared`)
  await byId(tab, 'likeListingBtn').first().waitFor()
  await tab.getByText('2 Kommentare').waitFor()
  const kept = await tab.evaluate(() => JSON.stringify({ ...localStorage }))
  // Two checks, as either alone leaves a gap: the first finds the word in a key or a value,
  // whatever its case; the loop finds a token's actual text under a key with another name.
  assert.doesNotMatch(kept, /token/i)
  for (const token of server.state.accessTokens.keys()) assert.ok(!kept.includes(token))

  // When the session has to be renewed, one tab does it for all: the server may accept each token only once.
  const other = await page.context().newPage()
  await other.goto(tab.url())
  await byId(other, 'likeListingBtn').first().waitFor()
  await page.close()
  const countRefreshes = () => server.control.received('/v1/sso/authorize').length
  const before = countRefreshes()
  // The expiry is stored as JSON, a quoted ISO date. Such strings have a fixed width and sort by
  // time, so isRefreshed can compare them as text; a missing entry becomes '' and sorts before
  // them.
  const tomorrow = JSON.stringify(addDays(new Date(), 1))
  const key = 'corvantiaAccessTokenExpiration'
  const tabs = [tab, other]
  for (const one of tabs) {
    await one.evaluate(([key, expiry]) => sessionStorage.setItem(key, expiry), [key, tomorrow])
  }
  // Only this tab reloads, yet both must end up with an expiry later than the one just written.
  // The other one has to receive the renewed session while it stays open.
  await tab.reload()
  const isRefreshed = async (one: Page) =>
    (await one.evaluate((key) => sessionStorage.getItem(key) ?? '', key)) > tomorrow
  for (const one of tabs) await until(() => isRefreshed(one))
  // Counted after both tabs have the new expiry, so that a renewal by the second tab would be
  // included. With 3 requests before, there must be exactly 4 now.
  assert.equal(countRefreshes(), before + 1)
})

test('a tab that was already open adopts the session of a sign-in in another tab', async () => {
  const { openPhone, server, address } = await startApp()
  const returnTo = async (page: Page) => {
    await page.bringToFront()
    // A headless browser sends no focus event.
    await page.evaluate(() => void dispatchEvent(new Event('focus')))
  }
  const page = await openPhone({ link: 'boards' })
  await page.getByText('No boards yet').waitFor()
  const openTab = async (link = '') => {
    const tab = await page.context().newPage()
    await tab.goto(address + link)
    return tab
  }
  // Both tabs load before anyone has signed in. One goes on as a guest, the other is where the
  // sign-in happens, and the tab opened next already shows its log-in form by then.
  const [guestTab, tab] = [await openTab(), await openTab()]
  await byId(guestTab, 'continueAsGuestBtn').click()
  await byId(tab, 'logInBtn').click()
  const another = await openTab()
  await byId(another, 'logInBtn').click()
  await logIn(tab)
  await returnTo(page)
  await page.getByText('Spring lookbook').waitFor()

  // After a sign-out, a tab doesn't adopt the session of another user in another tab.
  await another.bringToFront()
  // Bringing the tab to the front has sent no focus event, so it hasn't adopted maya's session and
  // its form can still sign in another user.
  await logIn(another, 'theo')
  await byId(another, 'accountTab').click()
  await another.getByText('Log Out').click()
  await byId(another, 'continueAsGuestBtn').waitFor()
  // Now the focus event is sent, while maya's session still exists in the other tabs. The button
  // for guests must nevertheless remain, as this tab has just signed out.
  await returnTo(another)
  await waitUntilStable(another)
  await byId(another, 'continueAsGuestBtn').click()
  await byId(another, 'accountTab').click()
  await another.getByText('Log in', { exact: true }).filter({ visible: true }).first().waitFor()
  await another.close()

  await guestTab.bringToFront()
  // No focus event is dispatched for this tab. The press itself has to find the session from the
  // other tab, so that the boards appear instead of a request to sign up.
  await byId(guestTab, 'favoriteBtn').first().click()
  await byId(guestTab, 'boardsBottomSheetListItem').first().waitFor()

  // The server ends the session. Another tab's copy of it is no help, but a new session is adopted.
  const chat = await openTab('inbox/booking-4')
  const field = byId(chat, 'messageTextTxt')
  const send = chat.getByRole('button', { name: 'Send' })
  await field.fill('See you next year!')
  server.control.rejectRefresh = true
  server.control.failNext('/v1/message/send')
  await send.click()
  await chat.getByText('OK', { exact: true }).waitFor()
  server.control.failNext('/v1/projects/attachments')
  await tab.bringToFront()
  await byId(tab, 'favoriteBtn').first().click()
  await tab.getByText('OK', { exact: true }).click()
  server.control.rejectRefresh = false
  await logIn(tab)
  // Nothing is typed into this tab's log-in form: it has to disappear because of the new session
  // alone, with the message still in its field.
  await returnTo(chat)
  await byId(chat, 'logInLogInBtn').waitFor({ state: 'detached' })
  assert.equal(await field.inputValue(), 'See you next year!')
  await send.click()
  await chat.getByText('See you next year!').and(byId(chat, 'messageValueLbl')).waitFor()
})

test('signing out leaves nothing in any tab, however slow the server is', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await byId(page, 'accountTab').waitFor()
  // A page that another page opens starts with a copy of its session storage, as a duplicated tab does.
  const opening = page.waitForEvent('popup')
  // The wait for the popup is already running at this point. Started afterwards, it could miss the
  // event.
  await page.evaluate(() => void window.open(location.href))
  const tab = await opening
  await byId(tab, 'accountTab').waitFor()
  await page.bringToFront()
  await byId(page, 'boardsTab').click()
  // The board's name has to be on the screen once before the sign-out, or its absence at the end
  // would prove nothing.
  await page.getByText('Spring lookbook').locator('visible=true').first().waitFor()

  // Holds requests whose path begins with /v, such as /v1 and /v2. Those sent by the next two tabs
  // are still open when the user signs out, so their answers arrive afterwards.
  const release = server.control.holdRequests('/v')
  await byId(page, 'searchTab').click()
  await byId(page, 'accountTab').click()
  await page.getByText('Log Out').click()
  await byId(page, 'continueAsGuestBtn').click()
  await tab.bringToFront()
  await byId(tab, 'continueAsGuestBtn').click()
  release()
  // The late answers must all be delivered before the check, since they are what could bring the
  // old user's data back into a tab.
  await until(() => server.control.pending === 0)
  for (const phone of [page, tab]) {
    await waitUntilStable(phone)
    assert.equal(await phone.getByText('Spring lookbook').count(), 0)
    assert.equal(await phone.evaluate(() => sessionStorage.getItem('corvantiaSession')), null)
  }
})
