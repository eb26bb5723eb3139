import { renderHook } from '@testing-library/react'
import { AxiosError } from 'axios'
import { addOnce, giveUpAll } from './addOnce'
import { useAttempt } from './useAttempt'

test.each<[string, () => unknown, number]>([
  ['sends it again', () => {}, 1],
  ['has emptied the field before', () => renderHook(() => useAttempt('message/1', '')), 2],
  ['goes on writing', () => renderHook(() => useAttempt('message/1', 'Yes')), 1],
  ['is somebody else', giveUpAll, 2],
])('after an outage, whoever %s adds what they want', async (_name, meanwhile, count) => {
  jest.useFakeTimers()
  const stored = [{ id: 0, body: 'Yes' }]
  let isOffline = false
  async function ask<Answer>(work: () => Answer) {
    const answer = isOffline || work()
    if (isOffline) throw new AxiosError('Network Error')
    return answer
  }
  const write = (isLost = false, body = 'Yes') =>
    addOnce(
      'message/1',
      { body },
      () =>
        ask(() => {
          isOffline = isLost
          return { id: stored.push({ id: stored.length, body }) }
        }),
      () => ask(() => [...stored]) as Promise<typeof stored>,
    )
  const lost = expect(write(true)).rejects.toThrow('Network Error')
  await jest.runAllTimersAsync()
  await lost
  // The next try, with other words, still finds nobody, and sends nothing.
  await expect(write(false, 'No')).rejects.toThrow('Network Error')
  isOffline = false
  meanwhile()
  await write()
  expect(stored).toHaveLength(1 + count)
  jest.useRealTimers()
})

test('nothing is read before what is sent by somebody who knows the list', async () => {
  const read = jest.fn(async () => [{ id: 1 }])
  await addOnce('card', {}, async () => 'sent', read, [1])
  expect(read).not.toHaveBeenCalled()
})
