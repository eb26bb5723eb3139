import { useState, type ComponentType } from 'react'
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** The address of the photo. Without one the drawing stands in. */
  source?: string
  FallbackImage: ComponentType
}

export function ListingAvatar({ source, FallbackImage }: Props) {
  const [hasFailed, setHasFailed] = useState(false)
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
            <ActivityIndicator size={24} color={colors.gray500} style={styles.spinner} />
          )}
        </>
      ) : (
        <FallbackImage />
      )}
    </View>
  )
}

const { borderRadius, colors } = legacyTheme

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: borderRadius.regular,
    backgroundColor: colors.gray100,
    overflow: 'hidden',
  },
  photo: { width: 40, height: 40 },
  spinner: { position: 'absolute' },
})
