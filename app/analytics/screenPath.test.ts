/*
 * Checks which screens remain when the path exceeds the length of a tag.
 */
import { screenPath } from './screenPath'

const name = (length: number, letter = 'a') => letter.repeat(length)

// The first path has exactly 200 characters, the second would have 201.
test.each([
  ['all names while they fit', [name(99), name(100)], `${name(99)},${name(100)}`],
  ['no truncated name', [name(100, 'x'), name(60), name(39)], `${name(60)},${name(39)}`],
  ['the whole list when the last name alone is too long', ['A', name(200)], `A,${name(200)}`],
])('the path of visited screens holds %s', (_case, screens, path) => {
  expect(screenPath(screens)).toBe(path)
})
