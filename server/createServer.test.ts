/*
 * Starts a real server for each test and talks to it with `fetch`, so requests pass through the
 * middleware, guards and routes. The steps of the first test share one session and one `control`
 * and build on each other: the refresh comes before `rejectRefresh` is set, and the logout, which
 * ends the session, comes last.
 */
import { createServer } from './createServer'

test('a session is refreshed, used, rejected and ended; faults apply to as many requests as set', async () => {
  const server = await createServer()
  const { url, control } = server
  const bearer = (token: string) => ({
    headers: { authorization: `Bearer ${Buffer.from(token).toString('base64')}` },
  })
  const env = await (await fetch(`${url}v1/env/ios`)).json()
  const refresh = (refresh_token: string) =>
    fetch(`${url}v1/sso/authorize`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        authorization: `Basic ${env.corvantia.sso_handshake_encoded}`,
      },
      body: JSON.stringify({ grant_type: 'refresh_token', refresh_token }),
    })

  const session = server.signIn('host-1')
  const renewed = await (await refresh(session.refresh_token)).json()
  const own = await (await fetch(`${url}v1/profiles/me`, bearer(renewed.access_token))).json()
  expect(own.email).toBe('theo@example.com')

  // The same refresh token worked above, so the 401 comes from this switch alone.
  control.rejectRefresh = true
  expect((await refresh(session.refresh_token)).status).toBe(401)

  control.failNext('/v1/profiles', 503, 1)
  expect((await fetch(`${url}v1/profiles/host-1`)).status).toBe(503)
  expect((await fetch(`${url}v1/profiles/host-1`)).status).toBe(200)

  // `me/credit` doesn't match because of the `$`, so it uses up no fault. One of the two `me`
  // requests does, and which one depends on their order of arrival: hence the sorted statuses.
  control.failNext('GET /v1/profiles/me$', 503, 1)
  const statuses = ['me/credit', 'me', 'me'].map(async (path) => {
    const response = await fetch(`${url}v1/profiles/${path}`, bearer(renewed.access_token))
    return response.status
  })
  expect((await Promise.all(statuses)).sort()).toEqual([200, 200, 503])

  await fetch(`${url}v1/sso/users/logout`, bearer(renewed.access_token))
  // An ended session gives 500, not 401, because the app refreshes its session only after a 500.
  expect((await fetch(`${url}v1/profiles/me`, bearer(renewed.access_token))).status).toBe(500)
  expect(control.received('/v1/sso/users/logout')).toHaveLength(1)
  await server.close()
})

test.each([
  ['abc', 400],
  ['long but without digits', 400],
  ['long enough 1', 200],
])('signing up with the password "%s" returns %d', async (password, status) => {
  const server = await createServer()
  const response = await fetch(`${server.url}v1/profiles`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ grant_type: 'signup', username: 'new@example.com', password }),
  })
  expect(response.status).toBe(status)
  await server.close()
})
