import { findFaults } from './findFaults'
import { press } from './openScreens'
import { areaOf, intersect } from './renderedViews'
import type { Phone } from './startPhone'
import { enterText, findField, tryField } from './tryField'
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

/** All texts, fields and buttons that a screen reader finds in this area. */
function* listAccessible(views: View[], around: Box): Generator<View> {
  for (const view of views) {
    const props = renderedProps(view)
    const { display, opacity, activityState, accessible } = props
    const seen = intersect(view.identity.box ?? around, around)
    if (isInaccessible(props) || display === 'none' || opacity === 0 || activityState === 0)
      continue
    if ((accessible || isText(view) || isField(view)) && areaOf(seen) > 0) yield view
    yield* listAccessible(view.children, isScroller(view) ? seen : around)
  }
}

/** Also what is below the screen: closed sheets wait there, and VoiceOver would find them. */
const readScreen = ({ screen, size }: Phone) =>
  new Map<unknown, string>(
    [...listAccessible(screen.getViews(), { x: 0, y: 0, ...size, height: 2 * size.height })].map(
      (view) => [view.identity, String(view.props.accessibilityLabel ?? readText(view))],
    ),
  )

/** Closes the open sheet, or without one the screen, as somebody with a screen reader does. */
export async function goBack({ system, screen, clock, pressBack }: Phone) {
  const scope = [...allIn(screen.getViews())].findLast((view) => view.props.onAccessibilityEscape)
  if (system === 'android') pressBack()
  else if (scope) screen.send(scope.identity, 'topAccessibilityEscape')
  await clock.advance(3000)
}

/**
 * Types in the field of the screen if it has one, and opens a sheet, which the keyboard must not cover. Types in its
 * field, too, and closes it. While the sheet is open, a screen reader may find only the sheet, and afterwards again
 * everything that was there before.
 */
export async function trySheet(phone: Phone, opener: string) {
  const before = readScreen(phone)
  const field = findField(phone)
  if (field) {
    phone.screen.command(field, 'focus')
    await enterText(phone, field, 'The roof leaks.')
  }
  await press(phone, opener)
  const covered = field ? findFaults(phone) : []
  const inside = readScreen(phone)
  const whileWriting = await tryField(phone, { isInSheet: true })
  await goBack(phone)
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
  return [
    ...found,
    ...covered.map((fault) => `In the sheet of ${opener}, ${fault}`),
    ...whileWriting,
  ]
}
