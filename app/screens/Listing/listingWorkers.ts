import { call, select } from 'typed-redux-saga'
import type { setRwgToken } from 'app/records/listings/listingsSlice'
import { updateProfileWithRwgToken } from 'app/screens/Account/profileWorkers'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { generateRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { quietWorker } from 'app/services/state/worker'

/** A partner's token belongs to the profile. It waits on the phone until that takes it. */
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
