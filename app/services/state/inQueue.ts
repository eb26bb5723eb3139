import { call } from 'typed-redux-saga'
import { acquireTabLock } from 'app/platform/device/tabLock'

const lastTurns = new Map<string, Promise<unknown>>()

/** Runs work on the same thing one after another, each once the one before has ended. */
export function* inQueue<Result>(key: string, work: () => Generator<unknown, Result, unknown>) {
  const before = lastTurns.get(key)
  let end = () => {}
  // Work that is cancelled while it waits lets nobody pass.
  const turn = Promise.all([before, new Promise<void>((resolve) => (end = resolve))])
  lastTurns.set(key, turn)
  void turn.then(() => {
    if (lastTurns.get(key) === turn) lastTurns.delete(key)
  })
  try {
    if (before) yield* call(() => before)
    return yield* work()
  } finally {
    end()
  }
}

/** As `inQueue`, for what may be begun in another tab of the browser as well. */
export const inQueueAcrossTabs = <Result>(
  key: string,
  work: () => Generator<unknown, Result, unknown>,
) =>
  inQueue(key, function* () {
    const lock = acquireTabLock(key)
    try {
      yield* call(() => lock)
      return yield* work()
    } finally {
      void lock.then((giveBack) => giveBack())
    }
  })
