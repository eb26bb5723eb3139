/*
 * Shows the guest's side of a custom offer: the required alcohol question and, if the total isn't
 * negative, the payment part below it. The answer is held by the parent and goes back through a
 * callback, while the payment part works through the store. That part refreshes the guest's
 * credits, caps them at the total and requests payment options for the capped amount. The results
 * come back through selectors and feed the credits row, the payment method row and, if the store
 * asks for it, the billing address.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { selectActiveBookingListing } from 'app/records/bookings/bookingsSelectors'
import { BillingAddress } from 'app/screens/NewBooking/BillingAddress'
import { Credits } from 'app/screens/NewBooking/Credits'
import { selectShowBillingAddressForm } from 'app/screens/NewBooking/feesSelectors'
import { PaymentMethodRow } from 'app/screens/NewBooking/PaymentMethodRow'
import { selectOfferCreditsState } from 'app/screens/CustomOffer/customOfferSelectors'
import { getPaymentOptions, toggleOfferCredits } from 'app/screens/CustomOffer/customOfferSlice'
import { selectTotalCredits } from 'app/session/profileSelectors'
import { getProfileCredits } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /**
   * The controlled value of the yes/no control. This component keeps no copy, so the parent must
   * update it in `onAlcoholPress` for the answer to change on screen.
   */
  offerAlcoholConsumed: boolean
  onAlcoholPress: (answer: boolean) => void
  bookingId: string
  /** What the offer asks of the guest; with less than nothing there is nothing to pay. */
  total: number
}

/** With what a guest answers an offer of the host, and pays for it. */
export function CustomOfferControls(props: Props) {
  const { offerAlcoholConsumed, onAlcoholPress, total } = props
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
 * Mounted only for a total of 0 or more, so mounting it starts the requests below and an offer
 * with nothing to pay sends none of them.
 */
function OfferPayment({ bookingId, total }: Props) {
  const dispatch = useDispatch()
  // A balance that isn't known yet counts as 0, which keeps `Math.min` below from giving NaN.
  const balance = useAppSelector(selectTotalCredits) ?? 0
  const { suggestedCredits, creditsLoading, applyCredits } = useAppSelector(selectOfferCreditsState)
  const listing = useAppSelector(selectActiveBookingListing)
  const isAddressAsked = useAppSelector(selectShowBillingAddressForm)

  // Another booking may have used them since the start, or given some back.
  useEffect(() => void dispatch(getProfileCredits()), [dispatch])

  // Credits never cover more than the offer costs. With a balance of 50 and a total of 30 this is
  // 30; with a balance of 20 it is 20.
  const credits = Math.min(balance, total)
  // This object is new on each render. The effect below therefore lists the plain values as its
  // dependencies; with `options` among them it would send a request after every render.
  const options = { control_id: bookingId, guest_payment_cv_credit_amount: credits, total }
  // Runs on mount and again when the capped amount changes, not on every change of the balance.
  // With a total of 30, a refresh from 50 to 40 leaves `credits` at 30 and sends nothing, while a
  // refresh from 50 to 20 asks again with 20.
  useEffect(() => {
    dispatch(
      getPaymentOptions({ control_id: bookingId, guest_payment_cv_credit_amount: credits, total }),
    )
  }, [dispatch, bookingId, credits, total])

  function onPressApplyCredits(apply: boolean) {
    dispatch(getPaymentOptions(options))
    dispatch(toggleOfferCredits(apply))
  }

  return (
    <View style={styles.payment}>
      <PaymentMethodRow
        navigateToPaymentScreen={() =>
          Navigate('AccountPaymentsCreditsScreen', { fromBooking: false })
        }
      />
      <Credits
        prices={listing?.prices}
        applyCredits={applyCredits}
        onPressApplyCredits={onPressApplyCredits}
        cvCredits={applyCredits ? suggestedCredits : balance}
        loadingCVCredits={creditsLoading}
      />
      {isAddressAsked && (
        <ReplayMask>
          <BillingAddress offeredBookingId={bookingId} />
        </ReplayMask>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  band: { height: 10, marginVertical: 24, backgroundColor: legacyTheme.colors.gray100 },
  section: { paddingHorizontal: 16 },
  payment: { gap: 24, paddingHorizontal: 16 },
})
