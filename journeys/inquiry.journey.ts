/*
 * Follows a guest's inquiry from a listing to the inboxes of both sides, through a sign-up, and
 * after a search whose values fill the form. Each test calls startApp for itself, and they change
 * the server's state or answers where a case needs it. The usual path is to open the message form
 * from the space, choose days and event details, then write and send. Going back and reopening the
 * form checks what it remembers.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format, nextWednesday } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId, checkScreen, followLink, startApp } from './app'
import { blockMorning, describeEvent, startBooking } from './goToCheckout'

/** Goes back to the space, whose sheet with the chosen days opens, and returns to the message. */
async function reopenMessage(page: Page) {
  await page.goBack()
  // Several screens can be in the page at once, so the filter picks the close button that is on
  // show.
  await page.getByRole('button', { name: /close/i }).filter({ visible: true }).click()
  await byId(page, 'messageHostBtn').click()
}

test('a guest asks a host from the listing, and both find the conversation in their inbox', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  // This rooftop is closed on Wednesdays.
  const first = addDays(nextWednesday(addDays(new Date(), 7)), 1)
  const next = byId(page, 'continueMessagingBtn')
  const send = byId(page, 'sendMessageBtn')
  // Expects the calendar to be open already, and finds the day by its date, such as 2030-05-09.
  const choose = async (day: Date) => {
    await byId(page, format(day, 'yyyy-MM-dd')).click()
    await byId(page, 'submitDateTimeBtn').click()
  }

  await byId(page, 'messageHostBtn').click()
  await page.getByText('Add a date and time').click()
  // The form can't go on while no day is chosen.
  assert.equal(await next.isDisabled(), true)
  await choose(first)
  await describeEvent(page)
  await page.getByRole('button', { name: 'Add another day' }).click()
  await choose(addDays(first, 1))
  await page.getByText('View price breakdown').waitFor()
  await checkScreen(page)

  // Going back to the space and returning keeps the form's values.
  await reopenMessage(page)
  await page.getByText('View price breakdown').waitFor()

  const message = 'We are a choir of twelve, and would love to sing here.'
  await next.click()
  assert.equal(await send.isDisabled(), true)
  await byId(page, 'messageYourHostTxt').getByRole('textbox').fill(message)
  // Makes the first try fail. The second click on the button sends without the text being typed
  // again, so the form has to keep it after an error.
  server.control.failNext('POST /v1/contracts/inquiry/guest$', 400)
  await send.click()
  await page.getByText('Told to fail').waitFor()
  await checkScreen(page)
  // A guest who goes back before the response still sees the result.
  const release = server.control.holdRequests('POST /v1/contracts/inquiry/guest$')
  // The request is held at this point, so the step back surely happens before the answer.
  await send.click()
  await page.goBack()
  release()
  await page.getByText('Done', { exact: true }).click()
  await byId(page, 'messageHostBtn').waitFor()

  const inquiry = server.state.bookings.at(-1)
  // Compares days by their number in the month: for a first day on the 11th the schedule must hold
  // 11 and 12, in this order.
  assert.deepEqual(
    [inquiry?.attendees, inquiry?.activity, inquiry?.schedule?.map(({ start }) => start.date.d)],
    [12, 'Anniversary', [first.getDate(), addDays(first, 1).getDate()]],
  )
  // The owner's id comes from the new booking itself, so the second inbox is that of the host who
  // was asked.
  for (const user of ['guest-1', inquiry?.listing.ownerId]) {
    const phone = await openPhone({ user })
    await phone.getByRole('tab', { name: 'Inbox' }).click()
    await phone.getByText(message).waitFor()
  }
})

test('a signed-out guest goes on to the message after the sign-up, once the profile has a name', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ link: 'pages/listings/10062' })
  // Without a session, this button leads to the sign-up rather than to the form.
  await byId(page, 'messageHostBtn').click()
  await byId(page, 'signUpEmailAddressTxt').fill('nina@example.com')
  await byId(page, 'signUpPasswordTxt').fill('passw0rd')
  await byId(page, 'signUpPasswordTxt').press('Enter')
  await page.getByText('Verify your email').waitFor()
  // The email stays unverified. Closing this screen is enough to get on, and the account's missing
  // name is what the guest has to fill in next.
  await byId(page, 'closeIconBtn').click()
  await page.getByText('Edit account').click()
  await byId(page, 'firstNameTxt').fill('Nina')
  await byId(page, 'lastNameTxt').fill('Berg')
  await byId(page, 'saveBtn').click()
  // The same button that led to the sign-up now opens the form, because the guest is signed in and
  // has a name.
  await byId(page, 'messageHostBtn').click()
  await page.getByText('Add a date and time').waitFor()
})

test('a message has what the search proposes only until the guest chooses something else', async () => {
  const { openPhone, server } = await startApp()
  // On any day, the first result is the same space.
  for (const taken of [server.state.bookings, server.state.calendarBlocks]) taken.splice(0)
  const page = await openPhone({ user: 'guest-1' })
  // The search uses a Wednesday and the guest later picks the Thursday after it, so the two dates
  // tell which source the form has used.
  const searched = nextWednesday(addDays(new Date(), 7))
  const chosen = addDays(searched, 1)
  const attendees = page.getByRole('button', { name: /^Attendees\*:/ })
  const activity = page.getByRole('button', { name: /^What are you planning/ })

  await page.getByText('Photo Shoot', { exact: true }).click()
  await byId(page, 'filtersBtn').click()
  // A range has to become one number in the form: 26-50 is proposed as its upper end, 50, which is
  // checked below.
  await page.getByRole('radio', { name: '26-50' }).click()
  await byId(page, 'viewSpacesBtn').click()
  await byId(page, 'dateAndTimeBtn').click()
  await byId(page, format(searched, 'yyyy-MM-dd')).click()
  await byId(page, 'nextBtn').click()
  await byId(page, 'submitDateTimeBtn').click()
  // Until then, the results are those of the search without a day.
  await page.getByText('total before taxes').filter({ visible: true }).first().waitFor()
  await byId(page, 'listingLowTouchZone').first().click()
  await startBooking(page)
  await byId(page, 'bottomSheetHeader').getByText(format(searched, 'MMMM d, yyyy')).waitFor()
  await page.keyboard.press('Escape')

  // Nobody has turned the searched hours: on another day they give way to free ones.
  blockMorning(page, server.state, chosen)
  await byId(page, format(chosen, 'yyyy-MM-dd')).click()
  await byId(page, 'submitDateTimeBtn').click()
  await page.goBack()
  await page.goBack()
  await byId(page, 'messageHostBtn').click()
  // The day is now the guest's own choice, while attendees and activity are still those of the
  // search.
  await page.getByText(format(chosen, 'MMMM d, yyyy')).waitFor()
  await attendees.getByText('50').waitFor()
  await activity.getByText('Photo Shoot').waitFor()
  await attendees.click()
  await byId(page, 'numberOfAttendeesTxt').fill('12')
  await page.getByText('Save', { exact: true }).click()
  await attendees.getByText('12').waitFor()
  // Opening the form anew would bring back the 50 of the search if the guest's 12 didn't take
  // precedence.
  await reopenMessage(page)
  await attendees.getByText('12').waitFor()

  // The search has found neither this space nor its activities.
  await followLink(page, 'pages/listings/10062')
  await byId(page, 'messageHostBtn').filter({ visible: true }).click()
  await activity.filter({ visible: true }).getByText('Select your activity').waitFor()
})
