import type { TextInputProps } from 'react-native'

/** A browser's field knows neither the end of editing nor a press, which a read-only one has too. */
export const fieldEvents = ({
  onBlur,
  onEndEditing,
  onPressIn,
  ...props
}: TextInputProps): TextInputProps => {
  const press = { onClick: onPressIn }
  return {
    ...props,
    ...press,
    onBlur(event) {
      onBlur?.(event)
      // The browser build lays the text on the event.
      onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0])
    },
  }
}
