/*
 * Checks the banner's keyframes at moments when no picture is halfway through a fade, and the
 * carousel's snap offsets against positions worked out from the layout.
 */
import { windowWidth } from 'app/theme/window'
import { BANNER_CYCLE, bannerFades } from './bannerFades'
import { calculateOffsets, CARD_WIDTH } from './carouselGeometry'

/** The opacity that a browser interpolates from the keyframes at a time of the cycle. */
function opacityAt(fade: (typeof bannerFades)[number], time: number) {
  // Sorted by time, because the first picture's fade-out is listed after its later fade-in.
  const steps = Object.entries(fade.keyframes)
    .map(([part, { opacity }]) => ({ at: (parseFloat(part) / 100) * BANNER_CYCLE, opacity }))
    .sort((a, b) => a.at - b.at)
  const next = steps.findIndex(({ at }) => at >= time)
  const [before, after] = [steps[Math.max(0, next - 1)], steps[next]]
  // At time 0 both steps are the same one, and the 1 avoids dividing zero by zero.
  const part = (time - before.at) / (after.at - before.at || 1)
  return before.opacity + part * (after.opacity - before.opacity)
}

test.each([
  [1000, 0],
  [3000, 1],
  [5000, 2],
  [8000, 3],
  [10_300, 0],
  [BANNER_CYCLE, 0],
])('after %i ms the banner shows only picture %i', (time, picture) => {
  const shown = bannerFades.map((fade) => opacityAt(fade, time))
  // The previous picture may still be visible below it.
  expect(shown.findLastIndex((opacity) => opacity === 1)).toBe(picture)
  expect(shown.slice(picture + 1).every((opacity) => opacity === 0)).toBe(true)
})

test('the carousel aligns its first card left and its last one right, and centres the others', () => {
  expect(calculateOffsets(1)).toEqual([0])
  // Four thirds of a card are the window less 32. Adding the gap of 16 gives the window less 16,
  // times two cards.
  expect(calculateOffsets(2)).toEqual([0, (windowWidth - 16) * 2])
  const length = 16 + 5 * CARD_WIDTH + 4 * 16 + 16
  const offsets = calculateOffsets(5)
  expect(offsets[4]).toBeGreaterThan(length - windowWidth)
  for (const card of [1, 2, 3]) {
    const left = 16 + card * (CARD_WIDTH + 16) - offsets[card]
    expect(left + CARD_WIDTH / 2).toBeCloseTo(windowWidth / 2)
  }
})
