import type { CSSProperties, SyntheticEvent } from 'react'
import { StyleSheet } from 'react-native'
import { onNetworkChange } from 'app/platform/device/network'
import type { PictureProps } from './pictureProps'

/** As on phones the file's own size doesn't count. */
const frame: CSSProperties = {
  display: 'flex',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  contain: 'size',
}

// A browser never asks again for a picture that it could not load.
onNetworkChange((isOnline) => {
  if (!isOnline) return
  for (const image of document.images) {
    if (image.complete && !image.naturalWidth) image.setAttribute('src', image.src)
  }
})

/** A browser marks what it could not load with a frame and a sign of its own, over our placeholder. */
const follow = ({ type, currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.visibility = type === 'error' ? 'hidden' : ''
}

/**
 * The browser's own element. The package's one also loads, measures and redraws each picture, which
 * long lists of photos can't afford.
 */
export const Picture = ({ source, style, testID }: PictureProps) => (
  <img
    src={source.uri}
    alt=""
    draggable={false}
    onLoad={follow}
    onError={follow}
    data-testid={testID}
    style={{ ...frame, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
)
