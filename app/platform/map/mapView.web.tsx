import { marker as createMarker, divIcon, type Map as LeafletMap } from 'leaflet'
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { createPortal } from 'react-dom'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { drawBrowserMap, type BrowserMap, type MapEvents } from './browserMap'
import { mapColors } from './mapColors'
import type { MapHandle, MapMarkerProps, MapViewProps } from './mapViewProps'
import { useAllowedPosition } from 'app/platform/device/useAllowedPosition'

export type { Coordinate, MapHandle, Region } from './mapViewProps'

const MapContext = createContext<LeafletMap | null>(null)

export function MapView({
  ref,
  initialRegion,
  isStatic = false,
  showsUserLocation = false,
  onReady,
  onRegionChange,
  onRegionSettled,
  onPress,
  style,
  testID,
  children,
}: MapViewProps) {
  const frame = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<BrowserMap | null>(null)

  const events = useRef<MapEvents>({})
  useEffect(() => {
    events.current = { onRegionChange, onRegionSettled, onPress }
  })

  const draw = useEffectEvent((element: HTMLElement) => {
    const drawn = drawBrowserMap(element, initialRegion, isStatic, events)
    setMap(drawn)
    return drawn.leaflet
  })
  useEffect(() => {
    const leaflet = draw(frame.current!)
    return () => {
      // Leaflet ends a zoom by a timer that would also reach for a map that is gone.
      Object.assign(leaflet, { _animatingZoom: false })
      leaflet.remove()
    }
  }, [])

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map?.handle ?? null, [map])
  const announce = useEffectEvent(() => onReady?.())
  useEffect(() => {
    if (map) announce()
  }, [map])

  return (
    <View style={[styles.map, style]} testID={testID}>
      <div ref={frame} style={{ position: 'absolute', inset: 0, isolation: 'isolate' }} />
      {!!map && (
        <MapContext value={map.leaflet}>
          {showsUserLocation && <UserPosition />}
          {children}
        </MapContext>
      )}
      <Text style={styles.credit}>© OpenStreetMap</Text>
    </View>
  )
}

/** Markers lie by their height on the map; a higher one must be able to cover all of them. */
const Z_INDEX_SCALE = 100

function createPin() {
  const element = document.createElement('div')
  element.style.cssText = 'position: absolute; transform: translate(-50%, -50%)'
  const icon = divIcon({ html: element, className: '', iconSize: [0, 0] })
  return { element, marker: createMarker([0, 0], { icon, interactive: false, keyboard: false }) }
}

export function MapMarker({ coordinate, zIndex = 0, onPress, children }: MapMarkerProps) {
  const map = useContext(MapContext)
  const [{ element, marker }] = useState(createPin)
  const { latitude, longitude } = coordinate

  useEffect(() => {
    marker.setLatLng([latitude, longitude])
  }, [marker, latitude, longitude])
  useEffect(() => {
    marker.setZIndexOffset(zIndex * Z_INDEX_SCALE)
  }, [marker, zIndex])
  useEffect(() => {
    if (map) marker.addTo(map)
    return () => void marker.remove()
  }, [marker, map])

  const content = onPress ? (
    <Pressable role="button" onPress={onPress}>
      {children}
    </Pressable>
  ) : (
    children
  )
  return createPortal(content, element)
}

function UserPosition() {
  const position = useAllowedPosition()
  if (!position) return null
  return (
    <MapMarker coordinate={position} zIndex={-1}>
      <View style={styles.user} />
    </MapMarker>
  )
}

const styles = StyleSheet.create({
  // Keeps the layers of the map below what lies over it.
  map: { overflow: 'hidden', zIndex: 0 },
  credit: {
    position: 'absolute',
    top: 4,
    right: 6,
    fontSize: 9,
    color: mapColors.credit,
    pointerEvents: 'none',
  },
  user: {
    width: 16,
    height: 16,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: mapColors.street,
    backgroundColor: mapColors.user,
    boxShadow: `0 1px 4px ${mapColors.shadow}`,
  },
})
