import { hasLeaveWarning } from './leaveWarning'

/** In `sessionStorage`: the version for which this tab was reloaded. */
const KEY = 'corvantiaReloadedFor'

/**
 * Reloads the page if the server has another version of the app by now, unless that would lose unsaved input. Otherwise
 * it resolves.
 */
export async function reloadIfOutdated() {
  const response = await fetch('/', { cache: 'no-store' })
  const page = await response.text()
  // Their names contain a hash. The login page of a public Wi-Fi has no such scripts.
  const scripts = page.match(/\/_expo\/static\/[^"]+/g) ?? []
  const isCurrent = scripts.every((path) => document.querySelector(`script[src="${path}"]`))
  const version = scripts.join()
  // The second condition prevents a loop, if the server still has both versions.
  if (isCurrent || sessionStorage.getItem(KEY) === version || hasLeaveWarning()) return
  sessionStorage.setItem(KEY, version)
  window.location.reload()
  await new Promise(() => {})
}
