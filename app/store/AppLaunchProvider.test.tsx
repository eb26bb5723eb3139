import { configureStore, type Action } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { DeeplinkNavigationSubject$, type DeepLinkMessage } from 'app/navigation/deepLinkSubject'
import { refreshUser, sagaReady, setSession, setTokenResolved } from 'app/screens/Auth/authSlice'
import { releaseLoaderForInitialListings } from 'app/screens/Landing/landingSlice'
import { useAppGateway } from 'app/session/appGateway'
import { getEnvSuccess } from 'app/session/envSlice'
import { getProfileRequest, getProfileSuccess } from 'app/session/profilesSlice'
import { AppLaunchProvider } from './AppLaunchProvider'
import { reducers } from './reducers'

function Screen() {
  const { rawUrl, clearDeepLink } = useAppGateway()
  return <Text onPress={clearDeepLink}>link: {String(rawUrl)}</Text>
}

function launchApp() {
  const actions: Action[] = []
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    actions.push(action as Action)
    return next(action)
  }
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) => standard().prepend(record),
  })
  render(
    <Provider store={store}>
      <AppLaunchProvider>
        <Screen />
      </AppLaunchProvider>
    </Provider>,
  )
  return { store, actions }
}

const link = (address: string) =>
  act(async () => {
    window.dispatchEvent(new CustomEvent('corvantia-link', { detail: address }))
  })

let published: DeepLinkMessage[] = []
let stop = () => {}

beforeEach(() => {
  jest.useFakeTimers()
  DeeplinkNavigationSubject$.next({})
  published = []
  let isFirst = true
  stop = DeeplinkNavigationSubject$.subscribe((message) => {
    if (!isFirst) published.push(message)
    isFirst = false
  })
})
afterEach(() => {
  stop()
  jest.useRealTimers()
})

const isShown = () => screen.queryByText(/^link/) !== null
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

test('the app shows once its start-up work is done', async () => {
  const { store, actions } = launchApp()
  act(() => {
    store.dispatch(
      getEnvSuccess({ data: { env: { stream_enabled: true }, corvantia: {} }, message: '' }),
    )
    store.dispatch(releaseLoaderForInitialListings())
    store.dispatch(sagaReady())
  })
  await pass(2000)
  expect(isShown()).toBe(false)
  expect(actions.filter(refreshUser.match)).toHaveLength(1)
  act(() => void store.dispatch(setTokenResolved()))
  await pass(0)
  expect(isShown()).toBe(true)
})

test('links wait for the token, and those of hosts for a host', async () => {
  const { store } = launchApp()
  await link('https://www.corvantia.com/settings')
  expect(published).toEqual([])
  act(() => void store.dispatch(setTokenResolved()))
  expect(published).toHaveLength(1)

  await link('https://www.corvantia.com/mylistings')
  expect(published).toHaveLength(1)
  const host = { SSOid: 'h', is_host: true }
  act(() => void store.dispatch(getProfileSuccess({ data: { me: host }, message: '' })))
  expect(published.at(-1)).toMatchObject({ requiresHost: true })

  await pass(10000)
  act(() => screen.getByText('link: https://www.corvantia.com/mylistings').click())
  expect(screen.getByText('link: cleared')).toBeTruthy()
  expect(published).toHaveLength(2)
})

test('a link for hosts asks for the profile of a guest again: their first space may be live by now', async () => {
  const { store, actions } = launchApp()
  act(() => {
    store.dispatch(setTokenResolved())
    store.dispatch(getProfileSuccess({ data: { me: { SSOid: 'g', is_host: false } }, message: '' }))
  })
  const countRequests = () => actions.filter(getProfileRequest.match).length
  await link('https://www.corvantia.com/settings')
  expect(countRequests()).toBe(0)
  await link('https://www.corvantia.com/mylistings')
  expect(countRequests()).toBe(1)
})

test('a link that failed is followed again at the next tap', async () => {
  const { store } = launchApp()
  act(() => void store.dispatch(setTokenResolved()))
  await link('https://www.corvantia.com/booking_details/7')
  await link('https://www.corvantia.com/booking_details/7')
  expect(published).toHaveLength(2)
})

test('a link is not followed again for a user who signs in later', async () => {
  const { store } = launchApp()
  act(() => void store.dispatch(setTokenResolved()))
  const session = { accessToken: 'a', tokenType: 'b', expiresIn: 1, refreshToken: 'r', ssoid: 'u' }
  await link('https://www.corvantia.com/inbox/7')
  expect(published).toHaveLength(1)
  act(() => void store.dispatch(setSession(session)))
  expect(published).toHaveLength(1)
})

test('a start without a link does not lose one that has just arrived', async () => {
  launchApp()
  const detail = 'corvantia://boards/7'
  act(() => void window.dispatchEvent(new CustomEvent('corvantia-link', { detail })))
  await pass(10000)
  expect(screen.getByText('link: corvantia://boards/7')).toBeTruthy()
})
