import { SCROLLABLE_TYPE, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'

type Props = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Takes the sheet's height instead of giving it. */
  fillsSheet?: boolean
}

/**
 * The content of a sheet, whose height becomes one of the sheet's points.
 *
 * It stands in for the package's own view, which also reports a height that changes while the sheet
 * closes; the package then takes the sheet for open, and a later change makes it jump up again.
 */
export function SheetView({ children, style, fillsSheet = false }: Props) {
  const { animatedAnimationState, animatedLayoutState, animatedScrollableState } =
    useBottomSheetInternal()
  const height = useSharedValue<number | null>(null)

  useEffect(() => {
    animatedScrollableState.set((state) => ({
      ...state,
      contentOffsetY: 0,
      type: SCROLLABLE_TYPE.VIEW,
    }))
  }, [animatedScrollableState])

  useAnimatedReaction(
    () => (animatedAnimationState.get().nextIndex === -1 ? null : height.get()),
    (contentHeight) => {
      if (contentHeight === null) return
      animatedLayoutState.modify((state) => {
        'worklet'
        state.contentHeight = contentHeight
        return state
      })
    },
  )

  return (
    <View
      accessible={false}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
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
