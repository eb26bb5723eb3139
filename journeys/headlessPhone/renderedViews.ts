import {
  childrenOf,
  renderedProps,
  isField,
  isScroller,
  isText,
  type Box,
  type Props,
  type View,
} from './view'

/** A view that is in use, as it lies on the screen. */
export type RenderedView = {
  view: View
  box: Box
  /** What the views around it leave of it. */
  seen: Box
  parent?: RenderedView
  /** Takes what is pressed on it, and with it from all that lies behind. */
  catches: boolean
  isPressable: boolean
}

const endOf = (box: Box, start: 'x' | 'y') => box[start] + (start === 'x' ? box.width : box.height)
export const areaOf = ({ width, height }: Box) => width * height

/** What two boxes have in common. */
export function cut(box: Box, by: Box): Box {
  const x = Math.max(box.x, by.x)
  const y = Math.max(box.y, by.y)
  const width = Math.max(0, Math.min(endOf(box, 'x'), endOf(by, 'x')) - x)
  const height = Math.max(0, Math.min(endOf(box, 'y'), endOf(by, 'y')) - y)
  return { x, y, width, height }
}

/** Less than this nobody notices. */
export const HAIR = 1

export const covers = (front: Box, box: Box) => {
  const common = cut(front, box)
  return common.width > box.width - HAIR && common.height > box.height - HAIR
}

/** Colours are whole numbers that begin with how opaque they are. */
export const hasGround = ({ backgroundColor: color }: Props) =>
  typeof color === 'number' ? color >>> 24 > 0 : color != null

/** Phones leave out a view that only places others. */
function isThere(view: View) {
  const props = renderedProps(view)
  const { borderWidth, onClick, testID, accessible, overflow } = props
  return (
    view.name !== 'RCTView' ||
    hasGround(props) ||
    Boolean(borderWidth || onClick || testID || accessible || overflow === 'hidden')
  )
}

const isPressable = (view: View) =>
  (isField(view) && view.props.editable !== false) ||
  /Switch|GestureHandlerButton/.test(view.name) ||
  typeof view.identity.fiber.memoizedProps?.onClick === 'function'

/** Everything that is in use, the hindmost first. */
export function listRendered(views: View[], screen: Box) {
  const all: RenderedView[] = []
  function look(view: View, around: Box, isTouched: boolean, parent?: RenderedView) {
    const { display, opacity, pointerEvents = 'auto', overflow, transform } = renderedProps(view)
    const { box } = view.identity
    if (!box || display === 'none' || opacity === 0) return
    // What starts outside the screen waits there until it slides in.
    if (transform && areaOf(cut(box, screen)) === 0) return
    const seen = cut(box, around)
    const catches = isTouched && /auto|box-only/.test(String(pointerEvents)) && isThere(view)
    const drawn = { view, box, seen, parent, catches, isPressable: catches && isPressable(view) }
    all.push(drawn)
    if (isText(view) || isField(view)) return
    const inside = isScroller(view) || overflow === 'hidden' ? seen : around
    const areTouched = isTouched && /auto|box-none/.test(String(pointerEvents))
    for (const child of childrenOf(view)) look(child, inside, areTouched, drawn)
  }
  for (const view of views) look(view, screen, true)
  return all
}

/** The views around a view, the innermost first. */
export function* outersOf({ parent }: RenderedView) {
  for (let outer = parent; outer; outer = outer.parent) yield outer
}

export const isInside = (drawn: RenderedView | undefined, outer: RenderedView): boolean =>
  !!drawn && (drawn === outer || isInside(drawn.parent, outer))

type Move = { scroller: RenderedView; x: number; y: number }

/** By how much a scroller can bring a box to its start, its middle or its end: 0, 0.5 or 1. */
function moveTo(part: number, scroller: RenderedView, box: Box): Move {
  const { view, box: area } = scroller
  const content = view.children.at(-1)?.identity.box ?? area
  const { scroll } = view.identity
  const move = (start: 'x' | 'y', length: 'width' | 'height') => {
    const wanted = area[start] - box[start] + (area[length] - box[length]) * part
    const most = Math.max(0, content[length] - area[length]) - scroll[start]
    return Math.max(-most, Math.min(scroll[start], wanted))
  }
  return { scroller, x: move('x', 'width'), y: move('y', 'height') }
}

export const moveBy = (box: Box, moves: Move[]): Box =>
  moves.reduce((moved, { x, y }) => ({ ...moved, x: moved.x + x, y: moved.y + y }), box)

/** Where a view lies, and what is seen of it, once it is scrolled to that part of the screen. */
export function scrollIntoView(drawn: RenderedView, screen: Box, part = 0.5) {
  const moves: Move[] = []
  let seen = drawn.box
  for (const outer of outersOf(drawn)) {
    if (isScroller(outer.view)) {
      moves.push(moveTo(part, outer, seen))
      seen = moveBy(seen, moves.slice(-1))
    }
    if (isScroller(outer.view) || renderedProps(outer.view).overflow === 'hidden') {
      seen = cut(seen, outer.box)
    }
  }
  return { box: moveBy(drawn.box, moves), seen: cut(seen, screen), moves }
}
