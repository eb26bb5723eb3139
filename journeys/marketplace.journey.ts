/*
 * One host and one guest use the same server on two phones. The host changes the title, the wifi
 * text and the Sunday rate of a space. The guest then finds them in a booking, and on the way to a
 * new one sees the price that results. The host's part has to be complete first, since each editor
 * is awaited until it has closed or shows its result.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format, nextSunday } from 'date-fns'
import { byId, startApp } from './app'
import { startBooking } from './goToCheckout'

test('what a host saves is what guests read, and what they pay', async () => {
  const { openPhone, address } = await startApp()
  const host = await openPhone({ user: 'host-1', link: 'mylistings' })
  await byId(host, 'spaceListingStatusLbl').first().click()
  const save = byId(host, 'saveAddBtn').last()
  const edit = async (section: string, text: string) => {
    await byId(host, section).first().getByRole('button').click()
    const field = host.getByRole('textbox').last()
    await field.fill(text)
    await save.click()
    // Waiting for the field to go means the save is done. Otherwise the next call could find the
    // old editor still open.
    await field.waitFor({ state: 'detached' })
  }
  await edit('titleSectionCnt', 'Fog Studio')
  await edit('wifiSectionCnt', 'Ask the parrot.')
  await byId(host, 'calendarPricingSectionCnt').getByRole('button').click()
  await byId(host, 'calendarPricingAddCalendarRateBtn').click()
  await byId(host, 'addNewRateTitleTxt').fill('Sundays')
  // Two hours at this rate make $501, and the cleaning brings that to $601. The total expected at
  // the end, $691.15, leaves $90.15 for the fee, which is 15 percent of $601.
  await byId(host, 'addNewRateHourlyRateTxt').fill('250.50')
  await host.getByRole('button', { name: 'Sun', exact: true }).click()
  await save.click()
  await host.getByText('Sundays: $250.50').waitFor()

  const guest = await openPhone({ user: 'guest-1', link: 'booking_details/booking-1' })
  await guest.getByText('Ask the parrot.').waitFor()
  await guest.getByText('Fog Studio').first().waitFor()
  await guest.goto(`${address}pages/listings/10000`)
  await startBooking(guest)
  // Another guest has the studio in twelve days.
  await byId(guest, format(nextSunday(addDays(new Date(), 12)), 'yyyy-MM-dd')).click()
  // The day that was picked is a Sunday 13 to 19 days ahead, because the next Sunday is counted
  // strictly after the twelfth day.
  await guest.getByText('This space is available!').waitFor()
  await byId(guest, 'submitDateTimeBtn').click()
  await byId(guest, 'nextBtn').click()
  // Two hours, the cleaning for $100 and the fee.
  await guest.getByText('$691.15').filter({ visible: true }).first().waitFor()
  assert.equal(await guest.getByText('Fog Studio').last().isVisible(), true)
})
