const parts = /^(?:([^:/?#]+):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?/

const isOurs = (text = '') => text.toLowerCase().includes('corvantia')

/** The path segments and the query of a link to the web site or in the app's own scheme. */
export function parseUrl(url: string) {
  const [, scheme, host = '', path = '', search = ''] = parts.exec(url) ?? []
  // In the app's own scheme the path begins where a web address has its host.
  const whole = isOurs(scheme) && !isOurs(host) ? host + path : path.replace(/^\//, '')
  const query: Record<string, string | undefined> = Object.fromEntries(new URLSearchParams(search))
  return { query, paths: whole.split('/') }
}
