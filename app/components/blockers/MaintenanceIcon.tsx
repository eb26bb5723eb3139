import { View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { G, Path } from 'react-native-svg'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = { width?: number; height?: number; color?: string; style?: StyleProp<ViewStyle> }

const bucket =
  'M3 4V6H4L4.65 9.27L6.5 8.22L6.04 6H17.96L15.36 19H8.64L7.73 14.43L5.9 15.5L7 21H17L20 6H21V4H3Z'
const handle =
  'M11.5 7.63C11.97 7.35 12.58 7.5 12.86 8C13.14 8.47 12.97 9.09 12.5 9.36L4.27 14.11C3.79 14.39 3.18 14.23 2.9 13.75S2.79 12.66 3.27 12.38L11.5 7.63'
const sprayBottle =
  'M16.72 10.43C14.68 8.39 14.5 4.66 14.5 4H13V6H9V4H7C7 2.9 7.9 2 9 2H16V3C16 3.08 16.04 7.63 17.78 9.37L16.72 10.43M17 2V4H18V2H17M15 12C13 10 13 7 13 7H9V9C9 10 9 10 8 11S7 13 7 13V20C7 21.1 7.9 22 9 22H13C14.1 22 15 21.1 15 20V12Z'

/** A bucket and a spray bottle. */
export const MaintenanceIcon = ({
  width = 32,
  height = 32,
  color = legacyTheme.colors.gray900,
  style,
}: Props) => (
  <View style={style}>
    <Svg width={width} height={height} viewBox="0 0 32 32" fill={color}>
      <G transform="translate(-2 9.5)">
        <Path d={bucket} />
        <Path d={handle} />
      </G>
      <G transform="translate(13.5 8.5)">
        <Path d={sprayBottle} />
      </G>
    </Svg>
  </View>
)
