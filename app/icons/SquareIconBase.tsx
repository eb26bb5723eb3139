/*
 * Looks a drawing up by name on each render and paints all its paths in one colour with the
 * even-odd rule, so overlapping outlines can cut holes. Icons from `defineSquareIcon` and
 * `SquareIconSetBase` are rendered through it.
 */
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { colorTokens } from 'app/theme/colorTokens'
import type { DrawingName } from './drawing'
import { useDrawings } from './drawings'
import type { IconProperties } from './iconProperties'

type Props = IconProperties & { drawing: DrawingName }

/** Renders a drawing in one colour, by default on a grid of 24 units. */
export function SquareIconBase({
  drawing,
  width = 24,
  height = 24,
  viewBox = '0 0 24 24',
  color = colorTokens.gray900,
  style,
  testID,
}: Props) {
  const { namedPaths } = useDrawings()
  // A drawing that is not loaded yet leaves an empty Svg of the same size.
  const picture = (
    <Svg width={width} height={height} viewBox={viewBox} fill="none">
      {namedPaths[drawing]?.().map((path) => (
        <Path key={path} d={path} fill={color} fillRule="evenodd" clipRule="evenodd" />
      ))}
    </Svg>
  )
  // The View exists only to carry a style or test ID.
  if (!style && !testID) return picture
  return (
    <View style={style} testID={testID}>
      {picture}
    </View>
  )
}
