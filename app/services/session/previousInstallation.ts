import { reportFailure } from 'app/analytics/reportFailure'
import { number, record } from 'app/basics/schema'
import { readInstallationTime } from 'app/platform/storage/installationTime'
import { plainStore } from 'app/platform/storage/plainStore'
import { secureStore } from 'app/platform/storage/secureStore'
import {
  AccessTokenExpiration,
  EncryptedSessionKey,
  readSerializedSession,
} from './serializedSession'

/** Stands in both stores. Of a deleted app only the safe one stays. */
const KEY = 'corvantiaInstallation'

/** Summer time may have moved the end of a session, from which its start is reckoned. */
const DOUBT = 2 * 3600 * 1000

const lifetime = record({ expiresIn: number() }, {})

/** When the server has given the stored session, in milliseconds; not a number where that isn't known. */
async function readSessionStart() {
  const { session, expiry } = await readSerializedSession()
  if (!session || !expiry) return NaN
  const { expiresIn } = lifetime(JSON.parse(session))
  return expiresIn ? Date.parse(JSON.parse(expiry)) - expiresIn * 1000 : NaN
}

async function forgetFormer() {
  const installedAt = await readInstallationTime()
  if (installedAt === null || (await plainStore.getItem(KEY))) return
  // Older versions have left no mark. Whoever updates one has signed in after its installation.
  if ((await secureStore.getItem(KEY)) || (await readSessionStart()) + DOUBT < installedAt) {
    await secureStore.removeItem(EncryptedSessionKey)
    await secureStore.removeItem(AccessTokenExpiration)
  }
  await plainStore.setItem(KEY, 'true')
  await secureStore.setItem(KEY, 'true')
}

let first: Promise<void> | undefined

/** Whoever installs the app anew begins signed out, though an iPhone has kept the session. */
export const forgetPreviousInstallation = () =>
  (first ??= forgetFormer().catch((error: unknown) => {
    reportFailure('forgetFormerInstallation', error)
  }))
