import { BottomSheetView } from '@gorhom/bottom-sheet'
import { createContext, use, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { makeMutable } from 'react-native-reanimated'
import { UNMEASURED_POINTS, useContentHeight, type SheetPoints } from './sheetPackageState'

/** The points of the sheet around it, which follow its content. */
export const SheetPointsContext = createContext<SheetPoints>(makeMutable(UNMEASURED_POINTS))

type Props = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Takes the sheet's height instead of giving it. */
  fillsSheet?: boolean
}

/** The content of a sheet, which is as high as this. */
export function SheetView({ children, style, fillsSheet = false }: Props) {
  const setHeight = useContentHeight(use(SheetPointsContext))
  return (
    <BottomSheetView
      accessible={false}
      onLayout={({ nativeEvent }) => {
        if (!fillsSheet) setHeight(nativeEvent.layout.height)
      }}
      style={StyleSheet.flatten([style, fillsSheet && styles.filling])}
    >
      {children}
    </BottomSheetView>
  )
}

const styles = StyleSheet.create({ filling: { bottom: 0 } })
