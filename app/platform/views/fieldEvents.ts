import type { TextInputProps } from 'react-native'

/** The properties of a text field, as the platform's own field reads them. */
export const fieldEvents = (props: TextInputProps): TextInputProps => props
