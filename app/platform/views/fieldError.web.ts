import type { TextInputProps } from 'react-native'

type FieldError = { hasError: boolean; message?: string | null; messageID: string }

export const fieldError = ({ hasError, message, messageID }: FieldError) =>
  ({
    'aria-invalid': hasError || undefined,
    'aria-describedby': hasError && message ? messageID : undefined,
  }) as TextInputProps
