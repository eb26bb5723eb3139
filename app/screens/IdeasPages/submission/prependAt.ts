/** A handle begins with "@"; one that is nothing but that is none. */
export function prependAt(text: string) {
  if (text === '' || text === '@') return ''
  return text.startsWith('@') ? text : `@${text}`
}
