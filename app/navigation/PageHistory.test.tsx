/*
 * Plays out one race between a followed link and a browser history step that is still under way.
 * The navigation service and the screen URLs are mocked, so the test itself decides when the open
 * screens change.
 */
import { act, render, waitFor } from '@testing-library/react'
import { AppGatewayContext, idleGateway } from 'app/session/appGateway'
import { GoBack, navigationRef } from './navigationService'
import { PageHistory } from './PageHistory'
import { countScreensAbove } from './screenUrls'

jest.mock('./navigationService', () => ({
  CurrentRoute: jest.fn(),
  GoBack: jest.fn(),
  navigationRef: { addListener: jest.fn(() => () => {}), getRootState: jest.fn() },
}))
jest.mock('./screenUrls', () => ({
  getScreenUrl: () => '/',
  countScreensAbove: jest.fn(() => 0),
}))

const pageWithLink = (rawUrl: string) => (
  <AppGatewayContext value={{ ...idleGateway, rawUrl }}>
    <PageHistory />
  </AppGatewayContext>
)

test('a link that is followed while the browser history goes back keeps its screen', async () => {
  const go = jest.spyOn(window.history, 'go').mockImplementation(() => {})
  // After a reload, the history has an entry for the link's screen, but the screen is not open yet.
  window.history.replaceState({ place: 1 }, '', '/calendar')
  const { rerender } = render(pageWithLink('https://www.corvantia.com/calendar'))
  // The first listener is the one that waits for the link to be followed. Calling it sets
  // `hasMoved`, which connects the page history.
  const [[, onStateChange]] = jest.mocked(navigationRef.addListener).mock.calls
  act(() => onStateChange({} as never))
  await waitFor(() => expect(go).toHaveBeenCalledWith(-1))

  // One screen is now open above, so a popstate to place 0 that was taken for a tap on Back would
  // close it.
  jest.mocked(countScreensAbove).mockReturnValue(1)
  rerender(pageWithLink('cleared'))
  window.dispatchEvent(new PopStateEvent('popstate', { state: { place: 0 } }))
  expect(GoBack).not.toHaveBeenCalled()
})
