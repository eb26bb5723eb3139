/*
 * Runs the cancellation of a booking as sagas, for the host and for the guest. The host's goes
 * straight to the request, while the guest's starts with a quote that is fetched, checked for a
 * refund sum and stored under the booking's id. The first quote also stores the refund type to
 * start from. When the guest confirms, a fresh quote is fetched for comparison with the stored sum
 * before the cancellation goes out, so the quote worker has to have finished by then. Both sides
 * end in the same send helper.
 */
import { put, select } from 'typed-redux-saga'
import { COUNTRY_US } from 'app/basics/constants'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import type { BookingSide } from 'app/records/bookings/bookingBundle'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { bookingForm, sendDecision } from 'app/records/bookings/bookingDecision'
import { isCancelledBy } from 'app/records/bookings/bookingPredicates'
import { BookingIdentifiers, ContractTypes } from 'app/records/bookings/bookingStates'
import { type CancelQuoteResponse, contractsApi } from 'app/records/bookings/contractsRequests'
import { requestOnBooking } from 'app/records/bookings/requestOnBooking'
import { quietWorker } from 'app/services/state/worker'
import { selectManagedBooking } from './manageBookingSelectors'
import {
  type guestCancelBookingRequest,
  type guestCancelQuoteRequest,
  guestCancelQuoteSuccess,
  type hostCancelBookingRequest,
  setBookingActionLoading,
  setGuestCancelBookingType,
  setOnlyStandardRefundAllowed,
} from './manageBookingSlice'
import { RefundTypes } from './refunds'

const sendCancellation = (
  { bookingId, message, reason }: ReturnType<typeof hostCancelBookingRequest>['payload'],
  side: BookingSide,
  more?: object,
) =>
  sendDecision(bookingId, isCancelledBy(side), () => {
    // The names shift here: the payload's message goes out as reason, and its reason as
    // private_reason. Fields in more come last, so they would win over these two.
    const body = { reason: message, private_reason: reason, ...more }
    return contractsApi.cancelBookingContractApi(bookingId, side.toLowerCase(), body)
  })

export const hostCancelBookingWorker = bookingForm<ReturnType<typeof hostCancelBookingRequest>>(
  'hostCancelBookingWorker',
  'hostCancellation',
  ({ payload }) => sendCancellation(payload, BookingIdentifiers.HOST),
)

const findRental = (contracts: BookingContract[] | undefined) =>
  findContract(contracts, ContractTypes.SpaceRental)

/** The cancellation policy of a booking, and the percentage that it refunds. */
export function getRefundPolicy(contracts: BookingContract[] | undefined) {
  const { refund_percentage, cancellation_policy } =
    findRental(contracts)?.meta?.cancel_details ?? {}
  return {
    refundPercentage: refund_percentage ?? '',
    cancellationPolicyName: cancellation_policy?.name ?? '',
  }
}

/** The refund types that the first quote allows. */
function getOfferedRefund({ contracts, payment_changes }: CancelQuoteResponse) {
  // Missing amounts count as 0, so the tests below can treat absent and zero alike.
  const { refund_amount: refund = 0, credit_payment_amount: paidInCredits = 0 } =
    payment_changes ?? {}
  const { cancel_details, listing } = findRental(contracts)?.meta ?? {}
  // A multiplier of 1 settles the type before any amount or country is looked at.
  if (cancel_details?.cancel_charge_multiplier === 1) return RefundTypes.StandardRefund
  // The order of the tests matters. Credits of 80 and a refund of 0 give CreditRefund; no credits
  // and a refund of 120 on a US listing give RefundOptions; credits of 80 with a refund of 120
  // give StandardRefund.
  if (paidInCredits && !refund) return RefundTypes.CreditRefund
  return !paidInCredits && refund && listing?.country === COUNTRY_US
    ? RefundTypes.RefundOptions
    : RefundTypes.StandardRefund
}

/**
 * Contracts that the answer lacks become null here, not undefined, and the policy's two texts are
 * spread in beside them.
 */
const toRefundQuote = ({ contracts, ...response }: CancelQuoteResponse) => ({
  incentiveCreditEligible: response.incentive_credit_eligible ?? false,
  refundMasterContract: findContract(contracts, ContractTypes.Master) ?? null,
  refundSpaceRentalContract: findRental(contracts) ?? null,
  guestCancelPaymentChanges: response.payment_changes ?? null,
  ...getRefundPolicy(contracts),
})

/** Undefined if the quote doesn't contain it. */
function getRefund(master?: BookingContract | null) {
  const difference = master?.calculations?.update_difference
  // A difference without a refundable total counts as a refund of 0, which the quote worker
  // accepts. Without a master contract or a difference the result is undefined, and that worker
  // throws.
  return difference && (difference.refundable?.total ?? 0)
}

export const guestCancelQuoteWorker = quietWorker(
  'guestCancelQuoteWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof guestCancelQuoteRequest>) {
    yield* put(setBookingActionLoading({ bookingId, isLoading: true }))
    try {
      // Read once before the request, so a type chosen while the quote is on its way doesn't alter
      // this run.
      const { guestCancelBookingType: chosen } = yield* select(selectManagedBooking, bookingId)
      const body = {
        reason: '',
        private_reason: '',
        ...(chosen && { credits_requested: chosen === RefundTypes.CreditRefund }),
      }
      const { data } = yield* requestOnBooking(bookingId, () =>
        contractsApi.guestCancelQuoteApi(bookingId, body),
      )
      const quote = toRefundQuote(data)
      // Checked before anything of the quote is stored, so a quote without a sum leaves the
      // earlier type and quote in place.
      if (getRefund(quote.refundMasterContract) === undefined)
        throw new Error('No sum to give back')
      // Only the first quote sets the type. Later ones leave it alone, or they would overwrite
      // what the guest has picked since.
      if (!chosen) {
        const type = getOfferedRefund(data)
        const isOnly = type === RefundTypes.StandardRefund
        yield* put(setOnlyStandardRefundAllowed({ bookingId, isOnly }))
        yield* put(setGuestCancelBookingType({ bookingId, type }))
      }
      yield* put(guestCancelQuoteSuccess({ bookingId, quote }))
    } catch (error) {
      // If the booking has changed, the cancellation's screens close automatically, so a toast shows the error.
      if (error instanceof BookingChangedError) showErrorToast(error.message)
      // Thrown on, so that quietWorker gets the error as well; the loading flag is still cleared
      // in the finally block.
      throw error
    } finally {
      yield* put(setBookingActionLoading({ bookingId, isLoading: false }))
    }
  },
)

export const guestCancelBookingWorker = bookingForm<ReturnType<typeof guestCancelBookingRequest>>(
  'guestCancelBookingWorker',
  'guestCancellation',
  function* ({ payload }) {
    const { bookingId } = payload
    // Taken before the fresh quote is fetched, because the show callback below can replace the
    // stored one, and the sum to compare is the one the guest saw.
    const quoted = yield* select(selectManagedBooking, bookingId)
    const credits_requested = quoted.guestCancelBookingType === RefundTypes.CreditRefund
    const noReason = { reason: '', private_reason: '', credits_requested }
    // The deadline for a full refund may have passed.
    yield* assertTermsUnchanged({
      shown: [getRefund(quoted.refundMasterContract)],
      bookingId,
      // Asks with the same credits_requested as the cancellation itself, so that both sums rest on
      // the same choice. A stored 120 against a fresh 60 is a changed term.
      refetch: () => contractsApi.guestCancelQuoteApi(bookingId, noReason),
      read: ({ contracts }) => [getRefund(findContract(contracts, ContractTypes.Master))],
      show: (response) => guestCancelQuoteSuccess({ bookingId, quote: toRefundQuote(response) }),
    })
    // Comes after the check, because an error thrown there has to end the worker before anything
    // is cancelled.
    yield* sendCancellation(payload, BookingIdentifiers.GUEST, { credits_requested })
  },
)
