import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useContentHeight } from './sheetPackageState'

type Props = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Takes the sheet's height instead of giving it. */
  fillsSheet?: boolean
}

/** The content of a sheet, whose height becomes one of its points. In a lower window it scrolls. */
export function SheetView({ children, style, fillsSheet = false }: Props) {
  const { setHeight, scrolling } = useContentHeight()
  return (
    <Animated.View style={fillsSheet ? styles.filling : [styles.sized, scrolling]}>
      <View
        accessible={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[style, fillsSheet && styles.filling]}
      >
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  sized: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Phones first lay it out without the sheet's height, and by `flex` alone let it only grow from there.
  filling: { flex: 1, flexShrink: 1 },
})
