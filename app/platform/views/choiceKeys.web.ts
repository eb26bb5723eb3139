import type { TextInputProps } from 'react-native'

export const CHOICES = 'choices'

/** Tab leads from a field to the next one, which has choices of its own; the arrow leads to them. */
export const choiceKeys: Pick<TextInputProps, 'onKeyPress'> = {
  onKeyPress(event) {
    if (event.nativeEvent.key !== 'ArrowDown') return
    event.preventDefault()
    document.querySelector<HTMLElement>(`#${CHOICES} button`)?.focus()
  },
}
