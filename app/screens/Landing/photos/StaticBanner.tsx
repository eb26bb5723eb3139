/*
 * Draws one banner picture with a headline, a link row and position dots over it. A gradient that
 * is dark on the left and transparent on the right sets the white text off from the picture. The
 * link row has no press handler of its own. The text column determines the banner's height, and
 * the picture fills whatever size results.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { ImageBackground, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native'
import { DotCarousel } from 'app/components/dots/DotCarousel'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { windowWidth } from 'app/theme/window'
import { StylizedRightArrow } from './StylizedRightArrow'

/**
 * The number of dots, so `index` runs from 0 to 3. It has to agree with the four entries in the
 * banner's fade timings.
 */
const BANNER_PICTURES = 4

type Props = {
  image: ImageSourcePropType
  /** The picture's place among the banner's pictures. */
  index: number
}

/** One picture of the banner, with the text that is the same on all of them. */
export const StaticBanner = ({ image, index }: Props) => (
  <ImageBackground source={image} style={styles.banner} imageStyle={styles.picture}>
    <LinearGradient
      colors={[`${colorTokens.baseBlack}99`, 'transparent']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.column}>
      <Text
        // In a larger font, words would break.
        maxFontSizeMultiplier={1}
        style={styles.header}
        testID={resolveTestID(testIDs.screens.ugc.homeBanner.ugcBannerText)}
      >
        {localized('ideas_pages.home_page_banner.header_aniamted')}
      </Text>
      <View style={styles.link}>
        <Text style={styles.linkText}>{localized('ideas_pages.home_page_banner.button')}</Text>
        <StylizedRightArrow />
      </View>
      <DotCarousel numItems={BANNER_PICTURES} activeIndex={index} style={styles.dots} />
    </View>
  </ImageBackground>
)

/**
 * Subtracts the padding once, not for both sides: a window of 375 with a padding of 16 gives 359.
 */
const WIDTH = windowWidth - LANDING_HORIZONTAL_PADDING
/** The width of the headline's longest word, "possibilities". */
const WORD_WIDTH = 192

/**
 * The column takes half the banner, but never less than the longest word: for a width of 359, half
 * is 179.5 and 192 wins, while for 414 it is 207. The minimum height makes the banner at least
 * half as high as wide, and the dots' automatic top margin pushes them to the bottom of that
 * space.
 */
const styles = StyleSheet.create({
  banner: { width: WIDTH },
  // Otherwise the picture has the size of its file.
  picture: { width: '100%', height: '100%' },
  column: {
    width: Math.max(WIDTH / 2, WORD_WIDTH),
    minHeight: WIDTH / 2,
    gap: 4,
    marginLeft: 24,
    paddingTop: 28,
    paddingBottom: 20,
  },
  header: {
    fontFamily: 'Druk-Bold',
    fontSize: 36,
    lineHeight: 44,
    letterSpacing: 0.5,
    color: colorTokens.baseWhite,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  linkText: { ...legacyTheme.corvantiaTypography.Medium, color: colorTokens.baseWhite },
  dots: { marginTop: 'auto', justifyContent: 'flex-start' },
})
