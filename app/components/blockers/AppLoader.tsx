import { StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LoopingView } from 'app/platform/views/loopingView'
import { colorTokens } from 'app/theme/colorTokens'

const SIZE = 160
const TILE = 40
const STEP = 52
const CYCLE_MS = 2400

/** A floor plan in the shape of a C: column and row of its rooms, in the order in which they light up. */
const rooms = [
  [2, 0],
  [1, 0],
  [0, 0],
  [0, 1],
  [0, 2],
  [1, 2],
  [2, 2],
]
/** The free space in the middle, which lights up last. */
const space = [1, 1]

/** A room flares up and dims slowly. */
const flare = (dark: string, lit: string) => ({
  '0%': { backgroundColor: dark, transform: 'scale(1)' },
  '8%': { backgroundColor: lit, transform: 'scale(1.08)' },
  '50%': { backgroundColor: dark, transform: 'scale(1)' },
  '100%': { backgroundColor: dark, transform: 'scale(1)' },
})
const roomFlare = flare(colorTokens.gray800, colorTokens.brandPurple)
const spaceFlare = flare(colorTokens.baseBlack, colorTokens.brandYellow)

type RoomProps = { place: number[]; index: number; isSpace?: boolean }

function Room({ place: [column, row], index, isSpace = false }: RoomProps) {
  // Each room lights up a ninth of the cycle after the previous one.
  const from = CYCLE_MS * (1 - index / (rooms.length + 2))
  const keyframes = isSpace ? spaceFlare : roomFlare
  const color = isSpace ? colorTokens.baseBlack : colorTokens.gray800
  const position = { left: column * STEP + 8, top: row * STEP + 8, backgroundColor: color }
  return (
    <LoopingView
      animation={{ keyframes, duration: CYCLE_MS, from }}
      style={[styles.room, position]}
    />
  )
}

/** Covers the app until it is ready to be shown. */
export function AppLoader() {
  return (
    <View style={styles.cover}>
      <View
        accessible
        role="progressbar"
        aria-label={localized('spoken.loading')}
        style={styles.logo}
        testID={resolveTestID(testIDs.components.appLoader.appLoaderAnimation)}
      >
        {rooms.map((place, index) => (
          <Room key={place.join()} place={place} index={index} />
        ))}
        <Room place={space} index={rooms.length} isSpace />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.baseBlack,
  },
  logo: { width: SIZE, height: SIZE },
  room: { position: 'absolute', width: TILE, height: TILE, borderRadius: 10 },
})
