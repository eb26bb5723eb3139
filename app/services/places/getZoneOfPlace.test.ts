/*
 * Checks the zone lookup by comparing clock times at one fixed moment, so two zone names with the
 * same time count as equal. Importing `registerZones` installs the finder; without it every zone
 * would be empty.
 */
import { nowIn, formatDateAs } from 'app/i18n/dates'
import { listings } from 'server/seed/listings'
import { getZoneOfPlace } from './getZoneOfPlace'
import './registerZones'

const now = Date.UTC(2030, 0, 5, 16, 20)
const read = (zone: string) => formatDateAs(nowIn(zone, now), 'YYYY-MM-DD HH:mm')

test('the current time is that of the space, wherever the phone is', () => {
  for (const { location, metro } of listings) {
    const zone = getZoneOfPlace({ latitude: location.lat, longitude: location.lon })
    expect([metro.city, read(zone)]).toEqual([metro.city, read(metro.timezone)])
  }
})

// At 16:20 UTC in January, 10:20 means UTC−6, 09:20 UTC−7 and 11:20 UTC−5.
test.each([
  ['Panama City, Florida', 30.16, -85.66, '10:20'],
  ['Evansville', 37.97, -87.57, '10:20'],
  ['St. George', 37.1, -113.58, '09:20'],
  ['Missoula', 46.87, -113.99, '09:20'],
  ['Traverse City', 44.76, -85.62, '11:20'],
])('the time in %s', (_town, latitude, longitude, time) =>
  expect(read(getZoneOfPlace({ latitude, longitude }))).toBe(`2030-01-05 ${time}`),
)

test.each([{}, { latitude: 200, longitude: 0 }])('the place %j has no time zone', (place) =>
  expect(getZoneOfPlace(place)).toBe(''),
)
