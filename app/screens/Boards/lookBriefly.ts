import { call, delay, race } from 'typed-redux-saga'

const LONGEST_LOOK = 3000

/**
 * What `look` finds on the server after a request has failed there, if anything. A server in trouble is
 * asked several times, for which nobody waits.
 */
export function* lookBriefly<Found>(look: () => Promise<Found>) {
  const { found } = yield* race({
    found: call(() => look().catch(() => undefined)),
    late: delay(LONGEST_LOOK),
  })
  return found
}
