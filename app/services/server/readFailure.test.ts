/*
 * Checks which meaning `readFailure` gives to a failed request, and how `sendOnce` acts on it. The
 * errors come mostly from real requests to a test server, which is told beforehand how to fail.
 */
import { AxiosError } from 'axios'
import { record } from 'app/basics/shape'
import { ReadableError } from 'app/i18n/ReadableError'
import { startTestServer } from 'app/services/startTestServer'
import { forAllTests } from 'server/forAllTests'
import { answered } from './answered'
import { apiClients } from './apiClients'
import { httpBaseQuery } from './corvantiaApi'
import { readFailure } from './readFailure'
import { sendOnce } from './sendOnce'

const server = forAllTests(startTestServer)

const path = '/v1/profiles/host-1'
const ask = () => apiClients.corvantiaAnonymousApi.get(path)

test.each([
  [400, 'refused'],
  [403, 'refused'],
  [422, 'refused'],
  [401, 'sessionOver'],
  [404, 'gone'],
  [409, 'overtaken'],
  [408, 'unheard'],
  [429, 'unheard'],
  [500, 'unheard'],
  [503, 'unheard'],
  [522, 'unheard'],
])('an answer with %i means: %s', async (status, meaning) => {
  // Two failures, because each case sends two requests: one through the client, one through
  // `httpBaseQuery`.
  server.control.failNext(path, status, 2)
  const failure = await ask().catch((error: unknown) => error)
  expect(readFailure(failure)).toBe(meaning)
  expect(readFailure(new ReadableError('For the user', { cause: failure }))).toBe(meaning)
  const api = {} as Parameters<typeof httpBaseQuery>[1]
  // Without retries, the one failure left is the result; nobody needs to be signed in.
  const options = { useAccessToken: false, retryCount: 0 }
  // This error is a plain object with `status` and `data`, not an AxiosError, and must be read
  // alike.
  const { error } = await httpBaseQuery({ url: path }, api, options)
  expect(readFailure(error)).toBe(meaning)
})

test('what is no answer of the server leaves open what became of the request', async () => {
  server.control.rewrite(path, () => '\n<!doctype html><title>Sign in to the network</title>')
  await expect(ask().catch(readFailure)).resolves.toBe('unheard')
  const wrong = async () => answered(record({}), 'Bye')
  await expect(wrong().catch(readFailure)).resolves.toBe('unheard')
  expect(readFailure(new AxiosError('Network Error'))).toBe('unheard')
  // An error that has nothing to do with a request has no meaning here.
  expect(readFailure(new Error('Nothing was sent'))).toBeUndefined()
})

test('only what nobody has heard of is looked for, and what is found is the answer', async () => {
  const look = jest.fn(async () => 'stored')
  const fail = (status: number) => () => {
    server.control.failNext(path, status)
    return ask()
  }
  await expect(sendOnce(fail(504), look)).resolves.toBe('stored')
  await expect(sendOnce(fail(409), look)).rejects.toThrow('409')
  // Still one call, from the 504: after a 409 nothing is looked for.
  expect(look).toHaveBeenCalledTimes(1)
  // If the search finds nothing, or fails itself as in the next line with a 400, the caller gets
  // the error of the first request.
  await expect(sendOnce(fail(504), async () => undefined)).rejects.toThrow('504')
  await expect(sendOnce(fail(504), fail(400))).rejects.toThrow('504')
})
