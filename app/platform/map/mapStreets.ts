/**
 * A generated street grid, of no real city. It shows the map's scale and movement where no tile server is
 * set. Each level halves the cells of the one above it and moves the new corners a little, so that a street
 * keeps its place at every zoom.
 */
type Corner = readonly [x: number, y: number]

const REGULAR_LEVEL = 6
const MAX_CORNERS = 40000
const corners = new Map<number, Corner>()

/** A pseudo-random number from 0 to 1, always the same for the same place. */
export function seededRandom(level: number, column: number, row: number, salt = 0) {
  let mixed = Math.imul(column, 374761393) ^ Math.imul(row, 668265263)
  mixed = Math.imul(mixed ^ Math.imul(level * 16 + salt, 1274126177), 2246822519)
  mixed = Math.imul(mixed ^ (mixed >>> 15), 3266489917)
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 2 ** 32
}

/** A corner of the grid, in world coordinates from 0 to 1. */
export function getCorner(level: number, column: number, row: number): Corner {
  if (level <= REGULAR_LEVEL) return [column / 2 ** level, row / 2 ** level]
  if (column % 2 === 0 && row % 2 === 0) return getCorner(level - 1, column / 2, row / 2)

  const key = (column * 2 ** 21 + row) * 32 + level
  const known = corners.get(key)
  if (known) return known
  if (corners.size > MAX_CORNERS) corners.clear()
  const corner = placeCorner(level, column, row)
  corners.set(key, corner)
  return corner
}

function placeCorner(level: number, column: number, row: number): Corner {
  const [acrossStep, downStep] = [column % 2, row % 2]
  if (acrossStep && downStep) {
    const around = [-1, 1].flatMap((step) => [
      getCorner(level, column + step, row),
      getCorner(level, column, row + step),
    ])
    const middle = (axis: 0 | 1) => around.reduce((sum, corner) => sum + corner[axis], 0) / 4
    return [middle(0), middle(1)]
  }
  const [fromX, fromY] = getCorner(level, column - acrossStep, row - downStep)
  const [toX, toY] = getCorner(level, column + acrossStep, row + downStep)
  const along = 0.5 + (seededRandom(level, column, row, 1) - 0.5) * 0.3
  const aside = (seededRandom(level, column, row, 2) - 0.5) * 0.14
  const [x, y] = [toX - fromX, toY - fromY]
  return [fromX + x * along - y * aside, fromY + y * along + x * aside]
}

/** The column and row of a corner near the given world coordinates. */
function findCorner(level: number, x: number, y: number) {
  let [column, row] = [Math.round(x * 2 ** level), Math.round(y * 2 ** level)]
  for (let tries = 0; tries < 12; tries++) {
    const corner = getCorner(level, column, row)
    const [right, down] = [(x - corner[0]) * 2 ** level, (y - corner[1]) * 2 ** level].map(
      Math.round,
    )
    if (!right && !down) break
    column += right
    row += down
  }
  return { column, row }
}

/** The columns and rows whose cells cover a square. Yields after each lookup. */
export function* findCells(level: number, left: number, top: number, side: number) {
  const places: ReturnType<typeof findCorner>[] = []
  for (const right of [0, 0.5, 1]) {
    for (const down of [0, 0.5, 1]) {
      places.push(findCorner(level, left + right * side, top + down * side))
      yield
    }
  }
  const cover = (numbers: number[]) => {
    const first = Math.min(...numbers) - 2
    return Array.from({ length: Math.max(...numbers) + 2 - first }, (_, index) => first + index)
  }
  return {
    columns: cover(places.map(({ column }) => column)),
    rows: cover(places.map(({ row }) => row)),
  }
}

/** The coarsest level whose grid has this line. */
export function getStreetLevel(level: number, line: number) {
  let rank = level
  for (let rest = line; rank > REGULAR_LEVEL && rest % 2 === 0; rest /= 2) rank--
  return rank
}
