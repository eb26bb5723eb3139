/*
 * Collects what a guest must enter for a host's offer. CustomOfferControls shows the alcohol
 * question, whose answer is owned by the parent, and adds OfferPayment unless the offer leads to a
 * refund. OfferPayment refreshes the credit balance, requests payment options for the amount that
 * credits can cover, and keeps the choice to use credits in the store under the booking's id.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectBookingCountry } from 'app/records/bookings/bookingsSelectors'
import { selectTotalCredits, getProfileCredits } from 'app/records/cards/cardsSlice'
import { selectShowBillingAddressForm } from 'app/records/fees/feesSelectors'
import { PriceBlock } from 'app/records/prices/receipt/PriceBlock'
import { getPaymentOptions, toggleOfferCredits } from 'app/screens/CustomOffer/customOfferSlice'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { BillingAddress } from 'app/screens/NewBooking/BillingAddress'
import { Credits } from 'app/screens/NewBooking/Credits'
import { PaymentMethodRow } from 'app/screens/NewBooking/PaymentMethodRow'
import { allowShowCredits } from 'app/services/places/countryRules'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  offerAlcoholConsumed: boolean
  onAlcoholPress: (answer: boolean) => void
  booking: BookingBundle
  /** What the guest pays; negative for a refund. */
  total: number
}

/** What a guest fills in to accept a host's offer: the question about alcohol, and the payment. */
export function CustomOfferControls(props: Props) {
  const { offerAlcoholConsumed, onAlcoholPress, total } = props
  // A total of 0 still shows the payment part, while -20 hides it and leaves just the question.
  // Since OfferPayment is then never mounted, its requests for credits and payment options aren't
  // made either.
  return (
    <>
      <View style={styles.band} />
      <YesNoControl
        label={getRequiredFieldLabel(
          localized('screens.booking_details.label.alcohol_consumption'),
        )}
        value={offerAlcoholConsumed}
        onChange={onAlcoholPress}
        containerStyle={styles.section}
        testID={resolveTestID(testIDs.components.yesNo.yesNoContainer)}
      />
      <View style={styles.band} />
      {total >= 0 && <OfferPayment {...props} />}
    </>
  )
}

/**
 * The default for details covers a booking without them; the id then falls back to an empty one
 * and listing stays undefined, hence the optional chaining below.
 */
function OfferPayment({ booking: { details = {} }, total }: Props) {
  const dispatch = useDispatch()
  // Until a balance is known it counts as 0, so the first request for payment options may go out
  // without credits.
  const balance = useAppSelector(selectTotalCredits) ?? 0
  const { booking_id: bookingId = '', listing } = details
  const { suggestedCredits, creditsLoading, applyCreditsToOffer } = useCustomOffer(bookingId)
  const country = useAppSelector((state) => selectBookingCountry(state, bookingId))
  const isAddressAsked = useAppSelector(selectShowBillingAddressForm)

  // The balance may be stale: another booking may have used credits since the app started, or refunded some.
  useEffect(() => void dispatch(getProfileCredits()), [dispatch])

  // Credits never exceed the price: with a balance of 50, a total of 30 gives 30 and a total of 80
  // gives 50.
  const credits = Math.min(balance, total)
  const options = { bookingId, guest_payment_cv_credit_amount: credits, total }
  // The dependencies are the single values because options is a new object on each render and
  // would restart the effect every time. If the refreshed balance goes from 0 to 50 with a total
  // of 80, credits change from 0 to 50 and the options are requested again.
  useEffect(() => {
    dispatch(getPaymentOptions({ bookingId, guest_payment_cv_credit_amount: credits, total }))
  }, [dispatch, bookingId, credits, total])

  // Requests the options with the same credit amount whether credits are switched on or off; only
  // the toggle records the choice.
  function onPressApplyCredits(isApplied: boolean) {
    dispatch(getPaymentOptions(options))
    dispatch(toggleOfferCredits({ bookingId, isApplied }))
  }

  // With credits applied, the row shows the suggested amount and the block below gives what is
  // left: a total of 80 with 50 suggested leaves 30 due now. Without them, the row shows the whole
  // balance, which may be more than the total.
  return (
    <View style={styles.payment}>
      <PaymentMethodRow
        bookingId={bookingId}
        navigateToPaymentScreen={() => Navigate('AccountPaymentsCreditsScreen', { bookingId })}
      />
      {allowShowCredits(country, credits) && (
        <View>
          <Credits
            prices={listing?.prices}
            applyCredits={applyCreditsToOffer}
            onPressApplyCredits={onPressApplyCredits}
            cvCredits={applyCreditsToOffer ? suggestedCredits : balance}
            loadingCVCredits={creditsLoading}
          />
          {applyCreditsToOffer && (
            <PriceBlock
              currency={getCurrencyFromListing(listing)}
              prices={[
                {
                  label: localized('list_item.price_details.credits'),
                  price: suggestedCredits,
                  minus: true,
                },
              ]}
              totalLabel={localized('manage_booking.host_status.update_booking_due_now')}
              totalPrice={total - suggestedCredits}
            />
          )}
        </View>
      )}
      {isAddressAsked && <BillingAddress offeredBookingId={bookingId} />}
    </View>
  )
}

const styles = StyleSheet.create({
  band: { height: 10, marginVertical: 24, backgroundColor: colorTokens.gray100 },
  section: { paddingHorizontal: 16 },
  payment: { gap: 24, paddingHorizontal: 16 },
})
