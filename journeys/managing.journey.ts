/*
 * Journeys of a guest who manages a request that the host has not answered yet: withdrawing it,
 * coming back to the app after the answer, and withdrawing too late. Each test starts its own app
 * and takes a requested booking out of the server's state. That object is the live one, so a test
 * can play the host by changing its state behind the open page, or read there what the guest has
 * done.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a guest withdraws a request to book', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'REQUESTED',
  )
  const page = await openPhone({ user: 'guest-4', link: `booking_details/${booking?.id}` })
  await byId(page, 'manageBookingBtn').click()
  await page.getByText(/^You requested to book/).waitFor()
  await checkScreen(page)
  await page.getByText('Withdraw Booking').click()
  await page.getByRole('radio', { name: 'My event is cancelled' }).click()
  await checkScreen(page)
  // Two quick clicks must result in a single request to withdraw, which the count below verifies.
  await page.getByRole('button', { name: 'Withdraw booking', exact: true }).dblclick()
  await page.getByText('You withdrew your booking request').waitFor()
  assert.equal(server.control.received(`/v1/contracts/${booking?.id}/request`).length, 1)
  assert.equal(booking?.state, 'WITHDRAWN')
})

test('a guest who comes back to the app sees what the host has answered', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'REQUESTED',
  )!
  const page = await openPhone({ user: 'guest-4', link: `manage_booking/${booking.id}` })
  await page.getByText(/^You requested to book/).waitFor()
  // The state changes without any message to the page, which is still showing the request.
  booking.state = 'ACTIVE'
  // A real switch between apps is imitated by sending the event alone. It has to be enough to make
  // the screen load the booking again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await page.getByText('Your booking is confirmed').waitFor()
})

test('a guest who withdraws too late sees that the host has accepted', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'REQUESTED',
  )!
  const page = await openPhone({ user: 'guest-4', link: `manage_booking/${booking.id}` })
  await page.getByText('Withdraw Booking').click()
  // The host accepts after the dialog has opened, so the guest confirms something that is out of
  // date. The answer must name the new state, and the screen below must show it once the message
  // is closed.
  booking.state = 'ACTIVE'
  await page.getByRole('button', { name: 'Withdraw booking', exact: true }).click()
  await page.getByText(/in the meantime: Your booking is confirmed/).waitFor()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await page.getByText('Your booking is confirmed').waitFor()
})
