/**
 * Replaces react-native-web's `useHover` (metro.config.js). The app has no hover styles, and each button that
 * passes under the mouse would re-render.
 */
export default function useHover() {}
