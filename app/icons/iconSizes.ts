import type { Drawing } from './drawing'
import { chooseSize } from './SquareIconSetBase'

const IconSizes = [16, 20, 24, 28, 32, 48]

const [DEFAULT_SIZE] = IconSizes
const SLIM = 'InstantBookSlimFilled'

const split = (name: string) => {
  const [, base, digits] = name.match(/^(.*?)(\d*)$/) ?? []
  return { base, size: digits ? Number(digits) : DEFAULT_SIZE }
}

/**
 * The size in an icon's name, such as 24 in "Access24" (16 if there is none), and the SVG paths of every size in
 * which the icon exists.
 */
export function getIconSizeAndPathsMap(name: string, paths: Record<string, Drawing>) {
  const { base, size } = split(name)
  const available = IconSizes.filter((each) => `${base}${each}` in paths)
  const pathsMap: Record<number, Drawing> = Object.fromEntries(
    available.map((each) => [each, paths[`${base}${each}`]]),
  )
  return { size, pathsMap }
}

const isSlimIcon = (name: string) => name.startsWith(SLIM)

const knownSize = (size: number) => (IconSizes.includes(size) ? size : DEFAULT_SIZE)

/** A slim drawing is narrower than its height. */
function getSlimIconWidth(size: number) {
  const known = knownSize(size)
  return known - (4 + 2 * IconSizes.indexOf(known))
}

const getWidth = (name: string, size: number) =>
  isSlimIcon(name) ? getSlimIconWidth(size) : knownSize(size)

const getViewbox = (name: string, size: number) =>
  `0 0 ${isSlimIcon(name) ? getSlimIconWidth(size) : size} ${size}`

export function getDimensions(name: string, size: number, pathsMap: Record<number, Drawing>) {
  const pathMapKey = chooseSize(pathsMap, size) ?? DEFAULT_SIZE
  return {
    width: getWidth(name, size),
    height: knownSize(size),
    viewBox: getViewbox(name, pathMapKey),
    pathMapKey,
  }
}
