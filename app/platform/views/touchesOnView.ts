import type { RefObject } from 'react'
import type { View } from 'react-native'

/** For a view that can't be pressed, only dragged. Phones give it all touches on it. */
export const useTouchesOnView = (_view: RefObject<View | null>) => {}
