import { Switch as BrowserSwitch, type SwitchProps } from 'react-native'

export type { SwitchProps } from 'react-native'

/** As large as a phone's, and its thumb keeps the given colour when the switch is on. */
export function Switch({ style, ...props }: SwitchProps) {
  const thumb = { activeThumbColor: props.thumbColor }
  return <BrowserSwitch {...props} {...thumb} style={[{ height: 30 }, style]} />
}
