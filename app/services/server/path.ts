type Value = string | number | boolean | null | undefined

/**
 * Encodes a value as one segment of a path, or as a query value. Ids come from links, too, and must not lead to
 * another path of the server (path traversal).
 */
export function encodeSegment(value: Value) {
  const text = String(value)
  if (text === '.' || text === '..') throw new Error(`Not a value of a path: ${text}`)
  return encodeURIComponent(text)
}

/** A template tag that encodes the values of a path: path`/v1/profiles/${id}/credit`. */
export const path = (texts: TemplateStringsArray, ...values: Value[]) =>
  String.raw({ raw: texts }, ...values.map(encodeSegment))
