/*
 * Checks what the icon components render for given props, and how a drawing size is picked for a
 * requested width. The render tests read the results back from the svg element and the element
 * around it, while the size tests call the helper functions directly on small tables. Importing
 * registerDrawings hands over the drawings as a side effect, so the import has to stay although no
 * name is taken from it.
 */
import { render } from '@testing-library/react'
import type { ComponentType } from 'react'
import { Icon } from './Icon'
import { IconNameBase } from './IconNameBase'
import type { IconProperties } from './iconProperties'
import { getDimensions, getIconSizeAndPathsMap } from './iconSizes'
import * as namedIcons from './namedIcons'
import './registerDrawings'
import { paths } from './sizedPaths'
import { chooseSize } from './SquareIconSetBase'

// The count covers the module's value exports: adding an icon means raising 209, and a helper
// exported from there would be rendered here as an icon too.
test('each of the 209 named icons renders a shape', () => {
  const icons = Object.entries(namedIcons)
  expect(icons).toHaveLength(209)
  // Gathers the names of failing icons, so that the final assertion lists them together instead of
  // stopping at the first.
  const empty = icons.filter(([, NamedIcon]) => {
    const { container, unmount } = render(<NamedIcon />)
    const shapes = container.querySelectorAll('path[d]:not([d=""])').length
    unmount()
    return shapes === 0
  })
  expect(empty.map(([name]) => name)).toEqual([])
})

type Props = IconProperties & { filledIn?: boolean }
/**
 * Gives the exports one props type, so that a row can name its icon by string and pass filledIn,
 * which InfoIcon takes.
 */
const byName: Record<string, ComponentType<Props>> = { ...namedIcons }
const testID = 'mine'

// The caller's props, the icon's own defaults, and what no caller can change.
test.each<[string, Props, string, string | null]>([
  ['AccessIcon', { width: 16, height: 16 }, '16x16 of 0 0 32 32', null],
  ['AccountIcon', { filled: true }, '24x24 of 0 0 16 16', null],
  ['AccountIcon', { filled: true, width: 24 }, '24x24 of 0 0 20 20', null],
  ['DownloadIcon', { width: 28, filled: true, testID }, '28x28 of 0 0 24 24', 'mine'],
  ['DownloadIcon', { width: 40 }, '40x40 of 0 0 32 32', 'downloadIcon'],
  ['GalleryPhotoIcon', { width: 16, height: 20 }, '16x20 of 0 0 20 20', 'galleryPhotoIcon'],
  ['FilterIcon', { height: 24, testID }, '20x24 of 0 0 20 20', 'filterIcon'],
  ['FavoriteIcon', { testID }, '24x24 of 0 0 24 24', 'mine'],
  ['InstantBookingIcon', { filled: true, testID }, '24x24 of 0 0 24 24', 'instantBookingIcon'],
  ['ClockIcon', { filled: true, width: 24 }, '24x20 of 0 0 20 20', null],
  ['InfoIcon', { filledIn: true }, '24x24 of 0 0 16 16', 'infoIcon'],
  ['ApplePayMarkIcon', { width: 72, testID }, '36x24 of 0 0 36 24', null],
])('%s with the props %j renders as %s with the test ID %s', (name, properties, canvas, id) => {
  const NamedIcon = byName[name]
  const svg = render(<NamedIcon {...properties} />).container.querySelector('svg')!
  // Width and height default separately: the solid ClockIcon with a width of 24 keeps its own
  // height of 20, hence 24x20.
  const size = `${svg.getAttribute('width')}x${svg.getAttribute('height')}`
  expect(`${size} of ${svg.getAttribute('viewBox')}`).toBe(canvas)
  // The test ID sits on the element around the svg, and null means that there is none.
  expect(svg.parentElement?.getAttribute('data-testid')).toBe(id)
})

const none = () => []

// The largest size not above the width wins, so 28 takes 24. A width below the smallest size takes
// the smallest, as does a missing width.
test.each([
  [{ 24: none, 32: none }, 28, 24],
  [{ 24: none, 32: none }, 40, 32],
  [{ 24: none, 32: none }, 20, 24],
  [{ 16: none, 20: none }, undefined, 16],
  [{}, 24, undefined],
])('of the sizes %j a width of %s takes %s', (pathsMap, width, size) => {
  expect(chooseSize(pathsMap, width)).toBe(size)
})

const square = {
  Account16: () => ['a'],
  Account24: () => ['b'],
  Account32: () => ['c'],
  AccountAdd24: () => ['d'],
  Arcade24: () => ['e'],
}
const slim = { InstantBookSlimFilled20: () => ['a'], InstantBookSlimFilled32: () => ['b'] }

// An unavailable suffix falls back in two separate ways: Account40 is laid out at 16 by 16 but
// takes the view box of its drawing of 32, while Arcade16 keeps its 16 and borrows the drawing of
// 24.
test.each([
  [square, 'Account24', 24, 24, '0 0 24 24'],
  [square, 'Account', 16, 16, '0 0 16 16'],
  [square, 'Account40', 16, 16, '0 0 32 32'],
  [square, 'Arcade16', 16, 16, '0 0 24 24'],
  [slim, 'InstantBookSlimFilled20', 14, 20, '0 0 14 20'],
  [slim, 'InstantBookSlimFilled48', 34, 48, '0 0 20 32'],
  [slim, 'InstantBookSlimFilled40', 12, 16, '0 0 20 32'],
])('of %j, %s is rendered %s by %s with the view box %s', (table, name, width, height, viewBox) => {
  const { size, pathsMap } = getIconSizeAndPathsMap(name, table)
  expect(getDimensions(name, size, pathsMap)).toMatchObject({ width, height, viewBox })
})

test('the sized set has its 267 base names, and an unknown name renders nothing', () => {
  const names: string[] = Object.values(IconNameBase)
  // A Set drops duplicates, so two members with the same value would bring the size below 267.
  expect(new Set(names).size).toBe(267)
  expect(names.filter((name) => !paths[`${name}24`])).toEqual([])
  expect(render(<Icon name="Nothing24" testID="none" />).container.innerHTML).toBe('')
})
