/** The crash reporter cuts a tag after this many characters. */
const longestTag = 200

/** The last of the visited screens that fit a tag, each with its whole name. */
export function screenPath(screens: string[]) {
  const path = screens.join(',')
  if (path.length <= longestTag) return path
  const cut = path.indexOf(',', path.length - longestTag)
  return cut < 0 ? path : path.slice(cut + 1)
}
