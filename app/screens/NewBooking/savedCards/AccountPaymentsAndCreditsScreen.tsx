/*
 * Connects the payments view to the store: it gathers the cards, the selected card and the
 * formatted billing address, and hands down what happens on selecting or adding a card. The
 * route's parameters steer it. Without them it serves the account and loads billing data and cards
 * itself; with fromBooking or fromUpdate it leaves both requests out. A bookingId moves the
 * selection from the listing's choice to the card stored for that booking.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useScreenMask } from 'app/components/layout/privacyMask'
import { getLastExpirationDateCard } from 'app/i18n/creditCards'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { chooseBookingCard } from 'app/records/bookings/bookingCardSlice'
import { selectBookingCard } from 'app/records/bookings/bookingsSelectors'
import { getCreditCardsRequest } from 'app/records/cards/cardsSlice'
import { selectBillingAddressData, selectIsFetching } from 'app/records/fees/feesSelectors'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { AccountPaymentCreditsView } from 'app/screens/NewBooking/AccountPaymentCreditsView'
import {
  countryAddressFormat,
  createOrderedAddressFields,
  formatBillingAddress,
} from 'app/screens/NewBooking/billing/formatBillingAddress'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { useCardChoices } from 'app/screens/NewBooking/payment/useCardChoices'
import { useStripeProvider } from 'app/screens/NewBooking/payment/useStripeProvider'
import { getSpaceCountryStatusRequest } from 'app/screens/NewBooking/spaceCountrySlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The payments screen of the account. It also selects the card for a booking, its change or an offer. */
export function AccountPaymentsAndCreditsScreen() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<NewBookingParams, 'AccountPaymentsCreditsScreen'>>()
  // Opened without parameters, the screen gets false for both flags, no booking and an empty
  // listing id, which is the plain account case.
  const { fromBooking = false, fromUpdate = false, bookingId, listingId = '' } = params ?? {}
  const isForBooking = fromBooking || fromUpdate
  const { cards, chosen, choose } = useCardChoices(listingId)
  const bookingCard = useAppSelector((state) => selectBookingCard(state, bookingId))
  // The booking id alone decides the source, so a booking without a stored card gives no card
  // here, even if one was chosen for the listing.
  const card = bookingId ? bookingCard : chosen
  const { initializePaymentSheet } = useStripeProvider(listingId)
  const profile = useAppSelector(selectBillingAddressData)
  const locale = useUserLocale()

  // The memoized callback changes only with dispatch or isForBooking, so an ordinary render
  // doesn't hand the focus hook a new function.
  useOnScreenFocus(
    useCallback(() => {
      // Skipped for a booking or its change, so in those flows this screen doesn't ask for the
      // billing data or the cards.
      if (!isForBooking) {
        dispatch(fetchBillingRequest())
        dispatch(getCreditCardsRequest())
      }
      dispatch(getSpaceCountryStatusRequest())
    }, [dispatch, isForBooking]),
  )
  useEffect(() => ScreenAnalytics('Payment Methods'), [])
  useScreenMask()

  return (
    <AccountPaymentCreditsView
      comesFromBooking={isForBooking}
      creditCards={cards}
      selectCard={(card) => {
        // With a booking, the card is stored under its id, which is where the selection above is
        // read from. The listing's choice is updated in either case.
        if (bookingId) dispatch(chooseBookingCard({ bookingId, card }))
        choose(card)
      }}
      // Without a choice, the card that expires last is selected, but for a booking only the card that pays for it.
      selectedCard={
        card || bookingId
          ? card
          : getLastExpirationDateCard(cards.map((one) => ({ exp_month: 0, exp_year: 0, ...one })))
      }
      formattedBillingAddress={formatBillingAddress(
        profile,
        createOrderedAddressFields(profile, locale),
        countryAddressFormat(profile, locale),
      )}
      isFetchingBilling={useAppSelector(selectIsFetching)}
      // A new booking may be paid with a card that isn't saved.
      onPressAddNewCard={() =>
        fromBooking && !fromUpdate
          ? initializePaymentSheet()
          : Navigate('AddNewCreditCardScreen', { bookingId })
      }
    />
  )
}
