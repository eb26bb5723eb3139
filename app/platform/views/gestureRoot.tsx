import { GestureHandlerRootView } from 'react-native-gesture-handler'
import 'app/theme/animationWarnings'

/** Receives all touches of the app for the gestures in it. It loads before the app: see metro.config.js. */
export const GestureRoot = GestureHandlerRootView
