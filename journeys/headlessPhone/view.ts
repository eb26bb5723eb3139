import type { Node } from 'yoga-layout/load'

export type Props = Record<string, unknown>

export type Box = { x: number; y: number; width: number; height: number }

/** React's own record of a component. */
export type Fiber = { type?: unknown; memoizedProps?: Props; return?: Fiber | null }

/** What stays the same while a view is drawn again and again. */
export type Identity = {
  tag: number
  fiber: Fiber
  node?: Node
  /** As it is laid out. */
  view?: View
  /** Where its parent's content begins on the screen. */
  origin?: { x: number; y: number }
  /** The view's place in that content. */
  layout?: Box
  /** The view's place on the screen, as far as everything is scrolled. */
  box?: Box
  scroll: { x: number; y: number }
  /** What was set past React, until React draws the same anew. */
  set?: Props
  /** What moves without React. */
  animated?: Props
}

/** One state of a view. Another one takes its place when anything in it changes. */
export type View = { name: string; props: Props; children: View[]; identity: Identity }

export const renderedProps = ({ props, identity: { set, animated } }: View): Props =>
  set || animated ? { ...props, ...set, ...animated } : props

export const isText = ({ name }: View) => /^(RCT(Selectable)?Text|Paragraph)$/.test(name)
export const isField = ({ name }: View) => name.includes('TextInput')
export const isScroller = ({ name }: View) => name.endsWith('ScrollView')

/** The app keeps it from screen readers, with all that it holds. */
export const isUnread = ({ importantForAccessibility, accessibilityElementsHidden }: Props) =>
  importantForAccessibility === 'no-hide-descendants' || accessibilityElementsHidden === true

const depthOf = (view: View) => Number(renderedProps(view).zIndex ?? 0)

/** The views inside that are in use, the hindmost first. */
export function childrenOf({ name, children }: View) {
  // Of the screens that lie above one another only the foremost one is.
  if (/^RNSScreen.*Container$/.test(name)) {
    return children.filter((child) => renderedProps(child).activityState !== 0).slice(-1)
  }
  return children.some(depthOf)
    ? [...children].sort((one, other) => depthOf(one) - depthOf(other))
    : children
}

export function* allIn(views: View[]): Generator<View> {
  for (const view of views) {
    yield view
    yield* allIn(childrenOf(view))
  }
}

export const readText = ({ name, props, children }: View): string =>
  name.endsWith('RawText') ? String(props.text ?? '') : children.map(readText).join('')

/** Android's have the app's name before them. */
export const idOf = ({ props }: View) => String(props.testID ?? '').replace(/^.*:id\//, '')

/** Android's lists put the keyboard away in JavaScript, so only React knows which of them do. */
export function putsKeyboardAway({ identity }: View) {
  let fiber: Fiber | null | undefined = identity.fiber
  do {
    const mode = fiber.memoizedProps?.keyboardDismissMode
    if (mode) return mode !== 'none'
    fiber = fiber.return
  } while (fiber && !/ScrollView$/.test(typeof fiber.type === 'string' ? fiber.type : ''))
  return false
}
