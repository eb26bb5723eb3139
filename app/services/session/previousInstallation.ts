import { reportFailure } from 'app/analytics/reportFailure'
import { number, object } from 'app/basics/schema'
import { readInstallationTime } from 'app/platform/storage/installationTime'
import { plainStore } from 'app/platform/storage/plainStore'
import { secureStore } from 'app/platform/storage/secureStore'
import {
  AccessTokenExpiration,
  EncryptedSessionKey,
  readSerializedSession,
} from './serializedSession'

/**
 * Marks an installation in both stores. When the app is deleted, only the secure store (the keychain of iOS) keeps
 * the mark, which shows a reinstallation.
 */
const KEY = 'corvantiaInstallation'

/**
 * A tolerance in milliseconds: the start of a session is computed from its expiry, which daylight saving time may
 * have shifted.
 */
const DST_MARGIN = 2 * 3600 * 1000

const lifetime = object({ expiresIn: number() }, {})

/** When the server has issued the stored session, in milliseconds; NaN if that is unknown. */
async function readSessionStart() {
  const { session, expiry } = await readSerializedSession()
  if (!session || !expiry) return NaN
  const { expiresIn } = lifetime(JSON.parse(session))
  return expiresIn ? Date.parse(JSON.parse(expiry)) - expiresIn * 1000 : NaN
}

async function endPreviousSession() {
  const installedAt = await readInstallationTime()
  if (installedAt === null || (await plainStore.getItem(KEY))) return
  // Older versions have set no mark. If one of them was updated, the user has signed in after the installation.
  if ((await secureStore.getItem(KEY)) || (await readSessionStart()) + DST_MARGIN < installedAt) {
    await secureStore.removeItem(EncryptedSessionKey)
    await secureStore.removeItem(AccessTokenExpiration)
  }
  await plainStore.setItem(KEY, 'true')
  await secureStore.setItem(KEY, 'true')
}

let first: Promise<void> | undefined

/**
 * After a reinstallation the app starts signed out, though iOS has kept the session of the previous one. Runs once.
 */
export const forgetPreviousInstallation = () =>
  (first ??= endPreviousSession().catch((error: unknown) => {
    reportFailure('forgetFormerInstallation', error)
  }))
