import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react'
import { ScreenBoundary } from 'app/components/layout/ScreenBoundary'
import { lazyScreen } from './lazyScreen.web'

let mockIsOffline = true
jest.mock('./deferredScreens', () => {
  if (mockIsOffline) throw new Error('Offline')
  return { BoardsScreen: () => 'Boards' }
})

test('screens that could not be fetched are fetched again when the connection returns', async () => {
  const Screen = lazyScreen('BoardsScreen')()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const app = (
    <NavigationContainer>
      <ScreenBoundary>
        <Screen />
      </ScreenBoundary>
    </NavigationContainer>
  )
  await act(async () => void render(app))
  screen.getByText('Something went wrong')
  mockIsOffline = false
  await act(async () => void window.dispatchEvent(new Event('online')))
  await screen.findByText('Boards')
  jest.restoreAllMocks()
})
