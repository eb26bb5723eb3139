/*
 * Drives the booking of a space in a browser, from the day and time through add-ons, details and
 * host rules to the payment. Each test starts its own app, opens a phone at a link and walks the
 * screens in the order a guest meets them. A `waitFor` that finds nothing in time fails the test,
 * so the waits are checks too, whereas `count` and `isVisible` read at once and need a wait before
 * them. Responses are held, failed or rewritten before the step that requests them, and the
 * recorded requests show what the page sent.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format, nextThursday, nextWednesday } from 'date-fns'
import { waitUntilStable, byId, checkScreen, goBackUntil, startApp, until } from './app'
import { pressNext, startBooking } from './goToCheckout'

test('a guest takes a space from its page to the checkout', async () => {
  const { openPhone, server } = await startApp()
  // This rooftop is closed on Wednesdays.
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  // `nextWednesday` looks strictly after its argument, so this is 8 to 14 days ahead: on Wednesday
  // the 1st, the search starts from the 8th and finds the 15th. The Thursday after it is the day
  // that gets booked.
  const closed = nextWednesday(addDays(new Date(), 7))
  const day = (date: Date) => byId(page, format(date, 'yyyy-MM-dd'))

  await startBooking(page)
  await page.getByRole('heading', { name: 'Select date' }).waitFor()
  await page.locator(`[data-testid="${format(closed, 'yyyy-MM-dd')}"][disabled]`).waitFor()
  await checkScreen(page)
  await day(addDays(closed, 1)).click()
  await byId(page, 'submitDateTimeBtn').click()

  const bartender = byId(page, 'addOnsItemCnt').filter({ hasText: 'Bartender' })
  // Two presses raise the amount of one add-on. The label counts kinds, so it still says 1 item,
  // while the quote further down must carry a count of 2.
  for (const _ of [1, 2]) await byId(bartender, 'increaseAddOnItemAmountBtn').click()
  await page.getByText('1 item selected ($100)').waitFor()
  await byId(page, 'nextBtn').click()

  await pressNext(page)
  await page.getByText('Please select an activity from the list').waitFor()
  await page.getByText('Please enter the number of attendees').waitFor()
  await byId(page, 'whatAreYouPlanningBtn').click()
  await page.getByText('Anniversary', { exact: true }).click()
  await page.getByText('Save', { exact: true }).click()
  await byId(page, 'numberOfPeopleTxt').fill('10')
  await pressNext(page)

  const accept = byId(page, 'acceptAndContinueBtn')
  await accept.waitFor()
  await byId(page, 'hostRulesAcceptanceCheckbox').click()
  // Ticking the rules isn't enough: the introduction is still missing. The later click waits for
  // the button to become enabled, so it covers the other half.
  assert.equal(await accept.isDisabled(), true)
  await page.getByPlaceholder(/Introduce yourself/).fill('We turn ten.')
  const quotes = '/v1/contracts/request/guest/quote'
  // Held before the press, because accepting leads to a quote; a fast response could otherwise
  // replace the label before it is seen.
  const release = server.control.holdRequests(quotes)
  await accept.click()
  await byId(page, 'paymentTlt').waitFor()
  // Until the taxes are known, the price is labelled as one before taxes.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first()
  await shown('Total before taxes').waitFor()
  release()
  await shown('Total including taxes').waitFor()
  const facts = ['4.6 (156)', /^Pay \$.* today .*, then \$.* on /, 'Standard 30 day']
  for (const fact of facts) await shown(fact).waitFor()

  // The latest quote counts. A booking carries `number_of_guests` and an add-on `count`, so `??`
  // gives one number for either: 10 people and 2 bartenders, in this order.
  const [quote] = server.control.received(quotes).slice(-1)
  const { items } = quote.body as { items: { type: string; info: Record<string, unknown> }[] }
  assert.deepEqual(
    items.map(({ type, info }) => [type, info.count ?? info.number_of_guests]),
    [
      ['BOOKING', 10],
      ['ITEM', 2],
    ],
  )

  const quotedCredits = () =>
    (server.control.received(quotes).at(-1)!.body as { guest_payment_cv_credit_amount: number })
      .guest_payment_cv_credit_amount
  const applied = page.getByText('You applied $25.00')
  await page.getByText('Apply credits').click()
  await applied.waitFor()
  // Credits don't count for two payments, whose price is quoted without them.
  await page.getByRole('radio', { name: /^Pay part now/ }).click()
  await until(() => quotedCredits() === 0)
  await page.locator('[data-testid="checkoutBtn"]:not([disabled])').waitFor()
  // They are still applied if the next price fails to load.
  server.control.failNext(quotes, 400)
  await page.getByRole('radio', { name: /^Pay \$/ }).click()
  await shown('Try again').waitFor()
  await applied.waitFor()
  // The last quote before the switch back asked for 0, so 25 shows that the request made to fail
  // carried the credits again.
  assert.equal(quotedCredits(), 25)

  // Back on the page of the space, its sheet shows the price of the chosen day.
  await goBackUntil(page, () => byId(page, 'startBookingBtn').isVisible())
  await byId(page, 'bookingPriceLbl').waitFor()
})

test('the time wheel skips booked hours, and a guest submits its time while it still turns', async () => {
  const { openPhone, server } = await startApp()
  type Starts = { start_availability: { available: boolean }[] }
  // The slots are half an hour apart from 6:00 am, so index 2 is 7:00 and index 5 is 8:30; index
  // 6, 9:00, stays free. Set before the page opens, so that its first load has the gap.
  server.control.rewrite(
    '/v1/calendar/bookings/availability/space/space-10062/day/start',
    (body) => ({
      start_availability: (body as Starts).start_availability.map((slot, index) =>
        // From 7:00 to 9:00 am.
        2 <= index && index < 6 ? { ...slot, available: false } : slot,
      ),
    }),
  )
  const page = await openPhone({ link: 'pages/listings/10062' })
  await byId(page, 'startBookingBtn').click()
  await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
  const wheel = page.getByRole('listbox', { name: 'Start time' })
  const waitForTime = (time: string) =>
    wheel.getByRole('option', { name: time, selected: true }).waitFor()
  await waitForTime('6:00 am')
  await waitUntilStable(page, wheel)

  await wheel.press('ArrowDown')
  await waitForTime('6:30 am')
  await wheel.press('ArrowDown')
  // The booked hours are passed in one step in both directions: down from 6:30 lands on 9:00, and
  // up from 9:00 lands on 6:30 again.
  await waitForTime('9:00 am')
  await wheel.press('ArrowUp')
  await waitForTime('6:30 am')
  await waitUntilStable(page, wheel)

  const { x, y } = (await wheel.getByText('6:30 am').boundingBox())!
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x, y - 40, { steps: 8 })
  // Holding still before the release gives the wheel no momentum.
  await page.waitForTimeout(100)
  // Moves by nothing, but gives the wheel an event 100 ms after the last one, so that the final
  // distance before the release is zero.
  await page.mouse.move(x, y - 40)
  await page.mouse.up()
  // Pressed without a wait for the wheel to settle, which is the case under test. The time it was
  // turning to must count.
  await byId(page, 'submitDateTimeBtn').click()

  // A new day keeps the times of the one that it replaces.
  await page.getByText('9:00 am - 11:00 am').click()
  await byId(page, format(nextThursday(addDays(new Date(), 14)), 'yyyy-MM-dd')).click()
  await waitForTime('9:00 am')
})

test('a space with drinks asks for a proof of age, until the guest declines the drinks', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10039' })
  const next = byId(page, 'bookingDetailsNextBtn')
  const submit = byId(page, 'submitDateTimeBtn')

  await startBooking(page)
  await byId(page, format(addDays(new Date(), 8), 'yyyy-MM-dd')).click()
  await page.getByText('6:00 am - 10:00 am').first().waitFor()
  // `count` doesn't wait, so the times have to be on the screen first: zero would also be found in
  // a sheet that is still loading.
  assert.equal(await byId(page, 'endTimePckr').count(), 0)
  await submit.click()

  const proof = byId(page, 'ageVerificationCnt')
  await proof.waitFor()
  await pressNext(page)
  await proof.getByRole('alert').waitFor()
  await byId(page, 'noBtn').click()
  await proof.waitFor({ state: 'detached' })
  await page.locator('[data-testid="bookingDetailsNextBtn"]:not([disabled])').waitFor()

  await page.getByLabel(/back$/i).filter({ visible: true }).last().click()
  await next.waitFor({ state: 'detached' })
  // Back leads to the calendar, where the chosen day keeps its times.
  await page.getByRole('heading', { name: 'Select date' }).waitFor()
  // The times are kept but not open: the day has to be pressed again before the submit button
  // shows.
  assert.equal(await submit.isVisible(), false)
  await byId(page, format(addDays(new Date(), 8), 'yyyy-MM-dd')).click()
  await submit.click()
  // The answer stays with the booking, and so does its effect: no proof of age.
  await page.getByRole('radio', { name: 'No', exact: true, checked: true }).waitFor()
  assert.equal(await proof.count(), 0)
})

test('a guest with a low window scrolls to the button below the time wheels', async () => {
  const { openPhone } = await startApp()
  const viewport = { width: 683, height: 320 }
  const page = await openPhone({ link: 'pages/listings/10062', viewport })
  await byId(page, 'startBookingBtn').click()
  await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
  const title = byId(page, 'dateTimeSht')
  await waitUntilStable(page, title)
  // A wheel event goes to what is under the pointer, so the pointer has to be over the sheet
  // before the scroll.
  await title.hover()
  await page.mouse.wheel(0, 300)
  const submit = byId(page, 'submitDateTimeBtn')
  await waitUntilStable(page, submit)
  await submit.click()
  await title.waitFor({ state: 'hidden' })
})

test('a guest without a name is asked for it in their language, and then books', async () => {
  const { openPhone, server } = await startApp()
  const profile = server.state.profiles.get('guest-1')!
  Object.assign(profile, { first_name: '', last_name: '', preferred_locale: 'de-DE' })
  const link = 'pages/listings/10062'
  const page = await openPhone({ user: 'guest-1', link, locale: 'de-DE' })
  await startBooking(page)
  await page.getByText(/Vorname,\s+Nachname$/).waitFor()
  await page.getByText('Konto bearbeiten').click()
  await byId(page, 'firstNameTxt').fill('Maya')
  await byId(page, 'lastNameTxt').fill('Okafor')
  await byId(page, 'saveBtn').click()
  // The question interrupted the first start, so booking is started anew once the form is gone.
  await byId(page, 'firstNameTxt').waitFor({ state: 'detached' })
  await byId(page, 'startBookingBtn').click()
  await page.getByText('Datum wählen').waitFor()
})
