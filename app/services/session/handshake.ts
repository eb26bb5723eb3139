import { record, text } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { secureStore } from 'app/platform/storage/secureStore'
import { bakedClient } from 'app/services/server/createClient'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

/** Holds the credential with which the app itself signs people in and renews their sessions. @internal */
export const CorvantiaEnvKey = 'corvantiaEnv'

/** The server's settings bring it. Those that lack it leave the former one. */
export async function keepHandshake(ssoHandshakeEncoded?: string) {
  if (!ssoHandshakeEncoded) return
  // The next answer of the settings is another chance.
  await secureStore
    .setItem(CorvantiaEnvKey, JSON.stringify({ ssoHandshakeEncoded }))
    .catch(() => {})
}

async function readHandshake() {
  const stored = await secureStore.getItem(CorvantiaEnvKey)
  const encoded: unknown = stored ? JSON.parse(stored)?.ssoHandshakeEncoded : null
  return typeof encoded === 'string' ? encoded : undefined
}

const settingsAnswer = record({ corvantia: record({ sso_handshake_encoded: text() }) })

/** Somebody may sign in, or need a new session, before the start has the settings. */
async function askForHandshake() {
  const { data } = await bakedClient.get<unknown>(Endpoints.Environment)
  const handshake = parseOrThrow(settingsAnswer, data).corvantia?.sso_handshake_encoded
  await keepHandshake(handshake)
  return handshake
}

/** The Authorization value of sign-in and refresh. */
export async function getSsoHandshakeToken() {
  const stored = await readHandshake().catch(() => undefined)
  // What its own request fails with says nothing of the one that needs it.
  const handshake = stored ?? (await askForHandshake().catch(() => undefined))
  if (!handshake) throw new Error(localized('common.exceptions.something_went_wrong'))
  return `Basic ${handshake}`
}
