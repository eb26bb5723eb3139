import { act, renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { sessionEnded } from 'app/session/sessionEnded'
import { startTestStore } from 'app/store/startTestStore'
import { useChatMessages } from './useChatMessages'

jest.mock('./StreamClientProvider', () => {
  const created_at = new Date(Date.now() + 3_600_000).toISOString()
  const messages = [{ id: 'answer', created_at }]
  const channel = { id: 'channel-2', messages, listen: () => () => {} }
  const client = {
    channel,
    sendMessage: async () => undefined,
    keepConnectionOpen: (work: unknown) => work,
  }
  return { useStreamClient: () => client }
})

const renderChat = (store = startTestStore([])) =>
  renderHook(() => useChatMessages(null), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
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
  const { result } = renderChat(store)
  const { send } = result.current
  if (isOver) act(() => void store.dispatch(sessionEnded()))
  await act(() => send('The van is this one.', []))
  expect(Object.values(store.getState().messages.undelivered).flat()).toHaveLength(count)
})

test('on a device whose clock is slow, messages that could not be sent stay in their order below the others', async () => {
  const { result } = renderChat()
  // An answer comes while a file is uploading.
  const { send } = result.current
  await waitFor(() => expect(result.current.messages).toHaveLength(1))
  await act(() => send('Hello?', []))
  await act(() => result.current.send('Are you there?', []))
  await act(() => result.current.send('We are at the door.', []))
  // The next one is written while the first one is being sent again.
  act(() => void result.current.sendAgain(result.current.messages[1]))
  await act(() => result.current.send('It rains.', []))
  const texts = result.current.messages.map(({ text }) => text)
  expect(texts).toEqual([undefined, 'Hello?', 'Are you there?', 'We are at the door.', 'It rains.'])
})
