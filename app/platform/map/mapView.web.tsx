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
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useAllowedPosition } from 'app/platform/device/useAllowedPosition'
import type { BrowserMap, MapEvents } from './browserMap'
import { mapColors } from './mapColors'
import { MIDDLE, type MapHandle, type MapMarkerProps, type MapViewProps } from './mapViewProps'

export type { Coordinate, MapHandle, Region } from './mapViewProps'

/** Markers are rendered inside a map only, hence no default. */
const MapContext = createContext({} as BrowserMap)

export function MapView({
  ref,
  initialRegion,
  isStatic = false,
  isThumbnail = false,
  showsUserLocation = false,
  onReady,
  onRegionChange,
  onRegionChangeComplete,
  onTouch,
  onPress,
  style,
  testID,
  children,
}: MapViewProps) {
  const container = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<BrowserMap | null>(null)
  const [hasFailed, setHasFailed] = useState(false)

  const events = useRef<MapEvents>({})
  useEffect(() => {
    events.current = { onRegionChange, onRegionChangeComplete, onTouch, onPress }
  })

  const createMap = useEffectEvent(async (element: HTMLElement, signal: AbortSignal) => {
    const library = await import('./browserMap').catch(() => null)
    if (!library) return setHasFailed(true)
    // Evaluating the library has blocked the UI for long enough.
    await new Promise((resolve) => setTimeout(resolve))
    if (signal.aborted) return
    const created = library.createBrowserMap(element, initialRegion, isStatic, events)
    // A transition: rendering the pins doesn't block touches.
    startTransition(() => setMap(created))
    signal.addEventListener('abort', () => {
      // Leaflet ends a zoom by a timer, which would fail on a removed map.
      Object.assign(created.leaflet, { _animatingZoom: false })
      created.leaflet.remove()
    })
  })
  useEffect(() => {
    if (hasFailed) return
    const controller = new AbortController()
    void createMap(container.current!, controller.signal)
    return () => controller.abort()
  }, [hasFailed])

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map?.handle ?? null, [map])
  const notifyReady = useEffectEvent(() => onReady?.(map?.readRegion()))
  useEffect(() => {
    if (map) notifyReady()
  }, [map])

  return (
    <View style={[styles.map, style]} testID={testID}>
      <div
        ref={container}
        // The arrow keys move a map that has the focus.
        {...(!isStatic && { role: 'group', 'aria-label': localized('spoken.map') })}
        style={{ position: 'absolute', inset: 0, isolation: 'isolate' }}
      />
      {hasFailed && (
        <LoadFailure
          onRetry={() => setHasFailed(false)}
          style={isThumbnail ? styles.hidden : styles.failure}
        />
      )}
      {!!map &&
        // One portal for all pins: React adds listeners for every event type to the container of each portal.
        createPortal(
          <MapContext value={map}>
            {showsUserLocation && <UserPosition />}
            {children}
          </MapContext>,
          map.markerPane,
        )}
      <Text style={styles.credit}>© OpenStreetMap</Text>
    </View>
  )
}

/** Leaflet stacks markers by their height on the map; a higher `zIndex` must outweigh that. */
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
  const element = useRef<HTMLDivElement>(null)
  const marker = useRef<Marker>(null)
  const { latitude, longitude } = coordinate

  useLayoutEffect(() => {
    marker.current ??= createPin(element.current!)
    marker.current.setLatLng([latitude, longitude])
    marker.current.setZIndexOffset(zIndex * Z_INDEX_SCALE)
    marker.current.addTo(leaflet)
  }, [leaflet, createPin, latitude, longitude, zIndex])
  // Not in the layout effect: React has to remove the element first, and would not find it after Leaflet.
  useEffect(() => () => void marker.current?.remove(), [])

  const shift = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`
  return (
    <div ref={element} className="leaflet-marker-icon" style={{ width: 0, height: 0 }}>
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
  // A stacking context of its own, which keeps the map's layers below what covers the map.
  map: { overflow: 'hidden', zIndex: 0 },
  failure: { flex: 1, justifyContent: 'center' },
  // Not unmounted: it retries when the connection is back.
  hidden: { display: 'none' },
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
