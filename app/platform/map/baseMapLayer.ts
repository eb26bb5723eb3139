import { GridLayer, type Coords, type DoneCallback } from 'leaflet'
import { mapColors } from './mapColors'
import { citySeas, worldSeas, type Box, type SeaArea } from './mapSeas'
import { findCells, getCorner, getStreetLevel, seededRandom } from './mapStreets'

const SIZE = 256
/** Hides the hairlines between tiles that are scaled. */
const OVERLAP = 1
/** The lowest zoom with streets. Below it a map shows whole countries. */
const FIRST_STREETS = 9
/** The finest street grid has cells of about 120 m. */
const MIN_STREETS = 18
const MIN_CELL = 32
/** The share of cells that are parks, by the level of the grid. */
const parks: Record<number, number> = { 14: 0.05, 16: 0.05 }

type Context2D = CanvasRenderingContext2D

/** The base map: land, seas and a generated street grid, drawn on canvas without a network. */
export class BaseMapLayer extends GridLayer {
  constructor() {
    super({ tileSize: SIZE, updateWhenIdle: false, updateWhenZooming: false })
  }

  protected createTile({ x, y, z }: Coords, done: DoneCallback) {
    const canvas = document.createElement('canvas')
    const size = SIZE + OVERLAP
    const density = Math.min(window.devicePixelRatio || 1, 2)
    canvas.width = canvas.height = size * density
    canvas.style.minWidth = canvas.style.minHeight = `${size}px`
    const context = canvas.getContext('2d')
    if (!context) return canvas

    // World coordinates run from 0 to 1. This tile is a part of that square.
    const scale = SIZE * 2 ** z
    const toTile = (worldX: number, worldY: number): [number, number] => [
      worldX * scale - x * SIZE,
      worldY * scale - y * SIZE,
    ]
    function* draw() {
      // The tile may have been removed by now.
      if (!canvas.isConnected) return
      context!.scale(density, density)
      context!.fillStyle = mapColors.land
      context!.fillRect(0, 0, size, size)
      yield
      if (z >= FIRST_STREETS) yield* drawStreets(context!, { x, y, z }, toTile)
      yield* drawSeas(context!, toTile)
      done(undefined, canvas)
    }
    drawInSlices(draw())
    return canvas
  }
}

const FRAME_BUDGET = 6
/** A tile is drawn in steps. */
type Steps = Generator<void, void>
const queue: Steps[] = []

/** Time slicing: a zoom needs many tiles at once. Spread over several frames, they don't block the UI. */
function drawInSlices(steps: Steps) {
  queue.push(steps)
  if (queue.length === 1) requestAnimationFrame(drawNextSlice)
}

function drawNextSlice() {
  const end = performance.now() + FRAME_BUDGET
  do if (queue[0].next().done) queue.shift()
  while (queue.length && performance.now() < end)
  if (queue.length) requestAnimationFrame(drawNextSlice)
}

type TileCoords = { x: number; y: number; z: number }
type ToTile = (worldX: number, worldY: number) => [number, number]

function* drawStreets(context: Context2D, { x, y, z }: TileCoords, toTile: ToTile): Steps {
  const level = Math.min(z + Math.log2(SIZE / MIN_CELL), MIN_STREETS)
  const { columns, rows } = yield* findCells(level, x / 2 ** z, y / 2 ** z, 1 / 2 ** z)
  const corners = [...columns, columns[columns.length - 1] + 1].map((column) =>
    [...rows, rows[rows.length - 1] + 1].map((row) => toTile(...getCorner(level, column, row))),
  )
  yield
  const streets = new Map<number, Path2D>()
  const getPath = (rank: number) => {
    const path = streets.get(rank) ?? new Path2D()
    streets.set(rank, path)
    return path
  }
  /** A random number for the cell of a coarser grid that contains this cell. */
  const randomInCell = (rank: number, column: number, row: number, salt: number) => {
    const width = 2 ** (level - rank)
    return seededRandom(rank, Math.floor(column / width), Math.floor(row / width), salt)
  }
  /** Leaves out some of the small streets. */
  const isBuilt = (rank: number, column: number, row: number, salt: number) =>
    rank < 14 || randomInCell(rank, column, row, salt) > 0.22

  columns.forEach((column, across) => {
    const down = getStreetLevel(level, column)
    rows.forEach((row, along) => {
      const corner = corners[across][along]
      const right = getStreetLevel(level, row)
      if (isBuilt(right, column, row, 3)) {
        getPath(right).moveTo(...corner)
        getPath(right).lineTo(...corners[across + 1][along])
      }
      if (isBuilt(down, column, row, 4)) {
        getPath(down).moveTo(...corner)
        getPath(down).lineTo(...corners[across][along + 1])
      }
    })
  })

  const drawParks = (rank: number) => {
    const path = new Path2D()
    columns.forEach((column, across) =>
      rows.forEach((row, along) => {
        if (randomInCell(rank, column, row, 5) > parks[rank]) return
        path.moveTo(...corners[across][along])
        path.lineTo(...corners[across + 1][along])
        path.lineTo(...corners[across + 1][along + 1])
        path.lineTo(...corners[across][along + 1])
        path.closePath()
      }),
    )
    context.fillStyle = mapColors.park
    context.fill(path)
  }

  yield
  context.strokeStyle = mapColors.street
  context.lineCap = 'round'
  const zoomFactor = 1 + Math.max(0, z - 15) * 0.8
  // A park covers the smaller streets, and the larger ones run around it.
  for (let rank = level; rank > 5; rank--) {
    if (parks[rank]) drawParks(rank)
    const path = streets.get(rank)
    context.lineWidth = Math.min(1 + (level - rank) * 0.7, 5) * zoomFactor
    if (path) context.stroke(path)
    yield
  }
}

function* drawSeas(context: Context2D, toTile: ToTile): Steps {
  const toBox = ({ west, north, east, south }: Box) => {
    const [[left, top], [right, bottom]] = [toTile(west, north), toTile(east, south)]
    return { left, top, right, bottom }
  }
  const isOnTile = (place: Box) => {
    const { left, top, right, bottom } = toBox(place)
    return left < SIZE + OVERLAP && top < SIZE + OVERLAP && right > 0 && bottom > 0
  }
  const drawSea = ({ rings }: SeaArea) => {
    const path = new Path2D()
    for (const { xs, ys } of rings.filter(isOnTile)) {
      xs.forEach((worldX, index) => {
        const point = toTile(worldX, ys[index])
        if (index) path.lineTo(...point)
        else path.moveTo(...point)
      })
      path.closePath()
    }
    context.fill(path, 'evenodd')
    // Closes the hairline where the world's two edges meet.
    context.stroke(path)
  }

  context.fillStyle = context.strokeStyle = mapColors.sea
  context.lineWidth = 1
  const cities = citySeas.filter(isOnTile)
  for (const city of cities) {
    yield
    drawSea(city)
  }
  const boxes = cities.map(toBox)
  if (boxes.some((box) => box.left <= 0 && box.top <= 0 && box.right > SIZE && box.bottom > SIZE)) {
    return
  }
  yield
  // The coarse outlines fill the rest of the tile.
  const rest = new Path2D()
  rest.rect(0, 0, SIZE + OVERLAP, SIZE + OVERLAP)
  for (const { left, top, right, bottom } of boxes) rest.rect(left, top, right - left, bottom - top)
  context.clip(rest, 'evenodd')
  drawSea(worldSeas)
}
