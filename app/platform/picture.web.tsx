import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { PictureProps } from './pictureProps'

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
    style={StyleSheet.flatten([styles.picture, style]) as CSSProperties}
  />
)

const styles = StyleSheet.create({
  picture: { display: 'flex', width: '100%', height: '100%', objectFit: 'cover' },
})
