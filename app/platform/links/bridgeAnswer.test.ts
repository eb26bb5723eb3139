/*
 * Runs the script for a foreign origin and for the page's own.
 */
import { bridgeAnswer } from './bridgeAnswer'

test('only a page of the given address hears the answer to a call', () => {
  const resultForCallback = jest.fn()
  Object.assign(window, { NativeBridge: { resultForCallback } })
  for (const site of ['https://other.example', window.location.origin]) {
    // The quote in the id would end the string if it weren't escaped.
    window.eval(bridgeAnswer(`${site}/booking.html?flow=receipt`, '1"', site))
  }
  expect(resultForCallback.mock.calls).toEqual([['1"', [window.location.origin]]])
})
