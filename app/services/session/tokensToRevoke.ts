import { array, string } from 'app/basics/schema'
import { secureStore } from 'app/platform/storage/secureStore'

/** The storage key of the tokens whose sessions have ended on this device, but not on the server yet. */
const KEY = 'corvantiaEndedTokens'

export async function readTokensToRevoke() {
  try {
    return array(string(), [])(JSON.parse((await secureStore.getItem(KEY)) ?? '[]'))
  } catch {
    // A token that can't be read can't be revoked either; it expires by itself.
    return []
  }
}

export async function addTokenToRevoke(token: string) {
  const tokens = await readTokensToRevoke()
  await secureStore.setItem(KEY, JSON.stringify([...tokens, token])).catch(() => {})
}

export async function removeTokenToRevoke(token: string) {
  const others = (await readTokensToRevoke()).filter((other) => other !== token)
  await (
    others.length ? secureStore.setItem(KEY, JSON.stringify(others)) : secureStore.removeItem(KEY)
  ).catch(() => {})
}
