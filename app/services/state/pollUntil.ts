import { delay, type SagaGenerator } from 'typed-redux-saga'

/**
 * Runs `check` every `every` ms until it answers something, and gives that answer; nothing after
 * `times` runs in vain. `check` is told which run it is, from 1.
 */
export function* pollUntil<Answer>(
  { every, times = Infinity }: { every: number; times?: number },
  check: (run: number) => SagaGenerator<Answer>,
) {
  for (let run = 1; run <= times; run++) {
    if (run > 1) yield* delay(every)
    const answer = yield* check(run)
    if (answer) return answer
  }
  return undefined
}
