/*
 * Starts three sagas under one key, cancels the second while it waits, and checks that the third
 * still waits for the first.
 */
import { runSaga } from 'redux-saga'
import { call } from 'typed-redux-saga'
import { inQueue } from './inQueue'

test('if waiting work is cancelled, the next one still waits for those before it', async () => {
  const done: string[] = []
  const start = (name: string, until?: Promise<void>) =>
    runSaga({}, () =>
      inQueue('same', function* () {
        if (until) yield* call(() => until)
        done.push(name)
      }),
    )
  let finish = () => {}
  start('first', new Promise((resolve) => (finish = resolve)))
  start('cancelled').cancel()
  const last = start('last')
  // A timer fires after the pending promise callbacks, so work that started too early would
  // already be in `done`.
  await new Promise((resolve) => setTimeout(resolve))
  expect(done).toEqual([])
  finish()
  await last.toPromise()
  expect(done).toEqual(['first', 'last'])
})
