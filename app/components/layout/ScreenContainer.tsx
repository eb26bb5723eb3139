import type { ReactNode } from 'react'
import { StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { SafeAreaView, type Edge } from 'react-native-safe-area-context'
import { legacyTheme } from 'app/theme/legacyTheme'

export type ScreenContainerProps = {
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
  return (
    <SafeAreaView
      edges={edges}
      onLayout={onLayout}
      style={[styles.container, style]}
      testID={testID}
    >
      {children}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: legacyTheme.colors.white },
})
