import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { testIDs } from 'app/components/testIDs/testIDs'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const SIZE = 160
const TILE = 40
const STEP = 52
const ROUND = 2400

/** A floor plan in the shape of a C, in the order in which one walks through it: column, row. */
const rooms = [
  [2, 0],
  [1, 0],
  [0, 0],
  [0, 1],
  [0, 2],
  [1, 2],
  [2, 2],
]
/** The free space in the middle, in which the walk ends. */
const space = [1, 1]

/** How brightly the n-th room is lit at this moment of the round: it flares up and dims slowly. */
function light(moment: number, index: number) {
  'worklet'
  const since = (moment - index / (rooms.length + 2) + 1) % 1
  return interpolate(since, [0, 0.08, 0.5, 1], [0, 1, 0, 0])
}

type RoomProps = { place: number[]; index: number; moment: SharedValue<number>; isSpace?: boolean }

function Room({ place: [column, row], index, moment, isSpace = false }: RoomProps) {
  const dark = isSpace ? colorTokens.baseBlack : colorTokens.gray800
  const lit = isSpace ? colorTokens.brandYellow : colorTokens.brandPurple
  const style = useAnimatedStyle(() => {
    const brightness = light(moment.get(), index)
    return {
      backgroundColor: interpolateColor(brightness, [0, 1], [dark, lit]),
      transform: [{ scale: 1 + brightness * 0.08 }],
    }
  })
  const position = { left: column * STEP + 8, top: row * STEP + 8 }
  return <Animated.View style={[styles.room, position, style]} />
}

/** Covers everything until the app may be seen. */
export function AppLoader() {
  const moment = useSharedValue(0)
  useEffect(() => {
    moment.set(withRepeat(withTiming(1, { duration: ROUND, easing: Easing.linear }), -1))
  }, [moment])

  return (
    <View style={styles.cover}>
      <View
        style={styles.logo}
        testID={resolveTestID(testIDs.components.appLoader.appLoaderAnimation)}
      >
        {rooms.map((place, index) => (
          <Room key={place.join()} place={place} index={index} moment={moment} />
        ))}
        <Room place={space} index={rooms.length} moment={moment} isSpace />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legacyTheme.colors.black,
  },
  logo: { width: SIZE, height: SIZE },
  room: { position: 'absolute', width: TILE, height: TILE, borderRadius: 10 },
})
