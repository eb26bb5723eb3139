/*
 * Browser journeys for pages whose data changes elsewhere while they are open, or that start while
 * their server can't be reached. A test changes data through a second page of the same user or
 * directly in `server.state`, then sends the first page a synthetic event in place of a real
 * return to the app. The checks are waits, so a text or button that doesn't turn up fails the test
 * by timeout.
 */
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { byId, removeLoaderLimit, startApp } from './app'

/**
 * Only the event is sent: the page was never hidden, and `document.visibilityState` keeps the
 * value the browser gives it.
 */
const comeBack = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')))

/**
 * The callback runs in the browser and can't see variables of the test, so the text is handed over
 * as an argument. It is compared with the whole current `value` of a field, which an attribute or
 * the page's text need not reflect.
 */
const showsText = (page: Page, text: string) =>
  page.waitForFunction((text) => {
    const fields = document.querySelectorAll<HTMLInputElement>('input, textarea')
    return [...fields].some(({ value }) => value === text)
  }, text)

test('a host who comes back to an editor sees what another device has saved, and what they were typing', async () => {
  const { openPhone } = await startApp()
  // Both pages belong to the same host and open the same listing, the first one in the list.
  const [phone, browser] = await Promise.all(
    [1, 2].map(async () => {
      const page = await openPhone({ user: 'host-1', link: 'mylistings' })
      await byId(page, 'spaceListingStatusLbl').first().click()
      return page
    }),
  )
  const open = (page: Page, section: string) =>
    byId(page, section).getByRole('button').first().click()
  // Waiting for the section to show again means that the other page has left its editor before the
  // phone comes back. Without that wait the phone could refetch the old value.
  async function saveElsewhere(section: string, text: string) {
    await open(browser, section)
    await browser.getByRole('textbox').first().fill(text)
    await byId(browser, 'saveAddBtn').last().click()
    await byId(browser, section).first().waitFor()
    await comeBack(phone)
  }

  await open(phone, 'titleSectionCnt')
  await saveElsewhere('titleSectionCnt', 'Sunny loft')
  await showsText(phone, 'Sunny loft')
  // This draft is never saved. After Back the listing therefore has to show 'Bright loft', the
  // value from the other page.
  await byId(phone, 'editTitleModalTxt').fill('Loft with a view')
  await saveElsewhere('titleSectionCnt', 'Bright loft')
  await phone.goBack()
  await byId(phone, 'listingSectionValueLbl').getByText('Bright loft').waitFor()

  // All listings of a space share this field.
  await open(phone, 'wifiSectionCnt')
  await saveElsewhere('wifiSectionCnt', 'Rooftop')
  await showsText(phone, 'Rooftop')
})

test('a guest who comes back to the home screen gets no link to a board that was deleted on another device', async () => {
  const { openPhone } = await startApp()
  const [phone, browser] = await Promise.all([1, 2].map(() => openPhone({ user: 'guest-1' })))
  const board = phone.getByText('Back to your board')
  // The link has to be there first. Otherwise the wait for its absence at the end could succeed on
  // a screen that hadn't loaded yet.
  await board.waitFor()
  await browser.getByText('Back to your board').click()
  await byId(browser, 'threeDotsBtn').last().click()
  await browser.getByText('Delete board', { exact: true }).click()
  await byId(browser, 'deleteThisBoardBtn').click()
  await browser.getByText('board deleted').waitFor()
  await comeBack(phone)
  await board.waitFor({ state: 'detached' })
})

test('a guest who comes back to an offer that its host has withdrawn sees a message', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-4', link: 'booking_details/booking-25' })
  await byId(page, 'manageBookingBtn').click()
  await byId(page, 'receiptBtn').click()
  await page.getByRole('button', { name: 'Accept offer' }).waitFor()
  server.state.bookings.find(({ id }) => id === 'booking-25')!.state = 'OFFER_WITHDRAWN'
  await comeBack(page)
  await page
    .getByText(/^This booking has changed in the meantime: .* withdrew their offer/)
    .waitFor()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await page.getByRole('heading', { name: /withdrew their offer/ }).waitFor()
})

test('a guest who comes back can’t pay a balance that is paid, or change a booking that is cancelled', async () => {
  const { openPhone, server } = await startApp()
  // A wrong id gives undefined, and the assignments below then throw instead of passing unnoticed.
  const find = (bookingId: string) => server.state.bookings.find(({ id }) => id === bookingId)!
  const page = await openPhone({ user: 'guest-4', link: 'manage_booking/booking-23' })
  await byId(page, 'updatePaymentBtn').click()
  await page.getByRole('button', { name: 'Confirm and pay' }).waitFor()
  find('booking-23').state = 'ACTIVE'
  await comeBack(page)
  await page.getByRole('heading', { name: 'Your booking is confirmed' }).waitFor()

  await byId(page, 'updateBookingBtn').click()
  await byId(page, 'continueUpdateBookingBtn').waitFor()
  Object.assign(find('booking-23'), { state: 'CANCELLED', cancelledBy: 'HOST' })
  await comeBack(page)
  await page.getByRole('heading', { name: 'Inés cancelled your booking' }).waitFor()
})

test('a host who starts without a network or a server sees an error at once, and gets the calendar when it returns', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'host-1', prepare: removeLoaderLimit })
  // Expects a failure that is already set up, since the reload has to run into it. 'Try again' is
  // awaited but not pressed: after `connect` the app has to recover without a press or another
  // reload.
  async function startWithout(connect: () => unknown) {
    await page.reload()
    await page.getByRole('button', { name: 'Try again' }).waitFor()
    await connect()
    await page.getByText('Spaces near you').waitFor()
    await page.getByRole('tab', { name: 'Calendar' }).waitFor()
  }

  // `unroute` finds a route by the same matcher, so the predicate is kept in a constant.
  const isServer = ({ port }: URL) => port === '4010'
  await page.context().route(isServer, (route) => route.abort('internetdisconnected'))
  await startWithout(async () => {
    await page.context().unroute(isServer)
    // Removing the route fires no event in the page, so the one a browser sends on reconnecting is
    // dispatched by hand.
    await page.evaluate(() => void window.dispatchEvent(new Event('online')))
  })
  // These failures don't run out, so they last until `reset`. This time no 'online' event tells
  // the page that the server is back.
  server.control.failNext('/', 503, Infinity)
  await startWithout(server.control.reset)
})

test('a host whose spaces alone could not be loaded at the start gets the calendar soon after', async () => {
  const { openPhone, server } = await startApp()
  // Set before the page opens, so that the very first requests for the host's spaces fail.
  server.control.failNext('/v1/spaces/owner', 503, 4)
  const page = await openPhone({ user: 'host-1' })
  await page.getByText('Spaces near you').waitFor()
  await page.getByRole('tab', { name: 'Boards' }).waitFor()
  await page.getByRole('tab', { name: 'Calendar' }).waitFor()
})
