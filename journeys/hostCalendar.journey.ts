import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import { waitUntilStable, byId, checkScreen, startApp } from './app'

const app = startApp()
const settings = '?gate_mobile_cal_sync=1&gate_host_confirm_availability_modal=1'

/** The date in the phone's time zone, which is San Francisco's. */
const inDays = (days: number) =>
  new Intl.DateTimeFormat('en-CA', { timeZone: 'America/Los_Angeles' }).format(
    Date.now() + days * 86_400_000,
  )

test('a host confirms the coming dates, and blocks a day', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-2', link: settings })
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await page.getByText('Please confirm your upcoming weekend availability').waitFor()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Close' }).last().click()
  await page.getByText('Dismiss for now').waitFor()
  // The dismissed request stays collapsed after a reload. A reload before the history is updated adds a step back.
  await page.waitForFunction(() => history.state.place === 1)
  await page.reload()
  await page.getByText('Dismiss for now').waitFor()
  await page.getByText('Confirm these dates').last().click()
  await page.getByText('Thanks for confirming your availability.').waitFor()
  assert.ok(server.state.confirmedCalendars.has('host-2'))

  await byId(page, 'headerPlusBtn').click()
  await page.getByRole('textbox', { name: 'Title' }).fill('Painting')
  await page.getByRole('switch').click()
  await byId(page, 'startDateTxt').click()
  await page.getByRole('heading', { name: 'Select date' }).waitFor()
  // The first one belongs to the calendar on the screen below.
  await byId(page, inDays(1)).nth(1).click()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await byId(page, inDays(1)).first().click()
  await page.getByText('Painting').waitFor()
  await checkScreen(page)
  assert.equal(server.state.calendarBlocks.at(-1)?.summary, 'Painting')
  server.control.failNext('/v1/calendar/events/group/')
  await byId(page, 'deleteEventBtn').click()
  await page.getByText('Something went wrong').first().waitFor()
  await byId(page, 'deleteEventBtn').click()
  await page.getByText('No bookings or blocked time on this day.').waitFor()
  assert.equal(await page.getByText('Painting').count(), 0)
})

test('a day lists a booking whose payment is late, is called free only if it has just been loaded, and leads to a requested change', async () => {
  const { openPhone, server } = await app
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  booking.state = 'SETTLE_BALANCE_REQUIRED'
  const page = await openPhone({ user: 'host-1', link: 'calendar' })
  const day = byId(page, format(booking.start, 'yyyy-MM-dd'))
  await day.click()
  await byId(page, 'viewEventBtn').click()
  const title = page.getByRole('link', { name: /^Daylight Studio/ })
  await title.click()
  await byId(page, 'startBookingBtn').waitFor()
  await page.goBack()
  await title.waitFor()

  // The guest cancels it meanwhile, and another one books.
  booking.state = 'CANCELLED'
  await page.goBack()
  const free = page.getByText('No bookings or blocked time on this day.')
  await free.waitFor()
  booking.state = 'ACTIVE'
  server.control.failNext('/v1/calendar/events/space/', 400, 9)
  await page.goBack()
  await day.click()
  const retry = page.getByRole('button', { name: 'Try again' }).last()
  await retry.waitFor()
  assert.equal(await free.count(), 0)
  server.control.reset()
  await retry.click()
  await byId(page, 'viewEventBtn').waitFor()

  const pending = { hours: booking.hours + 1 }
  Object.assign(booking, { state: 'GUEST_UPDATE_REQUESTED', pending, askedAt: new Date() })
  await page.goBack()
  await day.click()
  await page.getByText('Maya Okafor requested to update this booking').waitFor()
  await byId(page, 'viewEventBtn').click()
  await page.getByRole('button', { name: 'Review Update Request' }).waitFor()
})

test('the calendar of an app that stays open follows the date, and so does a block that could not be saved', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1' })
  await page.clock.install()
  await page.goto(new URL('/calendar', page.url()).href)
  const tomorrow = page.locator(`[data-testid="${inDays(1)}"]:not([disabled])`)
  await tomorrow.waitFor()
  server.control.failNext('POST /v1/calendar/events', 400)
  await byId(page, 'headerPlusBtn').click()
  await byId(page, 'titleTxt').fill('Painting')
  const readStart = () => byId(page, 'startDateTxt').getAttribute('aria-label')
  const start = await readStart()
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await page.getByText('Block time: Something went wrong').waitFor()

  await page.clock.fastForward(2 * 86_400_000)
  // Past days are disabled, or removed with their month.
  await tomorrow.waitFor({ state: 'detached' })
  await byId(page, inDays(2)).waitFor()
  await byId(page, 'headerPlusBtn').click()
  assert.equal(await byId(page, 'titleTxt').inputValue(), 'Painting')
  assert.notEqual(await readStart(), start)
})

test('a host connects a calendar by its address, and another through the service', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: '?gate_mobile_cal_sync=1' })
  const openSync = async () => {
    await byId(page, 'headerMenuBtn').click()
    await byId(page, 'calendarSyncBtn').click()
  }
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await page
    .getByRole('button', { name: /\d, Booking$/ })
    .first()
    .waitFor()
  await openSync()
  await byId(page, 'continueBtn').click()
  await checkScreen(page)
  const spaces = byId(page, 'spacesDropDown')
  const list = page.getByRole('button', { expanded: true })
  await spaces.click()
  await list.waitFor()
  await page.keyboard.press('Escape')
  await list.waitFor({ state: 'detached' })
  // Choosing another space here also changes the space that the calendar shows.
  await spaces.getByText('Daylight Studio').waitFor()
  await spaces.click()
  await page.getByRole('button', { name: /^Sunlit Brick Loft/ }).click()
  await spaces.getByText('Sunlit Brick Loft').waitFor()
  await byId(page, 'externalImportIcalBtn').click()
  await byId(page, 'continueBtn').click()
  await page.getByRole('textbox', { name: 'Calendar name' }).fill('Studio')
  const address = page.getByRole('textbox', { name: 'Calendar URL' })
  await address.fill('nonsense')
  await byId(page, 'doneBtn').click()
  await page.getByText('Please enter a valid URL').waitFor()
  // The host notices another mistake during the import.
  const importWrong = server.control.holdRequests('POST /v1/calendar/cronofy', 1)
  await address.fill('https://example.com/loft.ics')
  await byId(page, 'doneBtn').click()
  await address.fill('https://example.com/studio.ics')
  await byId(page, 'doneBtn').dblclick()
  importWrong()
  await page.getByText('Studio', { exact: true }).waitFor()
  const imports = server.control.requests.filter(({ path }) => path.endsWith('/ics/authorize'))
  assert.deepEqual(
    imports.map(({ body }) => (body as { source_url: string }).source_url),
    ['nonsense', 'https://example.com/loft.ics', 'https://example.com/studio.ics'],
  )
  await checkScreen(page)
  await byId(page, 'disconnectMenu').click()
  await byId(page, 'disconnectMenuItemBtn').click()
  await byId(page, 'disconnectPrimaryBtn').click()

  await page.getByRole('button', { name: /^Sunlit Brick Loft/ }).click()
  await byId(page, 'spacesBottomSheetList').getByText('Daylight Studio').click()
  await openSync()
  await byId(page, 'continueBtn').click()
  await spaces.getByText('Daylight Studio').waitFor()
  await byId(page, 'externalSyncCalBtn').click()
  await byId(page, 'continueBtn').click()
  await page.getByRole('radio', { name: 'Family and friends' }).click()
  await byId(page, 'syncBtn').click()
  await page.getByText('Your calendar has been added!').waitFor()
})

test('a host with a small phone reaches the buttons below long texts', async () => {
  const { openPhone, server } = await app
  server.state.confirmedCalendars.delete('host-2')
  const viewport = { width: 320, height: 400 }
  const page = await openPhone({ user: 'host-2', link: settings, viewport })
  const findButton = async (name: string) => {
    const button = page.getByRole('button', { name }).last()
    await waitUntilStable(page, button)
    return button
  }
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await page.getByText('Please confirm your upcoming weekend availability').waitFor()
  await (await findButton('View or edit calendar')).click()
  await byId(page, 'headerMenuBtn').click()
  await byId(page, 'calendarSyncBtn').click()
  await page.getByText('Connect your calendar').first().waitFor()
  await findButton('Continue')
})
