/*
 * Drives the cancellation screens in a browser against a server whose state and request log the
 * tests reach directly. Each test starts its own app, picks a booking from that state, changes it
 * where needed and opens a link as the guest or the host. What the page shows is then compared
 * with what the server received. The bookings found in the state are the server's own objects, so
 * an edit takes effect without a request.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { subDays } from 'date-fns'
import { waitUntilStable, byId, checkScreen, followLink, startApp } from './app'

test('a guest sees the refund, takes it as credits, and finds it in the details', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-10')!
  // Three days before the start, half of the price is refunded.
  booking.start = subDays(booking.start, 13)
  const link = `manage_booking/${booking.id}?gate_cancel_for_credits=1`
  const page = await openPhone({ user: booking.guestId, link })
  await byId(page, 'cancelBookingBtn').click()
  await page.getByText('Receive a 20% bonus credit').waitFor()
  await checkScreen(page)
  await page.getByText('No thanks').click()

  await page.getByRole('button', { name: /^Refundable items/ }).click()
  await page.getByText('50% space rental').waitFor()
  // The text has to be the bare amount: it goes into the sentence expected below and is later
  // turned into a number.
  const refund = await page.getByRole('button', { name: /^Refundable items/ }).innerText()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Cancel for credit + 20%' }).click()
  await page.getByText(`${refund} will be returned to your Corvantia Credits.`).waitFor()
  const cancel = page.getByRole('button', { name: 'Cancel booking' })
  await cancel.click()
  await page.getByText('Please enter a message. Minimum is 6 characters.').waitFor()
  await page.getByRole('textbox').fill('Rained out')
  // Both clicks land on a valid form, and the count of requests below still has to be one.
  await cancel.dblclick()

  await page.getByText('Cancellation Details').click()
  const amount = byId(page, 'spaceRentalTotalPrice').last()
  await page.getByText('Credit amount').waitFor()
  // Includes the bonus, which has a line of its own above.
  const read = (text: string | null) => Number(text?.replace(/[$,]/g, ''))
  // The bonus is 20%, rounded to whole cents: a refund of $10.33 gives 1239.6, rounded to 1240, so
  // 12.40. With the dollar sign or a comma left in, Number would return NaN.
  assert.equal(read(await amount.textContent()), Math.round(read(refund) * 120) / 100)
  await page.getByText('Rained out').waitFor()
  await checkScreen(page)
  const sent = server.control.received(`/v1/contracts/${booking.id}/guest/cancel`)
  assert.equal(sent.filter(({ path }) => path.endsWith('/cancel')).length, 1)
  await page.goBack()
  await byId(page, 'receiptBtn').click()
  const refundItem = byId(page, 'paymentHistoryLineItem').filter({ hasText: /refund/i })
  await refundItem.getByText('Corvantia Credits').waitFor()
})

test('a guest who cancels a booking that the host has already cancelled sees a message', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'manage_booking/booking-1' })
  await byId(page, 'cancelBookingBtn').click()
  await page.getByRole('textbox').fill('Rained out')
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  // Cancels on the server after the form has opened, so the page still takes the booking for
  // active when the guest confirms.
  Object.assign(booking, { state: 'CANCELLED', cancelledBy: 'HOST' })
  await page.getByRole('button', { name: 'Cancel booking' }).click()
  await page.getByText(/^This booking has changed .*: Theo cancelled your booking/).waitFor()
})

test('a host changes their mind, and sees an error when a booking could not be cancelled', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(({ isInstant }) => isInstant)!
  const path = `/v1/contracts/${booking.id}/host/cancel`
  const page = await openPhone({
    user: booking.listing.ownerId,
    link: `manage_booking/${booking.id}`,
  })
  // Expects the booking's screen to be open and goes from there through the form to the answer on
  // the sheet. It returns right after the answer, so callers wait for the outcome themselves.
  async function decide(answer: string) {
    await page.getByText('Cancel Booking', { exact: true }).click()
    await page.getByText('The guest has several unfavorable reviews').click()
    await page.getByRole('textbox').fill('Water')
    // The second click must not close the sheet that the first one opens.
    await page.getByRole('button', { name: 'Cancel booking' }).dblclick()
    await page.getByText('Your guest will be immediately refunded.').waitFor()
    // The form's own button is also called "Cancel booking"; the last match is the one on the
    // sheet.
    await page.getByRole('button', { name: answer }).last().dblclick()
  }
  await decide("I don't want to cancel")
  await page.getByText('Your booking is confirmed').waitFor()
  assert.equal(server.control.received(path).length, 0)

  server.control.failNext(path, 400)
  await decide('Cancel booking')
  await page.getByText('Something went wrong').waitFor()
  await page.getByText('Your booking is confirmed').waitFor()
  // The form keeps its values for the next attempt.
  await page.getByText('Cancel Booking', { exact: true }).click()
  assert.equal(await page.getByRole('textbox').inputValue(), 'Water')
  await page.getByRole('radio', { name: /unfavorable reviews/, checked: true }).waitFor()
  // Leaves the form, because decide starts from the booking's screen.
  await page.goBack()
  // A screen that opens while the sheet closes stays open.
  const other = server.state.bookings.find(
    ({ id, state, listing }) =>
      id !== booking.id && state === 'ACTIVE' && listing.ownerId === booking.listing.ownerId,
  )!
  await decide('Cancel booking')
  await followLink(page, `manage_booking/${other.id}`)
  const isOther = new RegExp(`${other.id}$`)
  await page.waitForURL(isOther)
  // The address already matches, but a sheet that closes late could still navigate away, so it is
  // checked again once the page is at rest.
  await waitUntilStable(page)
  assert.match(page.url(), isOther)
  await page.goBack()
  await page.getByText('You cancelled').waitFor()
  assert.deepEqual(server.control.received(path).at(-1)?.body, {
    reason: 'Water',
    private_reason: 'The guest has several unfavorable reviews',
  })
})
