import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { createSubject } from 'app/services/state/createSubject'

export type TooltipSheetOptions = {
  title?: string
  /** The title's test identifier. */
  testID?: string
  containerStyle?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

export type TooltipSheetMessage =
  | { action: 'open'; component: ReactNode; options: TooltipSheetOptions }
  | { action: 'close'; then?: () => void }

export const TooltipBottomSheetSubject$ = createSubject<TooltipSheetMessage>()

/** Shows an explanation above every screen, under a title and a close button. */
export const openTooltipSheet = (component: ReactNode, options: TooltipSheetOptions = {}) =>
  TooltipBottomSheetSubject$.next({ action: 'open', component, options })

/** `then` runs when the sheet is out of sight: the moment to navigate or to open another one. */
export const closeTooltipSheet = (then?: () => void) =>
  TooltipBottomSheetSubject$.next({ action: 'close', then })
