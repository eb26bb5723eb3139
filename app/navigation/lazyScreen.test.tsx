import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { ScreenBoundary } from 'app/components/layout/ScreenBoundary'
import { lazyScreen } from './lazyScreen'

test('a screen whose file is out of reach is fetched again when the connection returns', async () => {
  const load = jest
    .fn(() => Promise.resolve({ BoardsScreen: () => <Text>Boards</Text> }))
    .mockRejectedValueOnce(new Error('Offline'))
  const Screen = lazyScreen(load, 'BoardsScreen')()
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
  expect(load).toHaveBeenCalledTimes(1)
  await act(async () => void window.dispatchEvent(new Event('online')))
  await screen.findByText('Boards')
  jest.restoreAllMocks()
})
