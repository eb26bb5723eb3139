/*
 * Keeps one expiring token in the secure store as JSON. There is a single key, so saving a token
 * replaces the one before it. Storage errors are reported and not thrown: a failed read looks to
 * the caller like having no token.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { secureStore } from 'app/platform/storage/secureStore'
import { createExpiringToken, parseExpiringToken, type ExpiringToken } from './expiringToken'

/** The token of Reserve with Google (RWG), stored until it can be sent with an account. */
export type RwgToken = ExpiringToken

const RwgTokenKey = 'rwgToken'

export const generateRwgToken: (token: string) => RwgToken = createExpiringToken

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
    const item = await secureStore.getItem(RwgTokenKey)
    if (!item) return null
    const token = parseExpiringToken(JSON.parse(item))
    if (token) return token
    // The entry was valid JSON but parseExpiringToken gave no token for it. Removing it lets the
    // next read stop at the check for a missing item.
    await secureStore.removeItem(RwgTokenKey)
  } catch (error) {
    reportFailure('retrieveRwgToken', error)
  }
  return null
}
