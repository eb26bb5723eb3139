import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { whileMounted } from 'app/basics/whileMounted'
import { Deferred } from 'app/components/layout/Deferred'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import type { LoopAnimation } from 'app/platform/views/loopAnimation'
import { LoopingView } from 'app/platform/views/loopingView'
import { preloadImage } from 'app/platform/views/preloadImage'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { bannerFades } from './bannerFades'
import { StaticBanner } from './StaticBanner'

const pictures = [
  require('app/assets/images/home-banner-1.jpg'),
  require('app/assets/images/home-banner-2.jpg'),
  require('app/assets/images/home-banner-3.jpg'),
  require('app/assets/images/home-banner-4.jpg'),
]

/** In milliseconds. Whoever opens a space at once needs the network for that, not for the other pictures. */
const LOAD_AFTER = 1500
/** By then, the first picture has been visible for as long as at the beginning of its cycle. */
const fades = bannerFades.map((fade) => ({ ...fade, from: LOAD_AFTER }))

/** Whether the pictures cross-fade: once all of them have loaded. */
function useIsFading() {
  const [isFading, setIsFading] = useState(false)
  const isMotionReduced = useReducedMotion()
  useFocusEffect(
    useCallback(() => {
      if (isFading || isMotionReduced) return
      return whileMounted(async (isFocused) => {
        await new Promise((resolve) => setTimeout(resolve, LOAD_AFTER))
        if (!isFocused()) return
        const areLoaded = await Promise.all(pictures.map(preloadImage))
        if (isFocused() && areLoaded.every(Boolean)) setIsFading(true)
      })
    }, [isFading, isMotionReduced]),
  )
  return isFading
}

/** Links to the guests' photos. Its own pictures cross-fade. */
export function AnimatedIdeasBanner({ order }: { order: number }) {
  const setTapSource = useTapSource()
  const isFading = useIsFading()
  useSectionLoaded(HomePageSection.SMALL_UGC_BANNER, order)

  const openIdeas = () => {
    setTapSource(referrerSources.AnimatedIdeasBanner)
    Navigate('IdeasScreen', { defaultToActivityTab: false })
  }

  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={openIdeas}
      style={styles.banner}
      testID={resolveTestID(testIDs.screens.ugc.homeBanner.ugcBanner)}
    >
      {pictures.slice(0, isFading ? undefined : 1).map((image, index) => (
        <Layer key={index} animation={isFading ? fades[index] : undefined} index={index}>
          <StaticBanner image={image} index={index} />
        </Layer>
      ))}
    </TouchableOpacity>
  )
}

type LayerProps = { index: number; animation: LoopAnimation | undefined; children: ReactNode }

/** One of four layers with the same text. The first one sets the banner's size, the others lie on top of it. */
const Layer = ({ index, animation, children }: LayerProps) => (
  <LoopingView animation={animation} aria-hidden={index > 0} style={index > 0 && styles.over}>
    {index > 0 ? <Deferred>{children}</Deferred> : children}
  </LoopingView>
)

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 28,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
  },
  over: { position: 'absolute', opacity: 0 },
})
