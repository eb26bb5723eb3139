import { closeTopStep } from 'app/platform/views/backSteps'
import { restoreFocusWhenEnabled } from 'app/platform/views/restoreFocus'
import type { ShownScreens } from './shownScreens'

const links = '[role=link]:not(a)'
const radios = '[role=radio]:not(input)'
const arrows: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }
const choices = ['checkbox', 'radio', 'switch', 'tab'].map((role) => `[role=${role}]:not(input)`)

/** The radio buttons of the same group; empty without a group. */
const listGroup = (radio: Element) => [
  ...(radio.closest('[role=radiogroup]')?.querySelectorAll<HTMLElement>(radios) ?? []),
]

/** Works like a roving tabindex: arrows and first letters move between radio buttons, Tab leaves the group. */
function moveInGroup(event: KeyboardEvent, radio: HTMLElement) {
  const { key, shiftKey, ctrlKey, altKey, metaKey } = event
  const group = listGroup(radio)
  const index = group.indexOf(radio)
  // The browser then moves the focus on from the end of the group.
  if (key === 'Tab') group.at(shiftKey ? 0 : -1)?.focus({ preventScroll: true })
  if (ctrlKey || altKey || metaKey || index < 0) return
  const isNamed = ({ textContent }: Element) =>
    textContent.charAt(0).localeCompare(key, undefined, { sensitivity: 'base' }) === 0
  const step = arrows[key]
  const next = step
    ? group.at((index + step) % group.length)
    : [...group.slice(index + 1), ...group.slice(0, index)].find(isNamed)
  if (!next) return
  event.preventDefault()
  next.focus()
}

/** Tabbing into a group focuses the selected radio button. */
function enterGroup({ target, relatedTarget }: FocusEvent) {
  if (!(target instanceof HTMLElement) || !target.matches(`${radios}:focus-visible`)) return
  const group = listGroup(target)
  if (group.includes(relatedTarget as HTMLElement)) return
  group.find((radio) => radio.ariaChecked === 'true')?.focus()
}

/**
 * The page's keyboard shortcuts: Escape closes the topmost sheet, dialog or screen, Enter follows a link, and
 * the space bar toggles a checkbox, radio button, switch or tab.
 */
export function connectPageKeys(screens: ShownScreens) {
  let isEscapeDown = false

  // A keydown that has ended a composed word, as in Japanese, closes nothing else. Nor does one that has closed a list
  // of the browser, of which the page gets no event. So neither dialogs nor the page get the keyup.
  function dropKeyUp(event: KeyboardEvent) {
    if (event.key !== 'Escape') return
    if (!isEscapeDown) event.stopPropagation()
    isEscapeDown = false
  }

  // Dialogs handle the keyup themselves and stop it.
  function handleKeyUp({ key }: KeyboardEvent) {
    if (key !== 'Escape') return
    if (!closeTopStep() && screens.canClose()) screens.goBack()
  }

  // react-native-web leaves Enter on links to the browser, which doesn't click one that is a plain view. It
  // also stops the event, hence the capture phase, and handles the space bar for buttons only.
  function handleKeyDown(event: KeyboardEvent) {
    const { key, target, repeat, isComposing, keyCode } = event
    // Safari ends the composition before the keydown, which has this code then. A held key repeats after the end.
    if (key === 'Escape' && !repeat) isEscapeDown = !isComposing && keyCode !== 229
    if (!(target instanceof HTMLElement)) return
    if (target.matches(radios)) moveInGroup(event, target)
    if (repeat) return
    restoreFocusWhenEnabled(target)
    if (key === 'Enter' && target.matches(links)) target.click()
    if (key === ' ' && target.matches(choices.join())) {
      // Otherwise the page scrolls, too.
      event.preventDefault()
      target.click()
    }
  }

  window.addEventListener('keyup', dropKeyUp, true)
  window.addEventListener('keyup', handleKeyUp)
  window.addEventListener('keydown', handleKeyDown, true)
  window.addEventListener('focusin', enterGroup)
  return () => {
    window.removeEventListener('focusin', enterGroup)
    window.removeEventListener('keyup', handleKeyUp)
    window.removeEventListener('keyup', dropKeyUp, true)
    window.removeEventListener('keydown', handleKeyDown, true)
  }
}
