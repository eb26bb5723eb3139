import { addDays, format, nextThursday } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId } from './app'

/** Next takes no press while the price is asked for, which happens anew after each answer. */
export async function pressNext(page: Page) {
  const seen = await page.evaluateHandle(() => ({ frames: 0 }))
  await page.waitForFunction((seen) => {
    const isReady = document.querySelector('[data-testid="bookingDetailsNextBtn"]:not([disabled])')
    seen.frames = isReady ? seen.frames + 1 : 0
    return seen.frames === 10
  }, seen)
  await byId(page, 'bookingDetailsNextBtn').click()
}

/** On the page of a space: until the server has said whether this guest may book, the button does nothing. */
const untilBookable = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/status/transact')),
  )

/** Takes a guest who is signed in, and has just come to the page of a space, to its calendar. */
export async function startBooking(page: Page) {
  await untilBookable(page)
  await byId(page, 'startBookingBtn').click()
}

/** From the page of a space to the message to its host, for a day on which it is open. */
export async function goToHostRules(page: Page) {
  await byId(page, 'startBookingBtn').click()
  await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
  await byId(page, 'submitDateTimeBtn').click()
  const next = byId(page, 'bookingDetailsNextBtn')
  await byId(page, 'nextBtn').or(next).first().click()
  await byId(page, 'whatAreYouPlanningBtn').click()
  await page.getByText('Anniversary', { exact: true }).click()
  await page.getByText('Save', { exact: true }).click()
  await byId(page, 'numberOfPeopleTxt').fill('5')
  await pressNext(page)
  await byId(page, 'hostRulesAcceptanceCheckbox').click()
}

/** From the page of a space to its checkout. */
export async function goToCheckout(page: Page) {
  await untilBookable(page)
  await goToHostRules(page)
  await page.getByPlaceholder(/Introduce yourself/).fill('We turn ten.')
  await byId(page, 'acceptAndContinueBtn').click()
  await byId(page, 'paymentTlt').waitFor()
}
