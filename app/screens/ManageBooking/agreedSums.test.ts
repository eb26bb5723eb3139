/*
 * Runs the real watchers against a test server to check that an amount which changed after the
 * user saw it stops the request. One store goes through a cancellation, a balance payment and an
 * acceptance in turn, each with an outdated sum. Between the last two, the balance is paid twice
 * with the right sum and must be sent once. The steps share the store, the server and the
 * `messages` array, so their order matters.
 */
import { TZDate } from '@date-fns/tz'
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { selectBookingChange } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { requestBookingUpdate } from 'app/screens/UpdateBooking/updateBookingSlice'
import { updateBookingWatchers } from 'app/screens/UpdateBooking/updateBookingState'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { priceOf } from 'server/bookingPrice'
import { forAllTests } from 'server/forAllTests'
import { selectManagedBooking } from './manageBookingSelectors'
import {
  acceptBookingRequest,
  guestCancelBookingRequest,
  guestCancelQuoteRequest,
} from './manageBookingSlice'
import { manageBookingWatchers } from './manageBookingState'
import { BookingDetailsSubject$ } from './manageBookingSubjects'

const server = forAllTests(startTestServer)

/**
 * The fields common to the balance payments below; each adds the booking's ids and its
 * `agreedSums`.
 */
const settlement = {
  guest_id: 'guest-4',
  host_id: 'host-2',
  schedule: [],
  number_of_guests: 1,
  alcohol_consumed: false,
  addOns: [],
  guest_payment_card_id: 'method-4242',
  guest_payment_customer_id: 'cus_local',
  guest_payment_cv_credit_amount: 0,
  fc_token: '',
  remaining_sp_payment_required: false,
  settlingPayment: true,
}

test('a changed refund, payout or balance is shown, and nothing is sent', async () => {
  const store = startTestStore([
    ...bookingsWatchers,
    ...manageBookingWatchers,
    ...updateBookingWatchers,
  ])
  const { dispatch, getState } = store
  // Toasts and booking messages end up in one array, so a check needn't know which of the two ways
  // a message came.
  const messages: unknown[] = []
  const unsubscribeAll = [
    ToastSubject$.subscribe((toast) => messages.push(toast?.content)),
    BookingDetailsSubject$.subscribe(({ message }) => messages.push(message)),
  ]

  // Signs in, opens the booking and waits until it is in the store. The result is the server's own
  // record, not a copy: changing it changes what the server calculates, and its `state` shows what
  // the server did.
  async function open(userId: string, state: string) {
    const found = server.state.bookings.find((b) => b.guestId === 'guest-4' && b.state === state)!
    await server.signIn(userId)
    dispatch(recordOpened({ bookingId: found.id }))
    dispatch(getActiveBookingRequest({ bookingId: found.id }))
    await waitFor(() => expect(selectBooking(getState(), found.id)).toBeTruthy())
    return found
  }
  async function expectNothingSent(path: string) {
    // `pop` removes the message, so a later step can't pass on an earlier one. On an empty array
    // it gives undefined, the match fails and `waitFor` tries again. Waiting first also means the
    // request list is read after the refusal, not before it.
    await waitFor(() => expect(messages.pop()).toMatch(/amount has changed/))
    expect(server.control.requests.filter((request) => request.path === path)).toEqual([])
  }

  const cancelled = await open('guest-4', 'ACTIVE')
  dispatch(guestCancelQuoteRequest({ bookingId: cancelled.id }))
  const managed = ({ id }: { id: string }) => selectManagedBooking(getState(), id)
  // Reads the store on each call, so the same function gives the refund before and after the
  // change.
  const refund = () =>
    managed(cancelled).refundMasterContract?.calculations?.update_difference?.refundable?.total
  await waitFor(() => expect(refund()).toBeGreaterThan(0))
  // The last day for a refund passes while the guest writes.
  cancelled.start = new TZDate(Date.now() + 3_600_000, cancelled.start.timeZone)
  // Another booking is opened in between.
  const overdue = await open('guest-4', 'SETTLE_BALANCE_REQUIRED')
  // The other booking is now the one opened last, so this passes only if the cancellation compares
  // the sums of the booking it names.
  dispatch(guestCancelBookingRequest({ bookingId: cancelled.id, message: '', reason: '' }))
  await expectNothingSent(`/v1/contracts/${cancelled.id}/guest/cancel`)
  // The refusal leaves the new figure in the store in place of the positive one quoted before.
  expect(refund()).toBe(0)

  const { id: bookingId } = overdue
  // An agreed sum of 5 stands for an outdated balance. The real one, checked below, is half the
  // booking's price: 150 for a total of 300.
  const settled = { ...settlement, bookingId, controlId: bookingId, agreedSums: [5] }
  dispatch(requestBookingUpdate(settled))
  await expectNothingSent(`/v1/contracts/${overdue.id}/update/guest/settle_balance`)
  expect(managed(overdue).outstandingBalance).toBeCloseTo(priceOf(overdue).total / 2, 2)
  // The refused payment must not leave the form busy or showing an error of its own.
  expect(selectBookingChange(getState(), bookingId)).toMatchObject({
    isUpdateProcessing: false,
    updateErrorMessage: '',
  })

  // A guest who goes back while the payment is pending, and pays again, pays only once.
  const agreedSums = [managed(overdue).outstandingBalance]
  // Both presses are dispatched without waiting in between, so the second starts while the first
  // is under way.
  for (const _press of [1, 2]) dispatch(requestBookingUpdate({ ...settled, agreedSums }))
  const bookings = () => server.control.received(`/v1/bundles/bookings-inbox/${bookingId}`).length
  // Fetches made while opening the booking are subtracted. Two presses with two fetches each give
  // 4; waiting for them shows that the second press has ended too, so a count of one payment isn't
  // just taken too early.
  const before = bookings()
  // Each press fetches the booking to see whether the balance is paid, and again at its end.
  await waitFor(() => expect(bookings() - before).toBe(4), { timeout: 10_000 })
  const sent = server.control.received(`/v1/contracts/${overdue.id}/update/guest/settle_balance`)
  expect([overdue.state, sent.length, messages]).toEqual(['ACTIVE', 1, []])

  const requested = await open('host-2', 'REQUESTED')
  const policy = { requireSocialEventPolicyAgreement: false, policyAccepted: false }
  // Ten more than the server's payout, so the host would be accepting a sum that no longer holds.
  const payout = priceOf(requested).payout + 10
  dispatch(acceptBookingRequest({ bookingId: requested.id, payout, terms: '', ...policy }))
  await expectNothingSent(`/v1/contracts/${requested.id}/request/guest/accept`)
  expect(requested.state).toBe('REQUESTED')

  for (const stop of unsubscribeAll) stop()
  store.stop()
})
