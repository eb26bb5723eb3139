/*
 * Draws a centred message block for a list that has nothing to show, choosing between a progress
 * line and a warning row by the `isLoading` prop. The hint below is drawn in both cases, so it
 * also appears while the search is still running. The component holds no state; its parent decides
 * when loading ends.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { WarningIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { resolveTestID } from './testIDs/resolveTestID'
import { testIDs } from './testIDs/testIDs'

const ids = testIDs.components.errorSearch

/** Shown instead of listings while they load, or when none are found. */
export const ErrorSearch = ({ isLoading = false }: { isLoading?: boolean }) => (
  <View style={styles.block} testID={resolveTestID(ids.errorSearchContainer)}>
    {isLoading ? (
      <Text style={styles.title} testID={resolveTestID(ids.errorSearchFindingSuggestions)}>
        {localized('app_component.error_search.finding_suggestions')}
      </Text>
    ) : (
      <View style={styles.row}>
        <WarningIcon />
        <Text style={styles.title} testID={resolveTestID(ids.errorSearchNoListingsFound)}>
          {localized('app_component.error_search.no_listings_found')}
        </Text>
      </View>
    )}
    <Text style={styles.hint} testID={resolveTestID(ids.errorSearchAdjustYourFiltersLabel)}>
      {localized('app_component.error_search.adjust_your_filters_or_location')}
    </Text>
  </View>
)

const { Medium, Small } = legacyTheme.corvantiaTypography

/**
 * Reads `Medium` and `Small` while the module loads, so it has to stay below the line that unpacks
 * them; the component above reads `styles` later, when it renders.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', gap: 8, marginTop: 50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: Medium,
  hint: { ...Small, color: colorTokens.gray600, textAlign: 'center' },
})
