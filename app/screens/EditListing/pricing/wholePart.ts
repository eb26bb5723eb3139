/** The whole number with which a text begins: 45 of "45.90", nothing of "about 45". */
export function wholePart(text: string | number) {
  const value = parseInt(String(text), 10)
  return Number.isNaN(value) ? undefined : value
}
