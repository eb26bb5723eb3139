import { nowIn, formatDateAs } from 'app/i18n/dates'
import { listings } from 'server/seed/listings'
import { getZoneOfPlace } from './getZoneOfPlace'

test('the current time is that of the space, wherever the phone is', () => {
  for (const { location, metro } of listings) {
    const place = { latitude: location.lat, longitude: location.lon }
    expect([metro.city, getZoneOfPlace(place)]).toEqual([metro.city, metro.timezone])
  }
  const now = Date.UTC(2030, 0, 5, 16, 20)
  const read = (zone: string) => formatDateAs(nowIn(zone, now), 'YYYY-MM-DD HH:mm')
  expect(read('America/Los_Angeles')).toBe('2030-01-05 08:20')
  expect(read('Asia/Tokyo')).toBe('2030-01-06 01:20')
  expect(getZoneOfPlace({ latitude: 35.7, longitude: 139.7 })).toBe('')
})
