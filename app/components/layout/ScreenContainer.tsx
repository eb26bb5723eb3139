import type { ReactNode } from 'react'
import { StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { SafeAreaView, useSafeAreaInsets, type Edge } from 'react-native-safe-area-context'
import { colorTokens } from 'app/theme/colorTokens'

type ScreenContainerProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The sides on which the content keeps clear of notch, status bar and home indicator. */
  edges?: readonly Edge[]
  onLayout?: (event: LayoutChangeEvent) => void
  testID?: string
}

const allEdges: Edge[] = ['top', 'right', 'left', 'bottom']

/** The white root of a screen. */
export function ScreenContainer({
  children,
  style,
  edges = allEdges,
  onLayout,
  testID,
}: ScreenContainerProps) {
  const { top } = useSafeAreaInsets()
  return (
    <SafeAreaView
      // The package's view always adds the status bar's inset, even to a card that begins below it.
      edges={top > 0 ? edges : edges.filter((edge) => edge !== 'top')}
      onLayout={onLayout}
      style={[styles.container, style]}
      testID={testID}
    >
      {children}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colorTokens.baseWhite },
})
