import { findFaults, nameOf } from './findFaults'
import { HAIR, listRendered, outersOf, type RenderedView } from './renderedViews'
import type { Phone } from './startPhone'
import { isField, isScroller } from './view'

const isList = ({ view }: RenderedView) => isScroller(view)

/**
 * Writes in the last field: the keyboard comes, grows and goes again, and leaves all as it was. Only a
 * sheet may stay as high as it has risen, and yet its field is back at its foot. Where the app is left
 * meanwhile, the system takes the keyboard away.
 */
export async function tryField(phone: Phone, { isInSheet = false, isLeft = false } = {}) {
  const { system, size, clock, screen, keyboard } = phone
  const whole = { x: 0, y: 0, ...size }
  const list = () => listRendered(screen.getViews(), whole)
  const drawn = list()
  const field = drawn.findLast(({ view, isPressable }) => isPressable && isField(view))?.view
  if (!field || keyboard.getHeight() > 0) return []
  const before = new Map(drawn.map(({ view, box }) => [view.identity, box]))

  screen.command(field, 'focus')
  await clock.pass(500)
  keyboard.grow()
  await clock.pass(500)
  const faults = findFaults(phone)
  const written = list().find(({ view }) => view.identity === field.identity)
  // Android's own lists scroll to the text by themselves, as far down as they reach.
  const scroller = system === 'android' && written && [...outersOf(written)].find(isList)
  const { y, height } = (scroller || written)?.box ?? whole
  if (y + height > size.height - keyboard.getHeight() + HAIR || y + height < size.insets.top) {
    faults.push(`${nameOf(field)} is written in below the keyboard`)
  }

  if (isLeft) keyboard.vanish()
  else screen.command(field, 'blur')
  await clock.pass(1000)
  for (const entry of list()) {
    const { view, box, parent } = entry
    if (isInSheet && view.identity !== field.identity) continue
    const { y, height } = before.get(view.identity) ?? box
    const isLess = y - box.y > HAIR || height - box.height > HAIR
    if (!isLess || [...outersOf(entry)].some(isList)) continue
    faults.push(`${nameOf(parent?.view ?? view)} keeps room for the keyboard`)
  }
  return faults
}
