import { cachedStore } from './cachedStore'

test('a value is read once, and again after a change or a failure', async () => {
  const kept = new Map([['session', 'first']])
  const getItem = jest.fn(async (key: string) => kept.get(key) ?? null)
  const store = cachedStore({
    getItem,
    setItem: async (key, value) => void kept.set(key, value),
    removeItem: async (key) => void kept.delete(key),
  })
  const read = () => store.getItem('session')
  getItem.mockRejectedValueOnce(new Error('locked'))
  await expect(read()).rejects.toThrow('locked')
  expect(await Promise.all([read(), read()])).toEqual(['first', 'first'])
  expect(await read()).toBe('first')
  expect(getItem).toHaveBeenCalledTimes(2)

  // A value that is read during a write is not cached.
  getItem.mockResolvedValueOnce('first')
  const writing = store.setItem('session', 'second')
  expect(await read()).toBe('first')
  await writing
  expect(await read()).toBe('second')
  await store.removeItem('session')
  expect(await read()).toBeNull()
})
