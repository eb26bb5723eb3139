import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useContentHeight } from './sheetPackageState'

type Props = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Takes the sheet's height instead of giving it. */
  fillsSheet?: boolean
}

/** The content of a sheet, whose height becomes one of the sheet's points. */
export function SheetView({ children, style, fillsSheet = false }: Props) {
  const setHeight = useContentHeight()
  return (
    <View
      accessible={false}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[style, fillsSheet ? styles.filling : styles.sized]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  sized: { position: 'absolute', top: 0, left: 0, right: 0 },
  filling: { flex: 1 },
})
