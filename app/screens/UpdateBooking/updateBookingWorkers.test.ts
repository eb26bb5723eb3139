/*
 * Runs the sagas of a booking's change against a test server, from the free times through the
 * quote to the payment. It is one long scenario whose steps build on each other: `booking` is the
 * server's own record, which the test edits to set up the next case, and `agreedSums` holds the
 * amounts that the next submission agrees to. Steps can't be reordered without restoring both.
 */
import { waitFor } from '@testing-library/dom'
import { HTTPException } from 'hono/http-exception'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { toChosenHours } from 'app/records/bookings/selectedDate'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { formEdited, selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { getUpdateSums } from './reviewPricing'
import { getChangeKey, selectBookingChange } from './updateBookingSelectors'
import {
  getAvailableTimesForDayRequest,
  getUpdateBookingPricing,
  requestBookingUpdate,
  resetGuestUpdate,
  setSelectedTimeIndex,
} from './updateBookingSlice'
import { updateBookingWatchers } from './updateBookingState'

const server = forAllTests(startTestServer)

test('a change is priced before it is sent, and its outcome goes only to the flow that sent it', async () => {
  await server.signIn('guest-4')
  // The listing must be open on the weekday of the booking, or its own hours could not count as
  // free below.
  const booking = server.state.bookings.find(
    ({ guestId, state, listing, start }) =>
      guestId === 'guest-4' && state === 'ACTIVE' && !listing.closedOn.includes(start.getDay()),
  )!
  const { id: bookingId, listing } = booking
  const { dispatch, getState, stop } = startTestStore([
    ...bookingsWatchers,
    ...updateBookingWatchers,
  ])
  // Both helpers read the store anew on each call, so `waitFor` sees every later state.
  const update = () => selectBookingChange(getState(), bookingId)
  const form = () => selectForm(getState(), getChangeKey(bookingId))
  dispatch(recordOpened({ bookingId }))
  dispatch(getActiveBookingRequest({ bookingId }))
  await waitFor(() => expect(selectBooking(getState(), bookingId)).toBeTruthy())
  const active = selectBooking(getState(), bookingId)!
  const { dates } = getReviewsDatesAddOnsFromActiveBooking(active)

  // The booking's own times count as free.
  const [year, month, day] = dates[0].date.split('-')
  const place = { spaceId: `space-${listing.id}`, listingId: listing.id, bookingId }
  dispatch(getAvailableTimesForDayRequest({ year, month, day, ...place }))
  await waitFor(() => expect(update().pickersLoading).toBe(false))
  const ownStart = update().pickerStartTimes.find(({ time }) => time === dates[0].startTime)
  expect(ownStart?.available).toBe(true)

  // Another day gets the hours of the first one only if they are free.
  const own = toChosenHours(dates[0])
  // The server doesn't offer these hours, so they must be refused.
  const closed = { startIndex: 0, endIndex: 2 }
  // The order matters: a response without `chosenHours` leaves the stored ones as they are. If
  // `own` came first, it would still be there when `closed` is expected to give null.
  for (const suggestedHours of [closed, own]) {
    dispatch(getAvailableTimesForDayRequest({ year, month, day, ...place, suggestedHours }))
    // The request sets `pickersLoading` at once, so this waits for the new response and not for
    // the previous one.
    await waitFor(() => expect(update().pickersLoading).toBe(false))
    expect(update().chosenHours).toEqual(suggestedHours === own ? own : null)
    const firstFree = update().pickerStartTimes.find(({ available }) => available)?.time_index
    // When the suggestion is refused, the start falls back to the first free time.
    expect(update().selectedStartIndex).toBe(suggestedHours === own ? own?.startIndex : firstFree)
  }

  // If the end is turned before the times have loaded, the start that the wheel shows stays, too.
  const startIndex = own!.startIndex + 1
  const turned = { startIndex, endIndex: startIndex + 2 }
  // Holds the calendar's response back until `release`, so that the end is turned while the times
  // are still loading.
  const release = server.control.holdRequests('/v1/calendar')
  // Clears the hours left by the loop above. Otherwise `own` would still be chosen when the
  // request starts.
  dispatch(setSelectedTimeIndex({ bookingId, startIndex, chosenHours: null }))
  dispatch(getAvailableTimesForDayRequest({ year, month, day, ...place, suggestedHours: own }))
  dispatch(setSelectedTimeIndex({ bookingId, startIndex, chosenHours: turned }))
  release()
  await waitFor(() => expect(update().pickersLoading).toBe(false))
  expect(update()).toMatchObject({ selectedStartIndex: startIndex, chosenHours: turned })
  // The end times follow from the turned start and not from the suggested one: if the start has
  // the index 21, the first end has 22.
  expect(update().pickerEndTimes[0].time_index).toBe(startIndex + 1)

  // A later end makes the booking longer, so the change costs more and there is a difference to
  // pay.
  const schedule = [{ ...dates[0], endTime: '8:00 pm' }]
  const quote = () =>
    dispatch(
      getUpdateBookingPricing({
        bookingId,
        schedule: convertReviewDatesToSchedule(schedule),
        numOfGuests: 5,
        addOns: [],
        alcoholConsumed: true,
      }),
    )
  quote()
  await waitFor(() => expect(update().pendingUpdateQuote.master).toBeTruthy())
  const { guest, update_difference } = update().pendingUpdateQuote.master!.calculations!
  const more = guest!.payment! - active.details!.calculations!.guest!.payment!
  expect(more).toBeGreaterThan(0)
  // What is due now is the new payment minus the one already agreed on, compared to two decimals
  // because the amounts are floating-point numbers.
  expect(update_difference?.due_now).toBeCloseTo(more, 2)

  server.control.failNext(`/v1/contracts/${bookingId}/update/guest/quote`, 400)
  quote()
  await waitFor(() => expect(update().updateQuoteFailureMessage).toBe('Told to fail'))
  // The earlier quote must survive the failure, since its sums are read next.
  expect(update().pendingUpdateQuote.master).toBeTruthy()

  // `send` reads this variable when it is called, so assigning it changes what the next submission
  // agrees to.
  let agreedSums = getUpdateSums(update().pendingUpdateQuote)
  const send = (card: string) => {
    const values = { reviewDates: schedule, numOfGuests: 5, alcoholConsumed: true }
    dispatch(formEdited({ key: getChangeKey(bookingId), values }))
    dispatch(
      requestBookingUpdate({
        bookingId,
        controlId: bookingId,
        guest_id: 'guest-4',
        host_id: listing.ownerId,
        schedule,
        number_of_guests: 5,
        alcohol_consumed: true,
        addOns: [],
        guest_payment_card_id: card,
        guest_payment_customer_id: 'cus_local',
        guest_payment_cv_credit_amount: 0,
        fc_token: 'phone-1',
        remaining_sp_payment_required: false,
        settlingPayment: false,
        agreedSums,
      }),
    )
  }
  // The host raises a price after the guest has seen it: the new one is shown, and nothing is sent.
  booking.listing = { ...listing, hourly: listing.hourly + 10 }
  send('method-4242')
  // The guest leaves right after sending. The error must still reach the form, but the new price
  // must not appear in the change that was reset.
  dispatch(resetGuestUpdate({ bookingId }))
  await waitFor(() => expect(form().save.error).toMatch(/amount has changed/))
  expect(update().pendingUpdateQuote).toEqual({})
  // This time the flow stays open, so the new price lands in the store, from where the sums are
  // taken below.
  send('method-4242')
  await waitFor(() => expect(form().save.error).toMatch(/amount has changed/))
  const [oldTotal] = agreedSums
  agreedSums = getUpdateSums(update().pendingUpdateQuote)
  expect(agreedSums[0]).toBeGreaterThan(oldTotal)
  const path = `/v1/contracts/${bookingId}/update/guest`
  // The path is compared as a whole, so the requests for quotes, which end in `/quote`, don't
  // count.
  expect(server.control.requests.filter((request) => request.path === path)).toEqual([])

  send('method-0002')
  await waitFor(() => expect(form().save.error).toMatch(/declined/))
  // A declined card must leave the booking unchanged on the server, too.
  expect(booking.state).toBe('ACTIVE')

  send('method-4242')
  // Leaving the flow must not cancel a submission: the server still receives it, and the booking
  // in the store is refreshed.
  dispatch(resetGuestUpdate({ bookingId }))
  await waitFor(() => expect(booking.state).toBe('GUEST_UPDATE_REQUESTED'))
  expect(booking.pending).toMatchObject({ attendees: 5, hasAlcohol: true })
  await waitFor(() =>
    expect(selectBooking(getState(), bookingId)?.details?.obj_state).toBe('GUEST_UPDATE_REQUESTED'),
  )
  await waitFor(() => expect(form()).toMatchObject({ pendingSaves: 0, save: { error: '' } }))

  // A stored change has not failed if only the response was lost.
  booking.state = 'ACTIVE'
  // The response passes as long as the booking is active. Once the change is stored, it turns into
  // an error, so the client has to find out by itself that the change went through.
  server.control.rewrite(path, (body) => {
    if (booking.state === 'ACTIVE') return body
    throw new HTTPException(500)
  })
  send('method-4242')
  await waitFor(() => expect(form()).toMatchObject({ pendingSaves: 0, save: { error: '' } }))
  expect(booking.state).toBe('GUEST_UPDATE_REQUESTED')

  // A menu that the host has included in the price is no add-on.
  const { hours } = booking
  // The agreed price below gives other sums, so the usual ones are kept and put back for the last
  // submission.
  const usualSums = agreedSums
  booking.agreed = { hours, subtotal: 900, cleaning: 0, gratuityPercent: 0, menu: 240 }
  server.control.reset()
  booking.state = 'ACTIVE'
  quote()
  await waitFor(() => expect(update().pendingUpdateQuote.master).toBeTruthy())
  agreedSums = getUpdateSums(update().pendingUpdateQuote)
  send('method-4242')
  await waitFor(() => expect(form()).toMatchObject({ pendingSaves: 0, save: { error: '' } }))
  const sent = server.control.requests.filter(({ method }) => method === 'POST')
  // The menu of 240 must not be sent as an item of the contract, although it is part of the agreed
  // price.
  expect(JSON.stringify(sent)).not.toContain('"ITEM"')
  booking.agreed = undefined
  agreedSums = usualSums

  // The bank's authentication request also reaches a guest who has left the screen.
  booking.state = 'ACTIVE'
  server.control.reset()
  send('method-3155')
  dispatch(resetGuestUpdate({ bookingId }))
  await waitFor(() => expect(server.control.received('/v2/payments/bookings')).toHaveLength(1))
  // The payment has been requested, but the change isn't stored until the bank has confirmed it.
  expect(booking.state).toBe('ACTIVE')
  // Ends the sagas, so none of them goes on after the test.
  stop()
})
