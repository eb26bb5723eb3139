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
