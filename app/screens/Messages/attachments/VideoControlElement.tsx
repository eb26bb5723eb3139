import { useState } from 'react'
import { Pressable, StyleSheet, Text, View, type GestureResponderEvent } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { localized } from 'app/i18n/localized'
import { PauseIcon, PlayIcon } from 'app/icons/namedIcons'
import { adjustable } from 'app/platform/views/adjustable'
import { readPressX } from 'app/platform/views/pressPosition'
import type { VideoProgress } from 'app/platform/views/videoViewProps'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { formatVideoTime } from './formatVideoTime'

type Props = VideoProgress & {
  paused: boolean
  onPlayPause: (paused: boolean) => void
  /** Called with the new position, from 0 to 1. */
  onSeek: (position: number) => void
}

const STEP = 0.05

/** The play button and the progress bar of a video. */
export function VideoControlElement({ paused, onPlayPause, onSeek, duration, progress }: Props) {
  const [width, setWidth] = useState(0)
  const Icon = paused ? PlayIcon : PauseIcon
  const total = Math.round(duration / 1000) * 1000
  const elapsed = formatVideoTime(Math.round(progress * duration), duration)
  const percent = Math.round(progress * 100)
  const move = (by: number) => onSeek(Math.max(0, Math.min(1, progress + by)))
  const seekToPress = (event: GestureResponderEvent) => {
    const target = readPressX(event) / width
    if (Number.isFinite(target)) onSeek(target)
  }

  return (
    <View style={styles.bar}>
      <IconButton
        aria-label={localized(paused ? 'spoken.play' : 'spoken.pause')}
        onPress={() => onPlayPause(!paused)}
      >
        <Icon color={colorTokens.baseWhite} />
      </IconButton>
      <View style={styles.times}>
        <Text style={styles.time}>{elapsed}</Text>
        <Pressable
          {...adjustable((by) => move(by * STEP))}
          aria-label={localized('spoken.position')}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
          aria-valuetext={elapsed}
          hitSlop={16}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          onPress={seekToPress}
          style={styles.track}
          testID="progress-control"
        >
          <View style={[styles.filled, { width: `${percent}%` }]} />
        </Pressable>
        <Text style={styles.time}>{formatVideoTime(total, duration)}</Text>
      </View>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    backgroundColor: colorTokens.gray700,
  },
  times: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
  },
  time: { ...corvantiaTypography.TinyBold, color: colorTokens.baseWhite },
  track: { width: '60%', height: 4, borderRadius: 2, backgroundColor: colorTokens.gray600 },
  filled: { height: 4, borderRadius: 2, backgroundColor: colorTokens.gray300 },
})
