/** The element on which the last key was pressed. */
let lastPressed: HTMLElement | undefined

const isDisabled = () => lastPressed?.matches(':disabled')
const isFocusLost = () => document.activeElement === document.body

// Browsers remove the focus from a button that is disabled while it submits, and don't restore it.
const observer = new MutationObserver(() => {
  if (!isDisabled() && isFocusLost()) lastPressed?.focus({ preventScroll: true })
})

export function restoreFocusWhenEnabled(element: HTMLElement) {
  lastPressed = element
  observer.disconnect()
  observer.observe(element, { attributeFilter: ['disabled'] })
}

/** The focused element in a browser, or the one that had the focus until it was disabled. */
export const findFocused = () =>
  lastPressed && isDisabled() && isFocusLost() ? lastPressed : document.activeElement
