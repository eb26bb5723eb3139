/*
 * Checks that overlapping calls of `hideUserKeys` lose no data, by starting the second a little
 * later in each round.
 */
import { plainStore } from 'app/platform/storage/plainStore'
import { hideUserKeys, restoreUserKeys } from './userKeys'

test('data that several tabs hide at the same sign-out is complete when the user returns', async () => {
  const keys = ['seen-guest-1', 'tips-guest-1']
  const read = () => Promise.all(keys.map((key) => plainStore.getItem(key)))
  // The second tab begins while the first one is at any of its steps.
  for (let steps = 0; steps < 20; steps++) {
    for (const key of keys) await plainStore.setItem(key, 'kept')
    const first = hideUserKeys('guest-1')
    // Each await yields one microtask turn, so the second call may list keys that the first is
    // just about to rename.
    for (let step = 0; step < steps; step++) await null
    await Promise.all([first, hideUserKeys('guest-1')])
    expect(await read()).toEqual([null, null])
    await restoreUserKeys('guest-1')
    expect(await read()).toEqual(['kept', 'kept'])
  }
})
