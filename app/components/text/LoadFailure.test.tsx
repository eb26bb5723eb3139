/*
 * Checks when `LoadFailure` calls `onRetry` without a press, by sending connection events to
 * `window`. The first two tests run in real time and wait briefly after each event. The last one
 * uses fake timers, so that it can pass whole minutes and set the clock.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { useState } from 'react'
import { flushSync } from 'react-dom'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { LoadFailure } from './LoadFailure'

/**
 * Waits 20 ms inside `act`, so that a delayed retry and the updates it causes are finished before
 * the assertions.
 */
const waitForRetry = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)))
const reconnect = () => {
  window.dispatchEvent(new Event('online'))
  return waitForRetry()
}

// While the load has failed, both the screen and the `LoadFailure` in it ask for a retry with the
// same `load`. One reconnection must still call `read` only once.
test('a failed load is retried when the connection returns, a failed submit waits for the user', async () => {
  const read = jest.fn()
  const send = jest.fn()
  function Screen() {
    const [hasFailed, setHasFailed] = useState(true)
    const load = () => {
      read()
      // Re-renders synchronously, as after a change of the store.
      queueMicrotask(() => flushSync(() => setHasFailed(false)))
    }
    useRetryOnReconnect(hasFailed, load)
    return hasFailed && <LoadFailure onRetry={load} />
  }
  render(
    <>
      <Screen />
      <LoadFailure isSubmitting onRetry={send} />
    </>,
  )
  await reconnect()
  expect(read).toHaveBeenCalledTimes(1)
  expect(send).not.toHaveBeenCalled()
})

test('a covered screen retries only when it is focused again', async () => {
  const retry = jest.fn()
  let isFocused = false
  let focus = () => {}
  // Keeps the listener that was registered last, so that the test can call it through `focus()`.
  // The second `focus()` below must not retry again.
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
  await reconnect()
  expect(retry).not.toHaveBeenCalled()
  isFocused = true
  focus()
  await waitForRetry()
  focus()
  await waitForRetry()
  expect(retry).toHaveBeenCalledTimes(1)
})

test('a load that fails after the connection has returned is retried, but not forever', () => {
  jest.useFakeTimers()
  const retry = jest.fn()
  const { rerender } = render(<LoadFailure isRetrying onRetry={retry} />)
  window.dispatchEvent(new Event('online'))
  // With the connection, the device gets the right time, and had been fast.
  jest.setSystemTime(Date.now() - 3_600_000)
  // The first retry gets no response for a minute.
  for (const _ of [1, 2, 3]) {
    rerender(<LoadFailure onRetry={retry} />)
    act(() => void jest.advanceTimersByTime(60_000))
    rerender(<LoadFailure isRetrying onRetry={retry} />)
  }
  // Three failures in a row after one reconnection give two retries: the third is left to the
  // user.
  expect(retry).toHaveBeenCalledTimes(2)

  // A load that fails because the connection is lost again is only retried once it is back.
  window.dispatchEvent(new Event('online'))
  // Dispatching `offline` does not change `navigator.onLine`, so the getter is mocked as well.
  const network = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  window.dispatchEvent(new Event('offline'))
  rerender(<LoadFailure onRetry={retry} />)
  act(() => void jest.advanceTimersByTime(60_000))
  expect(retry).toHaveBeenCalledTimes(2)
  network.mockRestore()
  jest.useRealTimers()
})
