import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { BottomSheetName } from './bottomSheetNames'
import { bottomSheetStyles } from './bottomSheetStyles'
import { Sheet, type SheetProps } from './Sheet'
import { SheetHeader } from './SheetHeader'
import { SheetView } from './SheetView'
import { useBottomSheet } from './useBottomSheet'

type Props = Omit<SheetProps, 'name' | 'handle' | 'containerStyle'> & {
  name: BottomSheetName
  title?: string
  renderHeaderLeft?: () => ReactNode
  renderHeaderRight?: () => ReactNode
  closeButtonShown?: boolean
  closeIconColor?: string
  /** Called when the close button is pressed and the sheet starts to close; `onClose` when it has closed. */
  onClosePress?: () => void
  hideIndicator?: boolean
  titleNumLines?: number
  /** The title's test identifier. */
  testID?: string
  /** If false, only the handle drags the sheet. For content with drag gestures of its own. */
  gestureEnabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

/**
 * A sheet with a header, as high as its content, that any component opens by its name through
 * `useBottomSheet`. It stays mounted while it is closed.
 */
export function BottomSheet({
  name,
  title,
  renderHeaderLeft,
  renderHeaderRight,
  closeButtonShown = true,
  closeIconColor,
  onClosePress,
  hideIndicator = false,
  titleNumLines,
  testID,
  gestureEnabled = true,
  containerStyle,
  headerStyle,
  titleStyle,
  children,
  ...rest
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const { closeBottomSheet } = useBottomSheet()

  const close = () => {
    closeBottomSheet(name)
    onClosePress?.()
  }

  return (
    <Sheet
      name={name}
      enableContentPanningGesture={gestureEnabled}
      handleIndicatorStyle={bottomSheetStyles.indicator(hideIndicator)}
      // Else the sheet would stay at the height to which the keyboard has lifted it.
      keyboardBlurBehavior="restore"
      {...rest}
    >
      <SheetView style={[bottomSheetStyles.container(bottom), containerStyle]}>
        <SheetHeader
          title={title}
          titleTestID={testID}
          titleNumLines={titleNumLines}
          left={renderHeaderLeft?.()}
          right={renderHeaderRight?.()}
          onClose={closeButtonShown ? close : undefined}
          closeIconColor={closeIconColor}
          style={headerStyle}
          titleStyle={titleStyle}
        />
        {children}
      </SheetView>
    </Sheet>
  )
}
