import { switchNativeServer } from 'app/platform/device/nativeServer'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { settings } from 'app/platform/settings/settings'
import { plainStore } from 'app/platform/storage/plainStore'

const chosenServerKey = '@RESERVED_CV_BASE_URL'

const isDevServer = (url: string | null): url is string =>
  Boolean(url) && [settings.ALPHA_URL, settings.BETA_URL].includes(url as string)

/** The server's base URL. A development build may switch between two servers at any time. */
export async function getBaseURL(): Promise<string> {
  if (!isDevBuild()) return settings.PRODUCTION_URL
  const chosen = await plainStore.getItem(chosenServerKey).catch(() => null)
  return isDevServer(chosen) ? chosen : settings.BETA_URL
}

/** Stores a developer's choice of server. Any other URL is ignored. @internal */
export function putBaseURL(url: string) {
  if (isDevBuild() && isDevServer(url)) plainStore.setItem(chosenServerKey, url).catch(() => {})
}

/** Switches the native part of the iOS app to the server. It expects the URL without its scheme. */
const switchServer = (url: string) =>
  switchNativeServer(url.replace(/^([a-z][a-z\d+.-]*:)?\/\//i, ''))

export function updateDevServer(url?: string) {
  if (!url) return
  putBaseURL(url)
  switchServer(url)
}
