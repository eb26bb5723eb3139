import { call } from 'typed-redux-saga'

const lastTurns = new Map<string, Promise<void>>()

/** Runs work on the same thing one after another, each once the one before has ended. */
export function* inTurn<Result>(key: string, work: () => Generator<unknown, Result, unknown>) {
  const before = lastTurns.get(key)
  let end = () => {}
  const turn = new Promise<void>((resolve) => (end = resolve))
  lastTurns.set(key, turn)
  try {
    yield* call(() => before)
    return yield* work()
  } finally {
    end()
    if (lastTurns.get(key) === turn) lastTurns.delete(key)
  }
}
