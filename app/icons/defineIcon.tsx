import { View } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { DrawingName } from './drawing'
import { useDrawings } from './drawings'
import type { IconProperties } from './iconProperties'
import { SquareIconBase } from './SquareIconBase'
import { SquareIconSetBase, type DrawingsBySize } from './SquareIconSetBase'

/** A part of an icon; without a colour of its own it takes the icon's. */
export type IconShape = {
  /** The name of a drawing, or a path of the icon's own. */
  drawing?: DrawingName
  path?: string
  rect?: { x?: number; y?: number; width: number; height: number; radius?: number }
  fill?: string
  stroke?: string
  strokeWidth?: number
  opacity?: number
  evenOdd?: boolean
  transform?: string
}

export function Shapes({ shapes, color }: { shapes: IconShape[]; color?: string }) {
  const { namedPaths } = useDrawings()
  return shapes.map(({ drawing, path, rect, fill = color, opacity, evenOdd, ...shape }, index) => {
    if (rect) {
      const { radius, ...box } = rect
      return <Rect key={index} {...box} {...shape} fill={fill} rx={radius} />
    }
    const rule = evenOdd ? 'evenodd' : 'nonzero'
    const paths = drawing ? namedPaths[drawing]?.() : [path]
    return paths?.map((d) => (
      <Path
        key={`${index} ${d}`}
        d={d}
        {...shape}
        fill={fill}
        fillOpacity={opacity}
        fillRule={rule}
        clipRule={rule}
      />
    ))
  })
}

type Canvas = {
  width: number
  height: number
  /** By default the canvas shows as many units as it is wide and high. */
  viewBox?: string
  /** The colour when none is given. A drawing in fixed colours has none. */
  color?: string
  testID?: string
  shapes: IconShape[]
}

/** An icon with a canvas of its own. Callers can set its size, style and colour, but not its test ID. */
export function defineIcon({ shapes, testID, ...canvas }: Canvas) {
  const { viewBox = `0 0 ${canvas.width} ${canvas.height}` } = canvas
  return function OwnCanvasIcon({
    width = canvas.width,
    height = canvas.height,
    color = canvas.color,
    style,
  }: IconProperties) {
    return (
      <View style={style} testID={resolveTestID(testID)}>
        <Svg width={width} height={height} viewBox={viewBox} fill="none">
          <Shapes shapes={shapes} color={canvas.color && color} />
        </Svg>
      </View>
    )
  }
}

/** An icon of one colour. The caller's props override its defaults, but not its drawing. */
export function defineSquareIcon(
  drawing: DrawingName,
  { testID, ...defaults }: IconProperties = {},
) {
  return function SquareIcon(properties: IconProperties) {
    return (
      <SquareIconBase
        testID={resolveTestID(testID)}
        {...defaults}
        {...properties}
        drawing={drawing}
      />
    )
  }
}

/** An icon that is drawn for several sizes. */
export function defineMultiSizeIcon(drawings: DrawingsBySize, testID?: string) {
  return function SizesIcon({ filled: _filled, ...properties }: IconProperties) {
    return <SquareIconSetBase testID={resolveTestID(testID)} {...properties} drawings={drawings} />
  }
}

/** The defaults of a drawing that is not on the grid of 24 units. */
export const grid = (width: number, height = width): IconProperties => ({
  width,
  height,
  viewBox: `0 0 ${width} ${height}`,
})
