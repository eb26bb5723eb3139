import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { Deferred } from 'app/components/layout/Deferred'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { LoopingView } from 'app/platform/views/loopingView'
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

/** Links to the guests' photos. Its own pictures cross-fade. */
export function AnimatedIdeasBanner({ order }: { order: number }) {
  const setTapSource = useTapSource()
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
      {pictures.map((image, index) => (
        <Layer key={index} index={index}>
          <StaticBanner image={image} index={index} />
        </Layer>
      ))}
    </TouchableOpacity>
  )
}

type LayerProps = { index: number; children: ReactNode }

/** One of four layers with the same text. The first one sets the banner's size, the others lie on top of it. */
const Layer = ({ index, children }: LayerProps) => (
  <LoopingView
    animation={bannerFades[index]}
    aria-hidden={index > 0}
    style={index > 0 && styles.over}
  >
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
  // Stays invisible if the user prefers reduced motion.
  over: { position: 'absolute', opacity: 0 },
})
