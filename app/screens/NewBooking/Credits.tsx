/*
 * Shows the amount of credits in the listing's currency, with one button that either applies or
 * removes them. It keeps no state: a press only reports the wanted value, and the texts change
 * once the parent passes a new applyCredits. A spinner replaces the button during loading, and
 * payment in two parts greys the text, disables the button and adds a note.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.credits

type Props = {
  /** The prices of the listing, which have its currency. */
  prices?: Partial<ListingDetails['prices'][number]>[]
  /**
   * Whether the credits are applied now. A press reports the opposite, so true here leads to
   * onPressApplyCredits(false).
   */
  applyCredits: boolean
  /** Called with true to apply the credits, and with false to remove them. */
  onPressApplyCredits: (apply: boolean) => void
  /**
   * Shown as given. Zero gets no special treatment, so a caller that wants no section for it must
   * not render the component.
   */
  cvCredits: number
  /**
   * While this is true there is no button, so the choice can't be changed.
   */
  loadingCVCredits?: boolean
  /** The guest pays in two parts, which excludes credits. */
  isPaidInParts?: boolean
  containerStyles?: StyleProp<ViewStyle>
}

/** Applies the guest's credits to a payment, or removes them. */
export function Credits({
  prices,
  applyCredits,
  onPressApplyCredits,
  cvCredits,
  loadingCVCredits = false,
  isPaidInParts = false,
  containerStyles,
}: Props) {
  const money = useMoney(getCurrencyFromListing({ prices }))

  // Completes the key of the text before the amount, which names the present state. The button has
  // keys of its own, because it names the action: with credits applied, the text uses `applied`
  // and the button `remove`.
  const state = applyCredits ? 'applied' : 'apply'
  // False if the guest pays at once, and React Native skips false in a list of styles. The gray
  // comes last in the lists, so it wins over a color set before it.
  const gray = isPaidInParts && styles.disabled
  return (
    <View style={containerStyles}>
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
          <Text>{`${localized(`checkout_screen.corvantia_credits.${state}`)} `}</Text>
          <Text style={[typography.body2M, gray]}>{money(cvCredits)}</Text>
          {` ${localized('checkout_screen.corvantia_credits.to_booking')}`}
        </Text>
        {loadingCVCredits ? (
          <Spinner color={colorTokens.gray900} />
        ) : (
          <LinkButton
            disabled={isPaidInParts}
            onPress={() => onPressApplyCredits(!applyCredits)}
            textStyle={gray}
            containerStyle={styles.button}
            testID={resolveTestID(ids.applyCreditsButton)}
          >
            {localized(`checkout_screen.cv_credits.${applyCredits ? 'remove' : 'apply_credits'}`)}
          </LinkButton>
        )}
      </View>
      {isPaidInParts && (
        <Text style={styles.note}>{localized('checkout_screen.corvantia_credits.disabled')}</Text>
      )}
    </View>
  )
}

/**
 * The text asks for 150 points and grows into the rest. In a row of 300 with a gap of 16, a button
 * of 120 fits, as 286 points are needed, and the text grows to 164. A button of 140 would need
 * 306, so it wraps.
 */
const styles = StyleSheet.create({
  title: { ...typography.body2M, marginBottom: 4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  // On narrow screens the button wraps to the next line.
  text: { ...typography.body2, flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  disabled: { color: colorTokens.gray600 },
  button: { minHeight: 44, justifyContent: 'center' },
  note: { ...typography.body1, color: colorTokens.gray600, maxWidth: '80%', marginTop: 8 },
})
