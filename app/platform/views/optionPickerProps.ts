import type { StyleProp, ViewStyle } from 'react-native'

export type OptionPickerProps = {
  options: { id: string; name: string }[]
  /** Nothing is selected if no option has this id. */
  selectedId?: string
  /** Called with the index of the selected option. */
  onSelect: (index: number) => void
  /** Shown while nothing is selected. */
  placeholder: string
  'aria-label': string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
}
