import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Platform, type LayoutChangeEvent } from 'react-native'
import NativeMap, { Marker, type MapPressEvent } from 'react-native-maps'
import {
  MIDDLE,
  withAskedCenter,
  type Coordinate,
  type MapMarkerProps,
  type MapViewProps,
  type Region,
} from './mapViewProps'

export type { Coordinate, MapHandle, Region } from './mapViewProps'

/** A map that is not laid out yet refuses to convert. */
const orNothing = <T,>(conversion?: Promise<T>) => conversion?.catch(() => null) ?? null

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
  const map = useRef<NativeMap>(null)
  const asked = useRef<Coordinate>(null)

  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => map.current?.animateToRegion(region),
    animateToCenter(center) {
      asked.current = center
      map.current?.animateCamera({ center })
    },
    fitToCoordinates(coordinates, padding) {
      const edgePadding = { top: padding, right: padding, bottom: padding, left: padding }
      map.current?.fitToCoordinates(coordinates, { edgePadding, animated: true })
    },
    toPoint: async (coordinate) => orNothing(map.current?.pointForCoordinate(coordinate)),
    toCoordinate: async (point) => orNothing(map.current?.coordinateForPoint(point)),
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
        const settled = withAskedCenter(region, asked.current)
        if (settled !== region) asked.current = null
        onRegionSettled?.(settled)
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
const REDRAWN_FOR = 250

export function MapMarker({
  coordinate,
  anchor = MIDDLE,
  zIndex,
  onPress,
  label,
  look = '',
  children,
}: MapMarkerProps) {
  const [keptLook, setKeptLook] = useState<string>()
  const [size, setSize] = useState({ width: 0, height: 0 })
  useEffect(() => {
    const timer = setTimeout(() => setKeptLook(look), REDRAWN_FOR)
    return () => clearTimeout(timer)
  }, [look])

  return (
    <Marker
      coordinate={coordinate}
      anchor={anchor}
      {...(Platform.OS === 'ios' && {
        // Apple's maps know no anchor, but how far the middle stands off.
        centerOffset: {
          x: (MIDDLE.x - anchor.x) * size.width,
          y: (MIDDLE.y - anchor.y) * size.height,
        },
        onLayout: ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout),
      })}
      zIndex={zIndex}
      accessibilityLabel={label}
      tracksViewChanges={look !== keptLook}
      onPress={onPress}
    >
      {children}
    </Marker>
  )
}
