import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { getLastExpirationDateCard } from 'app/i18n/creditCards'
import { Navigate } from 'app/navigation/navigationService'
import { useScreenMask } from 'app/components/layout/privacyMask'
import { AccountPaymentCreditsView } from 'app/screens/NewBooking/AccountPaymentCreditsView'
import {
  countryAddressFormat,
  createOrderedAddressFields,
  formatBillingAddress,
} from 'app/screens/NewBooking/billing/formatBillingAddress'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { selectBillingAddressData, selectIsFetching } from 'app/screens/NewBooking/feesSelectors'
import { fetchBillingRequest } from 'app/screens/NewBooking/feesSlice'
import { useStripeProvider } from 'app/screens/NewBooking/payment/useStripeProvider'
import { useCardChoices } from 'app/screens/NewBooking/checkout/useCardChoices'
import { getSpaceCountryStatusRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { getCreditCardsRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'

/** The account's payments, and where a change of a booking or an offer asks for a card. */
export function AccountPaymentsAndCreditsScreen() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<NewBookingParams, 'AccountPaymentsCreditsScreen'>>()
  const isForUpdate = params?.fromUpdate === true
  const isForBooking = isForUpdate || params?.fromBooking === true
  const { cards, chosen, choose } = useCardChoices()
  const { initializePaymentSheet } = useStripeProvider()
  const profile = useAppSelector(selectBillingAddressData)
  const locale = useAppSelector(preferredLangSelector)

  useEffect(() => {
    if (!isForBooking) {
      dispatch(fetchBillingRequest())
      dispatch(getCreditCardsRequest())
    }
    dispatch(getSpaceCountryStatusRequest(undefined))
  }, [dispatch, isForBooking])
  useEffect(() => ScreenAnalytics('Payment Methods'), [])
  useScreenMask()

  return (
    <AccountPaymentCreditsView
      comesFromBooking={isForBooking}
      creditCards={cards}
      selectCard={choose}
      // Without a choice the card that lasts longest is marked.
      selectedCard={
        chosen ??
        getLastExpirationDateCard(cards.map((card) => ({ exp_month: 0, exp_year: 0, ...card })))
      }
      formattedBillingAddress={formatBillingAddress(
        profile,
        createOrderedAddressFields(profile, locale),
        countryAddressFormat(profile, locale),
      )}
      isFetchingBilling={useAppSelector(selectIsFetching)}
      onPressAddNewCard={() =>
        isForBooking && !isForUpdate ? initializePaymentSheet() : Navigate('AddNewCreditCardScreen')
      }
    />
  )
}
