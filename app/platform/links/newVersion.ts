import { withTimeout } from 'app/platform/device/withTimeout'

const fetchStartPage = async () => (await fetch('/', { cache: 'no-store' })).text()

/**
 * Reloads the page if the server has another version of the app by now, unless the user has gone on by then. Resolves
 * if the page stays.
 */
export async function reloadIfOutdated() {
  const { href } = window.location
  const page = await withTimeout(fetchStartPage(), 5000).catch(() => '')
  // Their names contain a hash. Any other page, such as the login of a public Wi-Fi, has no such scripts. A proxy may
  // have changed what is around the paths.
  const scripts = page.match(/\/_expo\/static\/[\w./-]+/g) ?? []
  const isCurrent = scripts.every((path) => document.querySelector(`script[src*="${path}"]`))
  if (isCurrent || window.location.href !== href) return
  window.location.reload()
  // The browser asks first if something isn't saved, and the user may decide to stay.
  await new Promise((resolve) => setTimeout(resolve, 3000))
}
