import { press, propsAround } from './openScreens'
import { areaOf, cut } from './renderedViews'
import type { Phone } from './startPhone'
import { tryField } from './tryField'
import {
  allIn,
  renderedProps,
  isField,
  isScroller,
  isText,
  isUnread,
  readText,
  type Box,
  type View,
} from './view'

/** All texts, fields and buttons that the system's screen reader finds on the screen. */
function* listRead(views: View[], around: Box): Generator<View> {
  for (const view of views) {
    const props = renderedProps(view)
    const { display, opacity, overflow, activityState, accessible } = props
    const seen = cut(view.identity.box ?? around, around)
    if (isUnread(props) || display === 'none' || opacity === 0 || activityState === 0) continue
    if ((accessible || isText(view) || isField(view)) && areaOf(seen) > 0) yield view
    yield* listRead(view.children, isScroller(view) || overflow === 'hidden' ? seen : around)
  }
}

const read = ({ screen, size }: Phone) =>
  new Map<unknown, string>(
    [...listRead(screen.getViews(), { x: 0, y: 0, ...size })].map((view) => [
      view.identity,
      String(view.props.accessibilityLabel ?? readText(view)),
    ]),
  )

/**
 * Opens a sheet, writes in its field if it has one, and leaves it: a screen reader finds nothing else,
 * and then again all that was there.
 */
export async function trySheet(phone: Phone, opener: string) {
  const before = read(phone)
  await press(phone, opener)
  const inside = read(phone)
  const whileWriting = await tryField(phone, { isInSheet: true })
  const [leave] = propsAround<() => void>(allIn(phone.screen.getViews()), 'onAccessibilityEscape')
  if (phone.system === 'android') phone.pressBack()
  else leave?.()
  await phone.clock.pass(3000)
  const after = read(phone)
  const names = (views: Map<unknown, string>, isMeant: (view: unknown) => boolean) =>
    [...views].filter(([view]) => isMeant(view)).map(([, name]) => `"${name}"`)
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
