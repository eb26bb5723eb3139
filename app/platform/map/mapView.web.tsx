import type { Marker } from 'leaflet'
import {
  createContext,
  startTransition,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { createPortal } from 'react-dom'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { onNetworkChange } from 'app/platform/device/network'
import { useAllowedPosition } from 'app/platform/device/useAllowedPosition'
import type { BrowserMap, MapEvents } from './browserMap'
import { mapColors } from './mapColors'
import { MIDDLE, type MapHandle, type MapMarkerProps, type MapViewProps } from './mapViewProps'

export type { Coordinate, MapHandle, Region } from './mapViewProps'

/** The map's library is a file of its own. A lost connection leaves it to the next one. */
async function fetchLibrary(gone: AbortSignal) {
  while (true) {
    // The connection may be back before the browser gives up the file.
    const connection = new Promise<void>((resolve) => {
      const stop = onNetworkChange((isOnline) => isOnline && resolve())
      gone.addEventListener('abort', stop)
    })
    const library = await import('./browserMap').catch(() => null)
    if (library) return library
    await connection
  }
}

/** Markers are drawn on a map only. */
const MapContext = createContext({} as BrowserMap)

export function MapView({
  ref,
  initialRegion,
  isStatic = false,
  showsUserLocation = false,
  onReady,
  onRegionChange,
  onRegionSettled,
  onTouch,
  onPress,
  style,
  testID,
  children,
}: MapViewProps) {
  const frame = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<BrowserMap | null>(null)

  const events = useRef<MapEvents>({})
  useEffect(() => {
    events.current = { onRegionChange, onRegionSettled, onTouch, onPress }
  })

  const draw = useEffectEvent(async (element: HTMLElement, gone: AbortSignal) => {
    const library = await fetchLibrary(gone)
    // Reading the file has held up a finger long enough.
    await new Promise((resolve) => setTimeout(resolve))
    if (gone.aborted) return
    const drawn = library.drawBrowserMap(element, initialRegion, isStatic, events)
    // The pins are drawn in small pieces, for which no touch has to wait.
    startTransition(() => setMap(drawn))
    gone.addEventListener('abort', () => {
      // Leaflet ends a zoom by a timer that would also reach for a map that is gone.
      Object.assign(drawn.leaflet, { _animatingZoom: false })
      drawn.leaflet.remove()
    })
  })
  useEffect(() => {
    const drawing = new AbortController()
    void draw(frame.current!, drawing.signal)
    return () => drawing.abort()
  }, [])

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map?.handle ?? null, [map])
  const announce = useEffectEvent(() => onReady?.(map?.readRegion()))
  useEffect(() => {
    if (map) announce()
  }, [map])

  return (
    <View style={[styles.map, style]} testID={testID}>
      <div
        ref={frame}
        // The arrow keys move a map that has the focus.
        {...(!isStatic && { role: 'group', 'aria-label': localized('spoken.map') })}
        style={{ position: 'absolute', inset: 0, isolation: 'isolate' }}
      />
      {!!map &&
        // One portal for all pins: React listens to every kind of event on the element of each portal.
        createPortal(
          <MapContext value={map}>
            {showsUserLocation && <UserPosition />}
            {children}
          </MapContext>,
          map.pins,
        )}
      <Text style={styles.credit}>© OpenStreetMap</Text>
    </View>
  )
}

/** Markers lie by their height on the map; a higher one must be able to cover all of them. */
const Z_INDEX_SCALE = 100

export function MapMarker({
  coordinate,
  anchor = MIDDLE,
  zIndex = 0,
  onPress,
  label,
  children,
}: MapMarkerProps) {
  const { leaflet, createPin } = useContext(MapContext)
  const place = useRef<HTMLDivElement>(null)
  const marker = useRef<Marker>(null)
  const { latitude, longitude } = coordinate

  useLayoutEffect(() => {
    marker.current ??= createPin(place.current!)
    marker.current.setLatLng([latitude, longitude])
    marker.current.setZIndexOffset(zIndex * Z_INDEX_SCALE)
    marker.current.addTo(leaflet)
  }, [leaflet, createPin, latitude, longitude, zIndex])
  // React takes the element away before that, and would look for it in vain if Leaflet were first.
  useEffect(() => () => void marker.current?.remove(), [])

  const shift = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`
  return (
    <div ref={place} className="leaflet-marker-icon" style={{ width: 0, height: 0 }}>
      <div style={{ position: 'absolute', transition: 'transform 0.2s', transform: shift }}>
        {onPress ? (
          <Pressable role="button" aria-label={label} onPress={onPress}>
            {children}
          </Pressable>
        ) : (
          children
        )}
      </div>
    </div>
  )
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
