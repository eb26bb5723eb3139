import { Pressable, StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon, GiftIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Offers the reward for bringing a friend. */
export function ReferralSection() {
  const setTapSource = useTapSource()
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
        <GiftIcon color={legacyTheme.colors.gray900} />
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
    borderRadius: legacyTheme.borderRadius.regular,
    backgroundColor: legacyTheme.colors.purple100,
  },
  pressed: { opacity: legacyTheme.opacity.active },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 10 },
})
