import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { selectBoard } from 'app/screens/Boards/boardsSelectors'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { getPlaces } from 'app/screens/Search/placesSlice'
import { selectFilterKeyword } from 'app/screens/Search/searchSelectors'
import { postFiltersRequest } from 'app/screens/Search/searchSlice'
import { LocationSearchLink$ } from 'app/screens/Search/searchWorkers'
import { useSearch } from 'app/screens/Search/useSearch'
import { saveLocation } from 'app/services/places/savedLocation'
import { useSubject } from 'app/services/state/useSubject'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.listing

type Properties = {
  listingActivity: string
  neighborhood?: string
  nonNeighborhoodAddress: string
}

/** An address whose parts lead to the other spaces there. */
export function LocationSearchLink({
  listingActivity,
  neighborhood = '',
  nonNeighborhoodAddress,
}: Properties) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<ListingParams, 'ListingScreen'>>()
  const { navigateToSearchScreen } = useSearch()
  const keyword = useAppSelector(selectFilterKeyword)
  const boardActivity = useAppSelector(selectBoard)?.activity

  const searchIn = (locationValue: string) => {
    if (params?.from !== ScreenKeys.Search || !keyword) {
      dispatch(postFiltersRequest({ keyword: boardActivity || listingActivity }))
    }
    const sessionToken = String(Date.now())
    dispatch(getPlaces({ locationValue, sessionToken, from: 'LocationSearchLink' }))
  }

  useSubject(LocationSearchLink$, ({ locations: [place] }) => {
    // Other listings' pages may lie below, and the guest may have gone on meanwhile.
    if (!navigation.isFocused()) return
    const found = place && {
      title: place.description,
      placeId: place.place_id,
      city: place.structured_formatting?.main_text ?? place.description,
    }
    dispatch(postFiltersRequest({ location: found?.title, mapViewport: null }))
    navigateToSearchScreen({ from: 'ListingScreen' })
    saveLocation(found ?? {}).catch((error: unknown) => reportFailure('LocationSearchLink', error))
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
    color: legacyTheme.colors.gray600,
    textDecorationLine: 'underline',
  },
})
