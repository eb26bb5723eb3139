import { settings } from 'app/platform/settings/settings'
import { secureStore } from 'app/platform/storage/secureStore'
import { CorvantiaEnvKey } from 'app/services/session/handshake'
import { convertSession, EncryptedSession } from 'app/services/session/session'
import { createServer } from 'server/createServer'
import { HANDSHAKE } from 'server/session'

/** For tests: starts a local marketplace server, to which the app sends all requests. */
export async function startTestServer() {
  const server = await createServer()
  for (const [name, value] of Object.entries(settings)) {
    if (typeof value === 'string' && value.endsWith(':4010/')) {
      Object.assign(settings, { [name]: server.url })
    }
  }
  const handshake = JSON.stringify({ ssoHandshakeEncoded: HANDSHAKE })
  await secureStore.setItem(CorvantiaEnvKey, handshake)

  return {
    ...server,
    /** Signs the user in, on the server and in the app, and returns the stored session. */
    async signIn(userId = 'guest-1') {
      const session = convertSession(server.signIn(userId))
      await EncryptedSession.set(session)
      return session
    },
  }
}
