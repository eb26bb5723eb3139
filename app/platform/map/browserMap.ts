import {
  Icon,
  latLngBounds,
  map as createMap,
  marker as createMarker,
  tileLayer,
  type Map as LeafletMap,
} from 'leaflet'
import { settings } from 'app/platform/settings/settings'
import { BaseMapLayer } from './baseMapLayer'
import { addMapStyles } from './mapStyles'
import {
  withRequestedCenter,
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
  markerPane: HTMLElement
  readRegion: () => Region
}
export type MapEvents = Pick<
  MapViewProps,
  'onRegionChange' | 'onRegionChangeComplete' | 'onTouch' | 'onPress'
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

const staticOptions = {
  dragging: false,
  touchZoom: false,
  scrollWheelZoom: false,
  doubleClickZoom: false,
  boxZoom: false,
  keyboard: false,
}

/** A pin that React renders; Leaflet only positions it. */
class ElementIcon extends Icon {
  constructor(private readonly element: HTMLElement) {
    super({ iconUrl: '' })
  }
  createIcon = () => this.element
  createShadow = () => null as unknown as HTMLElement
}

const createPin = (element: HTMLElement) =>
  createMarker([0, 0], { icon: new ElementIcon(element), interactive: false, keyboard: false })

/** A Leaflet map. Its base map needs neither an API key nor a network. */
export function createBrowserMap(
  container: HTMLElement,
  initialRegion: Region,
  isStatic: boolean,
  events: { current: MapEvents },
): BrowserMap {
  addMapStyles()
  const leaflet = createMap(container, {
    // Fractional zoom, so that the map shows exactly the requested region.
    zoomSnap: 0,
    minZoom: 2,
    maxZoom: 18,
    zoomControl: false,
    attributionControl: false,
    fadeAnimation: false,
    ...(isStatic && staticOptions),
  })
  leaflet.fitBounds(toBounds(initialRegion))
  // Deferred: creating the base map together with the map would block the UI.
  const baseMapTimer = setTimeout(() => {
    leaflet.addLayer(new BaseMapLayer())
    if (settings.MAP_TILES_URL) leaflet.addLayer(tileLayer(settings.MAP_TILES_URL))
  })
  leaflet.on('unload', () => clearTimeout(baseMapTimer))
  resizeWithFrame(leaflet, container, initialRegion)
  ignoreClicksAfterDrag(leaflet, container)

  let requestedCenter: Coordinate | null = null
  // An animated zoom fires events only at its start and its end.
  leaflet.on('movestart move', () => events.current.onRegionChange?.(readRegion(leaflet)))
  leaflet.on('moveend', () => {
    const region = readRegion(leaflet)
    const settled = withRequestedCenter(region, requestedCenter)
    if (settled !== region) requestedCenter = null
    events.current.onRegionChangeComplete?.(settled)
  })
  // If an animation was requested just before the map is removed, Leaflet still fires `movestart` afterwards. The map
  // has no region by then.
  leaflet.on('unload', () => leaflet.off('movestart move moveend'))
  leaflet.on('click', ({ originalEvent }) => {
    const isOnMarker = (originalEvent.target as Element).closest('.leaflet-marker-icon')
    if (!isOnMarker) events.current.onPress?.()
  })

  // Native listeners: React events of the pins wouldn't bubble to the container, since their portal is rendered
  // beside it.
  const notifyTouch = () => events.current.onTouch?.()
  for (const type of ['pointerdown', 'wheel', 'keydown']) {
    container.addEventListener(type, notifyTouch, { capture: true, passive: true })
  }

  const handle: MapHandle = {
    animateToRegion: (region) => leaflet.fitBounds(toBounds(region), { animate: true }),
    animateToCenter(center) {
      requestedCenter = center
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
    markerPane: leaflet.getPane('markerPane')!,
    readRegion: () => readRegion(leaflet),
  }
}

/** The container may get its size only after the map was created. */
function resizeWithFrame(leaflet: LeafletMap, container: HTMLElement, initialRegion: Region) {
  const observer = new ResizeObserver(() => {
    // Another screen covers the map, which has to keep its region.
    if (!container.clientWidth) return
    const hadNoSize = !leaflet.getSize().x
    leaflet.invalidateSize({ animate: false })
    if (hadNoSize) leaflet.fitBounds(toBounds(initialRegion), { animate: false })
  })
  observer.observe(container)
  leaflet.on('unload', () => observer.disconnect())
}

/** A drag that starts on a marker moves the map. The click that ends it must not reach the marker. */
function ignoreClicksAfterDrag(leaflet: LeafletMap, container: HTMLElement) {
  let isDragged = false
  container.addEventListener('pointerdown', () => (isDragged = false), true)
  leaflet.on('drag', () => (isDragged = true))
  container.addEventListener('click', (event) => isDragged && event.stopPropagation(), true)
}
