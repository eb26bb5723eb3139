/*
 * Shows the found listings as pins and ties the map to the search state. Listings flow from the
 * store through usePinnedListings to the map; moves flow back through useMapMoves, whose region
 * becomes a new search once the user presses the button. Selecting a pin swaps the list sheet for
 * a listing card, and deselecting brings the sheet back collapsed. Effects report the screen view,
 * end a map reset when its search has finished, and announce a failed search.
 */
import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FadeIn, FadeOut } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { TrackMapListingClicked } from 'app/analytics/mapEvents'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { whileMounted } from 'app/basics/whileMounted'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { VisuallyHidden } from 'app/components/text/VisuallyHidden'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { AMOUNT_HIDDEN_UNDER_HEADER } from 'app/navigation/hoveringButtonLayout'
import { userIdleFor } from 'app/platform/device/userIdle'
import {
  filterSelector,
  selectHasSearchFailed,
  selectIsListingCardShowing,
  selectIsSearchLoading,
  selectResetMap,
  selectShowSearchMap,
} from 'app/records/search/searchSelectors'
import { endMapReset, setIsListingCardShowing } from 'app/records/search/searchSlice'
import { Map } from 'app/screens/ListingMap/Map'
import type { MapListing } from 'app/screens/ListingMap/mapGeometry'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { selectDecoratedListings, selectFilterAttendees } from './derivedSearchSelectors'
import { HoveringButtonContainer } from './HoveringButtonContainer'
import { SearchExperimentButton } from './SearchExperimentButton'
import { getStartRegion } from './searchRegion'
import { COLLAPSED } from './searchSheetSnapPoints'
import { SearchThisAreaButton } from './SearchThisAreaButton'
import { useMapMoves } from './useMapMoves'
import { usePrefillDate } from './usePrefillDate'
import { useSearch } from './useSearch'

const IDLE_MS = 500

/** Listings with pins. While the list covers the map, the pins of further pages wait until the user is idle. */
function usePinnedListings() {
  const found = useAppSelector(selectDecoratedListings)
  const isMapShown = useAppSelector(selectShowSearchMap)
  const [pinned, setPinned] = useState(found)
  // Setting state during render lets a visible map catch up before anything is painted, with no
  // frame of old pins. The comparison ends the loop: after one extra render both are the same
  // object.
  if (isMapShown && pinned !== found) setPinned(found)

  // New results restart the wait. The check after it is needed because the component may have
  // gone, or newer results may have arrived, in the meantime. If the map is visible, the pins are
  // already up to date and setting the same object changes nothing.
  useEffect(
    () =>
      whileMounted(async (isShown) => {
        await userIdleFor(IDLE_MS)
        if (isShown()) setPinned(found)
      }),
    [found],
  )
  // Lets React draw many pins at low priority, so that a press or a scroll is not held up by them.
  return useDeferredValue(pinned)
}

/** The results on a map, under the sheet that lists them. */
export function SearchMap() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { bottom } = useSafeAreaInsets()
  const { closeBottomSheet, snapToIndexBottomSheet } = useBottomSheet()
  const listings = usePinnedListings()
  const attendees = useAppSelector(selectFilterAttendees)
  const viewport = useAppSelector((state) => filterSelector(state).mapViewport)
  const isLoading = useAppSelector(selectIsSearchLoading)
  const isReset = useAppSelector(selectResetMap)
  const isCardShowing = useAppSelector(selectIsListingCardShowing)
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const { performSearchByRegion } = useSearch()
  const prefillDate = usePrefillDate()
  // Gets the same deferred listings as the map, not the newest ones from the store, so both judge
  // by the pins that are drawn.
  const moves = useMapMoves(listings, isReset)

  useEffect(() => {
    // Depends on the focus and not on mounting, so returning from a listing counts as a new view.
    if (isFocused) ScreenAnalytics('Browse Map')
  }, [isFocused])

  // The reset flag has to outlive the loading, because the map moves to the new results while it
  // is set. If the search ends while another screen is on top, the flag waits until this one has
  // the focus again.
  useEffect(() => {
    if (isFocused && isReset && !isLoading) dispatch(endMapReset())
  }, [isFocused, isReset, isLoading, dispatch])

  // Both conditions form one boolean, so the effect below fires when the second of them becomes
  // true. A search that failed behind the list is therefore announced when the user opens the map.
  const hasSearchFailed = useAppSelector(
    (state) => selectHasSearchFailed(state) && selectShowSearchMap(state),
  )
  useEffect(() => {
    // The pins stay, and the button can retry the search.
    if (hasSearchFailed) NotifyUser(localized('components.load_failure.message'), 'warning')
  }, [hasSearchFailed])

  const searchCurrentRegion = () => {
    // There may be no region to take, in which case no search starts.
    const region = moves.takeRegion()
    if (!region) return
    const { latitude, longitude, latitudeDelta, longitudeDelta } = region
    performSearchByRegion(latitude, longitude, latitudeDelta, longitudeDelta)
  }

  // Keeps the card and the list sheet mutually exclusive; the flag and the sheet must change
  // together, or both would be visible or neither.
  const handleSelection = (isSelected: boolean) => {
    dispatch(setIsListingCardShowing(isSelected))
    if (isSelected) closeBottomSheet(BottomSheetNames.SearchList)
    else snapToIndexBottomSheet(BottomSheetNames.SearchList, COLLAPSED)
  }

  // Prefills the date before anything else, so the listing opens with the day it was found for.
  const handleListingOpened = (listing: MapListing) => {
    prefillDate(listing)
    const { id, location, isInstantBookActive } = listing
    TrackMapListingClicked(location.lat ?? 0, location.lon ?? 0, id, isInstantBookActive, ssoId)
  }

  return (
    <View style={styles.container}>
      {isCardShowing && (
        // The list sheet, which contains the screen's heading, is closed while the card shows.
        <VisuallyHidden role="heading" aria-level={1}>
          {localized('spoken.map')}
        </VisuallyHidden>
      )}
      <Map
        {...getStartRegion(viewport)}
        listings={listings}
        // Deferred like `listings`, so that both change in the same render.
        isLoading={useDeferredValue(isLoading)}
        isCovered={!useAppSelector(selectShowSearchMap)}
        attendees={attendees}
        selectedListingStyle={{ bottom: bottom + 8 }}
        fitToCoordinates={!moves.isMoved}
        // Until the place's viewport is known, there is no region to reset to.
        isReset={isReset && !(isLoading && !viewport)}
        onMapReady={moves.handleMapReady}
        onRegionUpdate={moves.handleRegionChange}
        onSelectedListingChange={handleSelection}
        trackMapListingClicked={handleListingOpened}
      />
      {!isCardShowing && (
        <HoveringButtonContainer
          isAnimated
          enteringAnimation={FadeIn}
          exitingAnimation={FadeOut}
          isTabBarShowing={false}
          renderCenterItem={() =>
            moves.isSearchOffered && <SearchThisAreaButton onPress={searchCurrentRegion} />
          }
          renderRightItem={() => <SearchExperimentButton />}
        />
      )}
    </View>
  )
}

/**
 * Offsets the negative top margin that SearchScreen gives its results area, so the map begins
 * where that area would begin without it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, marginTop: AMOUNT_HIDDEN_UNDER_HEADER },
})
