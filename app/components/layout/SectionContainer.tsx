/*
 * Lays out a padded block with an optional heading, an optional subtitle and then the children. A
 * missing or empty title or subtitle renders no element at all, so it leaves no gap.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * The section's own left and right padding. `containerStyle` comes later in the style array, so a
 * caller can still override it.
 */
export const SECTION_CONTAINER_HORIZONTAL_PADDING = 16

type SectionContainerProps = {
  title?: string
  subtitle?: string
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A block of a screen under its own title. */
export function SectionContainer({
  title,
  subtitle,
  children,
  containerStyle,
  testID,
}: SectionContainerProps) {
  return (
    <View style={[styles.section, containerStyle]} testID={resolveTestID(testID)}>
      {!!title && (
        <Text
          role="heading"
          aria-level={2}
          style={[styles.title, !!subtitle && styles.titleOverSubtitle]}
          testID={resolveTestID(testIDs.components.sectionContainerTitle)}
        >
          {title}
        </Text>
      )}
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {children}
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * With a subtitle, `titleOverSubtitle` follows `title` in the style array, so its bottom margin of
 * 2 replaces the 16 and the two texts stay close together.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: SECTION_CONTAINER_HORIZONTAL_PADDING, paddingVertical: 32 },
  title: { ...corvantiaHeadlines.H5, marginBottom: 16 },
  titleOverSubtitle: { marginBottom: 2 },
  subtitle: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
