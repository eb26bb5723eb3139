/**
 * Moves the decimal point to the right, or with negative places to the left. Multiplying would turn
 * 0.14 into 14.000000000000002 percent.
 */
export function shiftDecimal(value: number | string, places: number) {
  const [digits, exponent = '0'] = String(Number(value)).split('e')
  return Number(`${digits}e${Number(exponent) + places}`)
}
