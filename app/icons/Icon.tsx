import { View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { colorTokens } from 'app/theme/colorTokens'
import { useDrawings } from './drawings'
import { getDimensions, getIconSizeAndPathsMap } from './iconSizes'

type Props = {
  /** A base name with its size, such as "Close24". */
  name: string
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Renders an icon of the sized set, and nothing for an unknown name. */
export function Icon({ name, color = colorTokens.gray900, style, testID }: Props) {
  const { paths } = useDrawings()
  const { size, pathsMap } = getIconSizeAndPathsMap(name, paths)
  const { width, height, viewBox, pathMapKey } = getDimensions(name, size, pathsMap)
  const drawing = pathsMap[pathMapKey]?.()
  if (!drawing?.length) return null
  const picture = (
    <Svg width={width} height={height} viewBox={viewBox} fill="none">
      {drawing.map((path) => (
        <Path key={path} d={path} fill={color} fillRule="evenodd" clipRule="evenodd" />
      ))}
    </Svg>
  )
  if (!style && !testID) return picture
  return (
    <View style={style} testID={testID}>
      {picture}
    </View>
  )
}
