import { list, text } from 'app/basics/shape'
import { secureStore } from 'app/platform/storage/secureStore'

/** The tokens of sessions that have ended here, but not on the server yet. */
const KEY = 'corvantiaEndedTokens'

export async function readEndedTokens() {
  try {
    return list(text(), [])(JSON.parse((await secureStore.getItem(KEY)) ?? '[]'))
  } catch {
    // What can't be read can't be ended either; the token runs out by itself.
    return []
  }
}

export async function addEndedToken(token: string) {
  const tokens = await readEndedTokens()
  await secureStore.setItem(KEY, JSON.stringify([...tokens, token])).catch(() => {})
}

export async function removeEndedToken(token: string) {
  const others = (await readEndedTokens()).filter((other) => other !== token)
  await (
    others.length ? secureStore.setItem(KEY, JSON.stringify(others)) : secureStore.removeItem(KEY)
  ).catch(() => {})
}
