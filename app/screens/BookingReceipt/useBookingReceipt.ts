/*
 * Connects the receipt to the store and to the ways of answering a booking. A host's acceptance is
 * dispatched directly, while a guest's goes through the identity check and then
 * useCustomOfferRequest. The response arrives through BookingDetailsSubject$, which leads to
 * ManageBooking on success or shows an error. What the user saw when tapping is kept apart from
 * the live booking, because the other side can change or withdraw it at any moment.
 */
import { useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { LOADING } from 'app/basics/constants'
import { useSubject } from 'app/basics/useSubject'
import { localized } from 'app/i18n/localized'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useSubjectWhileFocused } from 'app/navigation/useSubjectWhileFocused'
import { useNewBooking } from 'app/records/bookingInProgress/useNewBooking'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { selectBookingLoadStatus } from 'app/records/bookings/bookingsSelectors'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { describeTerms } from 'app/records/bookings/describeTerms'
import { explainChange } from 'app/records/bookings/explainChange'
import { selectIsFetching } from 'app/records/fees/feesSelectors'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { selectOfferAlcoholConsumed } from 'app/screens/CustomOffer/customOfferSelectors'
import { setAlcoholConsumed } from 'app/screens/CustomOffer/customOfferSlice'
import {
  acceptBookingRequest,
  acceptBookingUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { BookingDetailsSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import { closeBookingReview } from 'app/screens/ManageBooking/reviewActions'
import { useShowBookingError } from 'app/screens/ManageBooking/useShowBookingError'
import { identityResult } from 'app/screens/NewBooking/identityResult'
import { useIdentityCheck } from 'app/screens/NewBooking/useIdentityCheck'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookingReceiptView } from './bookingReceiptView'
import { type ReceiptSource, useReceiptSource } from './receiptSource'
import { useCustomOfferRequest } from './useCustomOfferRequest'

/** The terms of the offer. They decide whether the guest has to verify their identity. */
function getOfferedTerms({ booking, snapshot }: ReceiptSource, alcohol_consumed: boolean) {
  // The activity, schedule and guest count come from the snapshot's rental contract, the same
  // contracts that an offer's receipt shows.
  const rental = findContract(snapshot.contracts, ContractTypes.SpaceRental)?.meta?.booking
  return {
    listing_id: booking.details?.listing?.listing_id ?? '',
    alcohol_consumed,
    activity: rental?.tags?.activity ?? '',
    schedule: rental?.schedule ?? [],
    booking: { ...rental, number_of_guests: rental?.number_of_guests ?? 0 },
  }
}

/** What the receipt of a booking shows, and the handlers that accept or decline it. */
export function useBookingReceipt(bookingId: string, showUpdateRequest: boolean) {
  const dispatch = useDispatch()
  const source = useReceiptSource(bookingId)
  const view = getBookingReceiptView(source, showUpdateRequest)
  const { isCustomOffer, isUpdateRequested, requireSocialEventPolicyAgreement } = view
  const alcoholConsumed = useAppSelector((state) => selectOfferAlcoholConsumed(state, bookingId))
  // Kept only in this component, so the policy has to be accepted again after a remount.
  const [policyAccepted, setPolicyAccepted] = useState(false)
  const { requestToAcceptOffer, isRequesting } = useCustomOfferRequest(bookingId)
  const loadStatus = useAppSelector((state) => selectBookingLoadStatus(state, bookingId))
  // An offer that costs something can't be accepted without the billing address.
  const isAddressLoading = useAppSelector(selectIsFetching) && isCustomOffer && view.total > 0

  // The effect does nothing on mount. Its cleanup closes the review when the screen unmounts or
  // switches to another booking.
  useEffect(() => () => void dispatch(closeBookingReview({ bookingId })), [dispatch, bookingId])

  // The address is needed only by a guest who may have to pay. The fetch starts early so that it
  // can be finished by the time they tap accept.
  useEffect(() => {
    if (isCustomOffer) dispatch(fetchBillingRequest())
  }, [dispatch, isCustomOffer])

  const showError = useShowBookingError(bookingId)
  // Marks that the user's own answer came back, so the change of state it causes isn't reported as
  // a surprise. A ref does this without another render.
  const hasResponse = useRef(false)
  // Responses for other bookings are ignored. The mark is set before looking at `success`, so a
  // failed answer counts too, and its message is the one shown.
  useSubject(BookingDetailsSubject$, ({ success, id, message }) => {
    if (id !== bookingId) return
    hasResponse.current = true
    if (success) return
    void showError(message || localized('common.exceptions.something_went_wrong'))
  })
  // Subscribed separately, so that a success doesn't navigate while another screen is on top.
  useSubjectWhileFocused(BookingDetailsSubject$, ({ success, id }) => {
    if (success && id === bookingId) Navigate('ManageBooking', { bookingId })
  })

  // The last version of the booking that could be answered. It stops following the store as soon
  // as the buttons disappear, which leaves a before and an after to compare.
  const [pending, setPending] = useState(source.booking)
  // Setting state while rendering makes React render again at once. The comparison ends this after
  // one round, because both are then the same object.
  if (view.showConfirmButtons && source.booking !== pending) setPending(source.booking)
  // The other side may withdraw what is shown here, or the user may have answered it on another device.
  useRunWhileFocused(() => {
    // Stays silent while an answer is still possible, after the user's own answer, and while the
    // booking is loading and its state may be incomplete.
    if (view.showConfirmButtons || hasResponse.current || loadStatus === LOADING) return
    const change = explainChange(pending, source.booking)
    // A link to this booking shows its receipt, although nothing has changed.
    if (change) void showError(change)
  }, [view.showConfirmButtons])

  // Sent along with each acceptance, so the request carries the terms as they were on screen.
  const terms = describeTerms(source.booking)
  // What the guest has agreed to. The offer may change while they verify their identity.
  const agreed = useRef({ total: 0, terms })
  const listingId = source.booking.details?.listing?.listing_id ?? ''
  useNewBooking(listingId)
  const expectIdentity = identityResult.useResultListener()
  // The callback runs when the check has its result, possibly several renders after the tap. It
  // therefore reads the ref and not `view`.
  const { checkIdentityNeeded, isChecking } = useIdentityCheck(listingId, (isNeeded) => {
    if (!isNeeded) return void requestToAcceptOffer(agreed.current)
    // The listener is registered before navigating, and the value it returns goes along as
    // `askedBy`, which links the result to this request.
    const askedBy = expectIdentity(() => {
      // Closes the verification first: if no card is saved, the request opens another screen, which has to stay.
      GoBack()
      void requestToAcceptOffer(agreed.current)
    })
    Navigate('IdentityVerificationScreen', { listingId, askedBy })
  })

  function onAccept() {
    if (isCustomOffer) {
      // Has to come before the check: if the offer rises from 50 to 80 during the verification,
      // the request still says 50.
      agreed.current = { total: view.total, terms }
      return checkIdentityNeeded(getOfferedTerms(source, alcoholConsumed))
    }
    const accept = isUpdateRequested ? acceptBookingUpdateRequest : acceptBookingRequest
    // The payout as displayed: for a change under review that is the pending one, such as 108
    // instead of 90.
    const seen = { bookingId, payout: view.payoutTotal, terms }
    // Whether the policy is required and whether it was accepted are both passed on. Nothing is
    // blocked here if the checkbox is empty.
    dispatch(accept({ ...seen, requireSocialEventPolicyAgreement, policyAccepted }))
  }

  function onNavigateToDecline() {
    // Only `modalOptions` is renamed for the form; the other texts keep their keys.
    const { modalOptions, ...texts } = view.declineModalStrings
    const kind = { isUpdateRequested, isCustomOffer }
    Navigate('DeclineRequestForm', { bookingId, declineOptions: modalOptions, ...kind, ...texts })
  }

  // The handlers are added after the view, so a field of the same name would replace the view's.
  // `isAccepting` covers the whole wait: the identity check, the lookup of the device id, the
  // booking's own loading and the billing address.
  return {
    ...view,
    policyAccepted,
    setPolicyAccepted,
    isAccepting: isChecking || isRequesting || loadStatus === LOADING || isAddressLoading,
    onAccept,
    onNavigateToDecline,
    offerAlcoholConsumed: alcoholConsumed,
    onAlcoholPress: (isConsumed: boolean) =>
      void dispatch(setAlcoholConsumed({ bookingId, isConsumed })),
  }
}
