/*
 * Shows an icon beside a one-line title, at full width or, with isHalf, at half the width of its
 * row.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type Props = {
  Icon: ComponentType<{ color?: string; width?: number; height?: number }>
  title: string
  testID?: string
  /** Two facts share a line. */
  isHalf?: boolean
}

/** One fact about a space. */
export const ListingTitleItem = ({ Icon, title, testID, isHalf = false }: Props) => (
  <View style={[styles.item, isHalf && styles.half]}>
    <Icon color={colorTokens.gray900} width={20} height={20} />
    <Text numberOfLines={1} style={styles.title} testID={testID}>
      {title}
    </Text>
  </View>
)

/**
 * The title may shrink, so a long one is cut off beside the icon instead of pushing past the edge
 * of the item.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { width: '50%' },
  title: { ...typography.body2, flexShrink: 1 },
})
