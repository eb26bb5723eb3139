/*
 * Lays out an optional image next to a column of title, subheading and further content, as the
 * shared heading of several panels.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TitleLabelComponent } from 'app/components/text/TitleLabelComponent'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.imageLabel

type Props = {
  /**
   * Without an image its wrapper is left out too, so the title starts at the left edge with no
   * gap.
   */
  image?: ReactNode
  label?: string
  /**
   * Hidden if it holds only spaces; otherwise shown as given, untrimmed.
   */
  subheading?: string
  /**
   * Placed below the subheading in the same column, so it lines up with the title and not with the
   * image.
   */
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A picture or an icon beside its title. */
export const ImageLabel = ({ image, label = '', subheading, children, containerStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
    {!!image && <View testID={resolveTestID(ids.image)}>{image}</View>}
    <View style={styles.column}>
      <TitleLabelComponent styles={styles.label} testID={resolveTestID(ids.titleLabel)}>
        {label}
      </TitleLabelComponent>
      {!!subheading?.trim() && (
        <Text style={styles.subheading} testID={resolveTestID(ids.subHTitleLabel)}>
          {subheading}
        </Text>
      )}
      {children}
    </View>
  </View>
)

/**
 * `flex: 1` confines the column to the width beside the image, so long text wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { flex: 1 },
  label: typography.headline1M,
  subheading: { ...typography.body1Long, color: colorTokens.gray600 },
})
