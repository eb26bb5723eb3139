import { TrackMapListingClicked } from 'app/analytics/mapEvents'
import { selectAttachedListings } from 'app/records/boards/boardsSelectors'
import { Map } from 'app/screens/ListingMap/Map'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectUserLocation, ssoIdSelector } from 'app/session/userSelectors'
import { openListingOfBoard } from './openListingOfBoard'

/** The centre of the United States, for users whose location is unknown. */
const fallback = { latitude: 39.8283, longitude: -98.5795 }

/** A board's listings on a map. */
export function BoardMap({ externalId }: { externalId: string }) {
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const userLocation = useAppSelector(selectUserLocation)
  const listings = useAppSelector((state) => selectAttachedListings(state, externalId)).map(
    ({ listing }) => listing,
  )
  const isLocated = userLocation?.latitude != null && userLocation.longitude != null
  return (
    <Map
      listings={listings}
      lat={userLocation?.latitude ?? fallback.latitude}
      lng={userLocation?.longitude ?? fallback.longitude}
      deltaLng={isLocated ? 1 : 10}
      openListing={(id) => openListingOfBoard(externalId, id)}
      fitToCoordinates
      trackMapListingClicked={({ id, location, isInstantBookActive }) =>
        TrackMapListingClicked(
          location.lat ?? 0,
          location.lon ?? 0,
          id,
          isInstantBookActive,
          ssoId,
          'boards',
        )
      }
    />
  )
}
