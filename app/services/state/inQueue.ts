import { call } from 'typed-redux-saga'
import { acquireTabLock } from 'app/platform/device/tabLock'

const lastTasks = new Map<string, Promise<unknown>>()

/** Mutex: runs work with the same key one after another, in the order in which it was started. */
export function* inQueue<Result>(key: string, work: () => Generator<unknown, Result, unknown>) {
  const before = lastTasks.get(key)
  let end = () => {}
  // If work is cancelled while it waits, the next one in the queue still waits for those before it.
  const task = Promise.all([before, new Promise<void>((resolve) => (end = resolve))])
  lastTasks.set(key, task)
  void task.then(() => {
    if (lastTasks.get(key) === task) lastTasks.delete(key)
  })
  try {
    if (before) yield* call(() => before)
    return yield* work()
  } finally {
    end()
  }
}

/** Like `inQueue`, also across the open tabs of a browser. */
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
      void lock.then((release) => release())
    }
  })
