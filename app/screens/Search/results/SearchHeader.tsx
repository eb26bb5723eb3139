/*
 * Draws the fixed top of the search screen: the bar with the searched activity and place, and
 * below it one of two sets of filters. The contextual filters experiment decides between the
 * carousel and the static bar with its cover photo button. The photo button takes its names from
 * the store and hides itself when it has nothing to offer.
 */
import { StyleSheet, View } from 'react-native'
import { useContextualFiltersExperiment } from 'app/analytics/useExperimentValues'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PhotoCoverIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { selectImageFilters, selectImageFiltersSelected } from 'app/records/search/searchSelectors'
import { selectAllFiltersDictionary } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { BlockHeaderButton } from './BlockHeaderButton'
import { Carousel } from './Carousel'
import { SearchParams } from './SearchParams'
import { StaticFilterBar } from './StaticFilterBar'

/** Chooses which feature the listings' cover photos show, once a feature has been chosen. */
function PhotoFilterButton() {
  const filterMap = useAppSelector(selectAllFiltersDictionary)
  const names = useAppSelector(selectImageFilters)
  const selected = useAppSelector(selectImageFiltersSelected)
  // A name counts only if the dictionary has an entry for it, so the button also stays hidden
  // while the dictionary is empty.
  if (!names.some((name) => filterMap[name])) return null

  // A selection without a dictionary entry falls back to the default label, as does no selection.
  const feature =
    filterMap[selected]?.display_name ?? localized('search_screen.results.labels.default')
  return (
    <BlockHeaderButton
      Icon={PhotoCoverIcon}
      title={localized('search_screen.results.labels.photo') + feature}
      onPress={() => Navigate('ImageToggle')}
      containerStyle={styles.photos}
      testID={resolveTestID(testIDs.screens.search.photoFilterButton)}
    />
  )
}

/** The activity and place that are searched, and the filters. */
export function SearchHeader() {
  const { displayCarousel } = useContextualFiltersExperiment()
  return (
    <View style={styles.header}>
      <SearchParams />
      {displayCarousel ? (
        <Carousel />
      ) : (
        <>
          <StaticFilterBar />
          <PhotoFilterButton />
        </>
      )}
    </View>
  )
}

/**
 * `zIndex` lifts the header over siblings that overlap it.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  photos: { marginTop: 12, marginHorizontal: 12 },
})
