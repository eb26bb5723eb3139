import { delay, type SagaGenerator } from 'typed-redux-saga'

/**
 * Polling: runs `check` every `every` ms until it returns something truthy, and returns that; undefined after `times`
 * runs without success. `check` gets the number of the run, from 1.
 */
export function* pollUntil<Result>(
  { every, times = Infinity }: { every: number; times?: number },
  check: (run: number) => SagaGenerator<Result>,
) {
  for (let run = 1; run <= times; run++) {
    if (run > 1) yield* delay(every)
    const result = yield* check(run)
    if (result) return result
  }
  return undefined
}
