/*
 * Runs the last checks before a guest accepts an offer or a change by the host, then sends the
 * acceptance. The checks go from card to house rules to billing address and stop at the first gap,
 * so the guest is asked for one thing at a time and has to tap again afterwards.
 */
import { useState } from 'react'
import { useStore } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import { selectBookingCard, selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { selectAddressProblem } from 'app/records/fees/feesSelectors'
import { showAddressProblem } from 'app/records/fees/showAddressProblem'
import {
  selectCustomOffer,
  selectOfferAlcoholConsumed,
} from 'app/screens/CustomOffer/customOfferSelectors'
import {
  acceptOfferRequest,
  type OfferAcceptance,
  triggerHostRulesAcceptanceError,
} from 'app/screens/CustomOffer/customOfferSlice'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import type { RootState } from 'app/session/rootState'

/** Accepts the host's offer. If the card, the address or the accepted rules are missing, it asks for them. */
export function useCustomOfferRequest(bookingId: string) {
  // The store is read at the moment of the call, so the hook doesn't render again for each change.
  const store = useStore<RootState>()
  const [isRequesting, setIsRequesting] = useState(false)
  const isStillFocused = useIsStillFocused()

  /** Takes the total and the terms that the guest saw when they tapped the button. */
  async function requestToAcceptOffer({ total, terms }: Pick<OfferAcceptance, 'total' | 'terms'>) {
    // One snapshot serves the whole request, including the part after the wait, so the card and
    // credits that are sent are those that were checked.
    const state = store.getState()
    const offer = selectCustomOffer(state, bookingId)
    const credits = offer.applyCreditsToOffer ? offer.suggestedCredits : 0
    const card = selectBookingCard(state, bookingId)
    // Credits have to cover the total completely to do without a card: 25 of 25 passes, 26
    // doesn't. Refunds and free offers pass as well, since a total of 0 or less never exceeds the
    // credits.
    if (total > credits && !(card?.id && card.customer)) {
      return Navigate('AccountPaymentsCreditsScreen', { bookingId })
    }
    // Only an offer needs the rules to be accepted here; a change to an existing booking skips
    // this.
    const isInvitation = selectBookingStatus(state, bookingId) === BookingStatus.OfferSubmitted
    if (isInvitation && !offer.hostRulesAccepted) {
      return void store.dispatch(triggerHostRulesAcceptanceError({ bookingId }))
    }
    // False for free offers and refunds, which need no billing address.
    const addressProblem = total > 0 && selectAddressProblem(state)
    if (addressProblem) return showAddressProblem(addressProblem, store.dispatch)
    // Covers just the lookup of the device id. After the dispatch, useBookingReceipt relies on the
    // booking's load status instead.
    setIsRequesting(true)
    const fc_token = await getFraudDeviceId()
    setIsRequesting(false)
    // Nothing is accepted if the guest has left the screen in the meantime.
    if (!isStillFocused()) return
    // The card fields are empty strings when the total is covered without a card.
    store.dispatch(
      acceptOfferRequest({
        bookingId,
        total,
        terms,
        alcohol_consumed: selectOfferAlcoholConsumed(state, bookingId),
        guest_payment_card_id: card?.id ?? '',
        guest_payment_customer_id: card?.customer ?? '',
        fc_token,
        guest_payment_cv_credit_amount: credits,
      }),
    )
  }

  return { requestToAcceptOffer, isRequesting }
}
