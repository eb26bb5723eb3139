/*
 * Runs the real clients against a test server to pin down how they authorise, renew a session and
 * retry. Tests make the server fail chosen paths through `server.control`, send a request, then
 * compare the recorded requests and the stored session with what they expect. The stored session
 * is shared state, so it is removed before each test, and a test that needs a user signs in first.
 * The last two tests cover how requests are built and which server they go to.
 */
import { waitFor } from '@testing-library/dom'
import axios from 'axios'
import { settings } from 'app/platform/settings/settings'
import { secureStore } from 'app/platform/storage/secureStore'
import { profileApi } from 'app/services/profile/profileApi'
import { CorvantiaEnvKey, getSsoHandshakeToken } from 'app/services/session/handshake'
import { EncryptedSession, isAccessTokenExpired } from 'app/services/session/session'
import { startTestServer } from 'app/services/startTestServer'
import { forAllTests } from 'server/forAllTests'
import { apiClients } from './apiClients'
import { getBaseURL, putBaseURL } from './baseUrl'
import { createWithBaseURL } from './createClient'
import { logKeyUUID } from './identityHeaders'
import { getRequest } from './request'

const { corvantiaAuthApi, corvantiaBakedApi } = apiClients

const server = forAllTests(startTestServer)
beforeEach(() => EncryptedSession.remove())

const status = (failure: { response?: { status: number } }) => failure.response?.status
/**
 * Preflight requests are left out, so that the expected lists hold just what the clients meant to
 * send.
 */
const paths = () =>
  server.control.requests.filter(({ method }) => method !== 'OPTIONS').map(({ path }) => path)

test('the headers identify the app version, its launch and the platform', async () => {
  await corvantiaBakedApi.get('v1/env/ios')
  const [{ path, headers }] = server.control.received('/v1/env/ios').slice(-1)
  expect(path).toBe('/v1/env/ios')
  expect(headers).toMatchObject({
    'x-client-version': expect.stringMatching(/^\d+\.\d+\.\d+ \(.+\)$/),
    'log-key': logKeyUUID,
    'x-cv-caller': 'ios',
    'cache-control': 'no-store',
  })
})

test('no GET uses XHR: WebKit would send only one of several equal ones', async () => {
  await server.signIn()
  // The spy still calls the real `open`, so a request over XHR would work as usual and show up
  // only in the count.
  const open = jest.spyOn(XMLHttpRequest.prototype, 'open')
  await Promise.all(Object.values(apiClients).map((client) => client.get('v1/env/ios')))
  await getRequest({ endpoint: '/v1/profiles/me' })
  expect(open).not.toHaveBeenCalled()
  open.mockRestore()
})

test('a server error renews the session once and retries the request', async () => {
  const old = await server.signIn()
  server.control.failNext('/v1/profiles/me', 503)
  const { data } = await corvantiaAuthApi.get('/v1/profiles/me')

  expect(data).toMatchObject({ SSOid: old.ssoid })
  // The first request gets the 503, the renewal follows, and the replay succeeds with the new
  // token.
  expect(paths()).toEqual(['/v1/profiles/me', '/v1/sso/authorize', '/v1/profiles/me'])
  expect((await EncryptedSession.get()).accessToken).not.toBe(old.accessToken)
  expect(await isAccessTokenExpired()).toBe(false)

  server.control.reset()
  // Two failures hit both the request and its replay. `isReplay` stops a second round, so the
  // caller gets the 503 after three requests.
  server.control.failNext('/v1/profiles/me', 503, 2)
  expect(await corvantiaAuthApi.get('/v1/profiles/me').catch(status)).toBe(503)
  expect(paths()).toHaveLength(3)
})

test('other errors renew nothing; a rejected renewal signs the user out', async () => {
  await server.signIn()
  server.control.failNext('/v1/profiles/me', 401)
  // A 401 is no sign of an expired session on this server, so it goes straight to the caller.
  expect(await corvantiaAuthApi.get('/v1/profiles/me').catch(status)).toBe(401)
  expect(paths()).toEqual(['/v1/profiles/me'])

  server.control.rejectRefresh = true
  server.control.failNext('/v1/profiles/me', 503)
  // The caller sees the 503 of its own request, not the rejection of the renewal.
  expect(await corvantiaAuthApi.get('/v1/profiles/me').catch(status)).toBe(503)
  expect((await EncryptedSession.get()).accessToken).toBeNull()
  expect(await isAccessTokenExpired()).toBe(true)
})

test('requests that fail together renew the session once, and all succeed', async () => {
  await server.signIn()
  // The path also covers those below it, so the three failures are shared by the three different
  // profiles requested next.
  server.control.failNext('/v1/profiles', 503, 3)
  const responses = await Promise.all([
    corvantiaAuthApi.get('/v1/profiles/me'),
    corvantiaAuthApi.get('/v1/profiles/host-1'),
    getRequest({ endpoint: '/v1/profiles/host-2', options: { retryDelay: 1 } }),
  ])
  expect(responses.map(({ status }) => status)).toEqual([200, 200, 200])
  // The third request goes through `getRequest`, which has its own retries, yet it shares the one
  // renewal with the two axios requests.
  expect(server.control.received('/v1/sso/authorize')).toHaveLength(1)
})

// Only a 400 or 401 says that the refresh token itself was refused. The other answers may come
// from a passing fault, so the user stays signed in.
test.each([
  ['is rejected with 400', 400, false],
  ['is rejected with 401', 401, false],
  ['fails with 500', 500, true],
  ['fails with 522', 522, true],
  ['gets a 404', 404, true],
  ['gets a 429', 429, true],
  ['gets an HTML page', 200, true],
])('a renewal that %s ends the session or not', async (_name, code, isKept) => {
  const { accessToken } = await server.signIn()
  server.control.failNext('/v1/profiles/me', 500)
  // The 200 marks the row whose renewal has a good status but a body that is no session.
  if (code === 200) server.control.rewrite('/v1/sso/authorize', () => '<html>Back soon</html>')
  else server.control.failNext('/v1/sso/authorize', code)
  expect(await corvantiaAuthApi.get('/v1/profiles/me').catch(status)).toBe(500)
  expect((await EncryptedSession.get()).accessToken).toBe(isKept ? accessToken : null)
})

test('a renewal before the settings have loaded fetches them first', async () => {
  // Read before the settings are removed, as the value that the renewal must send after loading
  // them again.
  const credential = await getSsoHandshakeToken()
  await server.signIn()
  server.control.failNext('/v1/profiles/me', 503)
  await secureStore.removeItem(CorvantiaEnvKey)
  expect((await corvantiaAuthApi.get('/v1/profiles/me')).status).toBe(200)
  const [refresh] = server.control.received('/v1/sso/authorize')
  expect(refresh.headers.authorization).toBe(credential)

  // If the settings fail to load, the user stays signed in.
  await secureStore.setItem(CorvantiaEnvKey, '{"ssoHandshakeEncoded":null}')
  server.control.failNext('/v1/profiles/me', 503)
  // The stored settings lack the credential and loading them fails, so the renewal can't be sent.
  // That says nothing about the session, which is kept.
  server.control.failNext('/v1/env/ios', 401)
  expect(await corvantiaAuthApi.get('/v1/profiles/me').catch(status)).toBe(503)
  expect((await EncryptedSession.get()).ssoid).toBe('guest-1')
  // The failure is not remembered: the next call loads the settings and gets the credential.
  expect(await getSsoHandshakeToken()).toBe(credential)
})

// Each row lists the paths that fail besides the renewal. The session ends only if the user's own
// profile fails while the server still answers for other profiles; a wider failure looks like an
// outage.
test.each([
  ['fails for this user alone', ['/v1/profiles/me', '/v1/profiles/host-1'], false],
  ['still knows the user', ['/v1/profiles/host-1'], true],
  ['fails for all profiles', ['/v1/profiles'], true],
  ['fails for all requests', ['/'], true],
])('a server that responds with 500 to each renewal and %s', async (_name, failing, isKept) => {
  const { accessToken } = await server.signIn()
  // With `Infinity` the failures never run out, however many requests the renewals and retries
  // make.
  server.control.failNext('/v1/sso/authorize', 500, Infinity)
  for (const path of failing) server.control.failNext(path, 500, Infinity)
  const now = Date.now()
  const clock = jest.spyOn(Date, 'now')
  // The first three errors are within ERROR_WINDOW, and count once.
  for (const seconds of [0, 1, 2, 6, 12]) {
    // Checked before each request, so in the first row the session must survive the errors up to 6
    // seconds and end with the one at 12.
    expect((await EncryptedSession.get()).accessToken).toBe(accessToken)
    clock.mockReturnValue(now + seconds * 1000)
    expect(await corvantiaAuthApi.get('/v1/profiles/host-1').catch(status)).toBe(500)
  }
  clock.mockRestore()
  expect((await EncryptedSession.get()).accessToken).toBe(isKept ? accessToken : null)
})

test('a renewal that ends after the sign-out does not sign the user in again', async () => {
  await server.signIn()
  server.control.failNext('/v1/profiles/me', 503)
  // Holds the renewal at the server until the returned function is called, which fixes the order:
  // renewal sent, user signed out, renewal answered.
  const refresh = server.control.holdRequests('/v1/sso/authorize')
  const request = corvantiaAuthApi.get('/v1/profiles/me').catch(status)
  // Without this wait the sign-out could come before the renewal was sent, and the test would miss
  // the case it is for.
  await waitFor(() => expect(server.control.received('/v1/sso/authorize')).toHaveLength(1))
  await EncryptedSession.remove()
  refresh()
  expect(await request).toBe(503)
  expect((await EncryptedSession.get()).accessToken).toBeNull()

  await corvantiaAuthApi.get('/v1/profiles/host-1')
  // The late answer must not have stored its tokens, or this request would carry one.
  expect(server.control.requests.at(-1)?.headers).not.toHaveProperty('authorization')
})

test('profile requests encode ids and leave out empty values', async () => {
  const { ssoid } = await server.signIn()
  // Only the recorded request matters here, so a failed response is ignored. The slash, question
  // mark and hash are escaped, which keeps the whole id in one path segment and the query empty.
  await profileApi.getProfileApiRequest(false, 'host-1/credit?a=1#b').catch(() => {})
  expect(server.control.requests.at(-1)).toMatchObject({
    path: '/v1/profiles/host-1%2Fcredit%3Fa%3D1%23b',
    query: {},
  })
  // Escaping leaves two dots as they are, and a URL parser would resolve them to the parent path,
  // so such an id is refused before anything is sent.
  expect(() => profileApi.getTransactStateApi('..')).toThrow()

  await profileApi.updateProfileApi({ firstName: 'A', lastName: 'Li', phoneNumber: '' })
  expect(server.control.requests.at(-1)?.body).toEqual({ last_name: 'Li' })
  await profileApi.getProfileCreditsApi(true, ssoid ?? '')
  expect(server.control.requests.at(-1)?.query).toEqual({
    creation_source: ['GUEST_REFERRAL_FEE'],
  })
})

test('only developers’ builds can switch servers, and only between the two known ones', async () => {
  // `settings` is one object shared by all modules and is changed in place below, so a copy is
  // needed to restore it.
  const before = { ...settings }
  const [alpha, beta, production] = ['a', 'b', 'p'].map((name) => `https://${name}.example/`)
  Object.assign(settings, { ALPHA_URL: alpha, BETA_URL: beta, PRODUCTION_URL: production })
  expect(await getBaseURL()).toBe(beta)
  putBaseURL('https://elsewhere.example/')
  // The unknown address was not stored, so the default remains.
  expect(await getBaseURL()).toBe(beta)
  putBaseURL(alpha)
  expect(await getBaseURL()).toBe(alpha)

  Object.assign(settings, { ENVIRONMENT: 'PRODUCTION', BASE_URL: production })
  // The choice of alpha is still stored, but a production build returns its own URL without
  // reading it.
  expect(await getBaseURL()).toBe(production)
  expect(createWithBaseURL(axios)({}).defaults.baseURL).toBe(production)
  Object.assign(settings, before)
  // Removes the stored choice of server, which would otherwise outlast this test.
  window.localStorage.clear()
})
