import { list, text } from 'app/basics/schema'
import { secureStore } from 'app/platform/storage/secureStore'

/** The tokens of sessions that have ended here, but not on the server yet. */
const KEY = 'corvantiaEndedTokens'

export async function readTokensToRevoke() {
  try {
    return list(text(), [])(JSON.parse((await secureStore.getItem(KEY)) ?? '[]'))
  } catch {
    // What can't be read can't be ended either; the token runs out by itself.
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
