/*
 * Renders the top row of a sheet: `left`, then the title with an optional subtitle, the close
 * button and `right`. The title element is built first, then placed either alone or in a column
 * above the subtitle. The component keeps no state, and a press on the close button only calls
 * `onClose`, so the caller has to move the sheet.
 */
import type { ReactNode } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { bottomSheetStyles } from './bottomSheetStyles'

type Props = {
  title?: string
  titleTestID?: string
  titleNumLines?: number
  subtitle?: string
  left?: ReactNode
  right?: ReactNode
  /** Without it there is no close button. */
  onClose?: () => void
  closeIconColor?: string
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

export function SheetHeader({
  title,
  titleTestID,
  titleNumLines,
  subtitle,
  left,
  right,
  onClose,
  closeIconColor = colorTokens.gray900,
  style,
  titleStyle,
}: Props) {
  // For an empty title, `!!` gives `false`, which React skips, rather than a bare string inside a
  // `View`.
  const heading = !!title && (
    <Text
      role="heading"
      aria-level={2}
      numberOfLines={titleNumLines}
      style={[bottomSheetStyles.title, styles.title, titleStyle]}
      testID={resolveTestID(titleTestID)}
    >
      {title}
    </Text>
  )

  // With `left` or without a title, the button's wrapper gets `flex: 1` and aligns the button to
  // its end. Otherwise `space-between` would put a lone button at the start of the row.
  return (
    <View
      style={[bottomSheetStyles.header, style]}
      testID={resolveTestID(testIDs.components.bottomSheet.bottomSheetHeader)}
    >
      {left}
      {subtitle ? (
        <View style={styles.titles}>
          {heading}
          <Text numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
      ) : (
        heading
      )}
      {!!onClose && (
        <View style={[styles.close, bottomSheetStyles.closeButton(!!left || !title)]}>
          <CloseButton onPress={onClose} color={closeIconColor} />
        </View>
      )}
      {right}
    </View>
  )
}

/**
 * React Native doesn't shrink flex items by default, so without `flexShrink` a long title would
 * push the close button out of the row.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  titles: { gap: 2, flexShrink: 1, maxWidth: '90%' },
  close: { paddingLeft: 12 },
  subtitle: { ...typography.body1, color: colorTokens.gray600 },
})
