import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type Coordinate = { latitude: number; longitude: number }

/** A centre, and how many degrees the map shows around it. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number }

export const MIDDLE: MapPoint = { x: 0.5, y: 0.5 }

/** A place on the map's view, in points from its upper left corner. */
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
  /** A picture of a place, which the user can't move. */
  isStatic?: boolean
  /** Draws the user's position, if the user has allowed to read it. */
  showsUserLocation?: boolean
  /** Told the region that is shown, where the map knows it by then. */
  onReady?: (region?: Region) => void
  /** Many times a second while the map moves. */
  onRegionChange?: (region: Region) => void
  /** Once, when it stands again. */
  onRegionSettled?: (region: Region) => void
  /** The user touches the map, or moves it by a wheel or a key. */
  onTouch?: () => void
  /** A press beside the markers. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

export type MapMarkerProps = {
  coordinate: Coordinate
  /** The point of the marker that stands there, in parts of its size; its middle unless told. */
  anchor?: MapPoint
  zIndex?: number
  onPress?: () => void
  /** What a screen reader says of a marker that can be pressed. */
  label?: string
  /** Changes with what the marker shows: phones keep a picture of it. */
  look?: string
  children: ReactNode
}

/**
 * Maps put a centre on a whole pixel, or compute it back from the edges. Who asked for a centre
 * gets exactly that one reported, to know that the map has arrived.
 */
export function withAskedCenter(region: Region, asked: Coordinate | null) {
  const isThere =
    asked &&
    Math.abs(region.latitude - asked.latitude) < region.latitudeDelta / 100 &&
    Math.abs(region.longitude - asked.longitude) < region.longitudeDelta / 100
  return isThere ? { ...region, ...asked } : region
}
