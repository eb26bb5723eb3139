/*
 * Draws either a remote picture or an icon, depending on the URL that `useCloudinaryImage`
 * returns. The URL is null without an id, or until a width or height is given. A failed load sets
 * it to null too, and the icon stays until a new id or size gives another URL.
 */
import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native'
import { AvatarPlaceholderIcon } from 'app/icons/namedIcons'
import { radiusTokens } from 'app/theme/radiusTokens'
import { useCloudinaryImage, type CloudinaryImageSource } from './useCloudinaryImage'

type AvatarProps = CloudinaryImageSource & {
  avatarStyle?: StyleProp<ImageStyle>
  testID?: string | null
}

/**
 * Fills in a side that is left out, for the picture only. The placeholder gets the props
 * unchanged.
 */
const DEFAULT_SIDE = 90

/** A user's picture in a circle, or a silhouette where there is none. */
export function Avatar({ imageId, width, height, options, avatarStyle, testID }: AvatarProps) {
  const { imageURL, changeImageURL } = useCloudinaryImage({ imageId, options, width, height })

  if (!imageURL) {
    // The `width` and `height` props win over those of the style.
    const { width: _width, height: _height, ...style } = StyleSheet.flatten(avatarStyle) ?? {}
    return (
      <AvatarPlaceholderIcon
        width={width}
        height={height}
        style={[styles.circle, style as object]}
        testID={testID ?? undefined}
      />
    )
  }

  // Here `avatarStyle` comes last, so a size in it replaces the one from the props.
  return (
    <Image
      source={{ uri: imageURL, cache: 'force-cache' }}
      onError={() => changeImageURL(null)}
      style={[
        { width: width ?? DEFAULT_SIDE, height: height ?? DEFAULT_SIDE },
        styles.circle,
        avatarStyle,
      ]}
      testID={testID ?? undefined}
    />
  )
}

const styles = StyleSheet.create({
  circle: { borderRadius: radiusTokens.roundedCircular },
})
