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
  /** Left out, it is the service's picture of the app itself; empty, there is no picture. */
  imageId?: string | null
  options?: ImageOptions
  /** Laid over the picture and its placeholder. */
  styles?: StyleProp<ImageStyle>
  testID?: string
  /** Gives the picture the height that keeps its proportions at its width. */
  useScaledHeight?: boolean
  /** The least and the greatest scaled height. */
  heightBoundaries?: readonly [number, number]
  handleScaledHeight?: (height: number) => void
  /** The placeholder's height until the scaled height is known. */
  defaultPlaceholderHeight?: number
  /** Takes the placeholder away as soon as there is an address. */
  useRelativePosition?: boolean
}

/** A picture of the image service over a placeholder. Both stand in the caller's container. */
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
  const [least, greatest] = heightBoundaries ?? [0, Infinity]
  const scaledHeight =
    imageProperties && Math.min(Math.max(imageProperties.height, least), greatest)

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
          // Without a height it would take that of its file.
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
