import type { TextInputProps } from 'react-native'

/**
 * Selects the text after the browser has placed the cursor, but before the first key: later the first
 * character would be selected, too, and replaced by the next one.
 */
function selectText(field: HTMLInputElement) {
  const select = () => {
    clearTimeout(timer)
    field.removeEventListener('keydown', select)
    // In Safari `select` would take the focus back.
    if (document.activeElement === field) field.select()
  }
  const timer = setTimeout(select)
  field.addEventListener('keydown', select)
}

/**
 * Emulates `onEndEditing` and `onPressIn`, which fields in browsers lack. Read-only fields have `onPressIn`,
 * too.
 */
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
      // react-native-web adds the text to the event.
      onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0])
    },
  }
}
