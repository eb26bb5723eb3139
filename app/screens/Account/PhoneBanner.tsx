/*
 * Draws a tappable warning about the user's phone number, with a text that depends on whether
 * there is a number at all. It neither navigates nor reads the store: the parent decides when to
 * show it and where a tap leads.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { AlertIcon, ArrowRightIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = { phoneNumber?: string; isPhoneVerified: boolean; onBannerPress: () => void }

/** Asks the user to add a phone number, or to verify the current one. */
export function PhoneBanner({ phoneNumber = '', isPhoneVerified, onBannerPress }: Props) {
  // No number: false, and the text asks to add one. A number not verified yet: true, and the text
  // asks to verify it, with an arrow. A verified number: false too, and neither text applies,
  // which would leave the icon alone in the banner. The parent therefore must not render it in
  // that case.
  const needsCheck = !!phoneNumber && !isPhoneVerified
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={onBannerPress}
      style={styles.banner}
      testID={resolveTestID(testIDs.screens.accountEdit.phoneNumberBanner)}
    >
      <AlertIcon color={colorTokens.feedbackGold} />
      {!phoneNumber && (
        <Text style={styles.text}>
          {localized('account_edit_screen.account_detail.phone_banner.add')}
        </Text>
      )}
      {needsCheck && (
        <>
          <Text style={styles.text}>
            {localized('account_edit_screen.account_detail.phone_banner.verify')}
          </Text>
          <ArrowRightIcon color={colorTokens.feedbackGold} />
        </>
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginBottom: 8,
    padding: 12,
    backgroundColor: colorTokens.feedbackCream,
    borderRadius: radiusTokens.rounded6,
  },
  text: {
    ...legacyTheme.corvantiaTypography.Small,
    flex: 1,
    color: colorTokens.feedbackGold,
  },
})
