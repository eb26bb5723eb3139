/** Cities by their time zones, close enough together that the nearest one has the same time as a space. */
const cities: Record<string, [latitude: number, longitude: number][]> = {
  'America/Los_Angeles': [
    [47.6, -122.3],
    [45.5, -122.7],
    [47.7, -117.4],
    [39.5, -119.8],
    [37.8, -122.4],
    [36.7, -119.8],
    [36.2, -115.1],
    [34.1, -118.2],
    [32.7, -117.2],
  ],
  'America/Denver': [
    [43.6, -116.2],
    [45.8, -108.5],
    [40.8, -111.9],
    [39.7, -105],
    [35.1, -106.7],
    [31.8, -106.5],
  ],
  'America/Phoenix': [
    [33.4, -112.1],
    [32.2, -111],
    [35.2, -111.7],
  ],
  'America/Chicago': [
    [45, -93.3],
    [46.9, -96.8],
    [43, -87.9],
    [41.9, -87.6],
    [41.3, -96],
    [39.1, -94.6],
    [38.6, -90.2],
    [36.2, -86.8],
    [35.5, -97.5],
    [35.1, -90],
    [33.5, -86.8],
    [32.8, -96.8],
    [31.8, -102.4],
    [30.3, -97.7],
    [30.4, -87.2],
    [30, -90.1],
    [29.8, -95.4],
    [29.4, -98.5],
    [26.2, -98.2],
  ],
  'America/New_York': [
    [43.7, -70.3],
    [42.4, -71.1],
    [42.9, -78.9],
    [42.3, -83],
    [41.7, -86.3],
    [41.5, -81.7],
    [40.7, -74],
    [40.4, -80],
    [39.8, -86.2],
    [39.1, -84.5],
    [38.9, -77],
    [38.3, -85.8],
    [36, -83.9],
    [35.2, -80.8],
    [33.7, -84.4],
    [32.8, -79.9],
    [30.4, -84.3],
    [28.5, -81.4],
    [25.8, -80.2],
  ],
  'America/Anchorage': [[61.2, -149.9]],
  'Pacific/Honolulu': [[21.3, -157.9]],
  'America/Vancouver': [
    [49.3, -123.1],
    [49.9, -119.5],
  ],
  'America/Edmonton': [
    [51, -114.1],
    [53.5, -113.5],
  ],
  'America/Regina': [
    [50.4, -104.6],
    [52.1, -106.7],
  ],
  'America/Winnipeg': [[49.9, -97.1]],
  'America/Toronto': [
    [48.4, -89.2],
    [43.7, -79.4],
    [45.4, -75.7],
    [45.5, -73.6],
    [46.8, -71.2],
  ],
  'America/Halifax': [
    [44.6, -63.6],
    [46.1, -64.8],
  ],
  'America/St_Johns': [[47.6, -52.7]],
  'Europe/London': [
    [51.5, -0.1],
    [50.4, -4.1],
    [53.5, -2.2],
    [54.6, -5.9],
    [55.9, -3.2],
    [57.1, -2.1],
  ],
  'Europe/Paris': [
    [48.9, 2.4],
    [50.6, 3.1],
    [48.4, -4.5],
    [45.8, 4.8],
    [44.8, -0.6],
    [43.3, 5.4],
  ],
  'Europe/Berlin': [
    [52.5, 13.4],
    [53.6, 10],
    [50.9, 7],
    [48.1, 11.6],
  ],
  'Europe/Madrid': [
    [40.4, -3.7],
    [43.3, -3],
    [42.2, -8.7],
    [41.4, 2.2],
    [39.5, -0.4],
    [37.4, -6],
  ],
  'Atlantic/Canary': [[28.3, -15.8]],
  'Australia/Sydney': [
    [-33.9, 151.2],
    [-35.3, 149.1],
    [-37.8, 145],
    [-42.9, 147.3],
  ],
  'Australia/Brisbane': [
    [-27.5, 153],
    [-19.3, 146.8],
  ],
  'Australia/Adelaide': [[-34.9, 138.6]],
  'Australia/Darwin': [[-12.5, 130.8]],
  'Australia/Perth': [[-32, 115.9]],
}

/** The greatest distance at which the nearest city counts, in degrees of latitude: some 1,000 kilometres. */
const MAX_DISTANCE = 9

type Place = { latitude?: number; longitude?: number }

/**
 * The time zone of a space that isn't booked yet: the server returns it for bookings only. Empty where the
 * marketplace has no spaces; then the time zone of the phone is used.
 */
export function getZoneOfPlace({ latitude, longitude }: Place) {
  if (latitude === undefined || longitude === undefined) return ''
  // A degree of longitude is shorter than one of latitude.
  const width = Math.cos((latitude * Math.PI) / 180)
  let zone = ''
  let nearest = MAX_DISTANCE
  for (const [name, places] of Object.entries(cities)) {
    for (const [north, east] of places) {
      const distance = Math.hypot(latitude - north, (longitude - east) * width)
      if (distance >= nearest) continue
      nearest = distance
      zone = name
    }
  }
  return zone
}
