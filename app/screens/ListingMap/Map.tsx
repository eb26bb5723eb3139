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

/** The aspect ratio of the map, without the header above it. */
const ASPECT = windowWidth / (windowHeight - 100)

/** Opens the listing above the map, even if the map was opened from the listing's page. */
const openFromMap = (id: string | null) =>
  OpenRoute(['ListingScreen', { _id: id, from: ScreenKeys.Map }], false)

type Props = {
  listings: MapListing[]
  /** The initial region: its centre, and its width in degrees. */
  lat: number
  lng: number
  deltaLng: number
  onRegionUpdate?: (region: Region, isProgrammatic: boolean) => void
  onSelectedListingChange?: (selected: boolean) => void
  onMapReady?: () => void
  /** Called once a tap on the card has opened the listing's page. */
  trackMapListingClicked?: (listing: MapListing) => void
  attendees?: AttendeeRange
  selectedListingStyle?: StyleProp<ViewStyle>
  /** Opens the listing's page after a tap on its card. */
  openListing?: (id: string | null) => void
  /** Moves the map so that all pins are in view. */
  fitToCoordinates?: boolean
  /** Moves the map back to the initial region. */
  isReset?: boolean
  /** Other listings are loading, and may include the selected one. */
  isLoading?: boolean
  /** A list covers the map. */
  isCovered?: boolean
}

/** Listings as prices on a map, and the selected one as a card over it. */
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
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const [selectedId, setSelectedId] = useState('')
  const selected = listings.find(({ id }) => id === selectedId)
  const points = getMapPoints(listings)

  const clearSelection = () => {
    setSelectedId('')
    onSelectedListingChange?.(false)
  }

  const [lostSelections, setLostSelections] = useState(0)
  // Deselects a listing that is no longer found. The effect below notifies the parent.
  if (selectedId && !selected && !isLoading) {
    setSelectedId('')
    setLostSelections(lostSelections + 1)
  }
  const notifyDeselected = useEffectEvent(() => onSelectedListingChange?.(false))
  useEffect(() => {
    if (lostSelections) notifyDeselected()
  }, [lostSelections])

  const isFocused = useIsFocused()
  // Back closes the card first, instead of leaving the screen.
  const isCardOnTop = isFocused && !!selected
  const closeCard = useEffectEvent(clearSelection)
  useEffect(() => (isCardOnTop ? handleBackButton(() => closeCard()) : undefined), [isCardOnTop])

  // Stable, so that another page of listings doesn't re-render the previous pins.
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
        // While this is on, a phone reads its exact position every few seconds.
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
        onRegionChange={(region, { isAnimating, isProgrammatic }) => {
          onRegionUpdate?.(region, isProgrammatic)
          if (selectedId && !isAnimating && !fitToCoordinates) clearSelection()
        }}
      />
      {!!selected && (
        <SearchListingCard
          // Remounts for another listing, whose photos start at the first one.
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
