import type { CSSProperties, SyntheticEvent } from 'react'
import { StyleSheet } from 'react-native'
import { onNetworkChange } from 'app/platform/device/network'
import type { PictureProps } from './pictureProps'

/** As on phones, the file's own size doesn't matter. */
const frame: CSSProperties = {
  display: 'flex',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  contain: 'size',
}

// Browsers never retry an image that has failed to load.
onNetworkChange((isOnline) => {
  if (!isOnline) return
  for (const image of document.images) {
    if (image.complete && !image.naturalWidth) image.setAttribute('src', image.src)
  }
})

/** Browsers show a frame and an icon for a broken image, over our placeholder. */
const hideIfBroken = ({ type, currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.visibility = type === 'error' ? 'hidden' : ''
}

/**
 * A native `<img>`. react-native-web's Image also loads, measures and re-renders each image, which is too
 * slow for long lists of photos.
 */
export const Picture = ({ source, style, testID }: PictureProps) => (
  <img
    src={source.uri}
    alt=""
    draggable={false}
    onLoad={hideIfBroken}
    onError={hideIfBroken}
    data-testid={testID}
    style={{ ...frame, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
)
