import { object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { secureStore } from 'app/platform/storage/secureStore'
import { bakedClient } from 'app/services/server/createClient'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

/** The storage key of the credential with which the app itself signs users in and renews sessions. @internal */
export const CorvantiaEnvKey = 'corvantiaEnv'

/** Stores the handshake of the server's settings. If they lack it, the previous one stays. */
export async function saveHandshake(ssoHandshakeEncoded?: string) {
  if (!ssoHandshakeEncoded) return
  // The next response with the settings stores it again.
  await secureStore
    .setItem(CorvantiaEnvKey, JSON.stringify({ ssoHandshakeEncoded }))
    .catch(() => {})
}

async function readHandshake() {
  const stored = await secureStore.getItem(CorvantiaEnvKey)
  const encoded: unknown = stored ? JSON.parse(stored)?.ssoHandshakeEncoded : null
  return typeof encoded === 'string' ? encoded : undefined
}

const environmentResponse = object({ corvantia: object({ sso_handshake_encoded: string() }) })

/** Fetches the handshake when a user signs in, or needs a new session, before the start has loaded the settings. */
async function fetchHandshake() {
  const { data } = await bakedClient.get<unknown>(Endpoints.Environment)
  const handshake = parseOrThrow(environmentResponse, data).corvantia?.sso_handshake_encoded
  await saveHandshake(handshake)
  return handshake
}

/** The Authorization header for signing in and for renewing a session. */
export async function getSsoHandshakeToken() {
  const stored = await readHandshake().catch(() => undefined)
  // An error of this request must not be mistaken for one of the request that needs the handshake.
  const handshake = stored ?? (await fetchHandshake().catch(() => undefined))
  if (!handshake) throw new Error(localized('common.exceptions.something_went_wrong'))
  return `Basic ${handshake}`
}
