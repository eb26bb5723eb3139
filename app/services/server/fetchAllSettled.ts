import { reportFailure } from 'app/analytics/reportFailure'
import { classifyError } from './classifyError'

type Outcome<Key, Answer> =
  | { key: Key; isRead: true; answer: Answer }
  | { key: Key; isRead: false; failure: unknown }

/**
 * Reads many records side by side: one that can't be read hides none of the others. Those of which nothing was
 * heard are asked for once more. Fails where nothing at all is heard of the server.
 */
export async function fetchAllSettled<Key, Answer>(
  location: string,
  keys: readonly Key[],
  read: (key: Key, place: number) => Promise<Answer>,
) {
  const readOne = async (key: Key, place: number): Promise<Outcome<Key, Answer>> => {
    try {
      return { key, isRead: true, answer: await read(key, place) }
    } catch (failure) {
      return { key, isRead: false, failure }
    }
  }
  const isUnheard = (outcome: Outcome<Key, Answer>) =>
    !outcome.isRead && classifyError(outcome.failure) === 'outcomeUnknown'

  const first = await Promise.all(keys.map(readOne))
  const [lost] = first
  if (lost && !lost.isRead && first.every(isUnheard)) throw lost.failure
  const outcomes = await Promise.all(
    first.map((outcome, place) => (isUnheard(outcome) ? readOne(outcome.key, place) : outcome)),
  )
  return outcomes.flatMap((outcome) => {
    if (outcome.isRead) return [outcome]
    reportFailure(location, outcome.failure)
    return []
  })
}
