/**
 * Takes the place of react-native-web's hook for a mouse over a button (metro.config.js). Nothing here
 * looks otherwise then, and each button that passes under the mouse would be drawn again.
 */
export default function useHover() {}
