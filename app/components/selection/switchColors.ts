import { Platform } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

const { colors } = legacyTheme

export type TrackColor = { true?: string; false?: string }

/** The track's colours on this platform; those that are given win. */
export function getTrackColor(trackColor?: TrackColor) {
  const isIos = Platform.OS === 'ios'
  return {
    false: trackColor?.false ?? (isIos ? colors.gray300 : colors.gray200),
    true: trackColor?.true ?? (isIos ? colors.gray900 : colors.purple300),
  }
}

/** The thumb's colour on this platform; iOS keeps its own. */
export function getThumbColor(value: boolean) {
  if (Platform.OS === 'ios') return undefined
  return value ? colors.brandPrimary : colors.gray500
}
