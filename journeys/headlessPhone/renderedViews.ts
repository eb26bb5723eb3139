import {
  bottomInsetOf,
  childrenOf,
  renderedProps,
  isField,
  isScroller,
  isText,
  type Box,
  type Props,
  type View,
} from './view'

/** A view that is in use, with its position on the screen. */
export type RenderedView = {
  view: View
  box: Box
  /** The part of `box` that its ancestors don't clip. */
  seen: Box
  parent?: RenderedView
  /** Receives the taps on it, so that the views behind it don't. */
  receivesTouches: boolean
  isPressable: boolean
}

const endOf = (box: Box, start: 'x' | 'y') => box[start] + (start === 'x' ? box.width : box.height)
export const areaOf = ({ width, height }: Box) => width * height

/** The intersection of two boxes. */
export function intersect(box: Box, by: Box): Box {
  const x = Math.max(box.x, by.x)
  const y = Math.max(box.y, by.y)
  const width = Math.max(0, Math.min(endOf(box, 'x'), endOf(by, 'x')) - x)
  const height = Math.max(0, Math.min(endOf(box, 'y'), endOf(by, 'y')) - y)
  return { x, y, width, height }
}

/** Smaller differences are not visible. */
export const TOLERANCE = 1

export const covers = (front: Box, box: Box) => {
  const common = intersect(front, box)
  return common.width > box.width - TOLERANCE && common.height > box.height - TOLERANCE
}

/** Colours are numbers whose first byte is the alpha channel. */
export const hasBackground = ({ backgroundColor: color }: Props) =>
  typeof color === 'number' ? color >>> 24 > 0 : color != null

/** View flattening: phones create no native view for one that only lays out others. */
function hasNativeView(view: View) {
  const props = renderedProps(view)
  const { borderWidth, onClick, testID, accessible, overflow } = props
  return (
    view.name !== 'RCTView' ||
    hasBackground(props) ||
    Boolean(borderWidth || onClick || testID || accessible || overflow === 'hidden')
  )
}

const isPressable = (view: View) =>
  (isField(view) && view.props.editable !== false) ||
  /Switch|GestureHandlerButton/.test(view.name) ||
  typeof view.identity.fiber.memoizedProps?.onClick === 'function'

/** All views that are in use, from back to front. */
export function listRendered(views: View[], screen: Box) {
  const all: RenderedView[] = []
  function visit(view: View, clip: Box, canBeTouched: boolean, parent?: RenderedView) {
    const { display, opacity, pointerEvents = 'auto', overflow, transform } = renderedProps(view)
    const { box } = view.identity
    if (!box || display === 'none' || opacity === 0) return
    // A transformed view outside the screen waits there until it slides in.
    if (transform && areaOf(intersect(box, screen)) === 0) return
    const seen = intersect(box, clip)
    const receivesTouches =
      canBeTouched && /auto|box-only/.test(String(pointerEvents)) && hasNativeView(view)
    const rendered = {
      view,
      box,
      seen,
      parent,
      receivesTouches,
      isPressable: receivesTouches && isPressable(view),
    }
    all.push(rendered)
    if (isText(view) || isField(view)) return
    const inside = isScroller(view) || overflow === 'hidden' ? seen : clip
    const canChildrenBeTouched = canBeTouched && /auto|box-none/.test(String(pointerEvents))
    for (const child of childrenOf(view)) visit(child, inside, canChildrenBeTouched, rendered)
  }
  for (const view of views) visit(view, screen, true)
  return all
}

/** The views that nothing covers as a whole, such as those of an open sheet. */
export function listInFront(views: View[], screen: Box) {
  const rendered = listRendered(views, screen)
  const topCover = rendered.findLastIndex(
    ({ box, receivesTouches }) => receivesTouches && covers(box, screen),
  )
  return rendered.slice(Math.max(0, topCover))
}

/** The ancestors of a view, the innermost first. */
export function* ancestorsOf({ parent }: RenderedView) {
  for (let outer = parent; outer; outer = outer.parent) yield outer
}

export const isInside = (rendered: RenderedView | undefined, outer: RenderedView): boolean =>
  !!rendered && (rendered === outer || isInside(rendered.parent, outer))

type Move = { scroller: RenderedView; x: number; y: number }

/** How far a scroll view can move a box towards its start, its middle or its end (`part` 0, 0.5 or 1). */
function moveTo(part: number, scroller: RenderedView, box: Box): Move {
  const { view, box: area } = scroller
  const content = view.children.at(-1)?.identity.box ?? area
  const { scroll } = view.identity
  const move = (start: 'x' | 'y', length: 'width' | 'height') => {
    const free = area[length] - (start === 'y' ? bottomInsetOf(view) : 0)
    const distance = area[start] - box[start] + (free - box[length]) * part
    const most = Math.max(0, content[length] - free) - scroll[start]
    return Math.max(-most, Math.min(scroll[start], distance))
  }
  return { scroller, x: move('x', 'width'), y: move('y', 'height') }
}

export const moveBy = (box: Box, moves: Move[]): Box =>
  moves.reduce((moved, { x, y }) => ({ ...moved, x: moved.x + x, y: moved.y + y }), box)

/** The position and the visible part of a view, once it is scrolled to this part of the screen. */
export function scrollIntoView(rendered: RenderedView, screen: Box, part = 0.5) {
  const moves: Move[] = []
  let seen = rendered.box
  for (const outer of ancestorsOf(rendered)) {
    if (isScroller(outer.view)) {
      moves.push(moveTo(part, outer, seen))
      seen = moveBy(seen, moves.slice(-1))
    }
    if (isScroller(outer.view) || renderedProps(outer.view).overflow === 'hidden') {
      seen = intersect(seen, outer.box)
    }
  }
  return { box: moveBy(rendered.box, moves), seen: intersect(seen, screen), moves }
}
