import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type Coordinate = { latitude: number; longitude: number }

/** A centre, and how many degrees the map shows around it. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number }

export const MIDDLE: MapPoint = { x: 0.5, y: 0.5 }

/** A point on the map's view, from its upper left corner. */
type MapPoint = { x: number; y: number }

export type MapHandle = {
  animateToRegion: (region: Region) => void
  /** Keeps the zoom. */
  animateToCenter: (center: Coordinate) => void
  /** Shows all coordinates, `padding` points away from the edges. */
  fitToCoordinates: (coordinates: Coordinate[], padding: number) => void
  /** Null while the map is not laid out. */
  toPoint: (coordinate: Coordinate) => Promise<MapPoint | null>
  toCoordinate: (point: MapPoint) => Promise<Coordinate | null>
}

export type MapViewProps = {
  ref?: Ref<MapHandle>
  initialRegion: Region
  /** The user can't move the map. */
  isStatic?: boolean
  /** Too small for an error message. */
  isThumbnail?: boolean
  /** Shows the user's position, if the permission is granted. */
  showsUserLocation?: boolean
  /** Called with the visible region, if the map knows it by then. */
  onReady?: (region?: Region) => void
  /** Called many times a second while the map moves. */
  onRegionChange?: (region: Region) => void
  /** Called once, when the map has stopped moving. */
  onRegionChangeComplete?: (region: Region) => void
  /** The user touches the map, or moves it by a wheel or a key. */
  onTouch?: () => void
  /** A tap outside of the markers. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

export type MapMarkerProps = {
  coordinate: Coordinate
  /** The point of the marker that is at the coordinate, in fractions of its size; by default its centre. */
  anchor?: MapPoint
  zIndex?: number
  onPress?: () => void
  /** The accessibility label of a marker that can be pressed. */
  label?: string
  /** Has to change when the marker looks different: phones cache an image of it. */
  appearance?: string
  children: ReactNode
}

/**
 * Maps round a centre to whole pixels, or calculate it from the edges. This returns the requested centre
 * exactly, so that the caller knows that the map has arrived.
 */
export function withRequestedCenter(region: Region, requested: Coordinate | null) {
  const isThere =
    requested &&
    Math.abs(region.latitude - requested.latitude) < region.latitudeDelta / 100 &&
    Math.abs(region.longitude - requested.longitude) < region.longitudeDelta / 100
  return isThere ? { ...region, ...requested } : region
}
