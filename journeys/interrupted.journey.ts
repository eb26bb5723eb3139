/*
 * Interrupts guests and hosts in the middle of a task with a link to another booking or
 * conversation, and checks that they return to the task they had left. The risk is that state of
 * the screen opened in between replaces that of the earlier one. So the tests finish the task
 * after coming back, and most compare what the server has stored or been sent with the booking or
 * space at hand. Each test starts the app for itself.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { TZDate } from '@date-fns/tz'
import { addDays, addHours, format, nextThursday } from 'date-fns'
import type { Page, Request } from 'playwright-core'
import { waitUntilStable, byId, followLink, startApp } from './app'
import { startBooking } from './goToCheckout'

/** Reads a message about another booking, and comes back. */
async function readMessage(page: Page, id = 'booking-15', text = 'Booked at once, how nice.') {
  await followLink(page, `inbox/${id}`)
  // Earlier screens may stay in the page while hidden, so the text counts only where it is
  // visible.
  const message = page.getByText(text).filter({ visible: true })
  await message.waitFor()
  await page.goBack()
  // Waits until the conversation has gone; otherwise the caller's next click could come while it
  // is still on the screen.
  await message.waitFor({ state: 'detached' })
}

test('a guest whom a message interrupts changes the booking that they were at', async () => {
  const { openPhone, server } = await startApp()
  // The order of the ids decides the names: booking-14 is the one being changed, booking-15 the
  // one visited in between. Both are the server's own objects, so the final check sees later
  // changes.
  const [booking, other] = ['booking-14', 'booking-15'].map((id) =>
    server.state.bookings.find((item) => item.id === id)!,
  )
  const page = await openPhone({ user: 'guest-4', link: 'manage_booking/booking-14' })
  await byId(page, 'updateBookingBtn').click()
  await byId(page, 'numberOfAttendeesTxt').fill('12')
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'requestToUpdateBtn').waitFor()
  await readMessage(page)
  // Starting and abandoning another change doesn't affect this one.
  await followLink(page, 'manage_booking/booking-15')
  await byId(page, 'updateBookingBtn').filter({ visible: true }).click()
  await byId(page, 'numberOfAttendeesTxt').filter({ visible: true }).fill('9')
  // Two steps back are needed: the first leaves the form of booking-15, the second its booking
  // page, which uncovers the request for booking-14.
  await page.goBack()
  await byId(page, 'cancelBookingBtn').filter({ visible: true }).waitFor()
  await page.goBack()
  await byId(page, 'requestToUpdateBtn').click()
  await byId(page, 'withdrawBookingBtn').waitFor()
  // The 12 was entered for booking-14 and the 9 for booking-15. A pending 9 would mean that the
  // abandoned form had overwritten the first.
  assert.deepEqual([booking.pending?.attendees, other.state], [12, 'ACTIVE'])
})

test('a guest whom a message interrupts cancels the booking that they were at', async () => {
  const { openPhone, server } = await startApp()
  // Looks the booking up anew at each call, so it returns the state at that moment.
  const stateOf = (id: string) => server.state.bookings.find((item) => item.id === id)?.state
  const link = 'manage_booking/booking-10?gate_cancel_for_credits=1'
  const page = await openPhone({ user: 'guest-1', link })
  const readOther = () => readMessage(page, 'booking-1', 'Looking forward to the shoot!')
  await byId(page, 'cancelBookingBtn').click()
  await page.getByText('No thanks').waitFor()
  // The guest is interrupted twice, first at the offer of credits and then after typing the
  // reason. Booking-1 is the last one looked at both times, yet booking-10 must be the one
  // cancelled.
  await readOther()
  await page.getByText('No thanks').click()
  await page.getByRole('textbox').fill('Rained out')
  await readOther()
  await page.getByRole('button', { name: 'Cancel booking' }).click()
  await page.getByText('You cancelled your booking').waitFor()
  assert.deepEqual([stateOf('booking-10'), stateOf('booking-1')], ['CANCELLED', 'ACTIVE'])
})

test('a cancellation whose refund loads late goes on only when the guest is back', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  // Shortly before the start there is no choice of refunds, so the offer of credits is skipped.
  booking.start = addHours(new TZDate(Date.now(), booking.listing.metro.timezone), 3)
  const quote = '/v1/contracts/booking-1/guest/cancel/quote'
  // Holds the quote from before the page opens, so it can't arrive until the guest is in the other
  // conversation.
  const release = server.control.holdRequests(quote)
  const link = 'manage_booking/booking-1?gate_cancel_for_credits=1'
  const page = await openPhone({ user: 'guest-1', link })
  await byId(page, 'cancelBookingBtn').click()
  await followLink(page, 'inbox/booking-10')
  const input = byId(page, 'autoCompleteTxt')
  await input.waitFor()
  // The wait begins before the release, or the response could pass unnoticed.
  const quoteResponse = page.waitForResponse((response) => response.url().includes(quote))
  release()
  await quoteResponse
  // Gives the app time to react to the quote while the conversation is open. Had the cancellation
  // moved on by itself, the step back would end somewhere else, and the conversation's input would
  // not go away as expected.
  await waitUntilStable(page)
  await page.goBack()
  await input.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Cancel booking' }).waitFor()
})

test('a guest who looks at another booking in between goes on with the space and its add-ons', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-4', link: 'pages/listings/10062' })
  // Opens another booking and returns, waiting for that booking to leave the page before the
  // caller goes on.
  async function lookAtBooking() {
    await followLink(page, 'manage_booking/booking-14')
    await byId(page, 'cancelBookingBtn').waitFor()
    await page.goBack()
    await byId(page, 'cancelBookingBtn').waitFor({ state: 'detached' })
  }
  await startBooking(page)
  await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
  await byId(page, 'submitDateTimeBtn').click()
  await byId(page, 'increaseAddOnItemAmountBtn').first().click()
  await lookAtBooking()
  // A second visit checks that the choice of day and add-on outlasts more than one interruption.
  await lookAtBooking()
  const isQuote = (request: Request) =>
    request.method() === 'POST' && request.url().endsWith('/v1/contracts/request/guest/quote')
  // Listens before the click that sends the quote, so the request can't be missed.
  const quote = page.waitForRequest(isQuote)
  await byId(page, 'nextBtn').click()
  const { items } = (await quote).postDataJSON() as {
    items: { info: { listing_id?: string; count?: number } }[]
  }
  // An item with a listing id yields that id, another its count. The space gives "10062" and the
  // add-on, increased once, gives 1, so the quote still has both.
  assert.deepEqual(
    items.map(({ info }) => info.listing_id ?? info.count),
    ['10062', 1],
  )
})

test('a host whom a booking interrupts renames the space that was being edited', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'host-1', link: 'mylistings' })
  await byId(page, 'spaceListingStatusLbl').first().click()
  await byId(page, 'titleSectionCnt').first().getByRole('button').click()
  const title = byId(page, 'editTitleModalTxt')
  // Remembers the old title, which later identifies the space on the server.
  const previous = await title.inputValue()
  await title.fill('Sunny loft')
  await followLink(page, 'manage_booking/booking-7')
  await page.getByText('Jonah Reyes').filter({ visible: true }).first().waitFor()
  await page.goBack()
  await byId(page, 'saveAddBtn').last().click()
  await byId(page, 'listingSectionValueLbl').getByText('Sunny loft').waitFor()
  // The server's bookings still carry the old title after saving, since the edit is recorded in
  // listingChanges under the listing's id.
  const edited = server.state.bookings.find(({ listing }) => listing.title === previous)!
  // One key means that the new title went to the space being edited and to no other, such as that
  // of booking-7.
  assert.deepEqual([...server.state.listingChanges.keys()], [edited.listing.id])
})

test('a host whom a message interrupts goes on with the offer, and sees its error above the next conversation', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'host-2', link: 'inbox/booking-14' })
  await byId(page, 'bookingHeaderCnt').click()
  await byId(page, 'customOfferBtn').click()
  await byId(page, 'spaceRentalSubtotalTxt').fill('120.50')
  await readMessage(page)
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'continueBtn').click()
  await page.getByText('$120.50').filter({ visible: true }).first().waitFor()
  await page.getByRole('textbox', { name: 'Message to your guest' }).fill('With music!')
  // The host opens the conversation that led here, and the booking again, and comes back.
  const visible = (id: string) => byId(page, id).filter({ visible: true }).last()
  await visible('messageGuestBtn').click()
  await visible('bookingHeaderCnt').click()
  await visible('customOfferBtn').waitFor()
  await page.goBack()
  await visible('bookingHeaderCnt').waitFor()
  await page.goBack()
  const send = byId(page, 'submitCustomOfferBtn')
  // A trial click waits until the button can be clicked but doesn't press it, so the offer is back
  // on the screen before its request is held.
  await send.click({ trial: true })
  // Holding and failing work together: the 400 reaches the app only after the host has opened the
  // next conversation. That conversation must stay visible under the error.
  const release = server.control.holdRequests('/v1/contracts/booking-14/update/host$')
  server.control.failNext('/v1/contracts/booking-14/update/host$', 400)
  await send.click()
  await followLink(page, 'inbox/booking-15')
  release()
  await page.getByText('Told to fail').waitFor()
  await page.getByText('Booked at once, how nice.').filter({ visible: true }).waitFor()
})
