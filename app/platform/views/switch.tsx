import { Switch as SystemSwitch, type SwitchProps } from 'react-native'

export type { SwitchProps } from 'react-native'

/** The system's switch alone does not know its label under the newer name. */
export const Switch = ({ 'aria-label': label, ...props }: SwitchProps) => (
  <SystemSwitch accessibilityLabel={label} {...props} />
)
