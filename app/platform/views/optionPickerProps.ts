import type { StyleProp, ViewStyle } from 'react-native'

export type OptionPickerProps = {
  options: { id: string; name: string }[]
  /** None is chosen as long as no option has this id. */
  selectedId?: string
  /** Receives the place of the chosen option. */
  onSelect: (index: number) => void
  /** Stands in the field while nothing is chosen. */
  placeholder: string
  'aria-label': string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
}
