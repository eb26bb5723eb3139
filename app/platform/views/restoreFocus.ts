/** On what the last key was pressed. */
let pressed: HTMLElement | undefined

const isLocked = () => pressed?.matches(':disabled')
const hasNothingFocus = () => document.activeElement === document.body

// A browser takes the focus from a button that is locked while it sends, and doesn't give it back.
const lock = new MutationObserver(() => {
  if (!isLocked() && hasNothingFocus()) pressed?.focus({ preventScroll: true })
})

export function restoreFocusWhenEnabled(element: HTMLElement) {
  pressed = element
  lock.disconnect()
  lock.observe(element, { attributeFilter: ['disabled'] })
}

/** What has the focus in a browser, or had it until it was locked. */
export const findFocused = () =>
  pressed && isLocked() && hasNothingFocus() ? pressed : document.activeElement
