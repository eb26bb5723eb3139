/** Adds the "@" that a handle begins with. An "@" alone counts as empty. */
export function prependAt(text: string) {
  if (text === '' || text === '@') return ''
  return text.startsWith('@') ? text : `@${text}`
}
