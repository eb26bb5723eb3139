import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import { preloadImage } from 'app/platform/views/preloadImage'
import { windowHeight, windowWidth } from 'app/theme/window'

const foregroundImages = [
  require('app/assets/images/launch-event.jpg'),
  require('app/assets/images/launch-photo-shoot.jpg'),
  require('app/assets/images/launch-meeting.jpg'),
  require('app/assets/images/launch-music-video.jpg'),
  require('app/assets/images/launch-celebration.jpg'),
]

/** Loads the first photo while the loader still covers the app. */
export const preloadFirstPhoto = () => void preloadImage(foregroundImages[0])

/** Keeps the white text at the top readable on every photo. */
const topShade = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)'] as const

const SLIDE_MS = 3000
/** Most users have left the screen by then, and need the network for the next one. */
const LOAD_SECOND_AFTER = 1000

/** A slideshow of what people do in the spaces. With reduced motion it stays on the first photo. */
export function BackgroundImageCarousel() {
  const scrollView = useRef<ScrollView>(null)
  const isMotionReduced = useReducedMotion()
  const shown = useRef(0)
  const [images, setImages] = useState(foregroundImages)
  // Each photo loads while the previous one is visible.
  const [rendered, setRendered] = useState(1)
  const [loaded, setLoaded] = useState(0)

  const showNext = useEffectEvent(() => {
    const next = (shown.current + 1) % images.length
    // Over a slow network, the current photo stays until the next one is there.
    if (next >= loaded) return
    shown.current = next
    scrollView.current?.scrollTo({ x: next * windowWidth, animated: false })
    setRendered((count) => Math.max(count, next + 2))
  })

  const isMoving = loaded > 0 && !isMotionReduced
  useEffect(() => {
    if (!isMoving) return
    const loading = setTimeout(() => setRendered((count) => Math.max(count, 2)), LOAD_SECOND_AFTER)
    const timer = setInterval(showNext, SLIDE_MS)
    return () => {
      clearTimeout(loading)
      clearInterval(timer)
    }
  }, [isMoving])

  return (
    <>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        aria-hidden
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
      >
        {images.slice(0, rendered).map((image, index) => (
          <Image
            key={index}
            source={image}
            resizeMode="cover"
            onLoad={() => setLoaded((count) => Math.max(count, index + 1))}
            // The next photo takes its place.
            onError={() => setImages((all) => all.filter((one) => one !== image))}
            style={styles.picture}
          />
        ))}
      </ScrollView>
      <LinearGradient
        colors={topShade}
        locations={[0, 0.25, 0.5]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
    </>
  )
}

const styles = StyleSheet.create({ picture: { width: windowWidth, height: windowHeight } })
