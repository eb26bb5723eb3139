import { chunkedStore } from './chunkedStore'

test('long values are split into chunks, and leave none behind', async () => {
  const kept = new Map<string, string>()
  const store = chunkedStore(
    {
      getItem: async (key) => kept.get(key) ?? null,
      setItem: async (key, value) => void kept.set(key, value),
      removeItem: async (key) => void kept.delete(key),
    },
    100,
  )
  const long = `{"name":"Zoë 🎉"}`.repeat(40)
  await store.setItem('session', long)
  expect(await store.getItem('session')).toBe(long)
  expect(Math.max(...[...kept.values()].map((value) => value.length))).toBeLessThanOrEqual(100)

  await store.setItem('session', 'short')
  expect([...kept]).toEqual([['session', 'short']])
  // A value that looks like the mark of a chunked one is not mistaken for it.
  await store.setItem('session', 'parts:other:3')
  expect(await store.getItem('session')).toBe('parts:other:3')
  await store.removeItem('session')
  expect(kept.size).toBe(0)
})
