import type { TextInputProps } from 'react-native'

/**
 * Selects the text once the browser has put the cursor where the finger was, but before the first key:
 * later it would select that one too, and the next would take its place.
 */
function selectText(field: HTMLInputElement) {
  const select = () => {
    clearTimeout(timer)
    field.removeEventListener('keydown', select)
    // Safari would call the focus back.
    if (document.activeElement === field) field.select()
  }
  const timer = setTimeout(select)
  field.addEventListener('keydown', select)
}

/** A browser's field knows neither the end of editing nor a press, which a read-only one has too. */
export const fieldEvents = ({
  selectTextOnFocus,
  onFocus,
  onBlur,
  onEndEditing,
  onPressIn,
  ...props
}: TextInputProps): TextInputProps => {
  const press = { onClick: onPressIn }
  return {
    ...props,
    ...press,
    onFocus(event) {
      onFocus?.(event)
      if (selectTextOnFocus) selectText(event.target as unknown as HTMLInputElement)
    },
    onBlur(event) {
      onBlur?.(event)
      // The browser build lays the text on the event.
      onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0])
    },
  }
}
