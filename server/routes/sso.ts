import { Hono } from 'hono'
import type { Control } from '../control'
import { HANDSHAKE, noSession, openSession, signedInId } from '../session'
import type { ServerState } from '../state'

export function ssoRoutes(state: ServerState, control: Control) {
  const app = new Hono()

  app.post('/v1/sso/authorize', async (c) => {
    if (c.req.header('authorization') !== `Basic ${HANDSHAKE}`) {
      return c.json({ message: 'Unknown client' }, 401)
    }
    const body = await c.req.json()
    if (body.grant_type === 'refresh_token') {
      const userId = state.refreshTokens.get(body.refresh_token)
      if (!userId || control.refuseRefresh) return c.json({ message: 'Refresh refused' }, 401)
      return c.json(openSession(state, userId))
    }
    if (body.grant_type === 'password') {
      const profile = [...state.profiles.values()].find(({ email }) => email === body.username)
      if (!profile || body.password !== 'password') {
        return c.json({ message: 'Wrong e-mail or password' }, 401)
      }
      return c.json(openSession(state, profile.SSOid))
    }
    return c.json({ message: 'Unknown grant' }, 400)
  })

  app.get('/v1/sso/users/logout', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    for (const [token, userId] of state.accessTokens) {
      if (userId === id) state.accessTokens.delete(token)
    }
    return c.json({ message: 'Logged Out' })
  })
  return app
}
