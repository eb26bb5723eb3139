import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Platform, type LayoutChangeEvent } from 'react-native'
import NativeMap, { Marker, type MapPressEvent } from 'react-native-maps'
import {
  MIDDLE,
  withRequestedCenter,
  type Coordinate,
  type MapMarkerProps,
  type MapViewProps,
  type Region,
} from './mapViewProps'

export type { Coordinate, MapHandle, Region } from './mapViewProps'

/** Null while the map has no layout: the conversion then rejects. */
const orNull = <T,>(conversion?: Promise<T>) => conversion?.catch(() => null) ?? null

export function MapView({
  ref,
  initialRegion,
  isStatic = false,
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
  const map = useRef<NativeMap>(null)
  const requestedCenter = useRef<Coordinate>(null)

  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => map.current?.animateToRegion(region),
    animateToCenter(center) {
      requestedCenter.current = center
      map.current?.animateCamera({ center })
    },
    fitToCoordinates(coordinates, padding) {
      const edgePadding = { top: padding, right: padding, bottom: padding, left: padding }
      map.current?.fitToCoordinates(coordinates, { edgePadding, animated: true })
    },
    toPoint: async (coordinate) => orNull(map.current?.pointForCoordinate(coordinate)),
    toCoordinate: async (point) => orNull(map.current?.coordinateForPoint(point)),
  }))

  return (
    <NativeMap
      ref={map}
      initialRegion={initialRegion}
      liteMode={isStatic}
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      showsUserLocation={showsUserLocation}
      showsMyLocationButton={false}
      onMapReady={() => onReady?.()}
      onTouchStart={onTouch}
      onRegionChange={onRegionChange}
      onRegionChangeComplete={(region?: Region) => {
        // Some moves end without a region.
        if (!region) return
        const settled = withRequestedCenter(region, requestedCenter.current)
        if (settled !== region) requestedCenter.current = null
        onRegionChangeComplete?.(settled)
      }}
      onPress={({ nativeEvent }: MapPressEvent) => {
        if (nativeEvent.action !== 'marker-press') onPress?.()
      }}
      style={style}
      testID={testID}
    >
      {children}
    </NativeMap>
  )
}

/** A little longer than a marker takes to change its colours. */
const TRACK_CHANGES_FOR = 250

export function MapMarker({
  coordinate,
  anchor = MIDDLE,
  zIndex,
  onPress,
  label,
  appearance = '',
  children,
}: MapMarkerProps) {
  const [cachedAppearance, setCachedAppearance] = useState<string>()
  const [size, setSize] = useState({ width: 0, height: 0 })
  useEffect(() => {
    const timer = setTimeout(() => setCachedAppearance(appearance), TRACK_CHANGES_FOR)
    return () => clearTimeout(timer)
  }, [appearance])

  return (
    <Marker
      coordinate={coordinate}
      anchor={anchor}
      {...(Platform.OS === 'ios' && {
        // Apple Maps has no `anchor`, but an offset of the marker's centre.
        centerOffset: {
          x: (MIDDLE.x - anchor.x) * size.width,
          y: (MIDDLE.y - anchor.y) * size.height,
        },
        onLayout: ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout),
      })}
      zIndex={zIndex}
      accessibilityLabel={label}
      tracksViewChanges={appearance !== cachedAppearance}
      onPress={onPress}
    >
      {children}
    </Marker>
  )
}
