import { render } from '@testing-library/react'
import { chooseSize } from './SquareIconSetBase'
import { Icon } from './Icon'
import { getDimensions, getIconSizeAndPathsMap } from './iconSizes'
import * as namedIcons from './namedIcons'
import { paths } from './sizedPaths'

test('each of the 209 named icons draws something', () => {
  const icons = Object.entries(namedIcons)
  expect(icons).toHaveLength(209)
  const empty = icons.filter(([, NamedIcon]) => {
    const { container, unmount } = render(<NamedIcon />)
    const shapes = container.querySelectorAll('path[d]:not([d=""])').length
    unmount()
    return shapes === 0
  })
  expect(empty.map(([name]) => name)).toEqual([])
})

test.each([
  [{ 24: [], 32: [] }, 28, 24],
  [{ 24: [], 32: [] }, 40, 32],
  [{ 24: [], 32: [] }, 20, 24],
  [{ 16: [], 20: [] }, undefined, 16],
  [{}, 24, undefined],
])('of the sizes %j a width of %s draws %s', (pathsMap, width, size) => {
  expect(chooseSize(pathsMap, width)).toBe(size)
})

const drawn = {
  Account16: ['a'],
  Account24: ['b'],
  Account32: ['c'],
  AccountAdd24: ['d'],
  Arcade24: ['e'],
}
const slim = { InstantBookSlimFilled20: ['a'], InstantBookSlimFilled32: ['b'] }

test.each([
  [drawn, 'Account24', 24, 24, '0 0 24 24'],
  [drawn, 'Account', 16, 16, '0 0 16 16'],
  [drawn, 'Account40', 16, 16, '0 0 32 32'],
  [drawn, 'Arcade16', 16, 16, '0 0 24 24'],
  [slim, 'InstantBookSlimFilled20', 14, 20, '0 0 14 20'],
  [slim, 'InstantBookSlimFilled48', 34, 48, '0 0 20 32'],
  [slim, 'InstantBookSlimFilled40', 12, 16, '0 0 20 32'],
])('of %j, %s is drawn %s by %s showing %s', (table, name, width, height, viewBox) => {
  const { size, pathsMap } = getIconSizeAndPathsMap(name, table)
  expect(getDimensions(name, size, pathsMap)).toMatchObject({ width, height, viewBox })
})

test('the sized set has its 267 base names, and an unknown name draws nothing', () => {
  const bases = new Set(Object.keys(paths).map((name) => name.replace(/\d+$/, '')))
  expect(bases.size).toBe(267)
  expect(render(<Icon name="Nothing24" testID="none" />).container.innerHTML).toBe('')
})
