import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { sessionEnded } from 'app/session/sessionEnded'
import { startTestStore } from 'app/store/startTestStore'
import { useConversation } from './useConversation'

jest.mock('./StreamClientProvider', () => {
  const channel = { id: 'channel-2', messages: [], listen: () => () => {} }
  const client = { channel, sendMessage: async () => undefined, holdOpen: (work: unknown) => work }
  return { useStreamClient: () => client }
})

test.each([
  ['a message that was refused waits for its user', false, 1],
  ['the next user finds no message whose files arrive after its user has left', true, 0],
])('%s', async (_name, isOver, count) => {
  const store = startTestStore([])
  const { result } = renderHook(() => useConversation(null), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const { send } = result.current
  if (isOver) act(() => void store.dispatch(sessionEnded()))
  await act(() => send('The van is this one.', []))
  expect(Object.values(store.getState().messages.undelivered).flat()).toHaveLength(count)
})
