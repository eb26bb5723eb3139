import { v4 } from 'uuid'

const ids = new Map<string, string>()

function readOrCreateId(key: string) {
  try {
    const id = window.localStorage.getItem(key) ?? v4()
    window.localStorage.setItem(key, id)
    return id
  } catch {
    // Storage is full or blocked: the id lasts until the page is closed.
    return v4()
  }
}

/** A random id that this browser keeps. */
export function browserId(key: string) {
  const id = ids.get(key) ?? readOrCreateId(key)
  ids.set(key, id)
  return id
}

export function forgetBrowserId(key: string) {
  ids.delete(key)
  try {
    window.localStorage.removeItem(key)
  } catch {
    // Nothing was stored.
  }
}
