import { findFaults, nameOf } from './findFaults'
import { TOLERANCE, listRendered, ancestorsOf, type RenderedView } from './renderedViews'
import type { Phone } from './startPhone'
import { isField, isScroller } from './view'

const isList = ({ view }: RenderedView) => isScroller(view)

/**
 * Focuses the last field: the keyboard opens, grows and closes again. Afterwards everything has to be back in
 * place. Only a sheet may stay as high as it has risen, but its field has to be back at the bottom. With
 * `goesToBackground` the app goes to the background meanwhile, and the system closes the keyboard.
 */
export async function tryField(phone: Phone, { isInSheet = false, goesToBackground = false } = {}) {
  const { system, size, clock, screen, keyboard } = phone
  const whole = { x: 0, y: 0, ...size }
  const list = () => listRendered(screen.getViews(), whole)
  const rendered = list()
  const field = rendered.findLast(({ view, isPressable }) => isPressable && isField(view))?.view
  if (!field || keyboard.getHeight() > 0) return []
  const before = new Map(rendered.map(({ view, box }) => [view.identity, box]))

  screen.command(field, 'focus')
  await clock.advance(500)
  keyboard.grow()
  await clock.advance(500)
  const faults = findFaults(phone)
  const written = list().find(({ view }) => view.identity === field.identity)
  // On Android a list scrolls to the focused field automatically, so the list has to end above the keyboard.
  const scroller = system === 'android' && written && [...ancestorsOf(written)].find(isList)
  const { y, height } = (scroller || written)?.box ?? whole
  if (y + height > size.height - keyboard.getHeight() + TOLERANCE || y + height < size.insets.top) {
    faults.push(`${nameOf(field)} is written in below the keyboard`)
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
