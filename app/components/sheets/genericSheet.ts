import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { createSubject } from 'app/services/state/createSubject'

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
  /** Runs when the user drags the sheet away or presses beside it. */
  onDismiss?: () => void
}

export type GenericSheetMessage =
  | { action: 'open'; component: ReactNode; options: GenericSheetOptions }
  | { action: 'close'; then?: () => void }

export const GenericBottomSheetSubject$ = createSubject<GenericSheetMessage>()

/** Shows an element in the sheet above every screen. */
export const openGenericSheet = (component: ReactNode, options: GenericSheetOptions = {}) =>
  GenericBottomSheetSubject$.next({ action: 'open', component, options })

/** `then` runs when the sheet is out of sight: the moment to navigate or to open another one. */
export const closeGenericSheet = (then?: () => void) =>
  GenericBottomSheetSubject$.next({ action: 'close', then })
