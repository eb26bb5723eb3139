import { reportFailure } from 'app/analytics/reportFailure'
import { secureStore } from 'app/platform/storage/secureStore'

/** A reservation partner's token, which waits until it can be tied to an account. */
export type RwgToken = { token: string; expiration: Date }

const RwgTokenKey = 'rwgToken'
const LIFETIME = 30 * 24 * 3600 * 1000

export const generateRwgToken = (token: string): RwgToken => ({
  token,
  expiration: new Date(Date.now() + LIFETIME),
})

export async function setRwgTokenToStorage(token: RwgToken) {
  try {
    await secureStore.setItem(RwgTokenKey, JSON.stringify(token))
  } catch (error) {
    reportFailure('setRwgTokenToEncryptedStorage', error)
  }
}

export async function clearRwgToken() {
  try {
    await secureStore.removeItem(RwgTokenKey)
  } catch (error) {
    reportFailure('clearRwgToken', error)
  }
}

export async function retrieveRwgToken(): Promise<RwgToken | null> {
  try {
    const text = await secureStore.getItem(RwgTokenKey)
    if (!text) return null
    const stored = JSON.parse(text) as { token: string; expiration: string }
    const expiration = new Date(stored.expiration)
    if (expiration.getTime() > Date.now()) return { token: stored.token, expiration }
    await secureStore.removeItem(RwgTokenKey)
  } catch (error) {
    reportFailure('retrieveRwgToken', error)
  }
  return null
}
