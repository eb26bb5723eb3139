import { GridLayer, type Coords, type DoneCallback } from 'leaflet'
import { mapColors } from './mapColors'
import { citySeas, worldSeas, type Box, type SeaArea } from './mapSeas'
import { chance, findCells, getCorner, getStreetLevel } from './mapStreets'

const SIZE = 256
/** Hides the hairlines between tiles that are scaled. */
const OVERLAP = 1
/** Below this zoom a map shows whole countries. */
const FIRST_STREETS = 9
/** The finest net of streets has cells of about 120 m. */
const MIN_STREETS = 18
const MIN_CELL = 32
/** How often a cell of a net is a park. */
const parks: Record<number, number> = { 14: 0.05, 16: 0.05 }

type Pen = CanvasRenderingContext2D

/** The land, the seas and a net of streets, drawn without a network. */
export class MapGround extends GridLayer {
  constructor() {
    super({ tileSize: SIZE, updateWhenIdle: false, updateWhenZooming: false })
  }

  protected createTile({ x, y, z }: Coords, done: DoneCallback) {
    const canvas = document.createElement('canvas')
    const size = SIZE + OVERLAP
    const density = Math.min(window.devicePixelRatio || 1, 2)
    canvas.width = canvas.height = size * density
    canvas.style.minWidth = canvas.style.minHeight = `${size}px`
    const pen = canvas.getContext('2d')
    if (!pen) return canvas

    // From here on the world is a square of the side 1, and this tile a part of it.
    const scale = SIZE * 2 ** z
    const toTile = (worldX: number, worldY: number): [number, number] => [
      worldX * scale - x * SIZE,
      worldY * scale - y * SIZE,
    ]
    function* draw() {
      // The map may have moved on.
      if (!canvas.isConnected) return
      pen!.scale(density, density)
      pen!.fillStyle = mapColors.land
      pen!.fillRect(0, 0, size, size)
      yield
      if (z >= FIRST_STREETS) yield* drawStreets(pen!, { x, y, z }, toTile)
      yield* drawSeas(pen!, toTile)
      done(undefined, canvas)
    }
    drawInTurn(draw())
    return canvas
  }
}

const FRAME_SHARE = 6
/** The steps in which a tile is drawn. */
type Steps = Generator<void, void>
const waiting: Steps[] = []

/** A zoom asks for many tiles at once. Drawn over several frames, they don't hold up a finger. */
function drawInTurn(steps: Steps) {
  waiting.push(steps)
  if (waiting.length === 1) requestAnimationFrame(drawWaiting)
}

function drawWaiting() {
  const end = performance.now() + FRAME_SHARE
  do if (waiting[0].next().done) waiting.shift()
  while (waiting.length && performance.now() < end)
  if (waiting.length) requestAnimationFrame(drawWaiting)
}

type Place = { x: number; y: number; z: number }
type ToTile = (worldX: number, worldY: number) => [number, number]

function* drawStreets(pen: Pen, { x, y, z }: Place, toTile: ToTile): Steps {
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
  /** The cell of a wider net in which a cell lies. */
  const chanceIn = (rank: number, column: number, row: number, salt: number) => {
    const width = 2 ** (level - rank)
    return chance(rank, Math.floor(column / width), Math.floor(row / width), salt)
  }
  /** Small streets end here and there. */
  const isBuilt = (rank: number, column: number, row: number, salt: number) =>
    rank < 14 || chanceIn(rank, column, row, salt) > 0.22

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
        if (chanceIn(rank, column, row, 5) > parks[rank]) return
        path.moveTo(...corners[across][along])
        path.lineTo(...corners[across + 1][along])
        path.lineTo(...corners[across + 1][along + 1])
        path.lineTo(...corners[across][along + 1])
        path.closePath()
      }),
    )
    pen.fillStyle = mapColors.park
    pen.fill(path)
  }

  yield
  pen.strokeStyle = mapColors.street
  pen.lineCap = 'round'
  const near = 1 + Math.max(0, z - 15) * 0.8
  // A park covers the smaller streets, and the larger ones run around it.
  for (let rank = level; rank > 5; rank--) {
    if (parks[rank]) drawParks(rank)
    const path = streets.get(rank)
    pen.lineWidth = Math.min(1 + (level - rank) * 0.7, 5) * near
    if (path) pen.stroke(path)
    yield
  }
}

function* drawSeas(pen: Pen, toTile: ToTile): Steps {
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
    pen.fill(path, 'evenodd')
    // Closes the hairline where the world's two edges meet.
    pen.stroke(path)
  }

  pen.fillStyle = pen.strokeStyle = mapColors.sea
  pen.lineWidth = 1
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
  // The rough outlines fill what is left.
  const rest = new Path2D()
  rest.rect(0, 0, SIZE + OVERLAP, SIZE + OVERLAP)
  for (const { left, top, right, bottom } of boxes) rest.rect(left, top, right - left, bottom - top)
  pen.clip(rest, 'evenodd')
  drawSea(worldSeas)
}
