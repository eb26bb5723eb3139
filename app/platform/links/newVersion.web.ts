import { withTimeout } from 'app/platform/device/withTimeout'

let retriedAt = -Infinity
/** For a press on "Try again", which may need a script that a new version has replaced. */
export const noteRetry = () => void (retriedAt = performance.now())

const fetchStartPage = async () => (await fetch('/', { cache: 'no-store' })).text()

/** Just after a press on "Try again": reloads the page if the server has a new version. Resolves if the page stays. */
export async function reloadIfOutdated() {
  if (performance.now() - retriedAt > 5000) return
  const { href } = window.location
  const page = await withTimeout(fetchStartPage(), 5000).catch(() => '')
  // Their names contain a hash. Any other page, such as the login of a public Wi-Fi, has no such scripts. A proxy may
  // have changed what is around the paths.
  const scripts = page.match(/\/_expo\/static\/[\w./-]+/g) ?? []
  const isCurrent = scripts.every((path) => document.querySelector(`script[src*="${path}"]`))
  const hasLeft = window.location.href !== href
  if (isCurrent || hasLeft) return
  window.location.reload()
  // The browser asks first if something isn't saved, and the user may decide to stay.
  await new Promise((resolve) => setTimeout(resolve, 3000))
}
