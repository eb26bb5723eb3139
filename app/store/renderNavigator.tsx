import { act, render } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { ScreenTrackingProvider } from 'app/analytics/ScreenTrackingProvider'
import { LanguageProvider } from 'app/i18n/LanguageProvider'
import { deepLinkJobWatchers } from 'app/navigation/deepLinkWorkers'
import { OpenRoute } from 'app/navigation/navigationService'
import { Navigator } from 'app/navigation/Navigator'
import type { Route } from 'app/navigation/routeParams'
import { getProfileSpacesSuccess } from 'app/records/spaces/spacesSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { AppGatewayContext, idleGateway, type AppGateway } from 'app/session/appGateway'
import { getProfileSuccess } from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import type { Watchers } from 'app/session/watchers'
import { startTestStore } from './startTestStore'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

/** For tests that go through a table of screens. */
export const openScreen = (name: string, params?: object) =>
  act(async () => OpenRoute([name, params] as Route))

type Options = {
  user?: 'nobody' | 'guest' | 'host'
  state?: Partial<RootState>
  gateway?: Partial<AppGateway>
  watchers?: Watchers
}

/**
 * For tests: renders the whole navigator for a guest, a host or a signed-out user, with the watchers of deep links
 * and the given ones.
 */
export async function renderNavigator({
  user = 'nobody',
  state,
  gateway,
  watchers = [],
}: Options = {}) {
  // The browser's history may still be going back after the previous test.
  await new Promise((resolve) => setTimeout(resolve, 20))
  window.history.replaceState(null, '', '/')

  const store = startTestStore([...deepLinkJobWatchers, ...watchers], state, true)

  if (user !== 'nobody') {
    const session = { accessToken: 'token', refreshToken: null, ssoid: 'u1' }
    store.dispatch(setSession({ ...session, tokenType: 'Bearer', expiresIn: 3600 }))
    const me = { SSOid: 'u1', is_host: user === 'host' }
    store.dispatch(getProfileSuccess({ data: { me }, message: '' }))
  }
  if (user === 'host') {
    store.dispatch(getProfileSpacesSuccess({ ssoId: 'u1', data: { spaces: [{ _id: 's1' }] } }))
  }

  // A link that was followed keeps the first-launch screen away.
  render(
    <Provider store={store}>
      <ScreenTrackingProvider>
        <AppGatewayContext value={{ ...idleGateway, rawUrl: 'cleared', ...gateway }}>
          <SafeAreaProvider initialMetrics={metrics}>
            <Navigator />
          </SafeAreaProvider>
        </AppGatewayContext>
      </ScreenTrackingProvider>
    </Provider>,
    { wrapper: LanguageProvider },
  )
  await act(async () => {})
  return store
}
