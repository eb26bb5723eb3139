import { selectBooking, selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { postContextToState } from 'app/session/userSlice'
import { describeTerms } from 'app/records/bookings/agreedSum'
import { getActiveBookingRequest, holdBooking } from 'app/records/bookings/bookingsSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { closeBookingReview } from 'app/screens/ManageBooking/reviewActions'
import { BookingDetailsSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { cents, priceOf } from 'server/answers/bookingContracts'
import { buildCustomOfferPayload } from './customOfferPayload'
import {
  acceptOfferRequest,
  getCustomOfferQuote,
  resetCustomOfferState,
  sendCustomOffer,
  setHostRulesAcceptance,
} from './customOfferSlice'
import { selectCustomOffer } from './customOfferSelectors'
import { customOfferWatchers } from './customOfferState'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterEach(() => server.control.reset())
afterAll(() => server.close())

const { dispatch, getState, stop } = startTestStore([...bookingsWatchers, ...customOfferWatchers])
afterAll(stop)

const bookingState = (id: string) => selectBookingStatus(getState(), id)
const offerOf = (id: string) => selectCustomOffer(getState(), id)

const find = (state: string) =>
  server.state.bookings.find((other) => other.guestId === 'guest-4' && other.state === state)!

async function open(userId: string, { id, state } = find('ACTIVE')) {
  await server.signIn(userId)
  dispatch(postContextToState({ credentials: { ssoId: userId } }))
  dispatch(holdBooking(id))
  dispatch(getActiveBookingRequest({ bookingId: id }))
  await waitFor(() =>
    expect(selectBooking(getState(), id)?.details).toMatchObject({
      booking_id: id,
      obj_state: state,
      view_as: userId === 'guest-4' ? 'GUEST' : 'HOST',
    }),
  )
  return id
}

const offerFor = (controlId: string, year = 2090) => {
  const day = { y: year, m: 5, d: 4 }
  return buildCustomOfferPayload({
    controlId,
    customSubtotal: '100.50',
    numOfGuests: 4,
    schedule: [
      { start: { date: day, time: { h: 9, m: 0 } }, end: { date: day, time: { h: 13, m: 0 } } },
    ],
    customCleaningTotal: 0,
    selectedAddons: [],
    hostSsoId: 'host-2',
    guestSsoId: 'guest-4',
    explanation: 'For you',
    cleaningIsActive: false,
    customGratuityPercent: 10,
  })
}

test.each([
  ['INQUIRED', 'offer', 'OFFER_SUBMITTED'],
  ['ACTIVE', ':id/update/host', 'HOST_UPDATE_REQUESTED'],
])('a host prices, sends, and a guest accepts what follows %s', async (from, path, to) => {
  const booking = find(from)
  const id = await open('host-2', booking)
  // Nobody can have the same hours twice.
  const offer = offerFor(id, path === 'offer' ? 2090 : 2091)
  const address = `/v1/contracts/${path.replace(':id', id)}`
  dispatch(getCustomOfferQuote({ bookingId: id, offer }))
  await waitFor(() => expect(offerOf(id).isQuoteLoading).toBe(false))
  const { master, children } = offerOf(id).customOfferQuote
  // The cleaning of 150 and a tenth for the staff come on top.
  expect(children?.[0].meta?.booking?.subtotal_amount).toBe(100.5)
  expect(master?.calculations?.gratuity_amount).toBe(10.05)

  // The offer arrives, but its answer is lost.
  server.control.rewrite(address, () => {
    throw new Error('Lost')
  })
  dispatch(sendCustomOffer({ bookingId: id, offer }))
  await waitFor(() => expect(bookingState(id)).toBe(to))
  expect(offerOf(id).sendOfferSuccess).toBe(true)
  expect(server.control.received(address).map((request) => request.path)).toEqual([
    `${address}/quote`,
    address,
  ])

  const isInvitation = to === 'OFFER_SUBMITTED'
  const outcomes: unknown[] = []
  const stop = BookingDetailsSubject$.subscribe((outcome) => outcomes.push(outcome))
  await open('guest-4', booking)
  // A message leads to another booking, which stays open above this one.
  await open('guest-4')
  dispatch(setHostRulesAcceptance({ bookingId: id, isAccepted: true }))
  const card = { guest_payment_card_id: 'card', guest_payment_customer_id: 'customer' }
  const price = priceOf(booking).total
  const acceptance = {
    bookingId: id,
    total: cents(priceOf({ ...booking, ...booking.pending }).total - (isInvitation ? 0 : price)),
    terms: describeTerms(selectBooking(getState(), id)!),
    ...card,
    alcohol_consumed: false,
    fc_token: '',
    guest_payment_cv_credit_amount: 0,
  }
  const accept = `/v1/contracts/${id}/${isInvitation ? 'offer' : 'update/host'}/accept`
  // The host has asked for less when the guest began to read.
  dispatch(acceptOfferRequest({ ...acceptance, total: acceptance.total - 10 }))
  const message = expect.stringMatching(/amount has changed/)
  await waitFor(() => expect(outcomes).toEqual([{ success: false, id, message }]))
  // And now it is another day, at the same price.
  const offered = booking.pending ?? booking
  const { schedule } = offered
  offered.schedule = schedule?.map(({ start, end }) => ({
    start: { ...start, date: { ...start.date, d: 5 } },
    end: { ...end, date: { ...end.date, d: 5 } },
  }))
  dispatch(acceptOfferRequest(acceptance))
  const moved = expect.stringMatching(/booking has changed/)
  await waitFor(() => expect(outcomes.slice(1)).toEqual([{ success: false, id, message: moved }]))
  expect(server.control.received(accept)).toEqual([])
  offered.schedule = schedule

  server.control.failNext(accept, 400, 2)
  dispatch(acceptOfferRequest(acceptance))
  await waitFor(() =>
    expect(outcomes.slice(2)).toEqual([{ success: false, id, message: 'Told to fail' }]),
  )
  // Whoever has left the offer hears of it in passing.
  const toasts: unknown[] = []
  const stopToasts = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  dispatch(acceptOfferRequest(acceptance))
  dispatch(closeBookingReview({ bookingId: id }))
  await waitFor(() => expect(toasts).toEqual(['Told to fail']))
  expect(outcomes).toHaveLength(3)
  stopToasts()
  // The server takes it, but its answer is lost, and the bank can't be asked.
  server.control.rewrite(accept, () => {
    throw new Error('Lost')
  })
  server.control.failNext(`/v1/contracts/${id}/count`, 400)
  dispatch(acceptOfferRequest(acceptance))
  await waitFor(() => expect(bookingState(id)).toBe('ACTIVE'))
  expect(outcomes.at(-1)).toEqual({ success: true, id })
  expect(selectBooking(getState(), id)?.details?.list_price?.total).toBe(100.5)
  stop()
})

test('a day in the past is told apart, and a price that comes too late is dropped', async () => {
  const id = await open('host-2')
  dispatch(getCustomOfferQuote({ bookingId: id, offer: offerFor(id, 2020) }))
  await waitFor(() => expect(offerOf(id).hasQuoteFailed).toBe(true))
  expect(offerOf(id).customOfferQuoteError).toBe('ERROR_START_TIME_IN_PAST')
  dispatch(resetCustomOfferState({ bookingId: id }))

  dispatch(getCustomOfferQuote({ bookingId: id, offer: offerFor(id) }))
  dispatch(resetCustomOfferState({ bookingId: id }))
  await waitFor(() => expect(server.control.received('/v1/contracts/')).toHaveLength(2))
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(offerOf(id).customOfferQuote).toEqual({})
})

test('a host learns why an offer is refused', async () => {
  const booking = find('ACTIVE')
  const id = await open('host-2', booking)
  // The guest cancels while the host writes.
  booking.state = 'CANCELLED'
  dispatch(sendCustomOffer({ bookingId: id, offer: offerFor(id) }))
  await waitFor(() => expect(offerOf(id).sendOfferFailed).toBe(true))
  expect(offerOf(id).sendOfferError).toBe('This booking has changed in the meantime')
  await waitFor(() => expect(bookingState(id)).toBe('CANCELLED'))
  booking.state = 'ACTIVE'
})
