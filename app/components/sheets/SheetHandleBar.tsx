import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useTouchesOnView } from 'app/platform/views/touchesOnView'

type Props = Partial<BottomSheetHandleProps> & {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

/** The drag handle of a sheet. Screen readers announce the package's own one in English. */
export function SheetHandleBar({ style, indicatorStyle }: Props) {
  const bar = useRef<View>(null)
  useTouchesOnView(bar)
  return (
    <View ref={bar} style={[styles.handle, style]}>
      <View style={indicatorStyle} />
    </View>
  )
}

const styles = StyleSheet.create({ handle: { alignItems: 'center', paddingVertical: 10 } })
