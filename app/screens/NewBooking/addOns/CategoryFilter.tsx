/*
 * Shows a row of pills, one for each category filter of the listing's add-ons, that scrolls
 * sideways. A press dispatches the category's id, and the highlighted pills come back from the
 * store.
 */
import { FlatList, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { setAddOnsFilter } from 'app/records/bookingInProgress/addOnsSlice'
import { selectAddOnsFilters } from 'app/records/bookingInProgress/quoteSelectors'
import { selectAddonCategoryTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.addOns

/** Filters the add-ons by category. */
export function CategoryFilter({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  // The selector returns a function. It gets the category's id and the title that came with the
  // filter, and gives the text for the pill.
  const nameCategory = useAppSelector(selectAddonCategoryTranslator)
  // Each entry carries its own highlighted flag, so no selection is kept here.
  const filters = useAppSelector((state) => selectAddOnsFilters(state, listingId))
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={filters}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, title, highlighted } }) => (
        <PillHeaderButton
          title={nameCategory(id, title)}
          highlighted={highlighted}
          onPress={() => void dispatch(setAddOnsFilter({ listingId, category: id }))}
          testID={resolveTestID(ids.categoriesListBtn)}
        />
      )}
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={resolveTestID(ids.categoriesListContainer)}
    />
  )
}

/**
 * The row sits in the header of a list with a padding of 16. The margin of -16 cancels that, so
 * pills scroll up to the edges of the screen, and the inner padding of 16 lines the first pill up
 * with the cards again. Change these together with the padding in AddOnsScreen.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 12, paddingHorizontal: 16 },
})
