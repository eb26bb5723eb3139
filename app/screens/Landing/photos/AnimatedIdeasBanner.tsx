import { useEffect, type ReactNode } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { BANNER_ROUND, bannerOpacity } from './bannerOpacity'
import { StaticBanner } from './StaticBanner'

const pictures = [
  require('app/assets/images/home-banner-1.jpg'),
  require('app/assets/images/home-banner-2.jpg'),
  require('app/assets/images/home-banner-3.jpg'),
  require('app/assets/images/home-banner-4.jpg'),
]

/** Leads to the guests' photos; its pictures fade into each other. */
export function AnimatedIdeasBanner({ order }: { order: number }) {
  const setTapSource = useTapSource()
  useSectionLoaded(HomePageSection.SMALL_UGC_BANNER, order)

  const time = useSharedValue(0)
  useEffect(() => {
    const round = withTiming(BANNER_ROUND, { duration: BANNER_ROUND, easing: Easing.linear })
    time.set(withRepeat(round, -1))
    return () => cancelAnimation(time)
  }, [time])

  const openIdeas = () => {
    setTapSource(referrerSources.AnimatedIdeasBanner)
    Navigate('IdeasScreen', { defaultToActivityTab: false })
  }

  return (
    <TouchableOpacity
      role="button"
      activeOpacity={legacyTheme.opacity.active}
      onPress={openIdeas}
      style={styles.banner}
      testID={resolveTestID(testIDs.screens.ugc.homeBanner.ugcBanner)}
    >
      {pictures.map((image, index) => (
        <Layer key={index} index={index} time={time}>
          <StaticBanner image={image} index={index} />
        </Layer>
      ))}
    </TouchableOpacity>
  )
}

type LayerProps = { index: number; time: SharedValue<number>; children: ReactNode }

/** One of four that say the same. The first picture gives the banner its size; the others lie over it. */
function Layer({ index, time, children }: LayerProps) {
  const fade = useAnimatedStyle(() => ({ opacity: bannerOpacity(index, time.get()) }))
  return (
    <Animated.View aria-hidden={index > 0} style={[index > 0 && styles.over, fade]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 28,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
  },
  over: { position: 'absolute' },
})
