import type { TextInputProps } from 'react-native'

/** Adapts the props of a text field to the platform. */
export const fieldEvents = (props: TextInputProps): TextInputProps => props
