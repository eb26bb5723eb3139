import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { originTypes } from 'app/analytics/analyticsSlice'
import { TrackMapPinClicked } from 'app/analytics/mapEvents'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { useStableCallback } from 'app/basics/useStableCallback'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { CurrentRoute, OpenRoute } from 'app/navigation/navigationService'
import type { Region } from 'app/platform/map/mapView'
import { handleBackButton } from 'app/platform/views/backButton'
import type { AttendeeRange } from 'app/screens/ListingCards/captionPrice'
import { SearchListingCard } from 'app/screens/ListingCards/SearchListingCard'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { windowHeight, windowWidth } from 'app/theme/window'
import { CustomMapView } from './CustomMapView'
import { getMapPoints, type MapListing } from './mapGeometry'
import { mapListingOverlayStyles } from './mapListingOverlayStyles'

/** Width to height of the map, without the header above it. */
const ASPECT = windowWidth / (windowHeight - 100)

/** Above the map, also where the address on its own page has led to it. */
const openFromMap = (id: string | null) =>
  OpenRoute(['ListingScreen', { _id: id, from: ScreenKeys.Map }], false)

type Properties = {
  listings: MapListing[]
  /** The region to start with: its centre, and how wide it is. */
  lat: number
  lng: number
  deltaLng: number
  onRegionUpdate?: (region: Region, isOwnMove: boolean) => void
  onSelectedListingChange?: (selected: boolean) => void
  onMapReady?: () => void
  /** The card was pressed, and the listing's page is open. */
  trackMapListingClicked?: (listing: MapListing) => void
  attendees?: AttendeeRange
  selectedListingStyle?: StyleProp<ViewStyle>
  /** Opens the page of the listing whose card was pressed. */
  openListing?: (id: string | null) => void
  /** Keeps all pins in view. */
  fitToCoordinates?: boolean
  /** Leads back to the region to start with. */
  isReset?: boolean
  /** Other listings are on their way, maybe with the pressed one among them. */
  isLoading?: boolean
  /** A list lies over the map. */
  isCovered?: boolean
}

/** Listings as prices on a map, and the pressed one as a card over it. */
export function Map({
  listings,
  lat,
  lng,
  deltaLng,
  onRegionUpdate,
  onSelectedListingChange,
  onMapReady,
  trackMapListingClicked,
  attendees = {},
  selectedListingStyle,
  openListing = openFromMap,
  fitToCoordinates = false,
  isReset,
  isLoading = false,
  isCovered = false,
}: Properties) {
  const { bottom } = useSafeAreaInsets()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [selectedId, setSelectedId] = useState('')
  const selected = listings.find(({ id }) => id === selectedId)
  const points = getMapPoints(listings)

  const clearSelection = () => {
    setSelectedId('')
    onSelectedListingChange?.(false)
  }

  const [lostCards, setLostCards] = useState(0)
  if (selectedId && !selected && !isLoading) {
    setSelectedId('')
    setLostCards(lostCards + 1)
  }
  const tellOfLoss = useEffectEvent(() => onSelectedListingChange?.(false))
  useEffect(() => {
    if (lostCards) tellOfLoss()
  }, [lostCards])

  const isFocused = useIsFocused()
  // The card lies over the screen, which Back would leave.
  const isCardOnTop = isFocused && !!selected
  const closeCard = useEffectEvent(clearSelection)
  useEffect(() => (isCardOnTop ? handleBackButton(() => closeCard()) : undefined), [isCardOnTop])

  // A further page of listings then draws no pin of the former ones again.
  const selectListing = useStableCallback((id: string) => {
    const point = points.find((other) => other.id === id)
    if (!point) return
    setSelectedId(id)
    onSelectedListingChange?.(true)
    TrackMapPinClicked({
      latitude: point.latitude,
      longitude: point.longitude,
      listingId: id,
      isInstantBookActive: point.showInstantBook,
      ssoId,
      source: CurrentRoute() === 'BoardScreen' ? 'boards' : 'search',
    })
  })

  return (
    <View style={styles.container} testID={resolveTestID(testIDs.components.mapContainer)}>
      <CustomMapView
        style={styles.map}
        // A phone asks for the exact position every few seconds meanwhile.
        showsUserLocation={isFocused && !isCovered}
        onMapReady={onMapReady}
        latestRegion={{
          latitude: lat,
          longitude: lng,
          latitudeDelta: deltaLng / ASPECT,
          longitudeDelta: deltaLng,
        }}
        points={points}
        selectedPointId={selectedId}
        fitToCoordinates={fitToCoordinates}
        isReset={isReset}
        onPinPress={selectListing}
        onMapPress={clearSelection}
        onRegionChange={(region, { isAnimating, isOwnMove }) => {
          onRegionUpdate?.(region, isOwnMove)
          if (selectedId && !isAnimating && !fitToCoordinates) clearSelection()
        }}
      />
      {!!selected && (
        <SearchListingCard
          // The next listing's pictures start at the first one.
          key={selected.id}
          isSmall
          item={selected}
          attendees={attendees}
          origin={originTypes.SearchScreenMapView}
          containerStyle={[mapListingOverlayStyles(bottom).card, selectedListingStyle]}
          informationContainerStyle={styles.caption}
          onPress={() => {
            openListing(selected.id)
            trackMapListingClicked?.(selected)
          }}
          onClose={clearSelection}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  map: { flex: 1 },
  caption: { padding: 8 },
})
