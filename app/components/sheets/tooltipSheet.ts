import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { createAppSheet } from './appSheets'

export type TooltipSheetOptions = {
  title?: string
  /** The title's test identifier. */
  testID?: string
  containerStyle?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /** A press on the sheet can't be undone: it cancels or deletes something. */
  isDestructive?: boolean
}

const sheet = createAppSheet<TooltipSheetOptions>()

export const TooltipBottomSheetSubject$ = sheet.subject

/** Shows an explanation above every screen, under a title and a close button. */
export const openTooltipSheet = sheet.open
export const closeTooltipSheet = sheet.close
