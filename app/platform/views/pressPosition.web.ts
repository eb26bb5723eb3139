import type { GestureResponderEvent } from 'react-native'

/** How far from the left edge of a view it was clicked. NaN for a press of a key or by a screen reader. */
export function readPressX({ nativeEvent }: GestureResponderEvent) {
  const click = nativeEvent as unknown as MouseEvent | undefined
  return click?.detail ? click.offsetX : NaN
}
