/*
 * Evaluates the reply script in the test's page, whose origin matches only the second site.
 */
import { bridgeReplyScript } from './bridgeReplyScript'

test('only a page with the origin of the given URL gets the result of a call', () => {
  const resultForCallback = jest.fn()
  Object.assign(window, { NativeBridge: { resultForCallback } })
  for (const site of ['https://other.example', window.location.origin]) {
    // The site doubles as the result, which shows whose script got through.
    window.eval(bridgeReplyScript(`${site}/booking.html?flow=receipt`, '1"', site))
  }
  expect(resultForCallback.mock.calls).toEqual([['1"', [window.location.origin]]])
})
