import { renderHook } from '@testing-library/react'
import { AxiosError } from 'axios'
import { addOnce, abandonAllAttempts, hasArrived } from './addOnce'
import { useAttempt } from './useAttempt'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  abandonAllAttempts()
})

/** A server that keeps titles with their texts, and lists the titles. */
function startServer(canChange = false) {
  const stored = [{ id: 0, title: 'Yes', text: '' }]
  const server = { isAway: false, isLosing: false, isLate: false, isRefusing: false }
  async function ask<Answer>(work: () => Answer) {
    if (server.isAway) throw new AxiosError('Network Error')
    if (server.isRefusing) throw { status: 400 }
    return work()
  }
  const store = (write: () => unknown) =>
    ask(() => {
      if (server.isLate) setTimeout(write, 2500)
      else write()
      server.isAway = server.isLosing
      if (server.isLosing || server.isLate) throw { status: 504 }
    })
  /** Tells what the app says of it. */
  async function write(title: string, text = '') {
    const words = { title, text }
    const outcome = addOnce('message/1', words, {
      send: () => store(() => stored.push({ id: stored.length, ...words })),
      read: () => ask(() => stored.map(({ id, title }) => ({ id, title }))),
      change: canChange ? ({ id }) => store(() => Object.assign(stored[id], words)) : undefined,
    }).then(
      () => 'stored',
      () => 'failed',
    )
    await jest.runAllTimersAsync()
    return outcome
  }
  const added = () => stored.slice(1).map(({ title, text }) => title + text)
  return { server, write, added }
}

const goOn = () => {}

test.each<[string, () => unknown, [string, string?], string[], string[]?]>([
  ['sends it again', goOn, ['Yes'], ['Yes']],
  [
    'has cleared the field before',
    () => renderHook(() => useAttempt('message/1', '')),
    ['Yes'],
    ['Yes', 'Yes'],
  ],
  ['keeps typing', () => renderHook(() => useAttempt('message/1', 'Yes')), ['Yes'], ['Yes']],
  ['has just signed in', abandonAllAttempts, ['Yes'], ['Yes', 'Yes']],
  ['has changed the text', goOn, ['No'], ['Yes', 'No'], ['No']],
  ['has changed a field that the list omits', goOn, ['Yes', '!'], ['Yes', 'Yes!'], ['Yes!']],
])(
  'after a lost response, a user who %s has the records that they want',
  async (_name, meanwhile, words, added, changed = added) => {
    for (const canChange of [false, true]) {
      const { server, write, ...stored } = startServer(canChange)
      server.isLosing = true
      expect(await write('Yes')).toBe('failed')
      // The next try, with other words, still finds nobody, and sends nothing.
      expect(await write('Yes', '?')).toBe('failed')
      Object.assign(server, { isAway: false, isLosing: false })
      meanwhile()
      expect(await write(...words)).toBe('stored')
      expect(stored.added()).toEqual(canChange ? changed : added)
    }
  },
)

test('a record that is stored after a gateway timeout exists once', async () => {
  const { server, write, added } = startServer()
  server.isLate = true
  expect(await write('Yes')).toBe('stored')
  expect(added()).toEqual(['Yes'])
})

test('what the user sends again during the check is not sent by the app as well', async () => {
  const { server, write } = startServer()
  server.isLosing = true
  expect(await write('Yes')).toBe('failed')
  Object.assign(server, { isAway: false, isLosing: false })
  const look = () => hasArrived('message/1', { title: 'Yes', text: '' })
  expect(await look()).toBe(true)
  const isToBeSent = look()
  expect(await write('Yes')).toBe('stored')
  expect(await isToBeSent).toBe(false)
})

test('of several changes the last one wins, even if the others were lost or rejected', async () => {
  const { server, write, added } = startServer(true)
  server.isLosing = true
  expect(await write('Yes')).toBe('failed')
  server.isAway = false
  expect(await write('Yes', '?')).toBe('failed')
  Object.assign(server, { isAway: false, isLosing: false, isRefusing: true })
  expect(await write('Yes', '?')).toBe('failed')
  server.isRefusing = false
  expect(await write('Yes')).toBe('stored')
  expect(added()).toEqual(['Yes'])
})

test('the existing records are not fetched if the caller knows them, nor after a rejection', async () => {
  const read = jest.fn(async () => [{ id: 1 }])
  const send = jest.fn(async () => 'sent').mockRejectedValueOnce({ status: 400 })
  const add = () => addOnce('card', {}, { send, read, held: [1] })
  await expect(add()).rejects.toEqual({ status: 400 })
  await add()
  expect(read).not.toHaveBeenCalled()
})
