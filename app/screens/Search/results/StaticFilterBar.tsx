/*
 * Draws a row of two buttons, one for the date and one for the filters. A hook supplies the date
 * button's title, highlight and press handler together, while the filter button is put together
 * here from a count in the store and a handler that opens the filters.
 */
import { StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { CalendarIcon, FilterIcon } from 'app/icons/namedIcons'
import { selectActiveFiltersNumber } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { BlockHeaderButton } from './BlockHeaderButton'
import { useAvailabilityButton } from './useAvailabilityButton'
import { useOpenFilters } from './useOpenFilters'

const ids = testIDs.screens.search

export function StaticFilterBar() {
  // Spread into the date button as a whole. The argument affects only how the title is worded, not
  // the highlight or the press handler.
  const availability = useAvailabilityButton(false)
  const openFilters = useOpenFilters()
  const count = useAppSelector(selectActiveFiltersNumber)
  // With 3 active filters the label is followed by a vertical line and 3. With 0 nothing is added,
  // and the button isn't highlighted either.
  const counted = count > 0 ? `${SpecialCharacters.VerticalLine} ${count}` : ''

  return (
    <View style={styles.bar}>
      <BlockHeaderButton
        {...availability}
        Icon={CalendarIcon}
        containerStyle={styles.date}
        testID={resolveTestID(ids.dateAndTimeButton)}
      />
      <BlockHeaderButton
        Icon={FilterIcon}
        title={`${localized('search_screen.results.labels.filters')} ${counted}`}
        highlighted={count > 0}
        onPress={openFilters}
        containerStyle={styles.filters}
        testID={resolveTestID(ids.filtersButton)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
  },
  date: { flexShrink: 1 },
  filters: { flexGrow: 1, flexBasis: '35%' },
})
