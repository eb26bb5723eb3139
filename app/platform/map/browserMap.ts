import {
  Icon,
  latLngBounds,
  map as createMap,
  marker as createMarker,
  tileLayer,
  type Map as LeafletMap,
} from 'leaflet'
import { settings } from 'app/platform/settings/settings'
import { MapGround } from './mapGround'
import { addMapStyles } from './mapStyles'
import {
  withAskedCenter,
  type Coordinate,
  type MapHandle,
  type MapViewProps,
  type Region,
} from './mapViewProps'

export type BrowserMap = {
  leaflet: LeafletMap
  handle: MapHandle
  createPin: typeof createPin
  /** The element that holds the pins. */
  pins: HTMLElement
  readRegion: () => Region
}
export type MapEvents = Pick<
  MapViewProps,
  'onRegionChange' | 'onRegionSettled' | 'onTouch' | 'onPress'
>

const toPair = ({ latitude, longitude }: Coordinate): [number, number] => [latitude, longitude]

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  )

function readRegion(leaflet: LeafletMap): Region {
  const center = leaflet.getCenter()
  const bounds = leaflet.getBounds()
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  }
}

const still = {
  dragging: false,
  touchZoom: false,
  scrollWheelZoom: false,
  doubleClickZoom: false,
  boxZoom: false,
  keyboard: false,
}

/** A pin that React has drawn: Leaflet only keeps it in its place. */
class DrawnIcon extends Icon {
  constructor(private readonly element: HTMLElement) {
    super({ iconUrl: '' })
  }
  createIcon = () => this.element
  createShadow = () => null as unknown as HTMLElement
}

const createPin = (element: HTMLElement) =>
  createMarker([0, 0], { icon: new DrawnIcon(element), interactive: false, keyboard: false })

/** A map in a browser. Its ground needs neither a key nor a network. */
export function drawBrowserMap(
  frame: HTMLElement,
  initialRegion: Region,
  isStatic: boolean,
  events: { current: MapEvents },
): BrowserMap {
  addMapStyles()
  const leaflet = createMap(frame, {
    // Any zoom, so that the map shows exactly the region that was asked for.
    zoomSnap: 0,
    minZoom: 2,
    maxZoom: 18,
    zoomControl: false,
    attributionControl: false,
    fadeAnimation: false,
    ...(isStatic && still),
  })
  leaflet.fitBounds(toBounds(initialRegion))
  // Together with the map itself the ground would hold up a finger.
  const drawingGround = setTimeout(() => {
    leaflet.addLayer(new MapGround())
    if (settings.MAP_TILES_URL) leaflet.addLayer(tileLayer(settings.MAP_TILES_URL))
  })
  leaflet.on('unload', () => clearTimeout(drawingGround))
  followSize(leaflet, frame, initialRegion)
  keepDragsFromMarkers(leaflet, frame)

  let asked: Coordinate | null = null
  // An animated zoom tells only its start and its end.
  leaflet.on('movestart move', () => events.current.onRegionChange?.(readRegion(leaflet)))
  leaflet.on('moveend', () => {
    const region = readRegion(leaflet)
    const settled = withAskedCenter(region, asked)
    if (settled !== region) asked = null
    events.current.onRegionSettled?.(settled)
  })
  // A movement that was asked for right before starts all the same, on a map that has no region any more.
  leaflet.on('unload', () => leaflet.off('movestart move moveend'))
  leaflet.on('click', ({ originalEvent }) => {
    const isOnMarker = (originalEvent.target as Element).closest('.leaflet-marker-icon')
    if (!isOnMarker) events.current.onPress?.()
  })

  // Not by React, for which the pins lie outside the frame.
  const tellOfTouch = () => events.current.onTouch?.()
  for (const type of ['pointerdown', 'wheel', 'keydown']) {
    frame.addEventListener(type, tellOfTouch, { capture: true, passive: true })
  }

  const handle: MapHandle = {
    animateToRegion: (region) => leaflet.fitBounds(toBounds(region), { animate: true }),
    animateToCenter(center) {
      asked = center
      leaflet.panTo(toPair(center), { animate: true, duration: 0.4 })
    },
    fitToCoordinates(coordinates, padding) {
      const bounds = latLngBounds(coordinates.map(toPair))
      leaflet.fitBounds(bounds, { animate: true, padding: [padding, padding] })
    },
    toPoint: async (coordinate) => leaflet.latLngToContainerPoint(toPair(coordinate)),
    async toCoordinate({ x, y }) {
      const { lat, lng } = leaflet.containerPointToLatLng([x, y])
      return { latitude: lat, longitude: lng }
    },
  }
  return {
    leaflet,
    handle,
    createPin,
    pins: leaflet.getPane('markerPane')!,
    readRegion: () => readRegion(leaflet),
  }
}

/** The frame may be laid out only after the map was made. */
function followSize(leaflet: LeafletMap, frame: HTMLElement, initialRegion: Region) {
  const observer = new ResizeObserver(() => {
    // Another screen covers the map, which must be found again as it was left.
    if (!frame.clientWidth) return
    const hadNoSize = !leaflet.getSize().x
    leaflet.invalidateSize({ animate: false })
    if (hadNoSize) leaflet.fitBounds(toBounds(initialRegion), { animate: false })
  })
  observer.observe(frame)
  leaflet.on('unload', () => observer.disconnect())
}

/** A drag that starts on a marker moves the map; the click at its end is none on the marker. */
function keepDragsFromMarkers(leaflet: LeafletMap, frame: HTMLElement) {
  let isDragged = false
  frame.addEventListener('pointerdown', () => (isDragged = false), true)
  leaflet.on('drag', () => (isDragged = true))
  frame.addEventListener('click', (event) => isDragged && event.stopPropagation(), true)
}
