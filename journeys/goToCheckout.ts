import { addDays, format, nextThursday } from 'date-fns'
import type { Page } from 'playwright-core'
import type { ServerState } from '../server/state'
import { byId } from './app'

/** Next is disabled while the price is requested, which happens again after each change of the form. */
export async function pressNext(page: Page) {
  const seen = await page.evaluateHandle(() => ({ frames: 0 }))
  await page.waitForFunction((seen) => {
    const isReady = document.querySelector('[data-testid="bookingDetailsNextBtn"]:not([disabled])')
    seen.frames = isReady ? seen.frames + 1 : 0
    return seen.frames === 10
  }, seen)
  await byId(page, 'bookingDetailsNextBtn').click()
}

/** On a listing's page: a press on the booking button waits until the server has said whether this guest may book. */
const untilBookable = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/status/transact')),
  )

/** Goes from a listing's page to its calendar, for a signed-in guest who has just opened it. */
export async function startBooking(page: Page) {
  await untilBookable(page)
  await byId(page, 'startBookingBtn').click()
}

/** The host of the space whose page is open has a meeting there on this day, from 10 am to noon. */
export function blockMorning(page: Page, { calendarBlocks }: ServerState, day: Date) {
  const date = { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate() }
  calendarBlocks.push({
    groupId: 'meeting',
    spaceId: `space-${new URL(page.url()).pathname.split('/').at(-1)}`,
    summary: 'Meeting',
    allDay: false,
    start: { date, time: { h: 10, m: 0 } },
    end: { date, time: { h: 12, m: 0 } },
  })
}

/** Goes from a listing's page to the message to its host, for a day on which the space is open. */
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

/** Goes from a listing's page to its checkout. */
export async function goToCheckout(page: Page) {
  await untilBookable(page)
  await goToHostRules(page)
  await page.getByPlaceholder(/Introduce yourself/).fill('We turn ten.')
  await byId(page, 'acceptAndContinueBtn').click()
  await byId(page, 'paymentTlt').waitFor()
}

/** Says who comes and what for, which a message to a host asks for after its first day. */
export async function describeEvent(page: Page) {
  await byId(page, 'numberOfAttendeesTxt').fill('12')
  await page.getByText('Save', { exact: true }).click()
  await byId(page, 'enterActivityTxt').fill('annivers')
  await page.getByText('Anniversary', { exact: true }).click()
}
