/**
 * Builds the table of cities in which the seeded listings lie. The helper derives the city and the
 * place id from the title: "New York, NY" gives the city "New York" and the id "place-new-york". A
 * title without a comma, such as "London", is its own city, and `stateOf` gives an empty text for
 * it.
 */
const metro = (
  title: string,
  country: string,
  latitude: number,
  longitude: number,
  timezone: string,
  streets: string[],
) => ({
  title,
  city: title.split(',')[0],
  country,
  map_center: { latitude, longitude },
  timezone,
  streets,
  place_id: `place-${title.split(',')[0].toLowerCase().replace(/\W+/g, '-')}`,
})

export type Metro = ReturnType<typeof metro>

/** Such as "CA"; empty where the title names none. */
export const stateOf = ({ title }: Pick<Metro, 'title'>) => title.split(', ')[1] ?? ''

/**
 * The order matters: the seeding of listings uses the position here for the number of listings
 * (240 for the first, 72 for the next two, 36 for the rest) and for their ids, which start at
 * 10000 + position * 1000. New cities belong at the end, or existing ids move to other cities.
 */
export const metros = [
  metro('San Francisco, CA', 'US', 37.7749, -122.4194, 'America/Los_Angeles', [
    'Folsom Street',
    'Valencia Street',
    'Howard Street',
    'Hayes Street',
  ]),
  metro('Los Angeles, CA', 'US', 34.0522, -118.2437, 'America/Los_Angeles', [
    'Sunset Boulevard',
    'Traction Avenue',
    'Abbot Kinney Boulevard',
    'York Boulevard',
  ]),
  metro('New York, NY', 'US', 40.7306, -73.9866, 'America/New_York', [
    'Berry Street',
    'West 24th Street',
    'Wythe Avenue',
    'Mercer Street',
  ]),
  metro('Chicago, IL', 'US', 41.8827, -87.6233, 'America/Chicago', [
    'West Randolph Street',
    'North Milwaukee Avenue',
    'South Halsted Street',
  ]),
  metro('Austin, TX', 'US', 30.2672, -97.7431, 'America/Chicago', [
    'East 6th Street',
    'South Congress Avenue',
    'Rainey Street',
  ]),
  metro('Toronto, ON', 'CA', 43.6532, -79.3832, 'America/Toronto', [
    'Queen Street West',
    'Ossington Avenue',
    'King Street East',
  ]),
  metro('London', 'GB', 51.5155, -0.0922, 'Europe/London', [
    'Redchurch Street',
    'Bermondsey Street',
    'Kingsland Road',
  ]),
  metro('Paris', 'FR', 48.8606, 2.3476, 'Europe/Paris', [
    'rue Oberkampf',
    'rue de Charonne',
    'quai de Valmy',
  ]),
  metro('Berlin', 'DE', 52.517, 13.3889, 'Europe/Berlin', [
    'Torstraße',
    'Oranienstraße',
    'Sonnenallee',
  ]),
  metro('Madrid', 'ES', 40.4168, -3.7038, 'Europe/Madrid', [
    'Calle de Fuencarral',
    'Calle del Pez',
    'Calle de Atocha',
  ]),
  metro('Sydney', 'AU', -33.8688, 151.2093, 'Australia/Sydney', [
    'Crown Street',
    'King Street',
    'Oxford Street',
  ]),
]
