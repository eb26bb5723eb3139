import 'app/theme/animationWarnings'

/** Receives all touches of the app for the gestures in it. It has to load before the other modules. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'
