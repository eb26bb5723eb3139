/*
 * Runs the request functions, an axios client and the RTK Query base query against a test server
 * that records what it receives. A test first sets the session and the failures to come, then
 * sends, and judges by the recorded requests as well as by the result. The counts matter most:
 * they show whether a request was repeated, and whether the session was renewed in between.
 */
import { configureStore } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import { clearReports, reports } from 'app/platform/reports/reports'
import {
  bearer,
  EncryptedSession,
  setAccessTokenExpirationDate,
} from 'app/services/session/session'
import { startTestServer } from 'app/services/startTestServer'
import { forAllTests } from 'server/forAllTests'
import { apiClients } from './apiClients'
import { buildUrl } from './buildUrl'
import { corvantiaApi, httpBaseQuery, stringifyError } from './corvantiaApi'
import { getRequest, postRequest } from './request'
import { setupQueryListeners } from './setupQueryListeners'

const endpoint = '/v1/profiles/:id'
const params = { id: 'me' }
/**
 * Replaces the default delay of 3000 ms, with which three retries would take nine seconds.
 */
const quick = { retryDelay: 1 }

const server = forAllTests(startTestServer)
// Each test starts signed out; one that needs a user signs in itself.
beforeEach(async () => {
  await EncryptedSession.remove()
  clearReports()
})

const status = (failure: { response?: { status: number } }) => failure.response?.status
/**
 * CORS preflights are OPTIONS requests and would distort the counts. The path also matches longer
 * ones: '/v1/profiles' finds '/v1/profiles/me'.
 */
const sent = (path: string) =>
  server.control.received(path).filter(({ method }) => method !== 'OPTIONS')
const lastAuthorization = () => server.control.requests.at(-1)?.headers.authorization

// The values are chosen to break a careless replacement: `:d` looks like a placeholder, `$&` is
// special to `String.replace`, and `%2e%2e` would be `..` if it weren't encoded again. In a query,
// null is left out, false is kept, and an array repeats its key.
test.each([
  [
    '/app/spaces/:spaceId?timestamp=:time',
    { spaceId: 7, time: 123 },
    null,
    'app/spaces/7?timestamp=123',
  ],
  ['v1/boards/:id', { id: 'a/b?c#:d $&' }, null, 'v1/boards/a%2Fb%3Fc%23%3Ad%20%24%26'],
  ['/v1/boards/:id', { id: '%2e%2e' }, null, 'v1/boards/%252e%252e'],
  ['/v1/a', null, { a: null, b: [1, 2], c: false, d: 'x&y' }, 'v1/a?b=1&b=2&c=false&d=x%26y'],
])('the URL of %s contains its values encoded', async (path, values, query, expected) => {
  expect(await buildUrl(path, values, query)).toBe(server.url + expected)
})

test('path traversal in a value is rejected', async () => {
  await expect(buildUrl('/v1/boards/:id', { id: '..' })).rejects.toThrow()
})

test('the options choose the Authorization header', async () => {
  // The access token is the default, so without a user this throws before anything is sent.
  await expect(getRequest({ endpoint, params })).rejects.toThrow()
  expect(sent('/')).toEqual([])

  const host = { endpoint, params: { id: 'host-1' } }
  await getRequest({ ...host, options: { useAccessTokenIfPossible: true } })
  expect(lastAuthorization()).toBeUndefined()
  const { accessToken } = await server.signIn()
  await getRequest({ ...host, options: { useAccessTokenIfPossible: true } })
  expect(lastAuthorization()).toBe(bearer(accessToken ?? ''))
  await getRequest({ ...host, options: { useAccessToken: false } })
  expect(lastAuthorization()).toBeUndefined()
  // `authToken` wins over the access token, although a user is signed in here.
  await getRequest({ ...host, options: { authToken: 'Basic abc' } })
  expect(lastAuthorization()).toBe('Basic abc')
  expect(server.control.requests.at(-1)?.headers).toMatchObject({
    'content-type': 'application/json',
    'x-cv-caller': 'ios',
  })
})

test('server errors are retried three times, each with a new session', async () => {
  await server.signIn()
  // Three failures use up the first try and two retries; the third retry succeeds. That makes four
  // requests, with one renewal before each retry.
  server.control.failNext('/v1/profiles', 503, 3)
  const response = await getRequest({ endpoint, params, options: quick })
  expect(response.data).toMatchObject({ SSOid: 'guest-1' })
  expect(sent('/v1/profiles')).toHaveLength(4)
  expect(sent('/v1/sso/authorize')).toHaveLength(3)

  server.control.reset()
  // One failure more than there are retries left to absorb: the fourth 503 reaches the caller.
  server.control.failNext('/v1/profiles', 503, 4)
  expect(await getRequest({ endpoint, params, options: quick }).catch(status)).toBe(503)
  expect(sent('/v1/profiles')).toHaveLength(4)

  server.control.reset()
  server.control.failNext('/v1/profiles', 503)
  expect(await getRequest({ endpoint, params, options: { retryCount: 0 } }).catch(status)).toBe(503)
  // The count covers all paths, so it also shows that no renewal was sent.
  expect(sent('/')).toHaveLength(1)
})

test.each([
  [
    'request function',
    () => postRequest({ endpoint: '/v1/profiles', data: { a: 1 }, options: quick }),
  ],
  ['client', () => apiClients.corvantiaAuthApi.post('/v1/profiles', { a: 1 })],
])('the %s retries a write only if the session had expired', async (_name, send) => {
  await server.signIn()
  // With a session that is still valid, a 504 leaves open whether the write was carried out, so it
  // must not be sent twice.
  await setAccessTokenExpirationDate(3600)
  server.control.failNext('/v1/profiles', 504)
  expect(await send().catch(status)).toBe(504)
  expect(sent('/v1/profiles').map(({ body }) => body)).toEqual([{ a: 1 }])

  // With an expired session the write is repeated after the 500. The 400 is the answer to that
  // retry, which shows that it arrived.
  await setAccessTokenExpirationDate(-1)
  server.control.failNext('/v1/profiles', 500)
  expect(await send().catch(status)).toBe(400)
  // One request from the first half of the test and two from the second, since the records aren't
  // reset in between.
  expect(sent('/v1/profiles')).toHaveLength(3)
})

test.each([
  [
    'request function',
    () => getRequest({ endpoint, params, options: { ...quick, isPolled: true } }),
  ],
  ['client', () => apiClients.corvantiaAuthApi.get('/v1/profiles/guest-1', { isPolled: true })],
])('the %s retries a polled request only if the session had expired', async (_name, send) => {
  await server.signIn()
  await setAccessTokenExpirationDate(3600)
  server.control.failNext('/v1/profiles', 503)
  expect(await send().catch(status)).toBe(503)
  // Neither a retry nor a renewal was sent.
  expect(sent('/')).toHaveLength(1)

  await setAccessTokenExpirationDate(-1)
  server.control.failNext('/v1/profiles', 503)
  expect((await send()).data).toMatchObject({ SSOid: 'guest-1' })
})

test('a rejected renewal signs out and is reported; the caller gets its own error', async () => {
  await server.signIn()
  server.control.rejectRefresh = true
  // The 503 sets off the renewal, which the server rejects. The caller must still see the 503, not
  // the error of the renewal.
  server.control.failNext('/v1/profiles', 503)
  expect(await getRequest({ endpoint, params, options: quick }).catch(status)).toBe(503)
  expect((await EncryptedSession.get()).ssoid).toBeNull()
  expect(reports.analytics.map(({ properties }) => properties?.location)).toEqual([
    'refreshSessionRequest',
  ])
})

test('a cached query returns errors as values', async () => {
  const query = (url: string) =>
    httpBaseQuery({ url }, {} as Parameters<typeof httpBaseQuery>[1], { useAccessToken: false })
  expect(await query('/v1/profiles/nobody')).toEqual({
    error: { status: 404, data: { message: 'No such profile' } },
  })
  // Nobody is signed in, so the request fails before it is sent; without a response the status is
  // 0.
  expect(
    await httpBaseQuery({ url: '/v1/a' }, {} as Parameters<typeof httpBaseQuery>[1], {}),
  ).toMatchObject({ error: { status: 0 } })
  expect(sent('/v1/a')).toEqual([])
  expect(stringifyError({ a: 1 })).toBe('{"a":1}')
  // A success would give an empty string, so the test can't pass unless the request fails.
  const message = await getRequest({
    endpoint: '/v1/profiles/x',
    options: { useAccessToken: false },
  }).then(() => '', stringifyError)
  expect(message).toBe('No such profile')
})

test('the next user sees none of the cached responses', async () => {
  const api = corvantiaApi.injectEndpoints({
    endpoints: (build) => ({ me: build.query({ query: () => ({ url: '/v1/profiles/me' }) }) }),
  })
  const store = configureStore({
    reducer: { corvantiaApi: corvantiaApi.reducer },
    middleware: (defaults) => defaults().concat(corvantiaApi.middleware),
  })
  const stop = setupQueryListeners(store.dispatch)
  await server.signIn('guest-1')
  // This subscription is never ended, so the entry can't disappear merely because it is unused.
  await store.dispatch(api.endpoints.me.initiate(undefined))
  const cached = () => Object.keys(store.getState().corvantiaApi.queries)
  // The same user signing in again keeps the cache; only a change of user empties it.
  await server.signIn('guest-1')
  expect(cached()).toHaveLength(1)
  await server.signIn('host-1')
  await waitFor(() => expect(cached()).toHaveLength(0))
  stop()
})
