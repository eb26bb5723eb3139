import { GridLayer, type Coords } from 'leaflet'
import { mapColors } from './mapColors'
import { citySeas, worldSeas, type SeaArea } from './mapSeas'
import { chance, findCorner, getCorner, getStreetLevel } from './mapStreets'

const SIZE = 256
/** Hides the hairlines between tiles that are scaled. */
const OVERLAP = 1
/** Below this zoom a map shows whole countries. */
const FIRST_STREETS = 9
/** Its nets have cells of about 120 m. */
const SMALLEST_STREETS = 18
const SMALLEST_CELL = 32
/** How often a cell of a net is a park. */
const parks: Record<number, number> = { 14: 0.05, 16: 0.05 }

type Pen = CanvasRenderingContext2D

/** The land, the seas and a net of streets, drawn without a network. */
export class MapGround extends GridLayer {
  constructor() {
    super({ tileSize: SIZE, updateWhenIdle: false, updateWhenZooming: false })
  }

  protected createTile({ x, y, z }: Coords) {
    const canvas = document.createElement('canvas')
    const size = SIZE + OVERLAP
    const density = Math.min(window.devicePixelRatio || 1, 2)
    canvas.width = canvas.height = size * density
    canvas.style.minWidth = canvas.style.minHeight = `${size}px`
    const pen = canvas.getContext('2d')
    if (!pen) return canvas

    pen.scale(density, density)
    pen.fillStyle = mapColors.land
    pen.fillRect(0, 0, size, size)
    // From here on the world is a square of the side 1, and this tile a part of it.
    const scale = SIZE * 2 ** z
    const toTile = (worldX: number, worldY: number): [number, number] => [
      worldX * scale - x * SIZE,
      worldY * scale - y * SIZE,
    ]
    if (z >= FIRST_STREETS) drawStreets(pen, { x, y, z }, toTile)
    drawSeas(pen, toTile)
    return canvas
  }
}

type ToTile = (worldX: number, worldY: number) => [number, number]

function drawStreets(pen: Pen, { x, y, z }: { x: number; y: number; z: number }, toTile: ToTile) {
  const level = Math.min(z + Math.log2(SIZE / SMALLEST_CELL), SMALLEST_STREETS)
  const tiles = 2 ** z
  const middle = findCorner(level, (x + 0.5) / tiles, (y + 0.5) / tiles)
  // Some cells are smaller than others.
  const reach = 2 ** (level - z) / 2 + 6
  const around = (center: number) =>
    Array.from({ length: reach * 2 }, (_, index) => Math.floor(center - reach) + index)
  const [columns, rows] = [around(middle.column), around(middle.row)]
  const at = (column: number, row: number) => toTile(...getCorner(level, column, row))

  const streets = new Map<number, Path2D>()
  const addStreet = (rank: number, from: [number, number], to: [number, number]) => {
    const path = streets.get(rank) ?? new Path2D()
    path.moveTo(...from)
    path.lineTo(...to)
    streets.set(rank, path)
  }
  /** Small streets end here and there. */
  const isBuilt = (rank: number, column: number, row: number, salt: number) => {
    const width = 2 ** (level - rank)
    const place = [Math.floor(column / width), Math.floor(row / width)] as const
    return rank < 14 || chance(rank, ...place, salt) > 0.22
  }
  for (const column of columns) {
    for (const row of rows) {
      const [across, down] = [getStreetLevel(level, row), getStreetLevel(level, column)]
      const corner = at(column, row)
      if (isBuilt(across, column, row, 3)) addStreet(across, corner, at(column + 1, row))
      if (isBuilt(down, column, row, 4)) addStreet(down, corner, at(column, row + 1))
    }
  }

  const drawParks = (rank: number) => {
    const path = new Path2D()
    const width = 2 ** (level - rank)
    for (const column of columns) {
      for (const row of rows) {
        const place = [Math.floor(column / width), Math.floor(row / width)] as const
        if (chance(rank, ...place, 5) > parks[rank]) continue
        path.moveTo(...at(column, row))
        path.lineTo(...at(column + 1, row))
        path.lineTo(...at(column + 1, row + 1))
        path.lineTo(...at(column, row + 1))
        path.closePath()
      }
    }
    pen.fillStyle = mapColors.park
    pen.fill(path)
  }

  pen.strokeStyle = mapColors.street
  pen.lineCap = pen.lineJoin = 'round'
  const near = 1 + Math.max(0, z - 15) * 0.8
  // A park covers the smaller streets, and the larger ones run around it.
  for (let rank = level; rank > 5; rank--) {
    if (parks[rank]) drawParks(rank)
    const path = streets.get(rank)
    pen.lineWidth = Math.min(1 + (level - rank) * 0.7, 5) * near
    if (path) pen.stroke(path)
  }
}

function drawSeas(pen: Pen, toTile: ToTile) {
  const toBox = ({ west, north, east, south }: SeaArea) => {
    const [[left, top], [right, bottom]] = [toTile(west, north), toTile(east, south)]
    return [left, top, right - left, bottom - top] as const
  }
  const drawSea = ({ rings }: SeaArea) => {
    const path = new Path2D()
    for (const { xs, ys } of rings) {
      xs.forEach((worldX, index) => {
        const point = toTile(worldX, ys[index])
        if (index) path.lineTo(...point)
        else path.moveTo(...point)
      })
      path.closePath()
    }
    pen.fill(path, 'evenodd')
  }

  pen.fillStyle = mapColors.sea
  const cities = citySeas.filter((area) => {
    const [left, top, width, height] = toBox(area)
    return left < SIZE && top < SIZE && left + width > 0 && top + height > 0
  })
  cities.forEach(drawSea)
  // The rough outlines fill what is left.
  const rest = new Path2D()
  rest.rect(0, 0, SIZE + OVERLAP, SIZE + OVERLAP)
  for (const area of cities) rest.rect(...toBox(area))
  pen.clip(rest, 'evenodd')
  drawSea(worldSeas)
}
