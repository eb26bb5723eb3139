/** Sentry truncates the value of a tag to this many characters. */
const longestTag = 200

/** The most recent screens, separated by commas: as many as fit into a tag without truncating a name. */
export function screenPath(screens: string[]) {
  const path = screens.join(',')
  if (path.length <= longestTag) return path
  const cut = path.indexOf(',', path.length - longestTag)
  return cut < 0 ? path : path.slice(cut + 1)
}
