import { Hono } from 'hono'
import { listings } from '../seed/listings'
import { listingSummary } from './listingSummary'

export function listingRoutes() {
  const app = new Hono()

  app.get('/v2/spaces-v2/listings/:id', (c) => {
    const listing = listings.find(({ id }) => id === c.req.param('id'))
    return listing ? c.json(listingSummary(listing)) : c.json({ message: 'No such listing' }, 404)
  })

  return app
}
