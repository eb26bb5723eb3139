import { wouldLoseWork } from './leaveWarning'

/** In `sessionStorage`: the versions for which this tab has been reloaded. */
const KEY = 'corvantiaReloadedFor'

/** The URL changes a moment after a screen has opened. */
const URL_DELAY = 1000

/**
 * Reloads the page if the server has another version of the app by now, unless that would lose the user's work.
 * Resolves only if it doesn't reload.
 */
export async function reloadIfOutdated() {
  const response = await fetch('/', { cache: 'no-store' })
  const page = await response.text()
  // Their names contain a hash. Any other page, such as the login of a public Wi-Fi, has no such scripts. A proxy may
  // have changed what is around the paths.
  const scripts = page.match(/\/_expo\/static\/[\w./-]+/g) ?? []
  if (scripts.every((path) => document.querySelector(`script[src*="${path}"]`))) return
  await new Promise((resolve) => setTimeout(resolve, URL_DELAY))
  // During an upload, servers may have the old page and the new one in turns. It must not reload again and again.
  const version = scripts.join()
  const earlier = sessionStorage.getItem(KEY) ?? ''
  if (wouldLoseWork() || earlier.includes(version)) return
  sessionStorage.setItem(KEY, `${earlier} ${version}`)
  window.location.reload()
  await new Promise(() => {})
}
