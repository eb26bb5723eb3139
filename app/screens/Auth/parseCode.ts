export const CODE_LENGTH = 4

/**
 * The code in a typed or pasted text, which may be a whole message or "1 2 3 4". Undefined if the text is too long for
 * a code and contains none.
 */
export function parseCode(text: string) {
  const typed = text.replace(/[^\p{L}\p{N}]/gu, '')
  if (typed.length <= CODE_LENGTH) return typed
  const digits = typed.replace(/\D/g, '')
  return (
    text.match(/\d+/g)?.find(({ length }) => length === CODE_LENGTH) ??
    (digits.length === CODE_LENGTH ? digits : undefined)
  )
}
