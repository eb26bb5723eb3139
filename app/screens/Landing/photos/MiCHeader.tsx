/*
 * Shows the section's small caption, its large heading and a button that leads to the ideas for
 * the current activity. The activity id comes from the same selector that the carousel uses, so
 * the button and the cards refer to the same activity. A press first records the referrer and the
 * user type, and then navigates.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { selectMiCActivityId } from 'app/screens/Landing/landingSelectors'
import { useUserType } from 'app/screens/Landing/useUserType'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * Used for both the caption and the heading, so a lookup by this id matches two elements.
 */
const textID = resolveTestID(testIDs.screens.ugc.homeBanner.ugcBannerText)

export function MiCHeader() {
  const { changeReferrerSource, setScreenProps } = useScreenTracking()
  const activityId = useAppSelector(selectMiCActivityId)
  const userType = useUserType()

  // The tracking values are set before the first navigation, so that they are in place when the
  // screens change. Unlike a card's handler, this one stops at the activity's screen and opens no
  // single photo.
  const openActivity = () => {
    changeReferrerSource('get inspired button', true)
    setScreenProps({ user_type: userType })
    Navigate('IdeasScreen', { defaultToActivityTab: true })
    Navigate('IdeasActivityScreen', { activityId })
  }

  return (
    <View style={styles.header}>
      <Text numberOfLines={2} style={typography.body2M} testID={textID}>
        {localized('ideas_pages.ideas_screen.screen_title')}
      </Text>
      <FittedText
        role="heading"
        aria-level={2}
        numberOfLines={2}
        style={styles.title}
        testID={textID}
      >
        {localized('landing.section.made_in_corvantia.title')}
      </FittedText>
      <PrimaryButton onPress={openActivity} containerStyle={styles.button}>
        {localized('landing.section.made_in_corvantia.button')}
      </PrimaryButton>
    </View>
  )
}

/**
 * Capitals come from the style alone, so the translated title keeps its own case in the text.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: LANDING_HORIZONTAL_PADDING },
  title: {
    fontFamily: 'Druk-Bold',
    fontSize: 54,
    lineHeight: 64,
    textTransform: 'uppercase',
    color: colorTokens.gray900,
  },
  button: { alignSelf: 'flex-start', marginTop: 4 },
})
