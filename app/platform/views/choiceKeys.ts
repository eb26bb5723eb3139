import type { TextInputProps } from 'react-native'

/** The id of the element with a field's suggestions. */
export const CHOICES = 'choices'

/** Phones have no arrow keys, which lead from a field to its suggestions. */
export const choiceKeys: Pick<TextInputProps, 'onKeyPress'> = {}
