import { cachedStore } from './cachedStore'

test('a value is read once, and again after a failure; a change counts even if the store refuses it', async () => {
  const kept = new Map([['session', 'first']])
  const getItem = jest.fn(async (key: string) => kept.get(key) ?? null)
  const setItem = jest.fn(async (key: string, value: string) => void kept.set(key, value))
  const removeItem = jest.fn(async (key: string) => void kept.delete(key))
  const store = cachedStore({ getItem, setItem, removeItem })
  const read = () => store.getItem('session')
  getItem.mockRejectedValueOnce(new Error('locked'))
  await expect(read()).rejects.toThrow('locked')
  expect(await Promise.all([read(), read()])).toEqual(['first', 'first'])
  expect(await read()).toBe('first')
  expect(getItem).toHaveBeenCalledTimes(2)

  const writing = store.setItem('session', 'second')
  expect(await read()).toBe('second')
  await writing
  expect([await read(), kept.get('session')]).toEqual(['second', 'second'])
  await store.removeItem('session')
  expect([await read(), kept.size]).toEqual([null, 0])

  setItem.mockRejectedValueOnce(new Error('refused'))
  await expect(store.setItem('session', 'third')).rejects.toThrow('refused')
  expect(await read()).toBe('third')
  removeItem.mockRejectedValueOnce(new Error('refused'))
  await expect(store.removeItem('session')).rejects.toThrow('refused')
  expect(await read()).toBeNull()

  // A read that fails late doesn't undo a change.
  getItem.mockRejectedValueOnce(new Error('locked'))
  const reading = store.getItem('expiry')
  await store.setItem('expiry', 'tomorrow')
  await expect(reading).rejects.toThrow('locked')
  expect(await store.getItem('expiry')).toBe('tomorrow')
})
