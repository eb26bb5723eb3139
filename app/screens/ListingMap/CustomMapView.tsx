/*
 * Shows listings as price pins on a map and reports its movements and taps to the parent.
 * useMapCamera handles the camera, while this component remembers the region that its pins were
 * chosen for. That region changes when the map is ready and when a movement ends, not during it,
 * so dragging doesn't choose pins again. From there choosePins selects the points,
 * useProgressivePins passes them on, and each becomes a PriceMapPin.
 */
import { startTransition, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { LocaleCurrencies } from 'app/basics/enumerations'
import { MapView, type Region } from 'app/platform/map/mapView'
import { choosePins } from './choosePins'
import { getPinAnchor } from './getPinAnchor'
import { pointToGeoJSONFeature, regionAround, type MapPoint } from './mapGeometry'
import { PriceMapPin } from './PriceMapPin'
import { useMapCamera } from './useMapCamera'
import { useProgressivePins } from './useProgressivePins'

type Props = {
  style?: StyleProp<ViewStyle>
  showsUserLocation?: boolean
  onMapReady?: () => void
  /** `isAnimating`: the map is moving to a selected pin. `isProgrammatic`: the app moves the map, not the user. */
  onRegionChange: (region: Region, state: { isAnimating: boolean; isProgrammatic: boolean }) => void
  /**
   * The map and the pins take only their first region from this; later values reach just
   * useMapCamera.
   */
  latestRegion: Region
  points: MapPoint[]
  /**
   * Null, undefined or an empty string when nothing is selected.
   */
  selectedPointId?: string | null
  onPinPress: (id: string) => void
  onMapPress: () => void
  fitToCoordinates?: boolean
  isReset?: boolean
}

export function CustomMapView({
  style,
  showsUserLocation = false,
  onMapReady,
  onRegionChange,
  latestRegion,
  points,
  selectedPointId,
  onPinPress,
  onMapPress,
  fitToCoordinates = false,
  isReset = false,
}: Props) {
  // The getters are called inside the region handler, so each event reports the state at that
  // moment and not the one of the last render.
  const { map, setIsReady, handleSettled, getIsAnimating, getIsProgrammatic, endMove } =
    useMapCamera({
      latestRegion,
      points,
      selectedPointId,
      fitToCoordinates,
      isReset,
    })

  // A map that fits all points right away needs no pins for its initial region.
  const [regionOfPins, setRegionOfPins] = useState(
    fitToCoordinates && points.length > 1 ? regionAround(points) : latestRegion,
  )
  // Uses the remembered region, which can lag behind the map while it moves.
  const pins = useProgressivePins(choosePins(points, regionOfPins, selectedPointId))

  return (
    <MapView
      ref={map}
      initialRegion={latestRegion}
      showsUserLocation={showsUserLocation}
      onReady={(region) => {
        // Without a usable width the previous region stays. A map that fits its points keeps it as
        // well, because the region it reports here may come from before the fit.
        if (region?.longitudeDelta && !fitToCoordinates) setRegionOfPins(region)
        setIsReady(true)
        onMapReady?.()
      }}
      onRegionChange={(region) =>
        onRegionChange(region, {
          isAnimating: getIsAnimating(),
          isProgrammatic: getIsProgrammatic(),
        })
      }
      onRegionChangeComplete={(region) => {
        handleSettled(region)
        // A transition, because rendering many pins again is slow and must not block touches. The
        // camera hook is told first, outside the transition.
        startTransition(() => setRegionOfPins(region))
      }}
      onTouch={endMove}
      onPress={onMapPress}
      style={style}
    >
      {pins.map(pointToGeoJSONFeature).map(({ geometry, properties }) => {
        // GeoJSON puts the longitude first.
        const [longitude = 0, latitude = 0] = geometry.coordinates
        // The price can be missing, which gives a pin of 0 in USD. A total takes the place of the
        // hourly rate in `hourlyPrice`, and `isTotal` tells the pin which one it got. The null
        // check on the ID keeps a point without one from looking selected when `selectedPointId`
        // is null too.
        const { id, price } = properties
        // Depends on the region of the pins, so the anchors are worked out again after each
        // movement.
        const anchor = getPinAnchor({ latitude, longitude }, regionOfPins)
        return (
          <PriceMapPin
            key={id}
            id={id ?? '-1'}
            title={properties.title}
            isTotal={!!price?.total}
            longitude={longitude}
            latitude={latitude}
            anchorX={anchor.x}
            anchorY={anchor.y}
            hourlyPrice={price?.total || price?.hourly || 0}
            priceCurrency={price?.currency ?? LocaleCurrencies.USD}
            showInstantBook={properties.showInstantBook}
            showFavorited={properties.showFavorited}
            isSelected={id !== null && id === selectedPointId}
            onPinPress={onPinPress}
          />
        )
      })}
    </MapView>
  )
}
