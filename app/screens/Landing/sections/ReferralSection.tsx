/*
 * Renders one tappable banner that leads to the referrals screen. A press runs a single handler,
 * which records the source of the tap and then navigates. The whole row is the touch target and
 * has the role of a link, so the icons and the text need no handlers of their own. While it is
 * held down, a lower opacity is laid over the banner's base style.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon, GiftIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** Offers the reward for referring a friend. */
export function ReferralSection() {
  const setTapSource = useTapSource()
  // The source is set before navigating, so that it is already in place when the next screen
  // opens. `comesFromBooking: false` tells that screen it wasn't reached from a booking.
  const getReferralScreen = () => {
    setTapSource(referrerSources.ExploreReferAFriend)
    Navigate('ReferralsScreen', { comesFromBooking: false })
  }
  return (
    <Pressable
      role="link"
      onPress={getReferralScreen}
      testID={resolveTestID(testIDs.screens.landing.earnButton)}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <View style={styles.offer}>
        <GiftIcon color={colorTokens.gray900} />
        <Text style={legacyTheme.corvantiaTypography.Medium}>
          {localized('landing.list_item.earn_fifty')}
        </Text>
      </View>
      <ChevronRightIcon />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 24,
    padding: 16,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.purple200,
  },
  pressed: { opacity: opacityTokens.active },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 10 },
})
