/*
 * Checks the window of dots at the start, middle and end of long and short carousels.
 */
import { pageDots } from './pageDots'

// The active page, its dot, and which ends are small.
test.each([
  [10, 0, [0, false, true]],
  [10, 1, [1, false, true]],
  [10, 2, [2, false, true]],
  [10, 3, [2, true, true]],
  [10, 7, [2, true, true]],
  [10, 8, [3, true, false]],
  [10, 9, [4, true, false]],
  [7, 4, [2, true, true]],
  [7, 5, [3, true, false]],
  [5, 4, [4, false, false]],
  [3, 1, [1, false, false]],
])('of %i pages at %i', (numItems, activeIndex, expected) => {
  // Near the end, dots count from the back: page 8 of 10 gives 5 - 2 = 3.
  const { current, isFirstSmall, isLastSmall } = pageDots(numItems, activeIndex)
  expect([current, isFirstSmall, isLastSmall]).toEqual(expected)
})

test('no pages have no dots', () => expect(pageDots(0, 0).count).toBe(0))
