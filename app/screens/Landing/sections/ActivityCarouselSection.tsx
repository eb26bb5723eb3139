/*
 * Draws a horizontally scrolling row of pills, one for each activity that the store selects.
 * Pressing a pill passes its text to `search`, which records the tap source, requests results for
 * that keyword and opens the search screen. Without activities the section takes no room.
 */
import { FlatList, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { enableMouseDrag, type HorizontalList } from 'app/platform/views/mouseDrag'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { HomePageSection, ReferrerSourceMapping } from 'app/screens/Landing/homePageSections'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { selectActivityCarouselActivities } from 'app/screens/Landing/landingSelectors'
import { useUserType } from 'app/screens/Landing/useUserType'
import { useSearch } from 'app/screens/Search/useSearch'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Defined outside the component so that the ref keeps its identity: React detaches and attaches a
 * ref callback again whenever it gets a new function. The empty array is where
 * `LandingListingList` passes its snap offsets, so this row names none.
 */
const attachMouseDrag = (row: HorizontalList) => enableMouseDrag(row, [])

/** Buttons that search for the activities that the guest is likely to plan. */
export function ActivityCarouselSection() {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const userType = useUserType()
  const { navigateToSearchScreen } = useSearch()
  const activities = useAppSelector(selectActivityCarouselActivities)
  // Must stay below the hooks, which have to run in the same order whether or not there are
  // activities.
  if (!activities.length) return null

  const search = (activity: string) => {
    setTapSource(ReferrerSourceMapping[HomePageSection.ACTIVITY_CAROUSEL] ?? '', {
      activity_type: activity,
      user_type: userType,
    })
    // The keyword is dispatched before the navigation, so the new filter is on its way when the
    // search screen opens.
    dispatch(postFiltersRequest({ keyword: activity }))
    navigateToSearchScreen()
  }

  return (
    <FlatList
      ref={attachMouseDrag}
      horizontal
      data={activities}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <PillHeaderButton title={item.dropdown} onPress={() => search(item.dropdown)} />
      )}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    />
  )
}

const styles = StyleSheet.create({
  // Cancels the padding below, which only enlarges the touch area.
  list: { marginBottom: -8 },
  row: { gap: 8, paddingHorizontal: LANDING_HORIZONTAL_PADDING, paddingVertical: 8 },
})
