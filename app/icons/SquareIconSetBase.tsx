import type { Drawing } from './drawing'
import type { IconProperties } from './iconProperties'
import { SquareIconBase } from './SquareIconBase'

export type PathsMap = Record<number, Drawing>

/** The largest drawn size that fits, else the smallest; nothing for an empty map. */
export function chooseSize(pathsMap: PathsMap, width = 0) {
  const sizes = Object.keys(pathsMap).map(Number)
  const fitting = sizes.filter((size) => size <= width)
  if (!sizes.length) return undefined
  return fitting.length ? Math.max(...fitting) : Math.min(...sizes)
}

type Props = IconProperties & { pathsMap: PathsMap }

/** Draws the size of a drawing that suits the width. */
export function SquareIconSetBase({ pathsMap, width, ...rest }: Props) {
  const size = chooseSize(pathsMap, width)
  if (size === undefined) return null
  return (
    <SquareIconBase
      width={width}
      height={width}
      viewBox={`0 0 ${size} ${size}`}
      {...rest}
      paths={pathsMap[size]}
    />
  )
}
