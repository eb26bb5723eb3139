import type { StyleProp, ViewStyle } from 'react-native'

export type VideoProgress = {
  /** In milliseconds; 0 until the video is known. */
  duration: number
  /** From 0 to 1. */
  progress: number
}

export type VideoViewProps = {
  uri: string
  paused: boolean
  /** Each new object seeks to its progress, also to the same one again. */
  position: VideoProgress
  onProgress: (progress: VideoProgress) => void
  onEnd: () => void
  style?: StyleProp<ViewStyle>
}
