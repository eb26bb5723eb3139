/*
 * Draws the first few pictures of a list as a small overlapping stack, two unless the caller asks
 * for more.
 */
import { Image, StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = { images: { url: string }[]; maxImagesCount?: number }

/** Small pictures, each overlapping the one before it. */
export function DoubleAvatar({ images, maxImagesCount = 2 }: Props) {
  // Each picture is 25 wide, so the second would start at 25; moved by -20 it starts at 5, and 5
  // lower.
  return (
    <View style={styles.row}>
      {images.slice(0, maxImagesCount).map(({ url }, index) => (
        <Image
          key={index}
          source={{ uri: url }}
          style={[styles.picture, { start: -20 * index, top: 5 * index }]}
        />
      ))}
    </View>
  )
}

/**
 * The row is absolute, so it takes no space in its parent.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', flexDirection: 'row' },
  picture: {
    width: 25,
    height: 25,
    borderWidth: 2,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.rounded6,
  },
})
