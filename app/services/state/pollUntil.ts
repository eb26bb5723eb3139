import { call, delay } from 'typed-redux-saga'

/** Runs `check` up to `times` times, `every` ms apart, until it answers true. Tells whether it did. */
export function* pollUntil(
  { every, times }: { every: number; times: number },
  check: () => Generator<unknown, boolean, unknown>,
) {
  for (let run = 0; run < times; run++) {
    if (run > 0) yield* delay(every)
    if (yield* call(check)) return true
  }
  return false
}
