import { put, select } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import type { TextKey } from 'app/i18n/textKeys'
import { aboutBooking } from 'app/records/bookings/aboutBooking'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import {
  assertSamePending,
  bookingDecision,
  bookingForm,
  sendDecision,
} from 'app/records/bookings/bookingDecision'
import { hasAccepted, hasDropped, isIn } from 'app/records/bookings/bookingPredicates'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import {
  selectBooking,
  selectBookingCountry,
  selectBookingStatus,
} from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { describeTerms } from 'app/records/bookings/describeTerms'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { BookingDetailsSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import {
  closeBookingReview,
  type declineOfferRequest,
} from 'app/screens/ManageBooking/reviewActions'
import { checkCCStateInterval, sendPayment } from 'app/screens/NewBooking/bookingAuthWorkers'
import type { FormName } from 'app/services/forms/formTitles'
import { whileOpen } from 'app/services/state/whileOpen'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { selectCustomOffer } from './customOfferSelectors'
import {
  type acceptOfferRequest,
  acceptOfferRequestSuccess,
  getPaymentOptionsSuccess,
  type withdrawOfferRequest,
} from './customOfferSlice'
import { getOfferTotal } from './getOfferTotal'

const selectIsInvitation = (state: RootState, bookingId: string) =>
  selectBookingStatus(state, bookingId) === BookingStatus.OfferSubmitted

type ShownOffer = { total: number; terms: string; credits: number; status: string }

/** Throws if the price, the terms or the credits of an offer are no longer those that the guest has seen. */
function* checkOffer(
  bookingId: string,
  { total, terms, credits, status }: ShownOffer,
  isOpen: () => boolean,
) {
  const guestId = (yield* select(ssoIdSelector)) ?? ''
  const isInvitation = status === BookingStatus.OfferSubmitted
  // Needs no `show`: the booking is refetched in any case, and shows what has changed.
  yield* assertTermsUnchanged({
    shown: [total, terms],
    async refetch() {
      const [snapshot, booking] = await Promise.all([
        contractsApi.getContractSnapshot(bookingId),
        bookingsApi.getBookingApi(bookingId),
      ])
      return { data: { snapshot: snapshot.data, booking: booking.data } }
    },
    read: ({ snapshot, booking }) =>
      booking.details?.obj_state === status
        ? [getOfferTotal(snapshot, guestId, isInvitation), describeTerms(booking)]
        : // Passes: the host may have withdrawn the offer, and the server then rejects the request with the reason.
          [total, terms],
  })
  if (!credits) return
  const options = { control_id: bookingId, guest_payment_cv_credit_amount: credits, total }
  yield* assertTermsUnchanged({
    shown: [credits],
    refetch: () => contractsApi.getOfferPaymentOptions(options),
    read: ({ guest_payment_method_details: details }) => [details?.subtotal_cv_credit],
    show: (data) => getPaymentOptionsSuccess({ bookingId, ...data }),
    isOpen,
  })
}

/** The guest accepts a host's change, or an invitation to book, and pays for it. */
export const acceptCustomOfferWorker = bookingDecision<ReturnType<typeof acceptOfferRequest>>(
  'acceptCustomOffer',
  function* ({ payload: { bookingId, total, terms, ...acceptance } }) {
    const status = yield* select(selectBookingStatus, bookingId)
    const isInvitation = status === BookingStatus.OfferSubmitted
    const isDone = isInvitation
      ? isIn(BookingStatus.Active)
      : hasAccepted(yield* select(selectBooking, bookingId))
    const { hostRulesAccepted } = yield* select(selectCustomOffer, bookingId)
    const country = yield* select(selectBookingCountry, bookingId)
    // If the guest has left the offer, only an error is shown, as a toast.
    yield* whileOpen(aboutBooking(closeBookingReview, bookingId), function* (isOpen) {
      function showOutcome(message?: string) {
        if (isOpen()) BookingDetailsSubject$.next({ success: !message, id: bookingId, message })
        else if (message) showErrorToast(message)
      }
      try {
        const credits = acceptance.guest_payment_cv_credit_amount
        yield* sendPayment(bookingId, {
          due: total,
          isDone,
          check: () => checkOffer(bookingId, { total, terms, credits, status }, isOpen),
          send: () =>
            isInvitation
              ? contractsApi.acceptInviteToBookOfferContractApi(bookingId, {
                  ...acceptance,
                  are_host_rules_accepted: hostRulesAccepted,
                })
              : contractsApi.acceptCustomOfferContractApi(bookingId, acceptance),
        })
      } catch (error) {
        return showOutcome(reportBookingError('acceptCustomOffer', error))
      }
      const change = { name: 'acceptOfferRequest', isDone, country }
      const { message } = yield* checkCCStateInterval(bookingId, change)
      if (!message && isOpen()) yield* put(acceptOfferRequestSuccess({ bookingId }))
      showOutcome(message)
    })
  },
)

/** The guest declines a host's change, or an invitation to book. */
export const declineCustomOffer = bookingForm<ReturnType<typeof declineOfferRequest>>(
  'declineCustomOffer',
  'decline',
  function* ({ payload: { bookingId, reason, seen } }) {
    yield* assertSamePending(bookingId, seen)
    const isInvitation = yield* select(selectIsInvitation, bookingId)
    const [isDone, send] = isInvitation
      ? [isIn(BookingStatus.OfferDeclined), contractsApi.declineInviteToBookOfferContractApi]
      : [
          hasDropped(yield* select(selectBooking, bookingId)),
          contractsApi.declineCustomOfferContractApi,
        ]
    yield* sendDecision(bookingId, isDone, () => send(bookingId, { reason }))
  },
)

type Withdrawal = ReturnType<typeof withdrawOfferRequest>

const createWithdrawalWorker = (form: FormName, failure: TextKey) =>
  bookingForm<Withdrawal>(
    'withdrawOfferWorker',
    form,
    function* ({ payload: { bookingId, reason } }) {
      const isInvitation = yield* select(selectIsInvitation, bookingId)
      const [isDone, send] = isInvitation
        ? [isIn(BookingStatus.OfferWithdrawn), contractsApi.withdrawInviteToBookContractApi]
        : [
            hasDropped(yield* select(selectBooking, bookingId)),
            contractsApi.withdrawOfferContractApi,
          ]
      yield* sendDecision(bookingId, isDone, () => send(bookingId, { reason }))
    },
    failure,
  )

const withdrawUpdate = createWithdrawalWorker(
  'updateWithdrawal',
  'manage_booking.update_booking.error.withdraw_update',
)
const withdrawInvitation = createWithdrawalWorker(
  'offerWithdrawal',
  'manage_booking.update_booking.error.withdraw_offer',
)

/** The host withdraws a change, or an invitation to book. */
export const withdrawOfferWorker = (action: Withdrawal) =>
  (action.payload.isUpdate ? withdrawUpdate : withdrawInvitation)(action)
