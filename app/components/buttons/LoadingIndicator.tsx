/*
 * Draws an open arc and turns it without end through `LoopingView`. The variant only picks the
 * stroke colour: white for `light`, otherwise dark grey, also when none is given.
 */
import Svg, { Path } from 'react-native-svg'
import { LoopingView } from 'app/platform/views/loopingView'
import { colorTokens } from 'app/theme/colorTokens'

const LoadingIndicatorColorVariant = { dark: 'dark', light: 'light' } as const

type Props = {
  colorVariant?: keyof typeof LoadingIndicatorColorVariant
  testID?: string
}

/**
 * Matches the `viewBox`, so path units equal layout units. The arc's radius of 8.1 plus half the
 * stroke, 0.9, reaches exactly 9, the edge of the box.
 */
const SIZE = 18
/**
 * A full turn ends where it began, so the restart shows no jump.
 */
const turn = {
  keyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  duration: 1000,
}

const getLoadingIndicatorStyles = ({
  colorVariant = LoadingIndicatorColorVariant.dark,
}: Pick<Props, 'colorVariant'>) => ({
  color: colorVariant === 'light' ? colorTokens.baseWhite : colorTokens.gray900,
  container: { width: SIZE, height: SIZE },
})

/** The loading indicator of `Button` and `ToggleButton`. In other small places use `Spinner`. */
export function LoadingIndicator({ colorVariant, testID }: Props) {
  const { color, container } = getLoadingIndicatorStyles({ colorVariant })

  return (
    <LoopingView animation={turn} style={container} testID={testID}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 18 18" fill="none">
        <Path
          d="M9 17.1A8.1 8.1 0 1 1 16.01 4.95"
          stroke={color}
          strokeWidth={1.8}
          strokeLinecap="round"
        />
      </Svg>
    </LoopingView>
  )
}
