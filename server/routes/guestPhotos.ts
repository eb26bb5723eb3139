import { Hono } from 'hono'
import { guestPhotos } from '../seed/guestPhotos'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

/** The photos that guests sent of their bookings. */
export function guestPhotoRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/reviews/structured/images/user/me', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    return c.json({ images: guestPhotos.filter(({ sso_id }) => sso_id === userId) })
  })

  app.post('/v1/reviews/structured/images/activity-category/:id', (c) => {
    const { page = '1', pageSize = '20' } = c.req.query()
    const category_id = c.req.param('id')
    const found = guestPhotos.filter((photo) => photo.category_id === category_id)
    const first = (Number(page) - 1) * Number(pageSize)
    return c.json({ category_id, images: found.slice(first, first + Number(pageSize)) })
  })

  return app
}
