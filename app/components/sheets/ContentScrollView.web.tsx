import Animated from 'react-native-reanimated'

/** In browsers every element can scroll: `useContentHeight` sets the style for it. */
export const ContentScrollView = Animated.View
