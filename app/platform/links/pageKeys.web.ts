import { closeTopStep } from 'app/platform/views/backSteps'
import type { ShownScreens } from './shownScreens'

/** Escape closes what lies on top, and Enter follows a link. */
export function connectPageKeys(screens: ShownScreens) {
  // Dialogs hear this key themselves when it is let go, and keep it from here.
  function release({ key, isComposing }: KeyboardEvent) {
    if (key !== 'Escape' || isComposing) return
    if (!closeTopStep() && screens.canClose()) screens.goBack()
  }

  // The framework leaves links to the browser, which presses none that is a plain view,
  // and lets nobody further out hear the key.
  function press({ key, target, repeat }: KeyboardEvent) {
    if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return
    if (target.matches('[role=link]:not(a)')) target.click()
  }

  window.addEventListener('keyup', release)
  window.addEventListener('keydown', press, true)
  return () => {
    window.removeEventListener('keyup', release)
    window.removeEventListener('keydown', press, true)
  }
}
