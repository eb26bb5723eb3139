import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { windowHeight, windowWidth } from 'app/theme/window'

const foregroundImages = [
  require('app/assets/images/launch-event.jpg'),
  require('app/assets/images/launch-photo-shoot.jpg'),
  require('app/assets/images/launch-meeting.jpg'),
  require('app/assets/images/launch-music-video.jpg'),
  require('app/assets/images/launch-celebration.jpg'),
]

/** Lets white words at the top be read over any of the pictures. */
const topShade = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)'] as const

const TURN_MS = 3000

/** Shows what people do in the spaces, one picture after the other. Who asks for less motion sees the first. */
export function BackgroundImageCarousel() {
  const strip = useRef<ScrollView>(null)
  const isStill = useReducedMotion()

  useEffect(() => {
    if (isStill) return
    let index = 0
    const timer = setInterval(() => {
      index = (index + 1) % foregroundImages.length
      strip.current?.scrollTo({ x: index * windowWidth, animated: false })
    }, TURN_MS)
    return () => clearInterval(timer)
  }, [isStill])

  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        aria-hidden
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
      >
        {foregroundImages.map((image, index) => (
          <Image key={index} source={image} resizeMode="cover" style={styles.picture} />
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
