import type { Action } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { selectBooking, selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { describeTerms, readVersion } from 'app/records/bookings/describeTerms'
import { selectManagedBooking } from 'app/screens/ManageBooking/manageBookingSelectors'
import {
  acceptBookingRequest,
  acceptBookingUpdateRequest,
  guestCancelBookingRequest,
  guestCancelQuoteRequest,
  hostCancelBookingRequest,
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
  withdrawBookingRequest,
  withdrawUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { BookingDetailsSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'
import { startTestServer } from 'app/services/startTestServer'
import { startDecisionStore } from 'app/store/startDecisionStore'
import { priceOf } from 'server/bookingPrice'
import { forAllTests } from 'server/forAllTests'
import { withdrawOfferRequest } from './customOfferSlice'

const server = forAllTests(startTestServer)

const { dispatch, getState, stop, open } = startDecisionStore()
afterAll(stop)

type Decision = {
  bookingId: string
  reason: string
  message: string
  key: string
  isUpdate: boolean
  payout: number
  terms: string
  seen: ReturnType<typeof readVersion>
  requireSocialEventPolicyAgreement: boolean
  policyAccepted: boolean
}
type Decide = (decision: Decision) => Action

const guest = 'guest-4'
const host = 'host-2'

test.each<[Decide, string, string, string, string]>([
  [withdrawBookingRequest, guest, 'REQUESTED', 'request/guest/withdraw', 'WITHDRAWN'],
  [hostDeclineBookingRequest, host, 'REQUESTED', 'request/guest/decline', 'DECLINED'],
  [acceptBookingRequest, host, 'REQUESTED', 'request/guest/accept', 'ACTIVE'],
  [withdrawUpdateRequest, guest, 'GUEST_UPDATE_REQUESTED', 'update/guest/withdraw', 'ACTIVE'],
  [hostDeclineUpdateRequest, host, 'GUEST_UPDATE_REQUESTED', 'update/guest/decline', 'ACTIVE'],
  [acceptBookingUpdateRequest, host, 'GUEST_UPDATE_REQUESTED', 'update/guest/accept', 'ACTIVE'],
  [withdrawOfferRequest, host, 'HOST_UPDATE_REQUESTED', 'update/host/withdraw', 'ACTIVE'],
  [declineOfferRequest, guest, 'HOST_UPDATE_REQUESTED', 'update/host/decline', 'ACTIVE'],
  [withdrawOfferRequest, host, 'OFFER_SUBMITTED', 'offer/withdraw', 'OFFER_WITHDRAWN'],
  [declineOfferRequest, guest, 'OFFER_SUBMITTED', 'offer/decline', 'OFFER_DECLINED'],
  [guestCancelBookingRequest, guest, 'ACTIVE', 'guest/cancel', 'CANCELLED'],
  [hostCancelBookingRequest, host, 'ACTIVE', 'host/cancel', 'CANCELLED'],
])('%s: a lost response is no failure, and a late decision shows why', async (...row) => {
  const [decide, userId, state, path, result] = row
  const booking = server.state.bookings.find(
    (other) => other.guestId === guest && other.state === state,
  )!
  const { id: bookingId } = booking
  const before = { ...booking }
  const messages: unknown[] = []
  const unsubscribes = [
    ToastSubject$.subscribe((toast) => void (toast && messages.push(toast.content))),
    BookingDetailsSubject$.subscribe(({ message }) => void (message && messages.push(message))),
  ]
  const address = `/v1/contracts/${bookingId}/${path}`
  const received = () => server.control.requests.filter((request) => request.path === address)
  await server.signIn(userId)
  await open(userId, booking)
  if (decide === guestCancelBookingRequest) {
    dispatch(guestCancelQuoteRequest({ bookingId }))
    await waitFor(() =>
      expect(selectManagedBooking(getState(), bookingId).refundMasterContract).toBeTruthy(),
    )
  }
  const submit = () =>
    dispatch(
      decide({
        bookingId,
        reason: 'Why',
        message: 'Sorry',
        key: 'other',
        isUpdate: state === 'HOST_UPDATE_REQUESTED',
        payout: priceOf({ ...before, ...before.pending }).payout,
        terms: describeTerms(selectBooking(getState(), bookingId)!),
        seen: readVersion(selectBooking(getState(), bookingId)!),
        requireSocialEventPolicyAgreement: false,
        policyAccepted: false,
      }),
    )

  server.control.dropResponses(`POST ${address}$`)
  submit()
  await waitFor(() => expect(selectBookingStatus(getState(), bookingId)).toBe(result))
  expect(booking.state).toBe(result)
  expect([received().length, messages]).toEqual([1, []])

  // Decided on another device, while this one still shows the previous state.
  Object.assign(booking, before)
  await open(userId, booking)
  Object.assign(booking, { pending: undefined, state: result })
  submit()
  await waitFor(() => expect(messages).toEqual([expect.stringMatching(/in the meantime: \w+/)]))
  for (const unsubscribe of unsubscribes) unsubscribe()
  Object.assign(booking, before)
})
