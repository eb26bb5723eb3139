/*
 * Checks what each kind of failure means to callers, and that `sendOnce` acts on that meaning.
 * Failures are produced by real requests to a test server, so the errors have the shapes that
 * `classifyError` meets in the app: axios errors, results of `httpBaseQuery`, and errors that wrap
 * another as their cause.
 */
import { AxiosError } from 'axios'
import { object } from 'app/basics/schema'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { startTestServer } from 'app/services/startTestServer'
import { forAllTests } from 'server/forAllTests'
import { apiClients } from './apiClients'
import { classifyError } from './classifyError'
import { httpBaseQuery } from './corvantiaApi'
import { parseOrThrow } from './parseOrThrow'
import { sendOnce } from './sendOnce'

const server = forAllTests(startTestServer)

const path = '/v1/profiles/host-1'
const send = () => apiClients.corvantiaAnonymousApi.get(path)

test.each([
  [400, 'clientError'],
  [403, 'clientError'],
  [422, 'clientError'],
  [401, 'unauthorized'],
  [404, 'notFound'],
  [409, 'conflict'],
  [408, 'outcomeUnknown'],
  [429, 'outcomeUnknown'],
  [500, 'outcomeUnknown'],
  [503, 'outcomeUnknown'],
  [522, 'outcomeUnknown'],
])('a response with %i means: %s', async (status, meaning) => {
  // Two failures are needed, one for `send` and one for `httpBaseQuery` below.
  server.control.failNext(path, status, 2)
  const failure = await send().catch((error: unknown) => error)
  expect(classifyError(failure)).toBe(meaning)
  // The wrapper has no status of its own, so the kind is found through `cause`.
  expect(classifyError(new UserFacingError('For the user', { cause: failure }))).toBe(meaning)
  const api = {} as Parameters<typeof httpBaseQuery>[1]
  // Without a token or retries, the query makes one request and returns its failure unchanged.
  const options = { useAccessToken: false, retryCount: 0 }
  const { error } = await httpBaseQuery({ url: path }, api, options)
  expect(classifyError(error)).toBe(meaning)
})

test('without a valid response the outcome of a request is unknown', async () => {
  // The page arrives with a good status and starts with a line break, which the test for HTML has
  // to skip.
  server.control.rewrite(path, () => '\n<!doctype html><title>Sign in to the network</title>')
  await expect(send().catch(classifyError)).resolves.toBe('outcomeUnknown')
  const wrong = async () => parseOrThrow(object({}), 'Bye')
  await expect(wrong().catch(classifyError)).resolves.toBe('outcomeUnknown')
  // An axios error without a response counts as status 0, which is outside 400 to 499 and so
  // unknown.
  expect(classifyError(new AxiosError('Network Error'))).toBe('outcomeUnknown')
  expect(classifyError(new Error('Nothing was sent'))).toBeUndefined()
})

test('only an unknown outcome is checked, and what the check finds is the result', async () => {
  const check = jest.fn(async () => 'stored')
  const fail = (status: number) => () => {
    server.control.failNext(path, status)
    return send()
  }
  await expect(sendOnce(fail(504), check)).resolves.toBe('stored')
  await expect(sendOnce(fail(409), check)).rejects.toThrow('409')
  // The count is still one: the 409 is a known outcome and was thrown without a check.
  expect(check).toHaveBeenCalledTimes(1)
  await expect(sendOnce(fail(504), async () => undefined)).rejects.toThrow('504')
  // If the check itself fails, the caller gets the 504 of the request, not the 400 of the check.
  await expect(sendOnce(fail(504), fail(400))).rejects.toThrow('504')
})
