import { findFaults, nameOf } from './findFaults'
import {
  TOLERANCE,
  listInFront,
  listRendered,
  ancestorsOf,
  type RenderedView,
} from './renderedViews'
import type { Phone } from './startPhone'
import { isField, isScroller, type View } from './view'

const isList = ({ view }: RenderedView) => isScroller(view)

const thirtyLines = Array.from({ length: 30 }, (_, index) => `Line ${index + 1}`).join('\n')

/** The last field that can be typed in. */
export const findField = ({ screen, size }: Phone) =>
  listInFront(screen.getViews(), { x: 0, y: 0, ...size }).findLast(
    ({ view, isPressable }) => isPressable && isField(view),
  )?.view

/** Replaces the text of a field. */
export async function enterText({ screen, clock }: Phone, { identity }: View, text: string) {
  screen.send(identity, 'topChange', { text })
  await clock.advance(500)
}

/**
 * Focuses the last field: the keyboard opens, grows and closes again. A text that is higher than the screen may push
 * nothing below the keyboard. Afterwards everything has to be back in place. Only a sheet may stay as high as it has
 * risen, but its field has to be back at the bottom. With `goesToBackground` the app goes to the background meanwhile,
 * and the system closes the keyboard.
 */
export async function tryField(phone: Phone, { isInSheet = false, goesToBackground = false } = {}) {
  const { system, size, clock, screen, keyboard } = phone
  const whole = { x: 0, y: 0, ...size }
  const list = () => listRendered(screen.getViews(), whole)
  const field = findField(phone)
  if (!field || keyboard.getHeight() > 0) return []
  const before = new Map(list().map(({ view, box }) => [view.identity, box]))

  screen.command(field, 'focus')
  await clock.advance(500)
  keyboard.grow()
  await clock.advance(500)
  const findWritten = () => list().find(({ view }) => view.identity === field.identity)
  const written = findWritten()
  const scroller = written && [...ancestorsOf(written)].find(isList)
  function checkWriting() {
    const faults = findFaults(phone)
    // On Android a list scrolls to the focused field automatically, so the list has to end above the keyboard.
    const { y, height } = ((system === 'android' && scroller) || findWritten())?.box ?? whole
    const end = y + height
    if (end > size.height - keyboard.getHeight() + TOLERANCE || end < size.insets.top) {
      faults.push(`${nameOf(field!)} is written in below the keyboard`)
    }
    return faults
  }
  const faults = checkWriting()
  // A list scrolls to the cursor.
  if (field.props.multiline && !scroller) {
    await enterText(phone, field, thirtyLines)
    faults.push(...checkWriting().map((fault) => `With thirty lines, ${fault}`))
    await enterText(phone, field, String(field.props.text ?? ''))
  }

  if (goesToBackground) keyboard.vanish()
  else screen.command(field, 'blur')
  await clock.advance(1000)
  for (const entry of list()) {
    const { view, box, parent } = entry
    if (isInSheet && view.identity !== field.identity) continue
    const { y, height } = before.get(view.identity) ?? box
    const isLess = y - box.y > TOLERANCE || height - box.height > TOLERANCE
    if (!isLess || [...ancestorsOf(entry)].some(isList)) continue
    faults.push(`${nameOf(parent?.view ?? view)} keeps room for the keyboard`)
  }
  return faults
}
