import { Platform } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

export type TrackColor = { true?: string; false?: string }

/** The track's default colours on this platform, overridden by `trackColor`. */
export function getTrackColor(trackColor?: TrackColor) {
  const isIos = Platform.OS === 'ios'
  return {
    false: trackColor?.false ?? (isIos ? colorTokens.gray300 : colorTokens.gray200),
    true: trackColor?.true ?? (isIos ? colorTokens.gray900 : colorTokens.purple300),
  }
}

/** The thumb's colour on this platform; iOS keeps its own. */
export function getThumbColor(value: boolean) {
  if (Platform.OS === 'ios') return undefined
  return value ? colorTokens.purple600 : colorTokens.gray500
}
