import type { TextInputProps } from 'react-native'

export const CHOICES = 'choices'

/** The down arrow moves from a field to its suggestions. Tab moves to the next field, which has its own. */
export const choiceKeys: Pick<TextInputProps, 'onKeyPress'> = {
  onKeyPress(event) {
    if (event.nativeEvent.key !== 'ArrowDown') return
    event.preventDefault()
    document.querySelector<HTMLElement>(`#${CHOICES} button`)?.focus()
  },
}
