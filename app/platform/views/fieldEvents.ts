import { Platform, type TextInputProps } from 'react-native'

/** Can go once React Native no longer takes these for the state and the city on Android. */
const androidAutofill: Partial<Record<string, TextInputProps['autoComplete']>> = {
  'address-line1': 'street-address',
  'address-line2': 'postal-address-unit',
}

/** Adapts the props of a text field to the platform. */
export const fieldEvents = (props: TextInputProps): TextInputProps => {
  const autofill = Platform.OS === 'android' && androidAutofill[props.autoComplete ?? '']
  return autofill ? { ...props, autoComplete: autofill } : props
}
