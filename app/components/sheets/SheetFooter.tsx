import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsKeyboardOpen } from 'app/components/layout/useIsKeyboardOpen'
import { colorTokens } from 'app/theme/colorTokens'

/** The props that a sheet passes to its `footerComponent`. */
export type SheetFooterProps = Omit<BottomSheetFooterProps, 'children'>

/** Stays at the lower edge of a sheet, above its list and above the keyboard. */
export function SheetFooter({ children, ...props }: SheetFooterProps & { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  // An open keyboard covers the bottom inset.
  const paddingBottom = useIsKeyboardOpen() ? 0 : bottom
  return (
    <BottomSheetFooter {...props}>
      <View style={{ paddingBottom, backgroundColor: colorTokens.baseWhite }}>{children}</View>
    </BottomSheetFooter>
  )
}
