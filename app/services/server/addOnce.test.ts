/*
 * Simulates a server that stores a record but fails to say so, and checks that trying again leaves
 * the records the user wants. `write` runs `addOnce` against the records of `startServer`, the
 * flags on `server` choose the fault, and `added` shows what was stored since. Attempts live in
 * the module, beyond any one mock server, so they are dropped after each test.
 */
import { renderHook } from '@testing-library/react'
import { AxiosError } from 'axios'
import { addOnce, abandonAllAttempts, wasStored } from './addOnce'
import { useAttempt } from './useAttempt'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  abandonAllAttempts()
})

/** A mock server. Its records have a title and a text, but its list contains only the titles. */
function startServer(canChange = false) {
  // The list already holds a 'Yes', so a match by title alone would take this record for the new
  // one. Only its id, read before the first try, rules it out.
  const stored = [{ id: 0, title: 'Yes', text: '' }]
  const server = { isDown: false, dropsResponses: false, timesOut: false, rejectsRequests: false }
  async function handle<Result>(work: () => Result) {
    if (server.isDown) throw new AxiosError('Network Error')
    if (server.rejectsRequests) throw { status: 400 }
    return work()
  }
  const store = (write: () => unknown) =>
    handle(() => {
      // The write lands 2500 ms after the 504 was thrown, so a check made at once finds nothing
      // yet.
      if (server.timesOut) setTimeout(write, 2500)
      else write()
      // A dropped response also takes the server down, so a check right after the 504 fails too
      // and the outcome stays unknown.
      server.isDown = server.dropsResponses
      if (server.dropsResponses || server.timesOut) throw { status: 504 }
    })
  /** Returns the outcome that the app reports. */
  async function write(title: string, text = '') {
    const values = { title, text }
    const outcome = addOnce('message/1', values, {
      send: () => store(() => stored.push({ id: stored.length, ...values })),
      fetchExisting: () => handle(() => stored.map(({ id, title }) => ({ id, title }))),
      change: canChange ? ({ id }) => store(() => Object.assign(stored[id], values)) : undefined,
    }).then(
      () => 'stored',
      () => 'failed',
    )
    // The outcome already has both handlers here, so a rejection while the timers run is not left
    // unhandled.
    await jest.runAllTimersAsync()
    return outcome
  }
  const added = () => stored.slice(1).map(({ title, text }) => title + text)
  return { server, write, added }
}

const doNothing = () => {}

// The columns are what the user does, the step between the tries, the values of the last try, the
// records added by then, and the same with `change` if that differs.
test.each<[string, () => unknown, [string, string?], string[], string[]?]>([
  ['sends it again', doNothing, ['Yes'], ['Yes']],
  [
    'has cleared the field before',
    () => renderHook(() => useAttempt('message/1', '')),
    ['Yes'],
    ['Yes', 'Yes'],
  ],
  ['keeps typing', () => renderHook(() => useAttempt('message/1', 'Yes')), ['Yes'], ['Yes']],
  ['has just signed in', abandonAllAttempts, ['Yes'], ['Yes', 'Yes']],
  ['has changed the text', doNothing, ['No'], ['Yes', 'No'], ['No']],
  ['has changed a field that the list omits', doNothing, ['Yes', '!'], ['Yes', 'Yes!'], ['Yes!']],
])(
  'after a lost response, a user who %s has the records that they want',
  async (_name, meanwhile, values, added, changed = added) => {
    // The last write of a round succeeds and so leaves no attempt, which lets the next round use
    // the same key on a new server.
    for (const canChange of [false, true]) {
      const { server, write, ...stored } = startServer(canChange)
      server.dropsResponses = true
      expect(await write('Yes')).toBe('failed')
      // The server is still down, so the next try, with other values, sends nothing.
      expect(await write('Yes', '?')).toBe('failed')
      Object.assign(server, { isDown: false, dropsResponses: false })
      meanwhile()
      expect(await write(...values)).toBe('stored')
      // For 'No', `change` overwrites record 1 and leaves ['No']. Without it, record 1 stays and a
      // second one is sent: ['Yes', 'No'].
      expect(stored.added()).toEqual(canChange ? changed : added)
    }
  },
)

test('a record that is stored after a gateway timeout exists once', async () => {
  const { server, write, added } = startServer()
  server.timesOut = true
  // The server still times out, so sending again would add a second 'Yes'. The result has to come
  // from finding the late record.
  expect(await write('Yes')).toBe('stored')
  expect(added()).toEqual(['Yes'])
})

test('what the user sends again during the check is not sent by the app as well', async () => {
  const { server, write } = startServer()
  server.dropsResponses = true
  expect(await write('Yes')).toBe('failed')
  Object.assign(server, { isDown: false, dropsResponses: false })
  const check = () => wasStored('message/1', { title: 'Yes', text: '' })
  expect(await check()).toBe(true)
  // This check is not awaited: it holds the old attempt while `write` takes that out of the map,
  // and so answers false although the record exists.
  const pendingCheck = check()
  expect(await write('Yes')).toBe('stored')
  expect(await pendingCheck).toBe(false)
})

test('of several changes the last one wins, even if the others were lost or rejected', async () => {
  const { server, write, added } = startServer(true)
  server.dropsResponses = true
  expect(await write('Yes')).toBe('failed')
  server.isDown = false
  // The change does reach the record, now 'Yes' with '?', but its response is lost, which leaves
  // two versions in doubt.
  expect(await write('Yes', '?')).toBe('failed')
  Object.assign(server, { isDown: false, dropsResponses: false, rejectsRequests: true })
  // The 400 already meets the fetch of the list, so both versions stay recorded.
  expect(await write('Yes', '?')).toBe('failed')
  server.rejectsRequests = false
  // The listed title fits both versions, so `addOnce` can't tell which one is stored and writes
  // 'Yes' with an empty text once more.
  expect(await write('Yes')).toBe('stored')
  expect(added()).toEqual(['Yes'])
})

test('the existing records are not fetched if the caller knows them, nor after a rejection', async () => {
  const fetchExisting = jest.fn(async () => [{ id: 1 }])
  // A 400 is a known outcome, so no attempt is kept and the second `add` simply sends again.
  const send = jest.fn(async () => 'sent').mockRejectedValueOnce({ status: 400 })
  const add = () => addOnce('card', {}, { send, fetchExisting, existingIds: [1] })
  await expect(add()).rejects.toEqual({ status: 400 })
  await add()
  expect(fetchExisting).not.toHaveBeenCalled()
})
