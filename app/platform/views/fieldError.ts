import type { TextInputProps } from 'react-native'

type FieldError = {
  hasError: boolean
  message?: string | null
  /** Of the element that shows the message. */
  messageID: string
}

/** Tells screen readers what is wrong with a field while they are in it. */
export const fieldError = ({ hasError, message }: FieldError): TextInputProps => ({
  accessibilityHint: (hasError && message) || undefined,
})
