/*
 * Draws an arrow pointing right as one filled path on a 20 by 20 grid, which the view box scales
 * to the given width and height.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  width?: number
  height?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export const StylizedRightArrow = ({
  width = 20,
  height = 20,
  color = colorTokens.baseWhite,
  style,
}: Props) => (
  <View style={style}>
    <Svg width={width} height={height} viewBox="0 0 20 20">
      <Path d="M3 9h11.2L9.6 4.4 11 3l7.4 7-7.4 7-1.4-1.4 4.6-4.6H3z" fill={color} />
    </Svg>
  </View>
)
