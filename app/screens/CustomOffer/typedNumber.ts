import { getDecimalSign } from 'app/i18n/currency'

/** What of a typed or pasted text can belong to a number. A minus before it stays, and is refused. */
export const dropForeignSigns = (text: string) => text.replace(/[^\d.,−–-]|[−–-](?!\s*[\d.,])/g, '')

/**
 * The number that a field's text stands for, 0 for an empty one; undefined when it is no number. A
 * keyboard may only have the other language's decimal sign, which counts unless thousands follow it.
 */
export function readTypedNumber(text: string, decimals = 2) {
  const typed = dropForeignSigns(text)
  const [decimal, group] = getDecimalSign() === ',' ? [',', '.'] : ['.', ',']
  const isGrouped = new RegExp(`^[1-9]\\d{0,2}(\\${group}\\d{3})+(\\${decimal}|$)`).test(typed)
  const plain = (isGrouped ? typed.replaceAll(group, '') : typed).replace(',', '.')
  return new RegExp(`^\\d*\\.?\\d{0,${decimals}}$`).test(plain) ? Number(`0${plain}`) : undefined
}

/** A number as its field shows it. */
export const writeNumber = (value: number | string) => String(value).replace('.', getDecimalSign())
