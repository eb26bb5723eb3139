import { View } from 'react-native'
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { IconProperties } from './iconProperties'
import { SquareIconBase } from './SquareIconBase'
import { SquareIconSetBase, type PathsMap } from './SquareIconSetBase'

/** A part of a drawing; without a colour of its own it takes the icon's. */
export type Shape = {
  path?: string
  rect?: { x?: number; y?: number; width: number; height: number; radius?: number }
  fill?: string
  stroke?: string
  strokeWidth?: number
  opacity?: number
  evenOdd?: boolean
  transform?: string
}

export function Shapes({ shapes, color }: { shapes: Shape[]; color?: string }) {
  return shapes.map(
    ({ path, rect, stroke, strokeWidth, opacity, evenOdd, transform, ...shape }, index) => {
      const fill = shape.fill ?? color
      const rule = evenOdd ? 'evenodd' : 'nonzero'
      const paint = { fill, stroke, strokeWidth, fillOpacity: opacity }
      if (rect) {
        const { radius, ...box } = rect
        return <Rect key={index} {...box} {...paint} rx={radius} />
      }
      return (
        <Path
          key={index}
          d={path}
          {...paint}
          fillRule={rule}
          clipRule={rule}
          transform={transform}
        />
      )
    },
  )
}

type Canvas = {
  width: number
  height: number
  /** The colour when none is given. A drawing in fixed colours has none. */
  color?: string
  testID?: string
  shapes: Shape[]
  /** Clips the drawing to its canvas. */
  isClipped?: boolean
}

/** An icon on a canvas of its own. It reads size, style and colour, and keeps its test identifier. */
export function ownCanvas({ shapes, testID, isClipped, ...canvas }: Canvas) {
  const viewBox = `0 0 ${canvas.width} ${canvas.height}`
  const id = `clip-${viewBox}`
  return function OwnCanvasIcon({
    width = canvas.width,
    height = canvas.height,
    color = canvas.color,
    style,
  }: IconProperties) {
    const drawing = <Shapes shapes={shapes} color={canvas.color && color} />
    return (
      <View style={style} testID={resolveTestID(testID)}>
        <Svg width={width} height={height} viewBox={viewBox} fill="none">
          {isClipped ? (
            <>
              <Defs>
                <ClipPath id={id}>
                  <Rect width={canvas.width} height={canvas.height} />
                </ClipPath>
              </Defs>
              <G clipPath={`url(#${id})`}>{drawing}</G>
            </>
          ) : (
            drawing
          )}
        </Svg>
      </View>
    )
  }
}

/** An icon of one colour. The caller's properties win over its defaults, never over its drawing. */
export function onSquare(paths: string[], defaults: IconProperties = {}) {
  const { testID, ...canvas } = defaults
  return function SquareIcon(properties: IconProperties) {
    return (
      <SquareIconBase testID={resolveTestID(testID)} {...canvas} {...properties} paths={paths} />
    )
  }
}

/** An icon that is drawn for several sizes. */
export function onSizes(pathsMap: PathsMap, testID?: string) {
  return function SizesIcon({ filled: _filled, ...properties }: IconProperties) {
    return <SquareIconSetBase testID={resolveTestID(testID)} {...properties} pathsMap={pathsMap} />
  }
}

/** The defaults of a drawing on a grid other than 24 units. */
export const grid = (size: number): IconProperties => ({
  width: size,
  height: size,
  viewBox: `0 0 ${size} ${size}`,
})
