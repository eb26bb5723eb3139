import { useState } from 'react'
import { formatAmountForInput, formatPlainNumber } from 'app/i18n/localized'
import { Input, type InputProps } from './Input'
import { stripNonNumeric, parseNumberInput } from './numberInput'

type Props = Omit<InputProps, 'value' | 'onChange'> & {
  value: number | string
  /** Receives the number, or an empty text. */
  onChange: (value: number | '') => void
  /** What it denies is refused, and leaves the field as it was. */
  isAllowed?: (value: number) => boolean
  /** So many at most, else the two of an amount of money. */
  decimals?: number
}

/** As in a tax of 8.875 percent. */
export const RATE_DECIMALS = 3

/** A field whose owner keeps a number. It shows what was typed, as "12." on the way to "12.50". */
export function NumberInput({
  value,
  onChange,
  isAllowed = () => true,
  decimals,
  ...field
}: Props) {
  const [typed, setTyped] = useState('')
  const isTyped = typed !== '' && parseNumberInput(typed, decimals) === Number(value)
  const isMoney = decimals === undefined && typeof value === 'number'

  function change(text: string) {
    // A first 0 makes room for the digits after it.
    const next = stripNonNumeric(text).replace(/^0+(?=\d)/, '')
    const number = parseNumberInput(next, decimals)
    if (number === undefined || !isAllowed(number)) return
    setTyped(next)
    // The "." on the way to ".50" is no number yet, either.
    onChange(/\d/.test(next) ? number : '')
  }
  return (
    <Input
      keyboardType="numeric"
      selectTextOnFocus
      {...field}
      value={isTyped ? typed : isMoney ? formatAmountForInput(value) : formatPlainNumber(value)}
      onChange={change}
    />
  )
}
