/*
 * Composes one SVG picture from a path, a rectangle and three circles, which inherit their fill
 * from the surrounding `Svg`, so `color` tints them together.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { colorTokens } from 'app/theme/colorTokens'

type Props = { width?: number; height?: number; color?: string; style?: StyleProp<ViewStyle> }

/**
 * Drawn on a smaller grid than the 32 by 32 view box, so the transform enlarges it and then shifts
 * it: the bottom at y 22 lands at 22 × 1.36 − 0.5 = 29.42.
 */
const sprayBottle =
  'M16.72 10.43C14.68 8.39 14.5 4.66 14.5 4H13V6H9V4H7C7 2.9 7.9 2 9 2H16V3C16 3.08 16.04 7.63 17.78 9.37L16.72 10.43M17 2V4H18V2H17M15 12C13 10 13 7 13 7H9V9C9 10 9 10 8 11S7 13 7 13V20C7 21.1 7.9 22 9 22H13C14.1 22 15 21.1 15 20V12Z'

/** A spray bottle and a foaming sponge. */
export const MaintenanceIcon = ({
  width = 32,
  height = 32,
  color = colorTokens.gray900,
  style,
}: Props) => (
  <View style={style}>
    <Svg width={width} height={height} viewBox="0 0 32 32" fill={color}>
      <Path d={sprayBottle} transform="translate(-7.5 -0.5) scale(1.36)" />
      <Rect x={16} y={21.5} width={14} height={8} rx={2.5} />
      <Circle cx={19} cy={18} r={1.6} />
      <Circle cx={23.5} cy={16.5} r={2.4} />
      <Circle cx={27.8} cy={18.6} r={1.2} />
    </Svg>
  </View>
)
