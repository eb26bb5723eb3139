/*
 * Draws the content of a sheet that introduces total prices: a photo with two price badges
 * floating over it, a title, a text and a button that closes the sheet. Each badge sits in a
 * `Floating` wrapper, which animates it through a shared value without rendering again.
 */
import { useEffect, type ReactNode } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { textsUnder } from 'app/i18n/localized'
import { ListingPriceBadge } from 'app/screens/ListingCards/ListingPriceBadge'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const text = textsUnder('components.total_price_bottom_sheet')

/** Explains to a guest, once, that prices are totals. */
export function TotalPriceEduNux() {
  // The picture is hidden from screen readers, since its badges show fixed sample amounts. The
  // heading and the text carry the message.
  return (
    <View style={styles.sheet}>
      <View aria-hidden style={styles.picture}>
        <Image
          source={require('app/assets/images/hero-1.jpg')}
          resizeMode="cover"
          style={styles.background}
        />
        <Floating duration={1100} style={styles.upper}>
          <ListingPriceBadge hourlyPrice={null} totalPrice={420} priceCurrency="USD" />
        </Floating>
        <Floating duration={1400} style={styles.lower}>
          <ListingPriceBadge hourlyPrice={null} totalPrice={265} priceCurrency="USD" />
        </Floating>
      </View>
      <Text role="heading" aria-level={1} style={styles.title}>
        {text('title')}
      </Text>
      <Text style={styles.content}>{text('content')}</Text>
      <PrimaryButton onPress={() => closeGenericSheet()}>{text('button')}</PrimaryButton>
    </View>
  )
}

type FloatingProps = { duration: number; style: object; children: ReactNode }

/** Moves up and down in a loop, with a slight tilt. */
function Floating({ duration, style, children }: FloatingProps) {
  const rise = useSharedValue(0)
  useEffect(() => {
    const easing = Easing.inOut(Easing.quad)
    // Repeats without end, and runs every other pass backwards so that the badge doesn't jump at
    // the turn. Up and down takes twice the duration, 2200 ms and 2800 ms for the two badges, so
    // they drift out of step.
    rise.set(withRepeat(withTiming(1, { duration, easing }), -1, true))
  }, [rise, duration])
  // At 0 the badge is in place and tilted by -2 degrees, at 0.5 it is 7 points higher and level,
  // and at 1 it is 14 points higher and tilted by 2.
  const move = useAnimatedStyle(() => ({
    transform: [{ translateY: -14 * rise.get() }, { rotate: `${4 * rise.get() - 2}deg` }],
  }))
  return <Animated.View style={[styles.floating, style, move]}>{children}</Animated.View>
}

/**
 * The badges are positioned within the picture, which clips them and the photo to its rounded
 * corners.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16 },
  picture: { height: 265, borderRadius: radiusTokens.rounded12, overflow: 'hidden' },
  background: { width: '100%', height: '100%' },
  floating: { position: 'absolute', width: 240, height: 48 },
  upper: { top: 70, left: 0 },
  lower: { top: 160, right: 16 },
  title: { ...typography.body2M, textAlign: 'center' },
  content: { ...typography.headline3B, textAlign: 'center' },
})
