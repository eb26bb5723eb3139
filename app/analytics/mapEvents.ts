/*
 * Sends the events of the map: the button that shows or hides it, taps on pins and listings, and
 * zooming and panning. The events with coordinates nest them in a `location` object and add the
 * device's operating system; in the button's event `location` is plain text instead.
 */
import { device } from 'app/platform/device/device'
import { send } from './send'

type MapButton = {
  shown: boolean
  source: string
  ssoId?: string
  location?: string
  activityType?: string
}

/**
 * `shown` is the state after the tap, so true is sent as `map shown`. An empty location or
 * activity type becomes undefined.
 */
export const TrackMapButtonClick = ({ shown, source, ssoId, location, activityType }: MapButton) =>
  send('button clicked', {
    button_name: 'map visibility toggle',
    button_location: source,
    new_state: shown ? 'map shown' : 'map hidden',
    guest_id: ssoId,
    location: location || undefined,
    activity_type: activityType || undefined,
  })

type Place = { latitude: number; longitude: number }

type PinClick = Place & {
  listingId: string | null
  isInstantBookActive: boolean
  ssoId: string
  source?: string
}

/**
 * The rest object `pin` collects the ids and the instant book flag, which are then sent under
 * other names. `source` falls back to `search` only when it is undefined.
 */
export const TrackMapPinClicked = ({ latitude, longitude, source = 'search', ...pin }: PinClick) =>
  send('map pin clicked', {
    listing_id: pin.listingId,
    location: { longitude, latitude },
    is_instant_book_active: pin.isInstantBookActive,
    guest_ssoid: pin.ssoId,
    device_type: device.osName,
    source,
  })

/**
 * Latitude comes before longitude in the arguments. Both are numbers, so the compiler doesn't
 * notice if they are swapped.
 */
export const TrackMapListingClicked = (
  latitude: number,
  longitude: number,
  listing_id: string | null,
  is_instant_book_active: boolean,
  guest_ssoid: string,
  source = 'search',
) =>
  send('map_listing_clicked', {
    listing_id,
    location: { longitude, latitude },
    is_instant_book_active,
    guest_ssoid,
    device_type: device.osName,
    source,
  })

/**
 * The event name is fixed once, when the function is created; the device's system is read again on
 * each call.
 */
const createMapMoveEvent =
  (eventName: string) => (latitude: number, longitude: number, guest_ssoid: string) =>
    send(eventName, {
      location: { longitude, latitude },
      guest_ssoid,
      device_type: device.osName,
    })

export const TrackMapZoom = createMapMoveEvent('map_zoom')
export const TrackMapPan = createMapMoveEvent('map_pan')
