/*
 * Checks how pins are thinned out, on square grids of made-up listings around one region: below
 * the limit nothing is dropped, above it the grid decides, and a closer zoom still contains the
 * pins seen before.
 */
import { choosePins, MAX_PINS } from './choosePins'
import type { MapPoint } from './mapGeometry'

const region = { latitude: 37.5, longitude: -122.5, latitudeDelta: 1, longitudeDelta: 1 }

/** A grid of listings that covers four times the area of the region. */
const makePoints = (side: number) =>
  Array.from({ length: side * side }, (_, index): MapPoint => ({
    id: String(index),
    latitude: 36.5 + (2 * Math.floor(index / side)) / side,
    longitude: -123.5 + (2 * (index % side)) / side,
    title: '',
    showInstantBook: false,
    showFavorited: false,
  }))

test('few listings all have a pin; of many, the first in each visible cell, and the selected one', () => {
  // 14 × 14 is 196 points, just within `MAX_PINS`, so the very same array comes back.
  const few = makePoints(14)
  expect(choosePins(few, region)).toBe(few)

  const many = makePoints(70)
  const pins = choosePins(many, region, '1')
  expect(pins.length).toBeGreaterThan(100)
  expect(pins.length).toBeLessThan(2 * MAX_PINS)
  // Point 1 lies at latitude 36.5, a full degree from the centre and beyond the margin of 0.75.
  // Only its selection keeps it.
  expect(pins[0].id).toBe('1')
  expect(pins.slice(1).every(({ latitude }) => Math.abs(latitude - 37.5) <= 0.75)).toBe(true)

  const near = { ...region, latitudeDelta: 0.1, longitudeDelta: 0.1 }
  const inView = many.filter(
    ({ latitude, longitude }) =>
      Math.abs(latitude - 37.5) <= 0.075 && Math.abs(longitude + 122.5) <= 0.075,
  )
  expect(choosePins(many, near).length).toBeGreaterThan(inView.length / 2)
})

test('zooming in keeps the visible pins', () => {
  const many = makePoints(70)
  // Halving the region halves the cells, from 0.25 to 0.125 degrees wide, so the first point of a
  // large cell is also first in its small one.
  const half = { ...region, latitudeDelta: 0.5, longitudeDelta: 0.5 }
  const nearer = choosePins(many, half)
  const kept = choosePins(many, region).filter(
    ({ latitude, longitude }) =>
      Math.abs(latitude - 37.5) <= 0.25 && Math.abs(longitude + 122.5) <= 0.25,
  )
  expect(kept.length).toBeGreaterThan(10)
  expect(nearer).toEqual(expect.arrayContaining(kept))
})
