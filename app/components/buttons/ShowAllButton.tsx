/*
 * Shows an underlined text that acts as the toggle of a list kept by the caller. `allShown`
 * decides both the wording and the expanded state told to screen readers.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'

type ShowAllButtonProps = {
  /** Whether the whole list is shown. */
  allShown: boolean
  /**
   * Called for both directions, so the caller has to flip `allShown` itself.
   */
  onShowPress: () => void
  small?: boolean
}

/** Expands and collapses a list. */
export function ShowAllButton({ allShown, onShowPress, small = false }: ShowAllButtonProps) {
  return (
    <Text
      role="button"
      aria-expanded={allShown}
      onPress={onShowPress}
      style={[small ? corvantiaTypography.Medium : corvantiaHeadlines.H6, styles.underlined]}
      testID={resolveTestID(testIDs.components.showAllButton)}
    >
      {localized(allShown ? 'components.show_less_button' : 'components.show_all_button')}
    </Text>
  )
}

/**
 * Needed only at render time, when the module has finished loading.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } })
