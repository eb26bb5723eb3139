import type { GestureResponderEvent } from 'react-native'

/** How far from the left edge of a view it was pressed. NaN for a press without a position. */
export const readPressX = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.locationX ?? NaN
