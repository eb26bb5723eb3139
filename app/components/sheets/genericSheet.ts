import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { createAppSheet } from './appSheets'

export type GenericSheetOptions = {
  title?: string
  subtitle?: string
  /** The title's test identifier. */
  testID?: string
  containerStyle?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<ViewStyle>
  headerTitleStyle?: StyleProp<TextStyle>
  showCloseButton?: boolean
  roundedTopCorners?: boolean
  showHandle?: boolean
  fullscreen?: boolean
  enablePanDownToClose?: boolean
  backdropPressBehavior?: 'close' | 'none' | 'collapse'
  /** A press on the sheet can't be undone: it cancels or deletes something. */
  isDestructive?: boolean
  /** Called when the user closes the sheet by a drag or by a tap on the backdrop. */
  onDismiss?: () => void
}

const sheet = createAppSheet<GenericSheetOptions>()

export const GenericBottomSheetSubject$ = sheet.subject

/** Shows an element in the app-wide sheet, above every screen. */
export const openGenericSheet = sheet.open
export const closeGenericSheet = sheet.close
