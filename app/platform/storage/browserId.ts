import { v4 } from 'uuid'

const ids = new Map<string, string>()

function stored(key: string) {
  try {
    const id = window.localStorage.getItem(key) ?? v4()
    window.localStorage.setItem(key, id)
    return id
  } catch {
    // A full or forbidden store: the id lasts until the page is closed.
    return v4()
  }
}

/** A random id that stays the same for this browser. */
export function browserId(key: string) {
  const id = ids.get(key) ?? stored(key)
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
