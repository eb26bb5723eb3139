/*
 * Shows one photo at full window width in a fixed ratio.
 */
import { StyleSheet, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { windowSize } from 'app/platform/device/windowSize'

/**
 * Read once when the module loads, so later size changes don't reach it.
 */
const { width } = windowSize
/**
 * A width of 350 gives a height of 250.
 */
const height = width / 1.4

/** A photo of the space, across the top of the screen. */
export const HeroPicture = ({ imageId }: { imageId?: string }) => (
  <View style={styles.frame}>
    <CloudinaryImage
      imageId={imageId ?? ''}
      width={width}
      height={height}
      styles={styles.picture}
    />
  </View>
)

const styles = StyleSheet.create({
  frame: { height, overflow: 'hidden' },
  picture: { borderRadius: 0 },
})
