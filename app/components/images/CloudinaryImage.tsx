import { useEffect } from 'react'
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native'
import { Picture } from 'app/platform/views/picture'
import type { ImageOptions } from 'app/services/images/imageService'
import { radiusTokens } from 'app/theme/radiusTokens'
import { appImages } from './appImages'
import { useCloudinaryImage } from './useCloudinaryImage'
import { useImageProperties } from './useImageProperties'

type CloudinaryImageProps = {
  width: number
  height?: number
  /** By default the app's own picture at the image service. Null or empty for no picture. */
  imageId?: string | null
  options?: ImageOptions
  /** Applied to the picture and its placeholder. */
  styles?: StyleProp<ImageStyle>
  testID?: string
  /** Sets the height that keeps the aspect ratio of the picture at its width. */
  useScaledHeight?: boolean
  /** Minimum and maximum of the scaled height. */
  heightBoundaries?: readonly [number, number]
  handleScaledHeight?: (height: number) => void
  /** The placeholder's height until the scaled height is known. */
  defaultPlaceholderHeight?: number
  /** Removes the placeholder as soon as there is a URL. */
  useRelativePosition?: boolean
}

/** A picture of the image service over a placeholder. Renders a fragment into the caller's container. */
export function CloudinaryImage({
  width,
  height,
  imageId = 'corvantia',
  options,
  styles,
  testID,
  useScaledHeight = false,
  heightBoundaries,
  handleScaledHeight,
  defaultPlaceholderHeight,
  useRelativePosition = false,
}: CloudinaryImageProps) {
  const { imageURL } = useCloudinaryImage({ imageId, options, width, height })
  const { imageProperties } = useImageProperties(useScaledHeight && imageURL)
  const [minHeight, maxHeight] = heightBoundaries ?? [0, Infinity]
  const scaledHeight =
    imageProperties && Math.min(Math.max(imageProperties.height, minHeight), maxHeight)

  useEffect(() => {
    if (scaledHeight !== undefined) handleScaledHeight?.(scaledHeight)
  }, [scaledHeight, handleScaledHeight])

  const isMeasuring = useScaledHeight && scaledHeight === undefined
  const placeholderHeight = height ?? (isMeasuring ? defaultPlaceholderHeight : undefined)

  return (
    <>
      {!(useRelativePosition && imageURL) && (
        <Picture
          source={appImages.placeholder}
          // Without a height it would take that of the image file.
          style={[{ width, height: placeholderHeight ?? 'auto' }, styles]}
          testID={testID}
        />
      )}
      {!!imageURL && (
        <Picture
          source={{ uri: imageURL, cache: 'force-cache' }}
          style={[
            ownStyles.picture,
            scaledHeight === undefined
              ? StyleSheet.absoluteFill
              : { width: '100%', height: scaledHeight },
            styles,
          ]}
          testID={testID}
        />
      )}
    </>
  )
}

const ownStyles = StyleSheet.create({
  picture: {
    backgroundColor: 'transparent',
    borderRadius: radiusTokens.rounded6,
  },
})
