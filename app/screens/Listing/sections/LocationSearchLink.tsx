/*
 * Shows the address as one or two links and turns a press into a search of that area. A press
 * remembers the address in a ref and dispatches a place lookup, and the result comes back later
 * through a subject, not as a return value. The subject's handler then sets the place and the
 * filters in the store and moves on to the search screen. The ref links the two halves: while it
 * is empty, results are ignored.
 */
import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useSubject } from 'app/basics/useSubject'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { selectBoard } from 'app/records/boards/boardsSelectors'
import type { MapViewport } from 'app/records/search/searchFilter'
import { selectFilterKeyword } from 'app/records/search/searchSelectors'
import { choosePlace, postFiltersRequest } from 'app/records/search/searchSlice'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { getPlaces } from 'app/screens/Search/placesSlice'
import { LocationSearchLink$ } from 'app/screens/Search/searchWorkers'
import { useSearch } from 'app/screens/Search/useSearch'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.listing

/** Fallback if the map service doesn't know the address: degrees to each side of the space. */
const NEARBY = 0.05

/**
 * The order is north, west, south, east: latitude 40 and longitude -74 give about [40.05, -74.05,
 * 39.95, -73.95]. Without both coordinates there is no box.
 */
const boxAround = (latitude?: number, longitude?: number): MapViewport | null =>
  latitude && longitude
    ? [latitude + NEARBY, longitude - NEARBY, latitude - NEARBY, longitude + NEARBY]
    : null

type Props = {
  listingActivity: string
  latitude?: number
  longitude?: number
  neighborhood?: string
  nonNeighborhoodAddress: string
}

/** An address with links that search for other spaces in the same area. */
export function LocationSearchLink({
  listingActivity,
  latitude,
  longitude,
  neighborhood = '',
  nonNeighborhoodAddress,
}: Props) {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  const { navigateToSearchScreen } = useSearch()
  const keyword = useAppSelector(selectFilterKeyword)
  const boardActivity = useAppSelector((state) =>
    selectBoard(state, params?.externalId ?? ''),
  )?.activity
  const nameActivity = useAppSelector(selectActivityTranslator)
  /** The address that is being looked up. */
  const searched = useRef('')
  // Ignores the response if the guest has left the page in the meantime.
  useFocusEffect(useCallback(() => () => void (searched.current = ''), []))

  // The ref is set before the dispatch, so the page already counts as waiting when the result
  // arrives. The `from` value names the subject that the handler below listens to.
  const searchIn = (locationValue: string) => {
    searched.current = locationValue
    const sessionToken = String(Date.now())
    dispatch(getPlaces({ locationValue, sessionToken, from: 'LocationSearchLink' }))
  }

  useSubject(LocationSearchLink$, ({ locations: [place] }) => {
    // The links of all open pages receive this event.
    if (!searched.current) return
    // An empty result leaves `place` undefined. The title then falls back to the pressed address,
    // and the box around the space takes the place of a place ID.
    const { description: title = searched.current, place_id: placeId } = place ?? {}
    const mapViewport = place ? null : boxAround(latitude, longitude)
    const city = place?.structured_formatting?.main_text ?? title
    // A keyword is kept only if the guest came from the search. Otherwise the activity of the
    // board counts, and after that the one of the listing.
    const isFromSearch = params?.from === ScreenKeys.Search && keyword
    const activity = isFromSearch ? keyword : nameActivity(boardActivity || listingActivity)
    // The store is updated before the navigation, so the new filters have been dispatched by the
    // time the search screen is requested.
    if (place) dispatch(choosePlace({ title, placeId, city }))
    dispatch(postFiltersRequest({ keyword: activity, location: title, mapViewport }))
    navigateToSearchScreen({ from: 'ListingScreen' })
  })

  return (
    <Text style={styles.address} testID={resolveTestID(ids.listingAddressLabel)}>
      {!!neighborhood && (
        <Text
          role="link"
          onPress={() => searchIn(`${neighborhood}, ${nonNeighborhoodAddress}`)}
          testID={resolveTestID(ids.addressNeighborhoodLabel)}
        >
          {`${neighborhood}, `}
        </Text>
      )}
      <Text
        role="link"
        onPress={() => searchIn(nonNeighborhoodAddress)}
        testID={resolveTestID(ids.addressNonNeighborhoodLabel)}
      >
        {nonNeighborhoodAddress}
      </Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  address: {
    ...typography.body2,
    color: colorTokens.gray600,
    textDecorationLine: 'underline',
  },
})
