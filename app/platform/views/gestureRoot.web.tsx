/** In a browser, each gesture listens for itself. */
export { View as GestureRoot } from 'react-native'
