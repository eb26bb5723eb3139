/*
 * Stacks a subtitle, a title and a description, leaving out those that are empty. The title is a
 * level 1 heading for screen readers, and the description may contain links, which
 * `ComplexMessage` draws.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ComplexMessage, type EditorMessage } from './ComplexMessage'

type Props = {
  title?: string
  /** Stands above the title, in one line. */
  subtitle?: string
  /**
   * An empty string is left out, but an empty array still counts as a description, because arrays
   * are truthy.
   */
  description?: EditorMessage
  /**
   * Comes after the section's own style and can replace its bottom margin of 40; `TextEditor`
   * reduces it to 4 above a hint.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** The heading of an editor or a help page. */
export const ScreenTitleSection = ({ title, subtitle, description, containerStyle }: Props) => (
  <View style={[styles.section, containerStyle]}>
    {!!subtitle && (
      <Text
        numberOfLines={1}
        style={styles.subtitle}
        testID={resolveTestID(ids.screenTitleSenctionSubTitle)}
      >
        {subtitle}
      </Text>
    )}
    {!!title && (
      <Text
        role="heading"
        aria-level={1}
        style={corvantiaHeadlines.H4}
        testID={resolveTestID(ids.screenTitleSectionTitle)}
      >
        {title}
      </Text>
    )}
    {!!description && (
      <ComplexMessage
        message={description}
        messageStyle={styles.description}
        linkStyle={styles.link}
      />
    )}
  </View>
)

const ids = testIDs.screens.editListingScreen
/**
 * Has to stand before `styles`, which spreads `corvantiaTypography` as soon as the module loads.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  section: { width: '100%', marginBottom: 40 },
  subtitle: { ...corvantiaTypography.SmallBold, color: colorTokens.gray600, marginBottom: 8 },
  description: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginTop: 4 },
  link: { textDecorationLine: 'underline' },
})
