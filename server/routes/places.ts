import { Hono } from 'hono'
import { publicRoute } from '../guards'
import { metros } from '../seed/metros'

const viewportMargin = 0.12

/** Mock of Google's Places and Geocoding APIs, for the cities that the server knows. */
export function placeRoutes() {
  const app = new Hono()

  app.get('/maps/api/place/autocomplete/json', publicRoute, (c) => {
    // Part of a name finds a city. So does an address, whose first part may be a street or a district, and a text that
    // contains the name, such as "Paris France".
    const input = (c.req.query('input') ?? '').toLowerCase().replace(/\bnyc\b/, 'new york')
    const names = input.split(',').map((part) => part.trim())
    const find = (name: string) => metros.filter(({ title }) => title.toLowerCase().includes(name))
    const named = metros.filter(({ city }) => input.includes(city.toLowerCase()))
    const found = [...names.filter(Boolean).map(find), named].find(({ length }) => length > 0) ?? []
    return c.json({
      status: found.length ? 'OK' : 'ZERO_RESULTS',
      predictions: found.map(({ title, city, country, place_id }) => ({
        description: `${title}, ${country}`,
        place_id,
        structured_formatting: { main_text: city, secondary_text: country },
      })),
    })
  })

  app.get('/maps/api/geocode/json', publicRoute, (c) => {
    const metro = metros.find(({ place_id }) => place_id === c.req.query('place_id'))
    if (!metro) return c.json({ status: 'ZERO_RESULTS', results: [] })
    const { latitude, longitude } = metro.map_center
    return c.json({
      status: 'OK',
      results: [
        {
          geometry: {
            location: { lat: latitude, lng: longitude },
            viewport: {
              northeast: { lat: latitude + viewportMargin, lng: longitude + viewportMargin },
              southwest: { lat: latitude - viewportMargin, lng: longitude - viewportMargin },
            },
          },
          types: ['locality', 'political'],
        },
      ],
    })
  })
  return app
}
