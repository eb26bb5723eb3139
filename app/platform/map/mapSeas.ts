import seas from 'app/assets/seas.json'

export type Box = { west: number; north: number; east: number; south: number }
type Ring = Box & { xs: Float64Array; ys: Float64Array }
export type SeaArea = Box & { rings: Ring[] }

/** The Mercator projection: maps longitude and latitude to world coordinates from 0 to 1. */
export const toX = (longitude: number) => longitude / 360 + 0.5
export const toY = (latitude: number) =>
  0.5 - Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI)

/** A ring is delta-encoded: its first point, then the steps from point to point. */
function readRing(steps: number[], unit: number): Ring {
  const xs = new Float64Array(steps.length / 2)
  const ys = new Float64Array(steps.length / 2)
  let [longitude, latitude] = [0, 0]
  xs.forEach((_, index) => {
    longitude += steps[index * 2]
    latitude += steps[index * 2 + 1]
    xs[index] = toX(longitude * unit)
    ys[index] = toY(latitude * unit)
  })
  return {
    xs,
    ys,
    west: Math.min(...xs),
    north: Math.min(...ys),
    east: Math.max(...xs),
    south: Math.max(...ys),
  }
}

const areas = seas.map(({ box: [west, south, east, north], unit, rings }): SeaArea => {
  let read: Ring[] | undefined
  return {
    west: toX(west),
    north: toY(north),
    east: toX(east),
    south: toY(south),
    // Decoded lazily, since most maps show one area.
    get rings() {
      return (read ??= rings.map((steps) => readRing(steps, unit)))
    },
  }
})

/** Cities by the sea in detail, and the outlines of the whole world. */
export const citySeas = areas.slice(0, -1)
export const worldSeas = areas[areas.length - 1]
