/*
 * Shows the pay button at the bottom of the checkout and decides what a press leads to: the card
 * picker, a notice about a problem, a dialog about the address, or the booking itself. What it
 * needs comes from the store, except for the agreement to the terms, which lives in local state
 * and counts only while the terms experiment is on. The booking is handed over as one
 * `createBooking` action, and its progress comes back through the loading flag that disables the
 * button.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTermsExperiment } from 'app/analytics/useExperimentValues'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { Checkbox } from 'app/components/selection/Checkbox'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import { showDialog } from 'app/platform/views/dialog'
import { selectHasFullBillingAddressFlag } from 'app/screens/Checkout/feesSelectors'
import { createBooking } from 'app/screens/NewBooking/checkoutSlice'
import {
  selectBookingUseMessage,
  selectIsLoading,
} from 'app/screens/NewBooking/newBookingSelectors'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
} from 'app/screens/NewBooking/quoteSelectors'
import { useLinking } from 'app/services/links/useLinking'
import {
  selectLastSelectedCard,
  selectProfileCreditCards,
  selectTransactProblem,
} from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useShowTransactabilityProblem } from './useShowTransactabilityProblem'

const ids = testIDs.screens.checkout

/** The button that pays, or leads to what is still missing. */
export function CheckoutFooter() {
  const dispatch = useDispatch()
  // Starts as agreed, so the checkbox holds nothing back when it first appears. The value is local
  // and is lost when the footer unmounts.
  const [hasAgreed, setHasAgreed] = useState(true)
  // The same experiment makes `PolicySection` leave out its own terms, so the guest is shown them
  // in one of the two places, never in both.
  const isAgreementAsked = useTermsExperiment()
  const message = useAppSelector(selectBookingUseMessage)
  const isBookingProcessing = useAppSelector(selectIsLoading)
  const { cvCreditsLoading } = useAppSelector(selectCheckoutCreditsState)
  const card = useAppSelector(selectLastSelectedCard)
  const problem = useAppSelector(selectTransactProblem)
  const hasAddress = useAppSelector(selectHasFullBillingAddressFlag)
  const showTransactProblem = useShowTransactabilityProblem()
  const title = useButtonTitle()

  // The checks run from the first thing a guest must supply to the last, and the first that fails
  // ends the press. A guest with neither card nor address is therefore sent to pick a card, and
  // hears about the address only on a later press.
  async function pay() {
    if (!card?.id) return Navigate('PaymentMethodSelectionScreen')
    // A missing problem and an empty one both let the payment go on.
    if (problem?.length) return showTransactProblem()
    if (!hasAddress)
      return showDialog('', localized('screens.checkout.errors.full_billing_address'))
    // Awaited before the dispatch because the token travels in the same action as the card. If
    // this call rejects, no booking is created.
    const fc_token = await getFraudDeviceId()
    dispatch(createBooking({ fc_token, paymentMethodId: card.id }))
  }

  // A missing card or address doesn't disable the button, since pressing it is how the guest gets
  // to what is missing. An empty message does, as do a booking in progress and credits still
  // loading. With the experiment off, `hasAgreed` plays no part.
  const isDisabled =
    !message.length || isBookingProcessing || cvCreditsLoading || (isAgreementAsked && !hasAgreed)
  return (
    <ScreenFooter>
      {isAgreementAsked && (
        <TermsExperiment
          isCheckboxSelected={hasAgreed}
          onToggle={(isSelected) => setHasAgreed(!isSelected)}
        />
      )}
      <PrimaryButton
        disabled={isDisabled}
        onPress={pay}
        containerStyle={styles.button}
        containerDisabledStyle={styles.disabled}
        titleDisabledStyle={styles.disabledTitle}
        testID={resolveTestID(ids.checkoutButton)}
      >
        {title}
      </PrimaryButton>
    </ScreenFooter>
  )
}

/**
 * Without a saved card the label is the general checkout one, whatever the quote says, and the
 * quote matters only once there is a card.
 */
function useButtonTitle() {
  const hasCards = useAppSelector(selectProfileCreditCards).length > 0
  const quote = useAppSelector(selectBookingInformation)
  if (!hasCards) return localized('checkout_screen.billing.checkout')
  // Only the first child of the quote is looked at. While there is no quote content yet, the chain
  // gives undefined and the label falls back to requesting, so an instant booking may change its
  // label once the quote arrives.
  const isInstant = quote.children?.[0]?.meta?.is_instant_booking
  return localized(`screens.checkout.button.${isInstant ? 'confirm_and_pay' : 'request_to_book'}`)
}

type TermsProps = { isCheckboxSelected: boolean; onToggle: (isSelected: boolean) => void }

function TermsExperiment({ isCheckboxSelected, onToggle }: TermsProps) {
  const { openTermsURL, openCancellationPolicy } = useLinking()
  // The sentence is cut into four parts, of which the second and fourth are links. Each
  // translation has to keep that order, because the parts are joined as they stand with no spaces
  // added.
  const text = (part: string) => localized(`screens.checkout.t&c.text_${part}`)
  return (
    <View style={styles.terms} testID={resolveTestID(ids.termsCheckbox)}>
      <Checkbox name="terms-checkbox" size={16} value={isCheckboxSelected} onToggle={onToggle} />
      <Text style={styles.termsText}>
        {text('one')}
        <Text role="link" style={styles.link} onPress={() => void openTermsURL()}>
          {text('two')}
        </Text>
        {text('three')}
        <Text role="link" style={styles.link} onPress={() => void openCancellationPolicy()}>
          {text('four')}
        </Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  button: { backgroundColor: colorTokens.purple600 },
  disabled: { backgroundColor: colorTokens.gray200 },
  disabledTitle: { color: colorTokens.gray600 },
  terms: { flexDirection: 'row', gap: 8, paddingVertical: 16 },
  termsText: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600, flex: 1 },
  link: { textDecorationLine: 'underline' },
})
