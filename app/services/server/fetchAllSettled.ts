import { reportFailure } from 'app/analytics/reportFailure'
import { classifyError } from './classifyError'

type Outcome<Key, Value> =
  | { key: Key; isFulfilled: true; value: Value }
  | { key: Key; isFulfilled: false; reason: unknown }

/**
 * Fetches many records in parallel, and returns those that have loaded. As with `Promise.allSettled`, one that fails
 * doesn't affect the others; its error is reported. A request without a valid response (`outcomeUnknown`) is retried
 * once. If none of them gets one at the first try, the server is unreachable, and the first error is thrown.
 */
export async function fetchAllSettled<Key, Value>(
  location: string,
  keys: readonly Key[],
  read: (key: Key, index: number) => Promise<Value>,
) {
  const settle = async (key: Key, index: number): Promise<Outcome<Key, Value>> => {
    try {
      return { key, isFulfilled: true, value: await read(key, index) }
    } catch (reason) {
      return { key, isFulfilled: false, reason }
    }
  }
  const isOutcomeUnknown = (outcome: Outcome<Key, Value>) =>
    !outcome.isFulfilled && classifyError(outcome.reason) === 'outcomeUnknown'

  const first = await Promise.all(keys.map(settle))
  const [lost] = first
  if (lost && !lost.isFulfilled && first.every(isOutcomeUnknown)) throw lost.reason
  const outcomes = await Promise.all(
    first.map((outcome, index) =>
      isOutcomeUnknown(outcome) ? settle(outcome.key, index) : outcome,
    ),
  )
  return outcomes.flatMap((outcome) => {
    if (outcome.isFulfilled) return [outcome]
    reportFailure(location, outcome.reason)
    return []
  })
}
