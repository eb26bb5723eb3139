/*
 * Shows how much credit the guest has, or how much of it the booking uses, with a link that
 * applies or removes it. The component keeps no state of its own: a press dispatches
 * `applyCorvantiaCredits`, and the new amounts arrive through the store once the booking is priced
 * again. Paying in part rules credits out, so choosing that while credits are applied takes them
 * off without a press.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { applyCorvantiaCredits } from 'app/screens/NewBooking/checkoutSlice'
import { selectSplitPaymentVariant } from 'app/screens/NewBooking/newBookingSelectors'
import {
  selectCheckoutCreditsState,
  selectReviewPricingLoading,
} from 'app/screens/NewBooking/quoteSelectors'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.credits

/** Puts the guest's credits toward the booking. Whoever pays a part now can't use them. */
export function CreditsSection() {
  const dispatch = useDispatch()
  const { applyCredits, cvCredits, processedCredits } = useAppSelector(selectCheckoutCreditsState)
  const { prices } = useAppSelector(selectActiveListing)
  const locale = useAppSelector(preferredLangSelector)
  const isLoading = useAppSelector(selectReviewPricingLoading)
  const isDisabled = useAppSelector(selectSplitPaymentVariant) === SplitPaymentVariant.PayPart

  // An effect event sees the `applyCredits` of the latest render without making the effect depend
  // on it. As a dependency it would run the effect after each toggle too, not just when the way of
  // paying changes.
  const remove = useEffectEvent(() => {
    if (applyCredits) dispatch(applyCorvantiaCredits(false))
  })
  // Also runs on mount, which covers a guest who arrives with credits applied and part payment
  // already chosen. If nothing is applied, nothing is dispatched, which spares a needless new
  // price.
  useEffect(() => {
    if (isDisabled) remove()
  }, [isDisabled])

  // Applied credits show what the booking really takes, the others what the guest owns. With 50 in
  // credits of which 30 are processed, the row says 50 before applying and 30 after. A missing
  // amount counts as 0.
  const amount = (applyCredits ? processedCredits : cvCredits) ?? 0
  // Part of a translation key, so both values need an entry in the texts.
  const state = applyCredits ? 'applied' : 'apply'
  // False when credits are allowed, which React Native skips in a list of styles.
  const gray = isDisabled && styles.disabled
  // The spinner takes the link's place while a price is loading, so the guest can't toggle again
  // before the last choice is priced. With part payment the link stays visible in gray but its
  // press does nothing, and the note below tells why. The currency is that of the listing's first
  // price, or USD where there is none.
  return (
    <View>
      <Text
        role="heading"
        aria-level={2}
        style={styles.title}
        testID={resolveTestID(ids.creditsTitle)}
      >
        {localized('screens.checkout.title.corvantia_credits')}
      </Text>
      <View style={styles.row}>
        <Text style={[styles.text, gray]} testID={resolveTestID(ids.creditsAmountLabel)}>
          {`${localized(`checkout_screen.corvantia_credits.${state}`)} `}
          <Text style={[typography.body2M, gray]}>
            {localizedCurrencyNative(amount, prices?.[0]?.currency ?? 'USD', locale)}
          </Text>
          {` ${localized('checkout_screen.corvantia_credits.to_booking')}`}
        </Text>
        {isLoading ? (
          <Spinner color={colorTokens.gray900} />
        ) : (
          <LinkButton
            onPress={
              isDisabled ? () => {} : () => void dispatch(applyCorvantiaCredits(!applyCredits))
            }
            textStyle={gray}
            containerStyle={styles.button}
            testID={resolveTestID(ids.applyCreditsButton)}
          >
            {localized(`checkout_screen.cv_credits.${applyCredits ? 'remove' : 'apply_credits'}`)}
          </LinkButton>
        )}
      </View>
      {isDisabled && (
        <Text style={styles.note}>{localized('checkout_screen.corvantia_credits.disabled')}</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  title: { ...typography.body2M, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  text: { ...typography.body2, flex: 1 },
  disabled: { color: colorTokens.gray600 },
  button: { minHeight: 44, justifyContent: 'center' },
  note: { ...typography.body1, color: colorTokens.gray600, maxWidth: '80%', marginTop: 8 },
})
