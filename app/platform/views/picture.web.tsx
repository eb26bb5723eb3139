import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { PictureProps } from './pictureProps'

/** As on phones the file's own size doesn't count. */
const frame: CSSProperties = {
  display: 'flex',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  contain: 'size',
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
    data-testid={testID}
    style={{ ...frame, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
)
