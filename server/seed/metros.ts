const metro = (
  title: string,
  country: string,
  latitude: number,
  longitude: number,
  timezone: string,
) => ({
  title,
  city: title.split(',')[0],
  country,
  map_center: { latitude, longitude },
  timezone,
  place_id: `place-${title.split(',')[0].toLowerCase().replace(/\W+/g, '-')}`,
})

export type Metro = ReturnType<typeof metro>

export const metros = [
  metro('San Francisco, CA', 'US', 37.7749, -122.4194, 'America/Los_Angeles'),
  metro('Los Angeles, CA', 'US', 34.0522, -118.2437, 'America/Los_Angeles'),
  metro('New York, NY', 'US', 40.7306, -73.9866, 'America/New_York'),
  metro('Chicago, IL', 'US', 41.8827, -87.6233, 'America/Chicago'),
  metro('Austin, TX', 'US', 30.2672, -97.7431, 'America/Chicago'),
  metro('Toronto, ON', 'CA', 43.6532, -79.3832, 'America/Toronto'),
  metro('London', 'GB', 51.5155, -0.0922, 'Europe/London'),
  metro('Paris', 'FR', 48.8606, 2.3476, 'Europe/Paris'),
  metro('Berlin', 'DE', 52.517, 13.3889, 'Europe/Berlin'),
  metro('Madrid', 'ES', 40.4168, -3.7038, 'Europe/Madrid'),
  metro('Sydney', 'AU', -33.8688, 151.2093, 'Australia/Sydney'),
]
