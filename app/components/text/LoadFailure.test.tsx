import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { LoadFailure } from './LoadFailure'

test('what was only read is tried again with the connection, what is sent waits for its user', () => {
  const read = jest.fn()
  const send = jest.fn()
  render(
    <>
      <LoadFailure onRetry={read} />
      <LoadFailure isSending onRetry={send} />
    </>,
  )
  act(() => void window.dispatchEvent(new Event('online')))
  expect(read).toHaveBeenCalledTimes(1)
  expect(send).not.toHaveBeenCalled()
})

test('a covered screen waits until it is seen again', () => {
  const retry = jest.fn()
  let isFocused = false
  let focus = () => {}
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      focus = listener
      return () => {}
    },
  }
  render(
    <NavigationContext value={navigation as never}>
      <LoadFailure onRetry={retry} />
    </NavigationContext>,
  )
  act(() => void window.dispatchEvent(new Event('online')))
  expect(retry).not.toHaveBeenCalled()
  isFocused = true
  act(() => focus())
  act(() => focus())
  expect(retry).toHaveBeenCalledTimes(1)
})
