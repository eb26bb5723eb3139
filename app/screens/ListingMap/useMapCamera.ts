import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { TrackMapPan, TrackMapZoom } from 'app/analytics/mapEvents'
import type { Coordinate, MapHandle, Region } from 'app/platform/map/mapView'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { areLocationsEqual, didValueChangeSignificantly, type MapPoint } from './mapGeometry'

const FIT_PADDING = 20
/** The size of the region around a single pin, in degrees. */
const SINGLE_PIN_DELTA = 0.05
const ZOOM_THRESHOLD = 0.00001
/** Leaves space below the selected pin for the listing's card. */
const PIN_ABOVE_CENTER = 150
/**
 * The longest time that a programmatic move takes, even on a busy device that reports it late. It ends earlier if the
 * user touches the map. A timer is needed because a move to the current region has no end event.
 */
const PROGRAMMATIC_MOVE_MS = 2000

type Camera = {
  latestRegion: Region
  points: MapPoint[]
  selectedPointId?: string | null
  fitToCoordinates: boolean
  isReset: boolean
}

/** Moves the map, and distinguishes the app's own moves from the user's. */
export function useMapCamera({
  latestRegion,
  points,
  selectedPointId,
  fitToCoordinates,
  isReset,
}: Camera) {
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const map = useRef<MapHandle>(null)
  const [isReady, setIsReady] = useState(false)
  const settledRegion = useRef(latestRegion)
  /** The centre that the map is moving to since a pin was selected. */
  const target = useRef<Coordinate | null>(null)
  const fittedPlaces = useRef('')
  const lastProgrammaticMove = useRef(-Infinity)
  const move = useEffectEvent((go: (handle: MapHandle) => void) => {
    lastProgrammaticMove.current = Date.now()
    if (map.current) go(map.current)
  })

  // A new search moves the map back to the searched region, where a new map starts anyway.
  const shouldReset = useIsFocused() && isReset && isReady
  const { latitude: centerLat, longitude: centerLng, latitudeDelta, longitudeDelta } = latestRegion
  useEffect(() => {
    const region = { latitude: centerLat, longitude: centerLng, latitudeDelta, longitudeDelta }
    if (shouldReset) move((handle) => handle.animateToRegion(region))
  }, [shouldReset, centerLat, centerLng, latitudeDelta, longitudeDelta])

  useEffect(() => {
    if (!isReady || !fitToCoordinates || !points.length) return
    // A refetch of the same places leaves the map where the user has moved it.
    const places = JSON.stringify(points.map((point) => [point.latitude, point.longitude]))
    if (places === fittedPlaces.current) return
    fittedPlaces.current = places
    const [{ latitude, longitude }] = points
    const deltas = { latitudeDelta: SINGLE_PIN_DELTA, longitudeDelta: SINGLE_PIN_DELTA }
    move((handle) =>
      points.length > 1
        ? handle.fitToCoordinates(points, FIT_PADDING)
        : handle.animateToRegion({ latitude, longitude, ...deltas }),
    )
  }, [isReady, fitToCoordinates, points])

  const selected = points.find(({ id }) => id === selectedPointId)
  const latitude = selectedPointId ? selected?.latitude : undefined
  const longitude = selectedPointId ? selected?.longitude : undefined
  useEffect(() => {
    async function keepAboveCard(pin: Coordinate) {
      const point = await map.current?.toPoint(pin)
      if (!point) return
      const center = await map.current?.toCoordinate({ x: point.x, y: point.y + PIN_ABOVE_CENTER })
      if (!center) return
      target.current = center
      move((handle) => handle.animateToCenter(center))
    }
    if (latitude !== undefined && longitude !== undefined) {
      void keepAboveCard({ latitude, longitude })
    }
  }, [latitude, longitude])

  const handleSettled = (region: Region) => {
    const before = settledRegion.current
    if (didValueChangeSignificantly(region.longitudeDelta, before.longitudeDelta, ZOOM_THRESHOLD)) {
      TrackMapZoom(region.latitude, region.longitude, ssoId)
    } else if (!areLocationsEqual(region, before)) {
      TrackMapPan(region.latitude, region.longitude, ssoId)
    }
    if (target.current && areLocationsEqual(region, target.current)) target.current = null
    settledRegion.current = region
  }

  return {
    map,
    setIsReady,
    handleSettled,
    getIsAnimating: () => target.current !== null,
    endMove: () => void (lastProgrammaticMove.current = -Infinity),
    getIsProgrammatic: () => Date.now() - lastProgrammaticMove.current < PROGRAMMATIC_MOVE_MS,
  }
}
