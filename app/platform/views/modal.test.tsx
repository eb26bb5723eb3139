/*
 * Renders a Modal under a stub navigation that just records listeners, then fires its events by
 * hand and looks for the photo.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { Modal } from './modal'

test('a photo over the whole screen does not lie above the screen that a link opens', () => {
  const listeners: Record<string, (() => void) | undefined> = {}
  const navigation = {
    addListener(event: string, listener: () => void) {
      listeners[event] = listener
      return () => {}
    },
  }
  render(
    <NavigationContext value={navigation as never}>
      <Modal>
        <Text>Photo</Text>
      </Modal>
    </NavigationContext>,
  )
  const isShownAfter = (event: string) => {
    // `act` applies the state update before the query below reads the screen.
    act(() => listeners[event]?.())
    return Boolean(screen.queryByText('Photo'))
  }
  // The second focus checks that the photo comes back after a blur.
  expect(['focus', 'blur', 'focus'].map(isShownAfter)).toEqual([true, false, true])
})
