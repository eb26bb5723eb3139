/*
 * Draws a square promotional card whose picture depends on the guest's recent use type and whose
 * press starts a search for outdoor spaces. Two selectors supply the use type, which picks the
 * picture, and the activity, which becomes part of the search. The card and the button on it share
 * one handler, so both lead to the same results.
 */
import { LinearGradient } from 'expo-linear-gradient'
import {
  ImageBackground,
  Pressable,
  StyleSheet,
  Text,
  type ImageSourcePropType,
} from 'react-native'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { localized } from 'app/i18n/localized'
import { UseType } from 'app/records/listings/useTypes'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import {
  selectRecentUseTypeWithDefault,
  selectUseTypeDropDownWithDefault,
} from 'app/screens/Landing/landingSelectors'
import { useSpaceTypeSearch } from 'app/screens/Landing/useSpaceTypeSearch'
import { useAppSelector } from 'app/session/useAppSelector'
import { absoluteFillImage } from 'app/theme/absoluteFillImage'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'

/**
 * The `undefined` in the type makes callers handle a use type without a picture; the card then
 * falls back to the Production one. The paths are written out because the bundler resolves
 * `require` from literal strings and couldn't follow a path built from the use type.
 */
const pictures: Record<string, ImageSourcePropType | undefined> = {
  [UseType.Event]: require('app/assets/images/hero-1.jpg'),
  [UseType.Production]: require('app/assets/images/hero-2.jpg'),
  [UseType.Meeting]: require('app/assets/images/hero-3.jpg'),
}

/** A large picture that searches for outdoor spaces. */
export function FeaturedSpaceTypeSection() {
  const useType = useAppSelector(selectRecentUseTypeWithDefault)
  const activity = useAppSelector(selectUseTypeDropDownWithDefault)
  const search = useSpaceTypeSearch(HomePageSection.FEATURED_SPACE_TYPE)
  // The space type is fixed, while the activity follows the store, so the same card can search for
  // outdoor spaces for different activities.
  const explore = () => search(activity, 'outdoor_space')

  // The outer Pressable is left out of the accessibility tree and the tab order, so screen readers
  // and keyboards reach the heading and the button inside instead of one large element. The
  // gradient runs from transparent at the bottom right to darkest at the top left, behind the
  // start of the text.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={explore} style={styles.card}>
      <ImageBackground
        source={pictures[useType] ?? pictures[UseType.Production]}
        style={styles.picture}
        imageStyle={absoluteFillImage}
      >
        <LinearGradient
          colors={['transparent', `${colorTokens.baseBlack}4D`]}
          start={{ x: 1, y: 1 }}
          end={{ x: 0, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <Text style={styles.subtitle}>
          {localized('landing.section.featured_space_types.subtitle')}
        </Text>
        <Text
          role="heading"
          aria-level={2}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.title}
        >
          {localized('landing.section.featured_space_types.title')}
        </Text>
        <PillHeaderButton
          leftIconName="OutdoorArea20"
          title={localized('landing.section.featured_space_types.button')}
          onPress={explore}
          containerStyle={styles.button}
        />
      </ImageBackground>
    </Pressable>
  )
}

/**
 * The full width with an aspect ratio of 1 makes the card square: 335 wide means 335 high. The
 * `4D` appended to the black is an alpha of 77 / 255, about 30%, which works only while that token
 * is a six-digit hex color.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 40,
    // Without an explicit width, native layout subtracts the margin from it.
    width: '100%',
    aspectRatio: 1,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
    backgroundColor: colorTokens.gray200,
  },
  picture: { flex: 1, alignItems: 'flex-start', padding: 20, gap: 12 },
  subtitle: { ...typography.body2M, color: colorTokens.baseWhite },
  title: {
    fontFamily: 'Druk-Bold',
    fontSize: 54,
    lineHeight: 60,
    textTransform: 'uppercase',
    color: colorTokens.baseWhite,
    textShadowColor: `${colorTokens.baseBlack}4D`,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  button: { backgroundColor: colorTokens.baseWhite },
})
