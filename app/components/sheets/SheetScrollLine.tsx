import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { colorTokens } from 'app/theme/colorTokens'
import { useListOffset } from './sheetPackageState'

/** A line between a sheet's title and its list, visible when the list is scrolled beyond `offset`. */
export function SheetScrollLine({ offset }: { offset: number }) {
  const listOffset = useListOffset()
  const visibility = useAnimatedStyle(() => ({
    opacity: listOffset.get() > offset ? 1 : 0,
  }))
  return <Animated.View style={[styles.line, visibility]} />
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colorTokens.gray300 } })
