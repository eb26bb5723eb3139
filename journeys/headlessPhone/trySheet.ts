import { press, propsAround } from './openScreens'
import { areaOf, intersect } from './renderedViews'
import type { Phone } from './startPhone'
import { tryField } from './tryField'
import {
  allIn,
  renderedProps,
  isField,
  isScroller,
  isText,
  isInaccessible,
  readText,
  type Box,
  type View,
} from './view'

/** All texts, fields and buttons that a screen reader finds on the screen. */
function* listAccessible(views: View[], around: Box): Generator<View> {
  for (const view of views) {
    const props = renderedProps(view)
    const { display, opacity, overflow, activityState, accessible } = props
    const seen = intersect(view.identity.box ?? around, around)
    if (isInaccessible(props) || display === 'none' || opacity === 0 || activityState === 0)
      continue
    if ((accessible || isText(view) || isField(view)) && areaOf(seen) > 0) yield view
    yield* listAccessible(view.children, isScroller(view) || overflow === 'hidden' ? seen : around)
  }
}

const readScreen = ({ screen, size }: Phone) =>
  new Map<unknown, string>(
    [...listAccessible(screen.getViews(), { x: 0, y: 0, ...size })].map((view) => [
      view.identity,
      String(view.props.accessibilityLabel ?? readText(view)),
    ]),
  )

/**
 * Opens a sheet, types in its field if it has one, and closes it. While it is open, a screen reader may find only
 * the sheet, and afterwards again everything that was there before.
 */
export async function trySheet(phone: Phone, opener: string) {
  const before = readScreen(phone)
  await press(phone, opener)
  const inside = readScreen(phone)
  const whileWriting = await tryField(phone, { isInSheet: true })
  const [dismiss] = propsAround<() => void>(allIn(phone.screen.getViews()), 'onAccessibilityEscape')
  if (phone.system === 'android') phone.pressBack()
  else dismiss?.()
  await phone.clock.advance(3000)
  const after = readScreen(phone)
  const names = (views: Map<unknown, string>, isFault: (view: unknown) => boolean) =>
    [...views].filter(([view]) => isFault(view)).map(([, name]) => `"${name}"`)
  const faults = {
    'is never read': inside.size > 0 ? [] : [opener],
    'leaves in reach': names(inside, (view) => before.has(view)),
    'hides for good': names(before, (view) => !after.has(view)),
    uncovers: names(after, (view) => !before.has(view)),
  }
  const found = Object.entries(faults)
    .filter(([, names]) => names.length > 0)
    .map(([fault, names]) => `The sheet of ${opener} ${fault}: ${names.join(', ')}`)
  return [...found, ...whileWriting]
}
