import type { TextInputProps } from 'react-native'

/** The element that holds what a field can be filled with. */
export const CHOICES = 'choices'

/** Phones have no keys that lead from a field to its choices. */
export const choiceKeys: Pick<TextInputProps, 'onKeyPress'> = {}
