/*
 * Shows a listing's photo in a small rounded box, with a spinner over it until it has loaded.
 * Without a photo, or after a failed load, the fallback image takes the place of both.
 */
import { useState, type ComponentType } from 'react'
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  /** The URL of the photo. `FallbackImage` is shown without one, or if it fails to load. */
  source?: string
  /**
   * A component rather than an element; it is rendered without props.
   */
  FallbackImage: ComponentType
}

export function ListingAvatar({ source, FallbackImage }: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  // Starts as true, so the spinner is there from the first render. A failure needn't clear it,
  // because the spinner goes away together with the photo.
  const [isLoading, setIsLoading] = useState(true)
  return (
    <View style={styles.box}>
      {source && !hasFailed ? (
        <>
          <Image
            aria-hidden
            source={{ uri: source }}
            onLoad={() => setIsLoading(false)}
            onError={() => setHasFailed(true)}
            style={styles.photo}
          />
          {isLoading && (
            <ActivityIndicator size={24} color={colorTokens.gray500} style={styles.spinner} />
          )}
        </>
      ) : (
        <FallbackImage />
      )}
    </View>
  )
}

/**
 * The box clips the photo to its round corners. The spinner is positioned absolutely, so it takes
 * no room beside the photo.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
    overflow: 'hidden',
  },
  photo: { width: 40, height: 40 },
  spinner: { position: 'absolute' },
})
