import { closeTopStep } from 'app/platform/views/backSteps'
import type { ShownScreens } from './shownScreens'

const links = '[role=link]:not(a)'
const choices = ['checkbox', 'radio', 'switch', 'tab'].map((role) => `[role=${role}]:not(input)`)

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
    if (repeat || !(target instanceof HTMLElement)) return
    if (key === 'Enter' && target.matches(links)) target.click()
    if (key === ' ' && target.matches(choices.join())) {
      // Else the page scrolls, too.
      event.preventDefault()
      target.click()
    }
  }

  window.addEventListener('keyup', release)
  window.addEventListener('keydown', press, true)
  return () => {
    window.removeEventListener('keyup', release)
    window.removeEventListener('keydown', press, true)
  }
}
