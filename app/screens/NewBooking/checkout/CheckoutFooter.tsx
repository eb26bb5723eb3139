/*
 * Shows the pay button of the checkout and decides what a press leads to. The store supplies the
 * price, credits, cards, address and payment method, and together they determine the look of the
 * button and whether it is enabled. A press goes through the possible gaps in a fixed order and
 * stops at the first one, opening the place where it can be filled. Only when nothing is missing
 * does it pay, either by a direct booking request or through the Stripe checkout. An experiment
 * can add a checkbox for the terms.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTermsExperiment } from 'app/analytics/useExperimentValues'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { WalletButton } from 'app/platform/payments/WalletButton'
import {
  selectBookingUseMessage,
  selectChosenPaymentMethod,
  selectIsLoading,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { NEW_CARD_ID } from 'app/records/bookingInProgress/payment/paymentConstants'
import { paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectHasCurrentPrice,
} from 'app/records/bookingInProgress/quoteSelectors'
import { useHasStartPassed } from 'app/records/bookingInProgress/useHasStartPassed'
import { selectProfileCreditCards } from 'app/records/cards/cardsSlice'
import { selectAddressProblem, selectIsFetching } from 'app/records/fees/feesSelectors'
import { showAddressProblem } from 'app/records/fees/showAddressProblem'
import {
  selectPaymentCard,
  selectPaymentMethod,
} from 'app/screens/NewBooking/payment/paymentSelectors'
import { useStripeProvider } from 'app/screens/NewBooking/payment/useStripeProvider'
import { PaymentShield } from 'app/screens/NewBooking/PaymentShield'
import { StartPassed } from 'app/screens/NewBooking/StepButton'
import { useLinking } from 'app/services/links/useLinking'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useShowTransactabilityProblem } from './useShowTransactabilityProblem'

const ids = testIDs.screens.checkout

/** The pay button. If something is missing, it opens the screen or the dialog for that instead. */
export function CheckoutFooter({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const { requestToBook, initiateStripeCheckout } = useStripeProvider(listingId)
  // Starts out agreed, and counts only while the experiment shows the checkbox. Without the
  // experiment it never blocks the button.
  const [hasAgreed, setHasAgreed] = useState(true)
  const hasTermsCheckbox = useTermsExperiment()
  const message = useAppSelector((state) => selectBookingUseMessage(state, listingId))
  const isBookingProcessing = useAppSelector((state) => selectIsLoading(state, listingId))
  const credits = useAppSelector((state) => selectCheckoutCreditsState(state, listingId))
  const cards = useAppSelector(selectProfileCreditCards)
  const card = useAppSelector((state) => selectPaymentCard(state, listingId))
  const isPriceCurrent = useAppSelector((state) => selectHasCurrentPrice(state, listingId))
  // The price counts as known only when the quote is current and the credits have finished
  // loading, since credits change what remains to be paid.
  const hasPrice = isPriceCurrent && !credits.cvCreditsLoading
  const paymentMethod = useAppSelector((state) => selectPaymentMethod(state, listingId))
  const chosen = useAppSelector((state) => selectChosenPaymentMethod(state, listingId))
  const problem = useAppSelector(selectTransactProblem)
  const addressProblem = useAppSelector(selectAddressProblem)
  // Fetching blocks the button only while an address problem is known, because the answer may
  // remove that problem. Without one, a fetch in the background doesn't keep the guest from
  // paying.
  const isAddressLoading = useAppSelector(selectIsFetching) && !!addressProblem
  const hasStartPassed = useHasStartPassed(listingId)
  const showTransactProblem = useShowTransactabilityProblem()
  const title = useButtonTitle(listingId)

  const isPaidWithCredits = credits.isProcessedWithFullCreditAmount
  // When credits cover the whole amount, the entry for 'card' determines the button, whichever
  // method was chosen. A guest who had picked a wallet before doesn't get the wallet's button for
  // an amount of 0.
  const { brand, isWallet } = paymentMethods[isPaidWithCredits ? 'card' : chosen]
  const payWith = localized('screens.checkout.button.pay_with')
  // NEW_CARD_ID only marks a card that isn't saved yet, so it must not go out as the id of a saved
  // one. Without any card the value is undefined.
  const savedCardId = card?.id === NEW_CARD_ID ? '' : card?.id

  // The order of the checks matters, because each one returns and the guest sees one obstacle at a
  // time. The payment method comes first, then problems of the profile, then the address. After
  // filling a gap the guest presses again, and the checks start from the top.
  async function pay() {
    // Comes before the check for 'none', so that a guest whose chosen method relies on a saved
    // card, but who has none, lands directly on the form for a new card and not on the list of
    // methods.
    if (paymentMethods[chosen].savedCardHint && !cards.length) {
      return Navigate('AddNewCreditCardScreen', { listingId })
    }
    if (paymentMethod === 'none') return Navigate('PaymentMethodSelectionScreen', { listingId })
    if (problem?.length) return showTransactProblem()
    if (addressProblem) return showAddressProblem(addressProblem, dispatch)
    // Neither wallets nor instalments accept an amount of 0.
    const skipsSheet =
      paymentMethod === 'savedCard' || (isPaidWithCredits && paymentMethod !== 'sheet')
    // A saved card is requested directly, with or without credits. Full credits also lead to the
    // direct request, except when the method is 'sheet', which still goes through the Stripe
    // checkout. Any other method without full credits goes there as well.
    return skipsSheet ? requestToBook(savedCardId) : initiateStripeCheckout()
  }

  const payWithWallet = usePressLock(pay)
  // Something missing that the guest can supply, such as a payment method, doesn't disable the
  // button, because pressing it leads there. Only conditions that pay can't resolve are listed
  // here, such as an empty message or a start that has passed.
  const isDisabled =
    !message.length ||
    isBookingProcessing ||
    // The guest pays the price on the screen, so it has to be up to date.
    !hasPrice ||
    hasStartPassed ||
    isAddressLoading ||
    (hasTermsCheckbox && !hasAgreed)
  // A wallet brings its own button. Otherwise the label is the brand's mark after the words for
  // paying, or the plain title in purple if the method has no brand. StartPassed explains to the
  // guest why the button is disabled.
  return (
    <ScreenFooter>
      {hasTermsCheckbox && (
        <TermsExperiment
          isCheckboxSelected={hasAgreed}
          onToggle={(isSelected) => setHasAgreed(!isSelected)}
        />
      )}
      {hasStartPassed && <StartPassed />}
      <PaymentShield hasPrice={hasPrice}>
        {isWallet ? (
          <WalletButton
            label={`${payWith} ${brand?.name}`}
            disabled={isDisabled}
            onPress={payWithWallet}
          />
        ) : (
          <PrimaryButton
            disabled={isDisabled}
            onPress={pay}
            containerStyle={!brand && styles.button}
            testID={resolveTestID(ids.checkoutButton)}
          >
            {brand ? (
              <>
                <Text>{`${payWith} `}</Text>
                <brand.Mark />
              </>
            ) : (
              title
            )}
          </PrimaryButton>
        )}
      </PaymentShield>
    </ScreenFooter>
  )
}

/**
 * A missing payment method takes precedence over the kind of booking. The first child of the quote
 * is the space rental, and its flag picks the wording. Before a quote has arrived there are no
 * children, so the title falls back to 'request_to_book'.
 */
function useButtonTitle(listingId: string) {
  const paymentMethod = useAppSelector((state) => selectPaymentMethod(state, listingId))
  const quote = useAppSelector((state) => selectBookingInformation(state, listingId))
  if (paymentMethod === 'none') return localized('checkout_screen.billing.checkout')
  const isInstant = quote.children?.[0]?.meta?.is_instant_booking
  return localized(`screens.checkout.button.${isInstant ? 'confirm_and_pay' : 'request_to_book'}`)
}

type TermsProps = { isCheckboxSelected: boolean; onToggle: (isSelected: boolean) => void }

/**
 * The sentence is translated in four pieces, because the second and the fourth are links. The
 * order here is the reading order.
 */
const termsParts = ['one', 'two', 'three', 'four'] as const

/**
 * The label for screen readers joins the pieces without a separator, so any spaces between them
 * have to be part of the translations. The visible text uses the same pieces, with the terms and
 * the cancellation policy opening on a press.
 */
function TermsExperiment({ isCheckboxSelected, onToggle }: TermsProps) {
  const { openTermsURL, openCancellationPolicy } = useLinking()
  const text = (part: (typeof termsParts)[number]) => localized(`screens.checkout.t&c.text_${part}`)
  return (
    <CheckboxRow
      name="terms-checkbox"
      aria-label={termsParts.map(text).join('')}
      size={16}
      value={isCheckboxSelected}
      onToggle={onToggle}
      style={styles.terms}
      testID={resolveTestID(ids.termsCheckbox)}
    >
      <LinkedText
        style={styles.termsText}
        parts={[
          text('one'),
          { text: text('two'), open: openTermsURL },
          text('three'),
          { text: text('four'), open: openCancellationPolicy },
        ]}
      />
    </CheckboxRow>
  )
}

/**
 * The flex on termsText limits the text to the width that is left beside the checkbox, so that
 * long translations wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  button: { backgroundColor: colorTokens.purple600 },
  terms: { gap: 8, paddingVertical: 16 },
  termsText: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600, flex: 1 },
})
