/** Pads a number with a zero: "05". */
export const twoDigits = (value: number | string) => String(value).padStart(2, '0')
