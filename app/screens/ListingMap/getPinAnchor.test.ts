/*
 * Checks the anchor in the middle, at the edges and beyond them.
 */
import { getPinAnchor } from './getPinAnchor'

/**
 * Spans longitudes 19 to 21, so 20.9 is at position 0.95 and gives 1 - 0.05 / 0.1 / 2 = 0.75.
 */
const region = { latitude: 10, longitude: 20, latitudeDelta: 2, longitudeDelta: 2 }

test.each([
  ['in the middle', 10, 20, 0.5, 0.5],
  ['on the left edge', 10, 19, 0, 0.5],
  ['near the right edge', 10, 20.9, 0.75, 0.5],
  ['just outside on the left', 10, 18.9, 1, 0.5],
  ['far outside', 10, 30, 0.5, 0.5],
  ['in the upper right corner', 11, 21, 1, 0],
])('a pin %s is not cut', (_place, latitude, longitude, x, y) => {
  const anchor = getPinAnchor({ latitude, longitude }, region)
  expect(anchor.x).toBeCloseTo(x)
  expect(anchor.y).toBeCloseTo(y)
})
