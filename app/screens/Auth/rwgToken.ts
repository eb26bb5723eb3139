import { reportFailure } from 'app/analytics/reportFailure'
import { required, object, string } from 'app/basics/schema'
import { secureStore } from 'app/platform/storage/secureStore'

/** The token of Reserve with Google (RWG), stored until it can be sent with an account. */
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

const storedToken = object({ token: required(string()), expiration: required(string()) })

export async function retrieveRwgToken(): Promise<RwgToken | null> {
  try {
    const item = await secureStore.getItem(RwgTokenKey)
    if (!item) return null
    const { token, expiration } = storedToken(JSON.parse(item)) ?? {}
    const end = new Date(expiration ?? 0)
    if (token && end.getTime() > Date.now()) return { token, expiration: end }
    await secureStore.removeItem(RwgTokenKey)
  } catch (error) {
    reportFailure('retrieveRwgToken', error)
  }
  return null
}
