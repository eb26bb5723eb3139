/*
 * Lays out the checkout of one listing as a scrolling column with a footer, and covers it with a
 * modal while the booking is processed. The listing id from the route selects the booking in the
 * store, so the hook, the footer and nearly all sections work on the same one. Selectors decide
 * which of the optional sections appear, and each of these brings its own divider, so a hidden
 * section leaves no stray line. Loading, navigation and problem dialogs are left to useCheckout,
 * whose effects reach the sections through the store.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { selectIsLoading } from 'app/records/bookingInProgress/newBookingSelectors'
import { useOfferedPaymentMethods } from 'app/records/bookingInProgress/payment/useOfferedPaymentMethods'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectSplitPaymentPermitted,
} from 'app/records/bookingInProgress/quoteSelectors'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { selectShowBillingAddressForm } from 'app/records/fees/feesSelectors'
import { BillingAddress } from 'app/screens/NewBooking/BillingAddress'
import { EventDetails } from 'app/screens/NewBooking/eventDetails/EventDetails'
import { InstantBookingWarning } from 'app/screens/NewBooking/eventDetails/InstantBookingWarning'
import { HostMessage } from 'app/screens/NewBooking/hostRules/HostMessage'
import { Rules } from 'app/screens/NewBooking/hostRules/Rules'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { HowToPaySection } from 'app/screens/NewBooking/payment/HowToPaySection'
import { Payment } from 'app/screens/NewBooking/payment/Payment'
import { PriceDetails } from 'app/screens/NewBooking/price/PriceDetails'
import { ProcessBookingModal } from 'app/screens/NewBooking/ProcessBookingModal'
import { allowShowCredits } from 'app/services/places/countryRules'
import { useAppSelector } from 'app/session/useAppSelector'
import { CheckoutFooter } from './CheckoutFooter'
import { CreditsSection } from './CreditsSection'
import { PolicySection } from './PolicySection'
import { useCheckout } from './useCheckout'

/** The last step of a booking: a summary and the payment. */
export function CheckoutScreen() {
  // The booking is found by this id and not as "the current one", because checkouts of several
  // listings can be open in the stack at the same time.
  const { listingId } = useRoute<RouteProp<NewBookingParams, 'CheckoutScreen'>>().params
  const listing = useBookingStep(listingId)
  // Returns nothing and is called for its effects. Its layout effect opens the checkout in the
  // store before the passive effects of the sections run, so keep it in this component and not in
  // a section that can be hidden.
  useCheckout(listingId)
  const { master, isBeforeTaxes } = useAppSelector((state) =>
    selectBookingInformation(state, listingId),
  )
  // Used twice below: cvCredits, together with the country, decides whether credits are offered,
  // and isProcessedWithFullCreditAmount removes the payment section, since no card is needed when
  // credits cover everything.
  const credits = useAppSelector((state) => selectCheckoutCreditsState(state, listingId))
  const canSplit = useAppSelector((state) => selectSplitPaymentPermitted(state, listingId))
  // One deferred method is enough to offer the choice of how to pay, even if splitting is not
  // permitted. With canSplit false and an empty list the section is hidden, and isBeforeTaxes
  // hides it in either case.
  const { deferred } = useOfferedPaymentMethods(listingId)
  // Takes no listing id, unlike the selectors around it: the billing address is shared by all open
  // checkouts.
  const isAddressShown = useAppSelector(selectShowBillingAddressForm)
  const isProcessing = useAppSelector((state) => selectIsLoading(state, listingId))

  // "handled" lets a button in the column react to the first tap while the keyboard is open,
  // instead of that tap only closing the keyboard. The modal stands outside the scroll view, so it
  // does not scroll with the content.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        keyboardShouldPersistTaps="handled"
        renderFooter={() => <CheckoutFooter listingId={listingId} />}
      >
        <InstantBookingWarning listingId={listingId} />
        <View style={styles.content}>
          <EventDetails listingId={listingId} />
          <View style={styles.message}>
            <HostMessage listingId={listingId} listing={listing} />
          </View>
          <Rules listingId={listingId} listing={listing} variant="small" />
          {(canSplit || deferred.length > 0) && !isBeforeTaxes && (
            <>
              <Divider variant="medium" />
              <HowToPaySection listingId={listingId} listing={listing} />
            </>
          )}
          {allowShowCredits(listing.country, credits.cvCredits) && (
            <>
              <Divider variant="medium" />
              <CreditsSection listingId={listingId} />
            </>
          )}
          {master && (
            <>
              <Divider variant="medium" />
              <PriceDetails listingId={listingId} />
            </>
          )}
          {!credits.isProcessedWithFullCreditAmount && (
            <>
              <Divider variant="medium" />
              <Payment listingId={listingId} />
            </>
          )}
          {isAddressShown && (
            <>
              <Divider variant="medium" />
              <BillingAddress />
            </>
          )}
          <PolicySection listingId={listingId} />
        </View>
      </KeyboardAvoidingScrollView>
      {isProcessing && <ProcessBookingModal />}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  message: { marginVertical: 24 },
})
