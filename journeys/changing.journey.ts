/*
 * Follows one change of a booking from the calendar through attendees and add-ons to the request,
 * against a server that can delay, refuse and record requests. The steps build on each other: the
 * hours, the number of people and the add-on chosen on the way are checked at the end in the
 * booking's pending change. Requests are held or made to fail at chosen moments to show what the
 * page does while it waits and after a refusal.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import { waitUntilStable, byId, checkScreen, startApp } from './app'

test('a guest moves a booking, adds people and an add-on, and agrees to the new price once', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  const page = await openPhone({ user: 'guest-1', link: `manage_booking/${booking.id}` })
  // Several screens can hold an element with the same id, so this takes the visible one that comes
  // last.
  const shown = (id: string) => byId(page, id).filter({ visible: true }).last()
  await byId(page, 'updateBookingBtn').click()
  await shown('newPriceLbl').waitFor()
  const attendees = byId(page, 'numberOfAttendeesTxt')
  assert.equal(await attendees.inputValue(), String(booking.attendees))

  // Starts at nine instead of ten, with the same length.
  await byId(page, 'dateLbl').click()
  const times = `/v1/calendar/bookings/availability/space/space-${booking.listing.id}/day`
  const showTimes = server.control.holdRequests(times)
  await byId(page, format(booking.start, 'yyyy-MM-dd')).click()
  // The first times are loading: none is too short yet.
  await byId(page, 'submitDateTimeBtn').waitFor()
  // count() doesn't wait, so the check needs the button to be there first and the times to be held
  // back.
  assert.equal(await page.getByText('2 hr minimum').count(), 0)
  showTimes()
  // The wheels start at the booking's current times.
  const turnBack = async (side: string, to: string) => {
    const wheel = page.getByRole('listbox', { name: `${side} time` })
    // Two steps lead from 10:00 am to 9:00 am, half an hour each.
    await wheel.press('ArrowUp')
    await wheel.press('ArrowUp')
    await wheel.getByRole('option', { name: to, selected: true }).waitFor()
  }
  // Turning before the wheel has settled on the current time could start from another option.
  await page.getByRole('option', { name: '10:00 am', selected: true }).waitFor()
  await turnBack('Start', '9:00 am')
  await turnBack('End', '2:00 pm')
  await byId(page, 'submitDateTimeBtn').click()
  await page.getByText('9:00 am - 2:00 pm').waitFor()
  // The booking's own hours don't count as taken, nor do the buffers around them.
  server.state.bufferTimes.set(`space-${booking.listing.id}`, 60)
  await byId(page, 'dateLbl').click()
  await byId(page, format(booking.start, 'yyyy-MM-dd')).click()
  const free = page.getByText('This space is available!')
  await free.waitFor()
  await page.getByRole('button', { name: 'Close' }).last().click()
  await free.waitFor({ state: 'hidden' })
  await page.goBack()
  // Set up before the number is typed, or the refusal could arrive unnoticed.
  const errorResponse = page.waitForResponse(
    (response) => /quote\b/.test(response.url()) && !response.ok(),
  )
  await attendees.fill('1001')
  await errorResponse
  await waitUntilStable(page)
  assert.equal(await page.getByText(/^This space allows up to 1,?000/).count(), 1)
  // Key by key: the stored number must not replace the one that is being typed.
  await attendees.fill('')
  await attendees.pressSequentially('12')
  await checkScreen(page)
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'increaseAddOnItemAmountBtn').first().click()
  await page.goBack()
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'addOnItemAmountLbl').filter({ hasText: '1' }).waitFor()
  await checkScreen(page)
  await shown('nextBtn').click()

  const due = await shown('dueNowLbl').textContent()
  assert.notEqual(due, '$0.00')
  await checkScreen(page)
  const path = `/v1/contracts/${booking.id}/update/guest`
  server.control.failNext(path, 402)
  const release = server.control.holdRequests(path)
  const send = byId(page, 'requestToUpdateBtn')
  await send.click()
  // The guest has left the screen when the refusal arrives, and still has to be told.
  await page.goBack()
  release()
  await page.getByRole('button', { name: 'OK' }).click()
  server.control.reset()
  await shown('nextBtn').click()
  assert.equal(await shown('dueNowLbl').textContent(), due)
  await send.dblclick()
  await page.getByText('You requested to update this booking').waitFor()
  // An exact match, because the requests for a quote go to a longer path that starts the same way.
  assert.equal(server.control.requests.filter((request) => request.path === path).length, 1)
  assert.equal(booking.pending?.attendees, 12)
  // From 9:00 am to 2:00 pm.
  assert.equal(booking.pending?.hours, 5)
  assert.equal(booking.pending?.addOns?.length, 1)

  await byId(page, 'receiptBtn').click()
  await byId(page, 'activityDetailsCnt').getByText('9:00 am - 2:00 pm').waitFor()
})
