import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { sessionEnded } from 'app/session/sessionEnded'
import { startTestStore } from 'app/store/startTestStore'
import { useChatMessages } from './useChatMessages'

jest.mock('./StreamClientProvider', () => {
  const channel = { id: 'channel-2', messages: [], listen: () => () => {} }
  const client = {
    channel,
    sendMessage: async () => undefined,
    keepConnectionOpen: (work: unknown) => work,
  }
  return { useStreamClient: () => client }
})

test.each([
  ['a message that could not be sent is kept for its user', false, 1],
  [
    'a message whose files finish uploading after the sign-out is not kept for the next user',
    true,
    0,
  ],
])('%s', async (_name, isOver, count) => {
  const store = startTestStore([])
  const { result } = renderHook(() => useChatMessages(null), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const { send } = result.current
  if (isOver) act(() => void store.dispatch(sessionEnded()))
  await act(() => send('The van is this one.', []))
  expect(Object.values(store.getState().messages.undelivered).flat()).toHaveLength(count)
})
