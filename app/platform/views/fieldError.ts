import type { TextInputProps } from 'react-native'

type FieldError = {
  hasError: boolean
  message?: string | null
  /** The DOM id of the element that shows the message. */
  messageID: string
}

/** Makes screen readers announce a field's error while it has the focus. */
export const fieldError = ({ hasError, message }: FieldError): TextInputProps => ({
  accessibilityHint: (hasError && message) || undefined,
})
