import { Switch as SystemSwitch, type SwitchProps } from 'react-native'

export type { SwitchProps } from 'react-native'

/** React Native's Switch doesn't support `aria-label`. */
export const Switch = ({ 'aria-label': label, ...props }: SwitchProps) => (
  <SystemSwitch accessibilityLabel={label} {...props} />
)
