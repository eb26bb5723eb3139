/*
 * Shows the activities as a horizontal selector from which the guest can start a search or go on
 * to the full choice. Picking an activity records the tap, requests results for it and opens the
 * search screen, while the "more" button goes to `TypeLocationScreen` without requesting a search.
 * A spinner holds the place while the settings load.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { Spinner } from 'app/components/buttons/Spinner'
import { Navigate } from 'app/navigation/navigationService'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { DefaultActivitySelector } from 'app/screens/Search/DefaultActivitySelector'
import { selectHasActivities } from 'app/screens/Search/derivedSearchSelectors'
import { useSearch } from 'app/screens/Search/useSearch'
import { selectAreSettingsLoading } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FOCUS_RING } from 'app/theme/focusRing'

export function ActivitySelectorSection() {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const { navigateToSearchScreen } = useSearch()
  const hasActivities = useAppSelector(selectHasActivities)
  const isLoading = useAppSelector(selectAreSettingsLoading)
  // Loading counts only while there are no activities: once they exist, the selector shows even if
  // the settings load again. Neither activities nor loading means nothing to draw.
  if (!hasActivities && !isLoading) return null

  const search = (activity: string) => {
    setTapSource(`explore ${activity} card`)
    dispatch(postFiltersRequest({ keyword: activity }))
    navigateToSearchScreen()
  }
  const showAll = () => {
    setTapSource(referrerSources.LandingMoreButton)
    Navigate('TypeLocationScreen')
  }

  return (
    <View style={styles.section}>
      {hasActivities ? (
        <DefaultActivitySelector
          horizontal
          contentContainerStyle={styles.content}
          onSelect={search}
          onMorePress={showAll}
        />
      ) : (
        <Spinner />
      )}
    </View>
  )
}

/**
 * The content's vertical padding leaves room for a focus ring inside the scrolling area, and the
 * margins take that room back. If `FOCUS_RING` were 4, the top margin of 8 plus the padding of 4
 * would still put the cards 12 below the previous section. Change these values together.
 */
const styles = StyleSheet.create({
  section: {
    minHeight: 96 + 2 * FOCUS_RING,
    justifyContent: 'center',
    marginTop: 12 - FOCUS_RING,
    marginBottom: -FOCUS_RING,
    marginHorizontal: -LANDING_HORIZONTAL_PADDING,
  },
  content: { paddingHorizontal: LANDING_HORIZONTAL_PADDING, paddingVertical: FOCUS_RING },
})
