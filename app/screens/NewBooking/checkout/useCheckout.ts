import { CommonActions, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { CheckoutAnalytics } from 'app/analytics/bookingEvents'
import { referrerSources } from 'app/analytics/referrerSources'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useSetUpTimeExperiment } from 'app/analytics/useExperimentValues'
import { useTapSource } from 'app/analytics/useTapSource'
import { useSubject } from 'app/basics/useSubject'
import { Dispatch, Navigate, StartOver } from 'app/navigation/navigationService'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { showDialog } from 'app/platform/views/dialog'
import {
  closeCheckout,
  getStripeConfigsRequest,
  keepCard,
  openCheckout,
  resetCheckout,
} from 'app/records/bookingInProgress/checkoutSlice'
import {
  selectBookingSetUpTime,
  selectIsFraudNoAuth,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { getCreditCardsRequest, getProfileCredits } from 'app/records/cards/cardsSlice'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { selectListing } from 'app/records/listings/listingSelectors'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { selectPaymentCard } from 'app/screens/NewBooking/payment/paymentSelectors'
import { useQuoteReview } from 'app/screens/NewBooking/useQuoteReview'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { askForAppRating } from 'app/session/askForAppRating'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { CheckoutNavigationSubject$, type CheckoutDestination } from './CheckoutNavigationSubject'
import { useShowTransactabilityProblem } from './useShowTransactabilityProblem'

type Route = { name: string; params?: object; state?: { index?: number; routes: Route[] } }

/** Resets the navigation to the tabs, with this one open. */
const openTab = (tab: Route) =>
  CommonActions.reset({ routes: [{ name: 'TabStack', state: { routes: [tab] } }] })

/** Opens the invitation above the list of bookings, to which the guest can go back. */
const createInvite = (bookingId: string) =>
  openTab({
    name: 'Bookings',
    state: {
      index: 1,
      routes: [{ name: 'BookingsScreen' }, { name: 'CreateInviteScreen', params: { bookingId } }],
    },
  })

/** Loads the data of the checkout, shows its problems, and opens the screen that follows it. */
export function useCheckout(listingId: string) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const changeReferrerSource = useTapSource()
  const isFocused = useIsFocused()
  const isFraud = useAppSelector((state) => selectIsFraudNoAuth(state, listingId))
  const showTransactProblem = useShowTransactabilityProblem()
  useCheckoutEvent(listingId)

  // A layout effect restores applied credits before the other effects fetch the price.
  useLayoutEffect(() => void dispatch(openCheckout({ listingId })), [dispatch, listingId])
  useDispatchOnUnmount(closeCheckout({ listingId }))

  // Runs again when a guest whose session had ended has signed in, or when the payment key has arrived.
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const paymentKey = useAppSelector((state) =>
    selectStripePublicKey(state, selectListing(state, listingId).country),
  )
  useEffect(() => {
    if (!isAuthorized) return
    dispatch(getStripeConfigsRequest({ listingId }))
    dispatch(fetchBillingRequest())
  }, [isAuthorized, paymentKey, dispatch, listingId])
  useOnScreenFocus(
    useCallback(() => {
      if (!isAuthorized) return
      dispatch(getCreditCardsRequest())
      dispatch(getProfileCredits())
    }, [isAuthorized, dispatch]),
  )
  // Not on each focus: a refetched address is hidden once it is complete, and the guest may come back to correct it.
  useOnAppForeground(() => {
    if (isAuthorized) dispatch(fetchBillingRequest())
  })
  const card = useAppSelector((state) => selectPaymentCard(state, listingId))
  useEffect(() => {
    if (card) dispatch(keepCard({ listingId, card }))
  }, [card, dispatch, listingId])
  useEffect(() => ScreenAnalytics('Booking Finalize'), [listingId])

  useEffect(() => {
    if (!isFraud) return
    StartOver()
    dispatch(resetCheckout({ listingId }))
  }, [isFraud, dispatch, listingId])

  // The checkout of another listing may be open above or below this one.
  useSubject(CheckoutNavigationSubject$, (destination: CheckoutDestination) => {
    if (destination.listingId !== listingId) return
    const { route, bookingId } = destination
    if (route === 'CREATE_INVITE' && bookingId) {
      changeReferrerSource(referrerSources.CheckoutNavToInvites)
      Dispatch(createInvite(bookingId))
    } else if (route === 'REFERRALS') {
      Navigate('ReferralsScreen', { comesFromBooking: true })
    } else if (route === 'INBOX') {
      Dispatch(openTab({ name: 'Inbox' }))
    } else if (route === 'ROOT') {
      StartOver()
    }
    if (route !== 'INBOX') dispatch(askForAppRating())
  })

  useSubject(TransactProblemSubject$, (problem) => {
    if (problem.listingId ? problem.listingId !== listingId : !isFocused) return
    // If the session has ended, the guest sees only that. After signing in they find the checkout unchanged.
    if (!selectIsAuthorized(getState())) return
    if (problem.showTransactProblem) return showTransactProblem()
    const { title = '', message = '', buttons = [] } = problem
    void showDialog(title, message, buttons.length ? buttons : [{ text: 'OK' }])
  })
}

/** Sends the analytics event when the checkout is focused, and again when its price changes. */
function useCheckoutEvent(listingId: string) {
  const isFocused = useIsFocused()
  const isSetUpTimeShown = useSetUpTimeExperiment()
  const setUpTimeEnabled = useAppSelector((state) => selectBookingSetUpTime(state, listingId))
  const review = useQuoteReview(listingId)
  const send = useEffectEvent(() =>
    CheckoutAnalytics({ ...review, setUpTimeEnabled: isSetUpTimeShown ? setUpTimeEnabled : 'n/a' }),
  )
  const content = JSON.stringify(review)
  useEffect(() => {
    if (isFocused) send()
  }, [isFocused, content])
}
