/*
 * Shows a static page with a picture, the texts about the reward and a button that goes back. It
 * takes no props and reads nothing from the store; its only effect besides the button is the
 * analytics call on mount.
 */
import { useEffect } from 'react'
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { appImages } from 'app/components/images/appImages'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { windowWidth } from 'app/theme/window'

/**
 * These IDs go to the views directly, without resolveTestID, unlike those in the sign-up steps.
 */
const ids = testIDs.screens.referralComplete

/** Shows the reward to a new user who has followed a referral. */
export function ReferralCompleteScreen() {
  // The empty list limits the report to once per mount. The void drops the call's result, which
  // React would otherwise take for a cleanup function.
  useEffect(() => void ScreenAnalytics('Referral Complete'), [])
  return (
    <ScreenContainer>
      <ScrollView bounces={false}>
        <Image source={appImages.referralComplete} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <Text role="heading" aria-level={1} style={styles.title} testID={ids.titleLabel}>
            {localized('referrals_confirm.title.text')}
          </Text>
          <Text style={styles.body} testID={ids.descriptionLabel}>
            {localized('referrals_confirm.body.text')}
          </Text>
          <PrimaryButton onPress={GoBack} containerStyle={styles.button} testID={ids.confirmButton}>
            {localized('referrals_confirm.button.text')}
          </PrimaryButton>
          <Text style={styles.footer} testID={ids.footerLabel}>
            {localized('referrals_confirm.footer.text')}
          </Text>
        </View>
      </ScrollView>
    </ScreenContainer>
  )
}

/**
 * Must stay above the styles, which spread these objects as soon as the module loads.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The picture's box has a ratio of 3 to 2: a window 360 wide gives a height of 240. The value is
 * worked out once, at load, and "contain" fits the picture into it without cropping.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: windowWidth / 1.5 },
  texts: { gap: 12, padding: 24 },
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  body: { ...corvantiaTypography.Regular, textAlign: 'center' },
  button: { marginTop: 12, backgroundColor: colorTokens.purple600 },
  footer: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'center' },
})
