import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef, useState } from 'react'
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
export const preloadFirstPhoto = () => preloadImage(foregroundImages[0])

/** Keeps the white text at the top readable on every photo. */
const topShade = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)'] as const

const SLIDE_MS = 3000

/** A slideshow of what people do in the spaces. With reduced motion it stays on the first photo. */
export function BackgroundImageCarousel() {
  const scrollView = useRef<ScrollView>(null)
  const isMotionReduced = useReducedMotion()
  const [isFirstLoaded, setIsFirstLoaded] = useState(false)
  // The other photos must not delay the first one.
  const images = foregroundImages.slice(0, isFirstLoaded && !isMotionReduced ? undefined : 1)

  useEffect(() => {
    if (isMotionReduced) return
    let index = 0
    const timer = setInterval(() => {
      index = (index + 1) % foregroundImages.length
      scrollView.current?.scrollTo({ x: index * windowWidth, animated: false })
    }, SLIDE_MS)
    return () => clearInterval(timer)
  }, [isMotionReduced])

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
        {images.map((image, index) => (
          <Image
            key={index}
            source={image}
            resizeMode="cover"
            onLoad={() => setIsFirstLoaded(true)}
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
