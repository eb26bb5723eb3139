import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { receiveTouches } from 'app/platform/views/touchesOnView'

type Props = Partial<BottomSheetHandleProps> & {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

/** The drag handle of a sheet. Screen readers announce the package's own one in English. */
export const SheetHandleBar = ({ style, indicatorStyle }: Props) => (
  <View ref={receiveTouches} style={[styles.handle, style]}>
    <View style={indicatorStyle} />
  </View>
)

const styles = StyleSheet.create({ handle: { alignItems: 'center', paddingVertical: 10 } })
