import { texts as german } from 'app/i18n/texts/de-DE'
import { texts as american } from 'app/i18n/texts/en-US'
import {
  areaOf,
  covers,
  intersect,
  TOLERANCE,
  hasBackground,
  isInside,
  listInFront,
  moveBy,
  ancestorsOf,
  scrollIntoView,
  type RenderedView,
} from './renderedViews'
import type { Phone } from './startPhone'
import {
  renderedProps,
  idOf,
  isField,
  isScroller,
  isText,
  isInaccessible,
  dismissesKeyboard,
  readText,
  type Box,
  type View,
} from './view'

/** Smaller overlaps don't matter to a finger. */
const MIN_OVERLAP = 4
/** The minimum touch target, in points. A smaller button needs only its own size. */
const TOUCH_TARGET = 44
/** The height that has to be visible at once of a text that scrolls. */
const LINE = 16

/** Only the app's own texts always have to fit; those of users may be shortened. */
const ownTexts = new Set(
  [american, german]
    .flatMap((groups) => Object.values<Record<string, string>>(groups))
    .flatMap((group) => Object.values(group)),
)

const readTexts = (view: View): string =>
  isText(view) ? readText(view) : view.children.map(readTexts).filter(Boolean).join(' ')

/** Is only for screen readers: the app's `VisuallyHidden`. */
const isVisuallyHidden = ({ props: { width, height } }: View) => width === 1 && height === 1

export function nameOf(view: View) {
  const { accessibilityLabel, placeholder, nativeID } = view.props
  const text = String(accessibilityLabel ?? placeholder ?? readTexts(view)).slice(0, 50)
  const name = [idOf(view), text && `"${text}"`].filter(Boolean).join(' ')
  return name || String(nativeID ?? 'a view without a name')
}

const describeBox = ({ x, y, width, height }: Box) => {
  const [left, top, wide, high] = [x, y, width, height].map(Math.round)
  return `${wide} x ${high} at ${left}, ${top}`
}

/** Finds what can't be tapped, read or seen on the screen. Each fault names the view and its position. */
export function findFaults({ screen, size, fontScale, texts, keyboard: { getHeight } }: Phone) {
  const { width, height, insets } = size
  const keyboard = getHeight()
  const whole = { x: 0, y: 0, width, height }
  const between = (top: number, bottom: number) => ({ ...whole, y: top, height: bottom - top })
  const withoutBars = between(insets.top, height - insets.bottom)
  const end = height - Math.max(insets.bottom, keyboard)
  const freeArea = between(insets.top, end)

  const inFront = listInFront(screen.getViews(), whole)

  function* checkText(entry: RenderedView) {
    const { view, box } = entry
    const text = readText(view)
    const isSeparator = !/[\p{L}\p{N}]/u.test(text)
    if (isSeparator || isVisuallyHidden(view)) return
    if (areaOf(box) === 0) {
      yield `has no ${box.width === 0 ? 'width' : 'height'}`
      return
    }
    const needed = texts.measure(view, box.width + TOLERANCE)
    const place = scrollIntoView(entry, whole)
    const isFitted = view.props.adjustsFontSizeToFit
    if (needed.isShortened && !isFitted && ownTexts.has(text)) yield 'is shortened'
    // A word with a hyphen may break.
    const isWhole = !/[-\u00AD]/.test(text)
    if (needed.breaksWord && isWhole && ownTexts.has(text)) yield 'breaks a word'
    if (needed.height > box.height + TOLERANCE)
      yield `needs a height of ${Math.ceil(needed.height)}`
    if (covers(place.seen, place.box)) return
    // A text that is higher than its scroll view is read by scrolling: its first and last lines have to be visible.
    const canBeRead = [box.y, box.y + box.height - LINE].every((y) => {
      const line = scrollIntoView({ ...entry, box: { ...box, y, height: LINE } }, whole)
      return covers(line.seen, line.box)
    })
    if (!canBeRead) yield `is cut to ${describeBox(place.seen)}`
  }

  /** The fault of a button that is scrolled to this part of the screen (0 to 1). */
  function checkButton(entry: RenderedView, part: number) {
    const { box, seen, moves } = scrollIntoView(entry, whole, part)
    const [wide, high] = [Math.min(box.width, width), Math.min(box.height, TOUCH_TARGET)]
    if (seen.width < wide - TOLERANCE || seen.height < high - TOLERANCE)
      return 'lies outside the screen'
    const keepsKeyboard = !moves.some(({ scroller }) => dismissesKeyboard(scroller.view))
    if (intersect(seen, keepsKeyboard ? freeArea : withoutBars).height < high * 0.75) {
      return keyboard ? 'lies under the keyboard' : "lies under the system's bar"
    }
    for (const front of inFront.slice(inFront.indexOf(entry) + 1)) {
      if (!front.receivesTouches || isInside(front, entry)) continue
      const shared = moves.filter(({ scroller }) => isInside(front, scroller))
      const place = moveBy(shared.length > 0 ? front.box : front.seen, shared)
      const common = intersect(place, seen)
      if (common.width <= MIN_OVERLAP || common.height <= MIN_OVERLAP) continue
      // A smaller view that lies on this one, such as a button on a card.
      if (covers(box, place) && areaOf(place) < areaOf(box) / 2) continue
      return `lies under ${nameOf(front.view)} (${describeBox(place)})`
    }
  }

  /** A list or a map is the main content of its screen: it has to fill the space that the rest leaves. */
  function* checkSpace(entry: RenderedView) {
    const { view, box, seen } = entry
    const isWide = seen.width > width / 2 && !/Horizontal/.test(view.name) && !view.props.horizontal
    const around = [...ancestorsOf(entry)]
    if (!isWide || around.some((outer) => isScroller(outer.view))) return
    const ofScreen = around.slice(
      0,
      around.findIndex((outer) => /^RNSScreen/.test(outer.view.name)),
    )
    const ground =
      ofScreen.findLast((outer) => hasBackground(renderedProps(outer.view)))?.seen ?? seen
    const above = seen.y - Math.max(ground.y, insets.top)
    if (above > (height / 3) * fontScale) yield `has ${Math.round(above)} points above it`
    const content = view.children.at(-1)?.identity.box
    if (isScroller(view) && content && content.height <= box.height + TOLERANCE) return
    const bottom = seen.y + seen.height
    const below = inFront.filter(
      (entry) => (isText(entry.view) || entry.isPressable) && entry.seen.y >= bottom - MIN_OVERLAP,
    )
    const next = Math.min(end, ground.y + ground.height, ...below.map((entry) => entry.seen.y))
    if (next - bottom > TOUCH_TARGET)
      yield `leaves ${Math.round(next - bottom)} points below it empty`
  }

  function* checkView(entry: RenderedView) {
    const { view, box, isPressable } = entry
    if (isText(view)) yield* checkText(entry)
    // A sheet that is only as high as its content has a scroll view that is turned off.
    const isList = isScroller(view) && view.props.scrollEnabled !== false
    if (isList || /MapView$|AIRMap$/.test(view.name)) yield* checkSpace(entry)
    if (!isPressable || areaOf(box) === 0) return
    const { accessible, role, accessibilityRole } = view.props
    if (
      accessible &&
      !isInaccessible(view.props) &&
      !isField(view) &&
      !(role || accessibilityRole)
    ) {
      yield 'is no button to a screen reader'
    }
    const fault = checkButton(entry, 0.5)
    if (fault && [0, 1].every((part) => checkButton(entry, part))) yield fault
  }

  const faults = inFront.flatMap((entry) =>
    [...checkView(entry)].map(
      (fault) => `${nameOf(entry.view)} (${describeBox(entry.box)}) ${fault}`,
    ),
  )
  return inFront.some((entry) => entry.isPressable) ? faults : ['Nothing can be pressed']
}
