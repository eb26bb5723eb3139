/** A short, stable hash of a text, from which the text can't be restored. */
export function hashText(text: string) {
  let sum = 5381
  for (const letter of text) sum = (Math.imul(sum, 33) ^ letter.codePointAt(0)!) >>> 0
  return sum.toString(36)
}
