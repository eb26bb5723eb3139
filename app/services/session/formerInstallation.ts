import { reportFailure } from 'app/analytics/reportFailure'
import { readInstallationTime } from 'app/platform/storage/installationTime'
import { plainStore } from 'app/platform/storage/plainStore'
import { secureStore } from 'app/platform/storage/secureStore'

/** Stands in both stores. Of a deleted app only the safe one stays. */
const KEY = 'corvantiaInstallation'

/** Summer time may have moved what the start of a session is reckoned from. */
const DOUBT = 2 * 3600 * 1000

type Kept = {
  /** When the session began, in milliseconds, where that is known. */
  readStart: () => Promise<number | undefined>
  forget: () => Promise<unknown>
}

async function forgetFormer({ readStart, forget }: Kept) {
  const installedAt = await readInstallationTime()
  if (installedAt === null || (await plainStore.getItem(KEY))) return
  // Older versions have left no mark. Whoever updates one has signed in after its installation.
  const start = (await readStart()) ?? installedAt
  if ((await secureStore.getItem(KEY)) || start + DOUBT < installedAt) await forget()
  await plainStore.setItem(KEY, 'true')
  await secureStore.setItem(KEY, 'true')
}

let first: Promise<void> | undefined

/** Whoever installs the app anew begins signed out, though an iPhone has kept the session. */
export const forgetFormerInstallation = (kept: Kept) =>
  (first ??= forgetFormer(kept).catch((error: unknown) => {
    reportFailure('forgetFormerInstallation', error)
  }))
