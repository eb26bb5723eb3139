/*
 * Sends the requests a1, b1 and a2, lets their workers finish in the order of each case, and
 * compares what gets through. The first letter of a payload is the record's id, so a1 and a2
 * compete.
 */
import { createAction } from '@reduxjs/toolkit'
import { runSaga, stdChannel } from 'redux-saga'
import { call } from 'typed-redux-saga'
import { takeLatestResponseById } from './takeLatestResponseById'

test.each([
  ['a response arrives despite a newer request', ['a1', 'a2'], ['a1', 'a2']],
  ['a stale response is dropped', ['a2', 'a1'], ['a2']],
  ['the responses about another record cancel nothing', ['b1', 'a1'], ['b1', 'a1']],
])('%s', async (_title, responses, shown) => {
  const poll = createAction<string>('ask')
  const pending = new Map<string, () => void>()
  const done: string[] = []
  const channel = stdChannel()
  runSaga({ channel }, function* () {
    yield takeLatestResponseById(
      poll,
      ({ payload }) => payload[0],
      function* ({ payload }) {
        // Holds each worker until the test resolves its promise, which stands for the response.
        yield* call(() => new Promise<void>((resolve) => pending.set(payload, resolve)))
        done.push(payload)
      },
    )
  })
  for (const request of ['a1', 'b1', 'a2']) channel.put(poll(request))
  for (const response of responses) {
    pending.get(response)?.()
    // Lets the finished worker cancel older ones first: after a2, resolving a1 adds nothing to
    // `done`.
    await new Promise((resolve) => setTimeout(resolve))
  }
  expect(done).toEqual(shown)
})
