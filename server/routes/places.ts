import { Hono } from 'hono'
import { metros } from '../seed/metros'

const box = 0.12

/** Answers as the Google place and geocoding service does, for the cities that the server knows. */
export function placeRoutes() {
  const app = new Hono()

  app.get('/maps/api/place/autocomplete/json', (c) => {
    // A whole address is found by its first part, as a few letters are.
    const [name] = (c.req.query('input') ?? '').toLowerCase().split(',')
    const found = metros.filter(({ title }) => title.toLowerCase().includes(name.trim()))
    return c.json({
      status: found.length ? 'OK' : 'ZERO_RESULTS',
      predictions: found.map(({ title, city, country, place_id }) => ({
        description: `${title}, ${country}`,
        place_id,
        structured_formatting: { main_text: city, secondary_text: country },
      })),
    })
  })

  app.get('/maps/api/geocode/json', (c) => {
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
              northeast: { lat: latitude + box, lng: longitude + box },
              southwest: { lat: latitude - box, lng: longitude - box },
            },
          },
          types: ['locality', 'political'],
        },
      ],
    })
  })
  return app
}
