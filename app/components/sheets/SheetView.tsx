import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { ContentScrollView } from './ContentScrollView'
import { useContentHeight } from './sheetPackageState'

type Props = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Fills the sheet's height instead of defining it. */
  fillsSheet?: boolean
}

/** The content of a sheet. Its height becomes a snap point. If the window is lower, it scrolls. */
export function SheetView({ children, style, fillsSheet = false }: Props) {
  const { setHeight, scrolling } = useContentHeight()
  const Frame = fillsSheet ? Animated.View : ContentScrollView
  return (
    <Frame style={fillsSheet ? styles.filling : [styles.sized, scrolling]}>
      <View
        accessible={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[style, fillsSheet && styles.filling]}
      >
        {children}
      </View>
    </Frame>
  )
}

const styles = StyleSheet.create({
  sized: { position: 'absolute', top: 0, left: 0, right: 0 },
  // On phones the first layout lacks the sheet's height, and with `flex` alone the view could only grow after it.
  filling: { flex: 1, flexShrink: 1 },
})
