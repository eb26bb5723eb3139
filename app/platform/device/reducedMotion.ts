/** Whether the user prefers reduced motion. */
export { useReducedMotion } from 'react-native-reanimated'
