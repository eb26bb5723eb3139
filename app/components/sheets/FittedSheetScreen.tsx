import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { windowHeight } from 'app/theme/window'
import { BottomSheetScreen } from './BottomSheetScreen'
import { resolvePaddingBottom } from './bottomSheetStyles'

const MAX_HEIGHT = windowHeight * 0.9

type Props = {
  children: ReactNode
  hideSheet?: boolean
  contentStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A panel as high as its content. It scrolls if that is too high, for example with a large font on a small phone. */
export function FittedSheetScreen({ children, hideSheet, contentStyle, testID }: Props) {
  const { bottom } = useSafeAreaInsets()
  const [scrolls, setScrolls] = useState(false)
  return (
    <BottomSheetScreen hideSheet={hideSheet} scrolls={scrolls} containerStyle={styles.sheet}>
      <ScrollView
        bounces={false}
        onContentSizeChange={(_width, height) => setScrolls(height > MAX_HEIGHT)}
        style={styles.scroller}
        contentContainerStyle={[contentStyle, { paddingBottom: resolvePaddingBottom(bottom) }]}
        testID={testID}
      >
        {children}
      </ScrollView>
    </BottomSheetScreen>
  )
}

const styles = StyleSheet.create({
  // The content has the padding for the bottom inset.
  sheet: { height: 'auto', paddingBottom: 0 },
  scroller: { maxHeight: MAX_HEIGHT },
})
