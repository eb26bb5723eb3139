import type { DrawingName } from './drawing'
import type { IconProperties } from './iconProperties'
import { SquareIconBase } from './SquareIconBase'

export type DrawingsBySize = Record<number, DrawingName>

/** The largest drawn size that fits, else the smallest; nothing for an empty map. */
export function chooseSize(pathsMap: Record<number, unknown>, width = 0) {
  const sizes = Object.keys(pathsMap).map(Number)
  const fitting = sizes.filter((size) => size <= width)
  if (!sizes.length) return undefined
  return fitting.length ? Math.max(...fitting) : Math.min(...sizes)
}

type Props = IconProperties & { drawings: DrawingsBySize }

/** Draws the size of a drawing that suits the width. */
export function SquareIconSetBase({ drawings, width, ...rest }: Props) {
  const size = chooseSize(drawings, width)
  if (size === undefined) return null
  return (
    <SquareIconBase
      width={width}
      height={width}
      viewBox={`0 0 ${size} ${size}`}
      {...rest}
      drawing={drawings[size]}
    />
  )
}
