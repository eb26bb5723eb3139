/*
 * Browser journeys about moving between screens: by links, by the browser's Back and by the app's
 * own back button, which `goBack` presses. They check that each step leads to the expected screen
 * with its own, current data. Between two steps a test may edit `server.state` to make the open
 * screen outdated, or use `server.control` to hold, delay or rewrite answers. `askHost` walks
 * through a whole inquiry and is used from two starting points, because the screen that follows
 * depends on where the inquiry began.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format } from 'date-fns'
import type { Page } from 'playwright-core'
import { waitUntilStable, byId, followLink, startApp, until } from './app'
import { describeEvent } from './goToCheckout'

/**
 * Screens underneath can stay in the document with back buttons of their own. The last visible one
 * is taken as that of the screen on top.
 */
const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last().click()

test('a user who looks at another booking or event meanwhile comes back to their own', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'booking_details/booking-1' })
  const title = byId(page, 'manageBookingBtn')
  await title.waitFor()
  await followLink(page, 'manage_booking/booking-10')
  await page.getByText('Your booking is confirmed').waitFor()
  await page.goBack()
  await title.waitFor()

  const host = await openPhone({ user: 'host-1', link: 'manage_booking/booking-1' })
  const receipt = byId(host, 'receiptBtn').filter({ visible: true })
  await receipt.click()
  await host.getByText('Booking ID: booking-1').waitFor()
  await followLink(host, 'manage_booking/booking-2')
  await host.getByText('Maya requested to book your space').waitFor()
  await host.goBack()
  // The ID is checked, not just that a receipt is open: a receipt filled with booking-2 would fail
  // here.
  await host.getByText('Booking ID: booking-1').waitFor()

  const guest = await openPhone({ user: 'guest-3', link: 'invite/pid-slow-light' })
  await byId(guest, 'acceptBtn').click()
  await byId(guest, 'viewGuestListBtn').waitFor()
  await followLink(guest, 'invite/pid-jonahs-party')
  await guest.getByText("You're Invited!").waitFor()
  await goBack(guest)
  // This button appeared only after the invitation was accepted, so it tells the guest's own event
  // from the other one, which still shows an open invitation.
  await byId(guest, 'viewGuestListBtn').waitFor()
})

test('a link to a screen that is already open refetches its data', async () => {
  const { openPhone, server } = await startApp()
  const host = await openPhone({ user: 'host-1', link: 'manage_booking/booking-1' })
  await host.getByText('Your booking is confirmed').waitFor()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  // The open page isn't told about this change. Following the same link again is what has to bring
  // it in.
  Object.assign(booking, { state: 'CANCELLED', cancelledBy: 'GUEST' })
  await followLink(host, 'manage_booking/booking-1')
  await host.getByText('Maya cancelled this booking').waitFor()

  const guest = await openPhone({ user: 'guest-1' })
  await guest.getByRole('tab').first().waitFor()
  // Each row holds the link, a part of the address its data is requested from, and a text that
  // shows the screen has loaded.
  const links = [
    ['pages/listings/10000', '/listings/10000', 'Daylight Studio with a Two-Wall Cyclorama'],
    ['boards/board-1-shared', '/external_id/board-1-shared', 'Rooftop birthday'],
    ['invite/pid-slow-light', '/pid-slow-light', "You're Invited!"],
  ]
  for (const [link, record, text] of links) {
    await followLink(guest, link)
    await guest.getByText(text).filter({ visible: true }).first().waitFor()
    // The wait starts before the link is followed, and is awaited only afterwards. Started later,
    // it could miss a quick request; awaited here, it would hold up the step that causes the
    // request.
    const refetch = guest.waitForRequest((request) => request.url().includes(record))
    await followLink(guest, link)
    await refetch
  }
})

test('a decision that comes too late shows the booking’s current state', async () => {
  const { openPhone, server } = await startApp()
  const { bookings, feeProfiles } = server.state
  feeProfiles.set('guest-4', feeProfiles.get('guest-2') ?? [])
  // Merges only the state into the stored booking and keeps its other fields. An unknown id makes
  // `Object.assign` throw.
  const change = (id: string, state: string) =>
    Object.assign(
      bookings.find((booking) => booking.id === id)!,
      { state },
    )
  // Returns once the booking can be accepted. A state set after this call is thus newer than what
  // the page shows, which makes the decision come too late.
  async function openReview(user: string, id: string) {
    const page = await openPhone({ user, link: `manage_booking/${id}` })
    await byId(page, 'receiptBtn').click()
    await byId(page, 'acceptBookingBtn').waitFor()
    return page
  }
  const close = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click()

  const host = await openReview('host-2', 'booking-13')
  await byId(host, 'declineBookingBtn').click()
  await host.getByRole('radio').first().click()
  change('booking-13', 'WITHDRAWN')
  await host.getByRole('button', { name: 'Decline', exact: true }).last().click()
  await close(host)
  await host.getByText(/withdrew their booking request/).waitFor()

  // Makes the booking open for a decision again, so that accepting can be tried on a new page
  // after declining was tried on the first.
  change('booking-13', 'REQUESTED')
  const other = await openReview('host-2', 'booking-13')
  change('booking-13', 'WITHDRAWN')
  await byId(other, 'acceptBookingBtn').click()
  await close(other)
  await other.getByText(/withdrew their booking request/).waitFor()

  const guest = await openReview('guest-4', 'booking-24')
  change('booking-24', 'ACTIVE')
  // The guest closes the dialog before the booking has been refetched.
  server.control.delay('/v1/bundles/bookings-inbox/', 1000)
  await byId(guest, 'acceptBookingBtn').click()
  await close(guest)
  await guest.getByText('Your booking is confirmed').waitFor()
})

type App = Awaited<ReturnType<typeof startApp>>

/** Sends an inquiry to the host of the open space, about one of the next available days. */
async function askHost(page: Page, server: App['server'], message: string) {
  await byId(page, 'messageHostBtn').click()
  await page.getByText('Add a date and time').click()
  // Until the calendar has loaded, unavailable days are enabled, too.
  await waitUntilStable(page)
  await until(() => server.control.pending === 0)
  // Days have their date as test id, such as 2031-05-09, so the prefix "20" selects days. The
  // index counts from zero: this is the eleventh day that isn't disabled.
  await page.locator('[data-testid^="20"]:not([aria-disabled="true"])').nth(10).click()
  await byId(page, 'submitDateTimeBtn').click()
  await describeEvent(page)
  await byId(page, 'continueMessagingBtn').click()
  await byId(page, 'messageYourHostTxt').getByRole('textbox').fill(message)
  await byId(page, 'sendMessageBtn').last().click()
  await page.getByText('Done', { exact: true }).click()
}

test('a conversation that loads slowly can be left, and an inquiry leads back to where it was started', async () => {
  const { openPhone, server } = await startApp()
  // Held before the page opens, so the booking's date has to appear while the chat is still
  // loading. Calling the returned function lets the requests go on.
  const release = server.control.holdRequests('/chat')
  const page = await openPhone({ user: 'guest-1', link: 'inbox/booking-3' })
  await byId(page, 'bookingDate').waitFor()
  release()

  await byId(page, 'infoMenuBtn').click()
  await page.getByText(/^View .*profile$/).click()
  await byId(page, 'listingCardTitleLbl').filter({ visible: true }).first().click()
  await byId(page, 'messageHostBtn').waitFor()
  // Back leads to the host's profile, not to the tab with the guest's own one.
  await goBack(page)
  await byId(page, 'viewReviewsBtn').waitFor()
  // From the profile this leads to the conversation, whose menu is needed again.
  await page.goBack()

  await byId(page, 'infoMenuBtn').click()
  await page.getByText('View listing').click()
  const message = 'Could we come a day earlier?'
  await askHost(page, server, message)
  await page.getByRole('heading', { name: 'Inbox' }).filter({ visible: true }).first().waitFor()
  await page.getByText(message).filter({ visible: true }).waitFor()

  // The inquiry above began in a conversation and ended in the inbox. This one begins on a board,
  // so it has to end on the listing, with the board one step back.
  await followLink(page, 'boards/board-1-shared')
  await byId(page, 'boardContentCnt').getByTestId('listingCardTitleLbl').first().click()
  await askHost(page, server, 'Is there a piano?')
  await byId(page, 'messageHostBtn').waitFor()
  await goBack(page)
  await byId(page, 'boardTitle').getByText('Rooftop birthday').waitFor()
})

test('an address leads to the spaces around it, whether the map service knows it or not', async () => {
  const { openPhone, server } = await startApp()
  const link = 'pages/listings/10017?experiment_listing-ux-refresh-v1.variant=true'
  const page = await openPhone({ link })
  const search = async (name: string) => {
    await byId(page, 'listingAddressLbl').getByRole('link').first().click()
    await byId(page, 'listingLowTouchZone').filter({ visible: true }).first().waitFor()
    await page.getByText(name).filter({ visible: true }).first().waitFor()
  }
  await search('San Francisco, CA, US')
  await page.goBack()
  // From here on the map service finds nothing. The second search therefore expects another name,
  // one that can't come from a prediction.
  server.control.rewrite('/maps/api/place', () => ({ status: 'ZERO_RESULTS', predictions: [] }))
  await search('Mission, San Francisco, CA')
})

test('a block of time keeps its length when its start changes', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'host-2', link: 'calendar' })
  await byId(page, 'headerPlusBtn').click()
  await page.getByRole('textbox', { name: 'Title' }).fill('Painting')
  await byId(page, 'startDateTxt').click()
  // Counting from today keeps the chosen day in the future whenever the test runs. The formatted
  // date is the day's test id, and index 1 takes the second element that has it.
  await byId(page, format(addDays(new Date(), 3), 'yyyy-MM-dd'))
    .nth(1)
    .click()
  await byId(page, 'submitDateTimeBtn').click()
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByRole('textbox', { name: 'Title' }).waitFor({ state: 'detached' })
  // The form closes before its block is saved.
  const block = () => server.state.calendarBlocks.at(-1)!
  await until(() => block().summary === 'Painting')
  // Months count from 0 in `Date.UTC`, hence `m - 1`. Using UTC for both ends keeps a clock change
  // from altering the difference. A block without a time gives NaN, which fails the comparison
  // below. From 10 to 11 o'clock gives 3,600,000 ms, the expected hour.
  const [start, end] = [block().start, block().end].map(({ date, time }) =>
    Date.UTC(date.y, date.m - 1, date.d, time?.h),
  )
  assert.equal(end - start, 3_600_000)
})

test('a list still shows its rows after Back if one was pressed right after scrolling', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({
    // Lists learn a tenth of a second late that scrolling has ended. On a slow machine that would be before the press.
    prepare: async (page) => {
      await page.addInitScript(() => {
        // The original is kept before it is replaced; otherwise the new function would call itself
        // without end.
        const { setTimeout } = window
        // Only delays of exactly 100 ms are stretched, to 3000 ms. Others, and extra arguments,
        // pass through unchanged.
        window.setTimeout = ((run: () => void, ms = 0, ...rest: unknown[]) =>
          setTimeout(run, ms === 100 ? 3000 : ms, ...rest)) as typeof setTimeout
      })
    },
  })
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  // Wheel events go to what is under the pointer, so it has to be over the list.
  await page.mouse.move(195, 500)
  for (let i = 0; i < 12; i++) {
    await page.mouse.wheel(0, 500)
    await page.waitForTimeout(150)
  }
  // A dispatched click skips Playwright's scrolling and its wait for a stable element, so the
  // press comes while the list still believes it is being scrolled.
  await byId(page, 'listingCardTitleLbl').last().dispatchEvent('click')
  await byId(page, 'startBookingBtn').waitFor()
  // Longer than the stretched 3000 ms, so the end of scrolling is reported while the listing
  // covers the list.
  await page.waitForTimeout(4000)
  await page.goBack()
  // Looks at what is really displayed at that point of the screen. Rows that exist in the document
  // but lie elsewhere don't count.
  await page.waitForFunction(() =>
    document.elementFromPoint(195, 500)?.closest('[data-testid="listingCardCnt"]'),
  )
})
