import type { Action } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import { HTTPException } from 'hono/http-exception'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { selectBooking, selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { describeTerms, readVersion } from 'app/records/bookings/describeTerms'
import { selectManagedBooking } from 'app/screens/ManageBooking/manageBookingSelectors'
import {
  acceptBookingRequest,
  acceptBookingUpdateRequest,
  guestCancelBookingRequest,
  guestCancelQuoteRequest,
  hostDeclineUpdateRequest,
  withdrawUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { BookingDetailsSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import { closeBookingReview, declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'
import { getChangeKey } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { formOpened, selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { startDecisionStore } from 'app/store/startDecisionStore'
import { priceOf } from 'server/bookingPrice'
import { forAllTests } from 'server/forAllTests'
import { dueForChange } from 'server/payments'
import type { Booking } from 'server/seed/bookings'
import { buildCustomOfferPayload } from './customOfferPayload'
import { selectCustomOffer } from './customOfferSelectors'
import {
  acceptOfferRequest,
  getCustomOfferQuote,
  resetCustomOfferState,
  sendCustomOffer,
  setHostRulesAcceptance,
  withdrawOfferRequest,
} from './customOfferSlice'

const server = forAllTests(startTestServer)

const { dispatch, getState, stop, open: openAs } = startDecisionStore()
afterAll(stop)

const bookingState = (id: string) => selectBookingStatus(getState(), id)
const offerOf = (id: string) => selectCustomOffer(getState(), id)
const formOf = (id: string) => selectForm(getState(), getChangeKey(id))

const find = (state: string) =>
  server.state.bookings.find((other) => other.guestId === 'guest-4' && other.state === state)!

async function open(userId: string, booking = find('ACTIVE')) {
  await server.signIn(userId)
  await openAs(userId, booking)
  return booking.id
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
  // Each in its own year: the same hours can't be booked twice.
  ['INQUIRED', 'offer', 'OFFER_SUBMITTED', 2090],
  ['ACTIVE', ':id/update/host', 'HOST_UPDATE_REQUESTED', 2091],
  ['DECLINED', ':id/update/host', 'OFFER_SUBMITTED', 2092],
])('after %s a host sends an offer, and the guest accepts it', async (from, path, to, year) => {
  const booking = find(from)
  const id = await open('host-2', booking)
  const offer = offerFor(id, year)
  const address = `/v1/contracts/${path.replace(':id', id)}`
  dispatch(getCustomOfferQuote({ bookingId: id, offer }))
  await waitFor(() => expect(offerOf(id).isQuoteLoading).toBe(false))
  const { master, children } = offerOf(id).customOfferQuote
  // The cleaning fee of 150 and a gratuity of 10 percent are added to it.
  expect(children?.[0].meta?.booking?.subtotal_amount).toBe(100.5)
  expect(master?.calculations?.gratuity_amount).toBe(10.05)

  // The server stores the offer, but the response is lost.
  server.control.rewrite(address, () => {
    throw new Error('Lost')
  })
  dispatch(sendCustomOffer({ bookingId: id, offer }))
  await waitFor(() => expect(bookingState(id)).toBe(to))
  await waitFor(() => expect(formOf(id)).toMatchObject({ pendingSaves: 0, save: { error: '' } }))
  expect(server.control.received(address).map((request) => request.path)).toEqual([
    `${address}/quote`,
    address,
  ])

  const isInvitation = to === 'OFFER_SUBMITTED'
  const outcomes: unknown[] = []
  const stop = BookingDetailsSubject$.subscribe((outcome) => outcomes.push(outcome))
  await open('guest-4', booking)
  // A message opens another booking, which stays open above this one.
  await open('guest-4')
  dispatch(setHostRulesAcceptance({ bookingId: id, isAccepted: true }))
  const card = { guest_payment_card_id: 'method-4242', guest_payment_customer_id: 'customer' }
  const acceptance = {
    bookingId: id,
    total: isInvitation ? priceOf(booking).total : dueForChange(booking),
    terms: describeTerms(selectBooking(getState(), id)!),
    ...card,
    alcohol_consumed: false,
    fc_token: '',
    guest_payment_cv_credit_amount: 0,
  }
  const accept = `/v1/contracts/${id}/${isInvitation ? 'offer' : 'update/host'}/accept`
  // The guest has seen a lower price, which the host has raised since.
  dispatch(acceptOfferRequest({ ...acceptance, total: acceptance.total - 10 }))
  const message = expect.stringMatching(/amount has changed/)
  await waitFor(() => expect(outcomes).toEqual([{ success: false, id, message }]))
  // The price is the same, but the day has changed.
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
  // After the guest has left the offer, a toast shows the error.
  const toasts: unknown[] = []
  const stopToasts = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  dispatch(acceptOfferRequest(acceptance))
  dispatch(closeBookingReview({ bookingId: id }))
  await waitFor(() => expect(toasts).toEqual(['Told to fail']))
  expect(outcomes).toHaveLength(3)
  stopToasts()
  // The server accepts it, but the response is lost, and the checks of the card's authorisation fail.
  server.control.rewrite(accept, () => {
    throw new Error('Lost')
  })
  server.control.failNext(`/v1/contracts/${id}/count`, 400, 2)
  // An empty list also means that nothing is pending any more.
  const addList = (body: unknown) => ({ pending_contracts: [], ...(body as object) })
  server.control.rewrite('/v1/bundles', addList)
  dispatch(acceptOfferRequest(acceptance))
  await waitFor(() => expect(bookingState(id)).toBe('ACTIVE'))
  expect(outcomes.at(-1)).toEqual({ success: true, id })
  expect(selectBooking(getState(), id)?.details?.list_price?.total).toBe(100.5)
  stop()
})

type Decide = (agreed: {
  bookingId: string
  terms: string
  payout: number
  total: number
  reason: string
  message: string
}) => Action
const noPolicy = { requireSocialEventPolicyAgreement: false, policyAccepted: false }
const card = {
  alcohol_consumed: false,
  fc_token: '',
  guest_payment_card_id: 'method-4242',
  guest_payment_customer_id: 'customer',
  guest_payment_cv_credit_amount: 0,
}
const forms = ['withdrawal', 'updateWithdrawal', 'offerWithdrawal', 'guestCancellation'] as const
const withdraw = () => ({ state: 'ACTIVE' })
const accept = ({ pending }: Booking) => ({ ...pending, state: 'ACTIVE' })
const cancel = () => ({ state: 'CANCELLED', cancelledBy: 'HOST' as const })

test.each<[string, string, string, string, Decide, (booking: Booking) => Partial<Booking>]>([
  [
    'a change that the host accepts is not withdrawn',
    'guest-4',
    'GUEST_UPDATE_REQUESTED',
    'update/guest/withdraw',
    withdrawUpdateRequest,
    accept,
  ],
  [
    'a change that the guest accepts is not withdrawn',
    'host-2',
    'HOST_UPDATE_REQUESTED',
    'update/host/withdraw',
    (agreed) => withdrawOfferRequest({ ...agreed, isUpdate: true }),
    accept,
  ],
  [
    'a change that the guest withdraws is not accepted',
    'host-2',
    'GUEST_UPDATE_REQUESTED',
    'update/guest/accept',
    (agreed) => acceptBookingUpdateRequest({ ...agreed, ...noPolicy }),
    withdraw,
  ],
  [
    'a change that the host withdraws is not accepted',
    'guest-4',
    'HOST_UPDATE_REQUESTED',
    'update/host/accept',
    (agreed) => acceptOfferRequest({ ...agreed, ...card }),
    withdraw,
  ],
  [
    'a booking that the host cancels is not cancelled by the guest',
    'guest-4',
    'ACTIVE',
    'guest/cancel',
    guestCancelBookingRequest,
    cancel,
  ],
])('if the server fails, %s', async (_name, userId, state, path, decide, actMeanwhile) => {
  const booking = find(state)
  const before = { ...booking }
  const id = await open(userId, booking)
  const outcomes: unknown[] = []
  const stop = BookingDetailsSubject$.subscribe(({ success }) => outcomes.push(success))
  const address = `/v1/contracts/${id}/${path}`
  const received = () => server.control.requests.filter((request) => request.path === address)
  server.control.rewrite(`${address}$`, () => {
    Object.assign(booking, before, { pending: undefined }, actMeanwhile(before))
    throw new HTTPException(500)
  })
  if (path === 'guest/cancel') {
    dispatch(guestCancelQuoteRequest({ bookingId: id }))
    const quoted = () => selectManagedBooking(getState(), id).refundMasterContract
    await waitFor(() => expect(quoted()).not.toBeNull())
  }
  const { payout } = priceOf({ ...booking, ...booking.pending })
  const terms = describeTerms(selectBooking(getState(), id)!)
  const sums = { payout, total: dueForChange(booking) }
  dispatch(decide({ bookingId: id, terms, ...sums, reason: '', message: '' }))
  await waitFor(() => {
    // Not both: the form of an earlier row may still show its error.
    const hasFailed = path.endsWith('accept')
      ? outcomes.at(0) === false
      : forms.some((name) => selectForm(getState(), `${name}/${id}`).save.error)
    expect([received().length > 0, hasFailed]).toEqual([true, true])
  })
  stop()
  Object.assign(booking, before)
})

test.each([
  ['guest-4', 'HOST_UPDATE_REQUESTED', 'update/host/decline', declineOfferRequest],
  ['host-2', 'GUEST_UPDATE_REQUESTED', 'update/guest/decline', hostDeclineUpdateRequest],
])('%s declines no change that they have not read', async (userId, state, path, decline) => {
  const booking = find(state)
  const before = { ...booking }
  const bookingId = await open(userId, booking)
  const seen = readVersion(selectBooking(getState(), bookingId)!)
  // The other side replaces the change, while the form is open.
  booking.pending = { ...booking.pending, attendees: 3 }
  dispatch(decline({ bookingId, reason: 'Too expensive', seen }))
  const save = () => selectForm(getState(), `decline/${bookingId}`).save
  await waitFor(() => expect(save().error).toMatch(/has changed in the meantime, so nothing/))
  expect(server.control.received(`/v1/contracts/${bookingId}/${path}`)).toEqual([])
  Object.assign(booking, before)
})

test('a day in the past has an error of its own, and a stale quote is ignored', async () => {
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

test('a host sees why an offer is rejected', async () => {
  const booking = find('ACTIVE')
  const id = await open('host-2', booking)
  // The guest cancels while the host edits the offer.
  booking.state = 'CANCELLED'
  dispatch(sendCustomOffer({ bookingId: id, offer: offerFor(id) }))
  const reason = expect.stringMatching(/^This booking has changed in the meantime: \w+ cancelled/)
  await waitFor(() => expect(formOf(id).save.error).toEqual(reason))
  await waitFor(() => expect(bookingState(id)).toBe('CANCELLED'))

  // With the form open, the quote request already shows it, before the offer is sent.
  booking.state = 'ACTIVE'
  await open('host-2', booking)
  dispatch(formOpened({ key: getChangeKey(id), visit: 'offer' }))
  booking.state = 'CANCELLED'
  dispatch(getCustomOfferQuote({ bookingId: id, offer: offerFor(id) }))
  const { number } = formOf(id).save
  await waitFor(() => expect(formOf(id).save).toMatchObject({ number: number + 1, error: reason }))
  expect(bookingState(id)).toBe('CANCELLED')
  booking.state = 'ACTIVE'
})

test('a host who accepts a request too late sees why that fails', async () => {
  const booking = find('REQUESTED')
  const id = await open(booking.listing.ownerId, booking)
  const outcomes: unknown[] = []
  const stop = BookingDetailsSubject$.subscribe((outcome) => outcomes.push(outcome))
  const terms = describeTerms(selectBooking(getState(), id)!)
  const { payout } = priceOf(booking)
  // A colleague of the host has accepted it already.
  booking.state = 'ACTIVE'
  dispatch(acceptBookingRequest({ bookingId: id, payout, terms, ...noPolicy }))
  const message = 'This booking has changed in the meantime: Your booking is confirmed'
  await waitFor(() => expect(outcomes).toEqual([{ success: false, id, message }]))
  stop()
  booking.state = 'REQUESTED'
})
