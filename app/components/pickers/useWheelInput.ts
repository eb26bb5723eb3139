import type { ViewProps } from 'react-native'
import { adjustable } from 'app/platform/views/adjustable'
import type { WheelInput } from './wheelInput'

/** Turns a wheel by other means than a drag: screen readers. */
export const useWheelInput = ({ value, step }: WheelInput): ViewProps => ({
  accessible: true,
  accessibilityValue: { text: value },
  ...adjustable(step),
})
