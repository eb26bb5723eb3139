import type { Node } from 'yoga-layout/load'

export type Props = Record<string, unknown>

export type Box = { x: number; y: number; width: number; height: number }

/** React's internal node of a component. */
export type Fiber = {
  type?: unknown
  memoizedProps?: Props
  return?: Fiber | null
  stateNode?: { canonical?: { publicInstance?: { __internalInstanceHandle?: Fiber } } }
}

/** The state of a view that persists across re-renders. */
export type Identity = {
  tag: number
  fiber: Fiber
  node?: Node
  /** The last rendered state, as it is laid out. */
  view?: View
  /** The position of its parent's content on the screen. */
  origin?: { x: number; y: number }
  /** The view's position in that content. */
  layout?: Box
  /** The view's position on the screen, with all scrolling applied. */
  box?: Box
  scroll: { x: number; y: number }
  /** Props set by `setNativeProps`, until React renders the same ones again. */
  set?: Props
  /** Props set by animations, without React. */
  animated?: Props
}

/** A snapshot of a view. Once it is rendered, every change creates a new one. */
export type View = { name: string; props: Props; children: View[]; identity: Identity }

export const renderedProps = ({ props, identity: { set, animated } }: View): Props =>
  set || animated ? { ...props, ...set, ...animated } : props

export const isText = ({ name }: View) => /^(RCT(Selectable)?Text|Paragraph)$/.test(name)
export const isField = ({ name }: View) => name.includes('TextInput')
export const isScroller = ({ name }: View) => name.endsWith('ScrollView')

/** How much of its height a scroll view on an iPhone keeps free at its end. */
export const bottomInsetOf = ({ props }: View) =>
  (props.contentInset as { bottom?: number } | undefined)?.bottom ?? 0

/** The view and its descendants are hidden from screen readers. */
export const isInaccessible = ({ importantForAccessibility, accessibilityElementsHidden }: Props) =>
  importantForAccessibility === 'no-hide-descendants' || accessibilityElementsHidden === true

const zIndexOf = (view: View) => Number(renderedProps(view).zIndex ?? 0)

/** The children that are in use, from back to front. */
export function childrenOf({ name, children }: View) {
  // Of stacked screens only the top one is in use.
  if (/^RNSScreen.*Container$/.test(name)) {
    return children.filter((child) => renderedProps(child).activityState !== 0).slice(-1)
  }
  return children.some(zIndexOf)
    ? [...children].sort((one, other) => zIndexOf(one) - zIndexOf(other))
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

/** On Android, test IDs have a prefix with the app's package name. */
export const idOf = ({ props }: View) => String(props.testID ?? '').replace(/^.*:id\//, '')

/** Android's lists close the keyboard in JavaScript: the prop is on a React component, not on the native view. */
export function dismissesKeyboard({ identity }: View) {
  let fiber: Fiber | null | undefined = identity.fiber
  do {
    const mode = fiber.memoizedProps?.keyboardDismissMode
    if (mode) return mode !== 'none'
    fiber = fiber.return
  } while (fiber && !/ScrollView$/.test(typeof fiber.type === 'string' ? fiber.type : ''))
  return false
}
