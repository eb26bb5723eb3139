import { fromBrowserStore } from './textStore'

export const plainStore = fromBrowserStore(() => window.localStorage)

export async function readPlainKeys(): Promise<readonly string[]> {
  try {
    return Object.keys(window.localStorage)
  } catch {
    // Storage is blocked: nothing outlasts the page.
    return []
  }
}
