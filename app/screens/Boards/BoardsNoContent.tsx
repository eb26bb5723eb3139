import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { NotFavoriteIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/** The lower rows fade out. */
const fade = [
  `${colorTokens.baseWhite}80`,
  `${colorTokens.baseWhite}80`,
  `${colorTokens.baseWhite}BF`,
  `${colorTokens.baseWhite}E6`,
] as const

/** Empty state: placeholder rows, and how to save listings. */
export function BoardsNoContent({ title }: { title: string }) {
  const { changeReferrerSource } = useScreenTracking()
  const explore = () => {
    changeReferrerSource(referrerSources.ExploreButton, true)
    Navigate('LandingScreen')
  }
  return (
    <View style={styles.content}>
      <View style={styles.outline}>
        {[0, 1, 2, 3, 4].map((row) => (
          <BoardPlaceholder key={row} />
        ))}
        <LinearGradient colors={fade} style={styles.fade} />
      </View>
      <Text
        role="heading"
        aria-level={2}
        style={styles.title}
        testID={resolveTestID(testIDs.components.noContent.noContentLabel)}
      >
        {title}
      </Text>
      <Text style={styles.subtitle}>{localized('screens.boards.no_content.subtitle')}</Text>
      <PrimaryButton
        onPress={explore}
        testID={resolveTestID(testIDs.screens.boards.exploringButton)}
        containerStyle={styles.button}
      >
        {localized('screens.boards.no_content.button')}
      </PrimaryButton>
    </View>
  )
}

const BoardPlaceholder = () => (
  <View style={styles.row} aria-hidden>
    <View style={styles.cover}>
      <NotFavoriteIcon color={colorTokens.gray500} />
    </View>
    <View style={styles.lines}>
      <View style={styles.name} />
      <View style={styles.details} />
    </View>
  </View>
)

const bar = { backgroundColor: colorTokens.gray150, borderRadius: radiusTokens.rounded4 }

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center' },
  outline: { alignSelf: 'stretch', gap: 24 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 135 },
  title: { ...corvantiaHeadlines.H5, marginTop: 32, textAlign: 'center' },
  subtitle: { ...corvantiaTypography.Regular, marginTop: 8, textAlign: 'center' },
  button: { marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  cover: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray150,
  },
  lines: { gap: 6 },
  name: { ...bar, width: 144, height: 24 },
  details: { ...bar, width: 192, height: 12 },
})
