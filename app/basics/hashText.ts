/** A short sum over a text, always the same, from which the text can't be found again. */
export function hashText(text: string) {
  let sum = 5381
  for (const letter of text) sum = (Math.imul(sum, 33) ^ letter.codePointAt(0)!) >>> 0
  return sum.toString(36)
}
