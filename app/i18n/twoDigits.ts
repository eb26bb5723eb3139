/** As dates and clocks show small numbers: "05". */
export const twoDigits = (value: number | string) => String(value).padStart(2, '0')
