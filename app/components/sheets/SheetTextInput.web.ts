/** Browsers make room for the keyboard themselves, and the package's field fails there on blur. */
export { TextInput as SheetTextInput } from 'react-native'
