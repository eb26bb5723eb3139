import { texts as german } from 'app/i18n/texts/de-DE'
import { texts as american } from 'app/i18n/texts/en-US'
import {
  areaOf,
  covers,
  cut,
  HAIR,
  hasGround,
  isInside,
  listRendered,
  moveBy,
  outersOf,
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
  isUnread,
  putsKeyboardAway,
  readText,
  type Box,
  type View,
} from './view'

/** Less than this no finger feels. */
const EDGE = 4
/** What a finger needs of a large button. */
const FINGER = 44
/** What is seen at once of a text that scrolls. */
const LINE = 16

/** The app has to leave room for its own texts. */
const ownTexts = new Set(
  [american, german]
    .flatMap((groups) => Object.values<Record<string, string>>(groups))
    .flatMap((group) => Object.values(group)),
)

const readTexts = (view: View): string =>
  isText(view) ? readText(view) : view.children.map(readTexts).filter(Boolean).join(' ')

export function nameOf(view: View) {
  const { accessibilityLabel, placeholder, nativeID } = view.props
  const text = String(accessibilityLabel ?? placeholder ?? readTexts(view)).slice(0, 50)
  const name = [idOf(view), text && `"${text}"`].filter(Boolean).join(' ')
  return name || String(nativeID ?? 'a view without a name')
}

const tell = ({ x, y, width, height }: Box) => {
  const [left, top, wide, high] = [x, y, width, height].map(Math.round)
  return `${wide} x ${high} at ${left}, ${top}`
}

/** Looks for what can't be pressed, read or seen, and tells of each with its name and place. */
export function findFaults({ screen, size, letters, texts, keyboard: { getHeight } }: Phone) {
  const { width, height, insets } = size
  const keyboard = getHeight()
  const whole = { x: 0, y: 0, width, height }
  const between = (top: number, bottom: number) => ({ ...whole, y: top, height: bottom - top })
  const withoutBars = between(insets.top, height - insets.bottom)
  const end = height - Math.max(insets.bottom, keyboard)
  const free = between(insets.top, end)

  const drawn = listRendered(screen.getViews(), whole)
  const curtain = drawn.findLastIndex(({ box, catches }) => catches && covers(box, whole))
  const inFront = drawn.slice(Math.max(0, curtain))

  function* lookAtText(entry: RenderedView) {
    const { view, box } = entry
    const text = readText(view)
    // Points between words, and headings that are only read aloud.
    if (!/[\p{L}\p{N}]/u.test(text) || areaOf(box) <= 1) return
    const needed = texts.measure(view, box.width + HAIR)
    const place = scrollIntoView(entry, whole)
    const isFitted = view.props.adjustsFontSizeToFit
    if (needed.isShortened && !isFitted && ownTexts.has(text)) yield 'is shortened'
    // Where it has a hyphen, a word may break.
    const isWhole = !/[-\u00AD]/.test(text)
    if (needed.breaksWord && isWhole && ownTexts.has(text)) yield 'breaks a word'
    if (needed.height > box.height + HAIR) yield `needs a height of ${Math.ceil(needed.height)}`
    if (covers(place.seen, place.box)) return
    // A text that is higher than its scroller is read bit by bit.
    const canBeRead = [box.y, box.y + box.height - LINE].every((y) => {
      const line = scrollIntoView({ ...entry, box: { ...box, y, height: LINE } }, whole)
      return covers(line.seen, line.box)
    })
    if (!canBeRead) yield `is cut to ${tell(place.seen)}`
  }

  /** What is wrong with a button that is scrolled to that part of the screen. */
  function lookAtButton(entry: RenderedView, part: number) {
    const { box, seen, moves } = scrollIntoView(entry, whole, part)
    const [wide, high] = [Math.min(box.width, width), Math.min(box.height, FINGER)]
    if (seen.width < wide - HAIR || seen.height < high - HAIR) return 'lies outside the screen'
    const canStay = !moves.some(({ scroller }) => putsKeyboardAway(scroller.view))
    if (cut(seen, canStay ? free : withoutBars).height < high * 0.75) {
      return keyboard ? 'lies under the keyboard' : "lies under the system's bar"
    }
    for (const front of inFront.slice(inFront.indexOf(entry) + 1)) {
      if (!front.catches || isInside(front, entry)) continue
      const shared = moves.filter(({ scroller }) => isInside(front, scroller))
      const place = moveBy(shared.length > 0 ? front.box : front.seen, shared)
      const common = cut(place, seen)
      if (common.width <= EDGE || common.height <= EDGE) continue
      // A button on a card.
      if (covers(box, place) && areaOf(place) < areaOf(box) / 2) continue
      return `lies under ${nameOf(front.view)} (${tell(place)})`
    }
  }

  /** A list or a map is what its screen is for: it gets what the rest leaves. */
  function* lookAtRoom(entry: RenderedView) {
    const { view, box, seen } = entry
    const isWide = seen.width > width / 2 && !/Horizontal/.test(view.name) && !view.props.horizontal
    const around = [...outersOf(entry)]
    if (!isWide || around.some((outer) => isScroller(outer.view))) return
    const ofScreen = around.slice(
      0,
      around.findIndex((outer) => /^RNSScreen/.test(outer.view.name)),
    )
    const ground = ofScreen.findLast((outer) => hasGround(renderedProps(outer.view)))?.seen ?? seen
    const above = seen.y - Math.max(ground.y, insets.top)
    if (above > (height / 3) * letters) yield `has ${Math.round(above)} points above it`
    const content = view.children.at(-1)?.identity.box
    if (isScroller(view) && content && content.height <= box.height + HAIR) return
    const bottom = seen.y + seen.height
    const below = inFront.filter(
      (entry) => (isText(entry.view) || entry.isPressable) && entry.seen.y >= bottom - EDGE,
    )
    const next = Math.min(end, ground.y + ground.height, ...below.map((entry) => entry.seen.y))
    if (next - bottom > FINGER) yield `leaves ${Math.round(next - bottom)} points below it empty`
  }

  function* lookAt(entry: RenderedView) {
    const { view, box, isPressable } = entry
    if (isText(view)) yield* lookAtText(entry)
    if (isScroller(view) || /MapView$|AIRMap$/.test(view.name)) yield* lookAtRoom(entry)
    if (!isPressable || areaOf(box) === 0) return
    const { accessible, role, accessibilityRole } = view.props
    if (accessible && !isUnread(view.props) && !isField(view) && !(role || accessibilityRole)) {
      yield 'is no button to a screen reader'
    }
    const fault = lookAtButton(entry, 0.5)
    if (fault && [0, 1].every((part) => lookAtButton(entry, part))) yield fault
  }

  const faults = inFront.flatMap((entry) =>
    [...lookAt(entry)].map((fault) => `${nameOf(entry.view)} (${tell(entry.box)}) ${fault}`),
  )
  return inFront.some((entry) => entry.isPressable) ? faults : ['Nothing can be pressed']
}
