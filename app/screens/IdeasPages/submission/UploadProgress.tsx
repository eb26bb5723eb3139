/*
 * Shows an upload's progress as a label and a bar, both derived from the uploaded count and the
 * photo list in the store. A new count changes the percentage, an effect animates a shared value
 * towards it, and the animated style turns that value into the bar's width.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { localizedWithArgs } from 'app/i18n/localized'
import { twoDigits } from 'app/i18n/twoDigits'
import {
  selectPhotosToUpload,
  selectUploadedPhotoCount,
} from 'app/screens/IdeasPages/ideasSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** How many of the photos are uploaded. */
export function UploadProgress() {
  const uploaded = useAppSelector(selectUploadedPhotoCount)
  // The upload worker filters by the same flag. If photos that are too large counted here, the bar
  // could never fill.
  const all = useAppSelector(selectPhotosToUpload).filter(({ isValidSize }) => isValidSize).length
  // Three of four photos give 75. Without valid photos the division would yield NaN, hence the 0.
  const percentage = all ? (100 * uploaded) / all : 0
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.set(withTiming(percentage, { duration: 100 }))
  }, [shown, percentage])
  const fill = useAnimatedStyle(() => ({ width: `${shown.get()}%` }))

  const label = localizedWithArgs(
    'ideas_pages.submission.shoutout.upload_count',
    twoDigits(uploaded),
    twoDigits(all),
  )
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={all}
      aria-valuenow={uploaded}
      style={styles.block}
    >
      <Text style={typography.body1}>{label}</Text>
      <View style={styles.bar}>
        <View style={styles.track} />
        <Animated.View style={[styles.fill, fill]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: 16 },
  bar: { height: 4, borderRadius: 2, overflow: 'hidden' },
  track: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.purple600, opacity: 0.1 },
  fill: { height: 4, backgroundColor: colorTokens.purple700 },
})
