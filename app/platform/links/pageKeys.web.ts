import { closeTopStep } from 'app/platform/views/backSteps'
import { restoreFocusWhenEnabled } from 'app/platform/views/restoreFocus'
import type { ShownScreens } from './shownScreens'

const links = '[role=link]:not(a)'
const radios = '[role=radio]:not(input)'
const arrows: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }
const choices = ['checkbox', 'radio', 'switch', 'tab'].map((role) => `[role=${role}]:not(input)`)

/** The choices among which a choice stands, if it has a group. */
const listGroup = (radio: Element) => [
  ...(radio.closest('[role=radiogroup]')?.querySelectorAll<HTMLElement>(radios) ?? []),
]

/** Arrows and first letters lead from one choice to another, Tab past all of them. */
function moveInGroup(event: KeyboardEvent, radio: HTMLElement) {
  const { key, shiftKey, ctrlKey, altKey, metaKey } = event
  const group = listGroup(radio)
  const place = group.indexOf(radio)
  // The browser goes on from there.
  if (key === 'Tab') group.at(shiftKey ? 0 : -1)?.focus({ preventScroll: true })
  if (ctrlKey || altKey || metaKey || place < 0) return
  const isNamed = ({ textContent }: Element) =>
    textContent.charAt(0).localeCompare(key, undefined, { sensitivity: 'base' }) === 0
  const step = arrows[key]
  const next = step
    ? group.at((place + step) % group.length)
    : [...group.slice(place + 1), ...group.slice(0, place)].find(isNamed)
  if (!next) return
  event.preventDefault()
  next.focus()
}

/** Tab comes back to the chosen one. */
function enterGroup({ target, relatedTarget }: FocusEvent) {
  if (!(target instanceof HTMLElement) || !target.matches(`${radios}:focus-visible`)) return
  const group = listGroup(target)
  if (group.includes(relatedTarget as HTMLElement)) return
  group.find((radio) => radio.ariaChecked === 'true')?.focus()
}

/** Escape closes what lies on top, Enter follows a link, and the space bar chooses. */
export function connectPageKeys(screens: ShownScreens) {
  let isEscapeDown = false

  // Dialogs hear this key themselves when it is let go, and keep it from here. The browser's own lists
  // are closed by it before that: the page hears only the end of the press.
  function release({ key, isComposing }: KeyboardEvent) {
    if (key !== 'Escape') return
    const isWhole = isEscapeDown
    isEscapeDown = false
    if (!isWhole || isComposing) return
    if (!closeTopStep() && screens.canClose()) screens.goBack()
  }

  // The framework leaves links to the browser, which presses none that is a plain view,
  // and lets nobody further out hear the key. The space bar presses only its buttons.
  function press(event: KeyboardEvent) {
    const { key, target, repeat } = event
    if (key === 'Escape') isEscapeDown = true
    if (!(target instanceof HTMLElement)) return
    if (target.matches(radios)) moveInGroup(event, target)
    if (repeat) return
    restoreFocusWhenEnabled(target)
    if (key === 'Enter' && target.matches(links)) target.click()
    if (key === ' ' && target.matches(choices.join())) {
      // Else the page scrolls, too.
      event.preventDefault()
      target.click()
    }
  }

  window.addEventListener('keyup', release)
  window.addEventListener('keydown', press, true)
  window.addEventListener('focusin', enterGroup)
  return () => {
    window.removeEventListener('focusin', enterGroup)
    window.removeEventListener('keyup', release)
    window.removeEventListener('keydown', press, true)
  }
}
