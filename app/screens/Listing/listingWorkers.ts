import { call, select } from 'typed-redux-saga'
import type { setRwgToken } from 'app/records/listings/listingsSlice'
import { updateProfileWithRwgToken } from 'app/screens/Account/profileWorkers'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { generateRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { quietWorker } from 'app/services/state/worker'

/** Saves a reservation partner's token to the profile, or stores it on the phone until that succeeds. */
export const handleRwgToken = quietWorker(
  'handleRwgToken',
  function* ({ payload }: ReturnType<typeof setRwgToken>) {
    const token = generateRwgToken(payload)
    if (yield* select(selectIsAuthorized)) {
      try {
        return yield* call(updateProfileWithRwgToken, token)
      } catch {
        // The failure is reported already.
      }
    }
    yield* call(setRwgTokenToStorage, token)
  },
)
