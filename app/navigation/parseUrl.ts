const urlPattern = /^(?:([^:/?#]+):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?/

const isOurs = (text = '') => text.toLowerCase().includes('corvantia')

/** Ids are URL-encoded in links. A segment that can't be decoded stays as it is. */
function decode(segment: string) {
  try {
    return decodeURIComponent(segment)
  } catch {
    return segment
  }
}

/** The path segments and the query of a link to the web site or in the app's own scheme. */
export function parseUrl(url: string) {
  const [, scheme, host = '', path = '', search = ''] = urlPattern.exec(url) ?? []
  // In the app's own scheme the path begins where a web address has its host.
  const fullPath = isOurs(scheme) && !isOurs(host) ? host + path : path.replace(/^\//, '')
  const query: Record<string, string | undefined> = Object.fromEntries(new URLSearchParams(search))
  return { query, paths: fullPath.split('/').map(decode) }
}
