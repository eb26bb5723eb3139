import { useState } from 'react'
import { formatAmountForInput, formatPlainNumber } from 'app/i18n/localized'
import { Input, type InputProps } from './Input'
import { getRangeDash, parseNumberInput, stripNonNumeric } from './parseNumberInput'

type Props = Omit<InputProps, 'value' | 'onChange'> & {
  value: number | string
  /** Receives the number, or an empty string, and the text as typed. */
  onChange: (value: number | '', typed: string) => void
  /** An edit is ignored if this returns false for its number. */
  isAllowed?: (value: number) => boolean
  /** The maximum number of decimals. By default two, as for an amount of money. */
  decimals?: number
  /** Replaces the usual parser. An edit is ignored if this returns undefined for its text. */
  parse?: (text: string) => number | undefined
}

/** For rates such as a tax of 8.875 percent. */
export const RATE_DECIMALS = 3

/** A text field with a number as its value. It shows the text as typed, such as "12." on the way to "12.50". */
export function NumberInput({
  value,
  onChange,
  isAllowed = () => true,
  decimals,
  parse = (text) => parseNumberInput(text, decimals),
  ...field
}: Props) {
  const [typed, setTyped] = useState('')
  const isTyped = typed !== '' && parse(typed) === Number(value)
  const isMoney = decimals === undefined && typeof value === 'number'

  function change(text: string) {
    // Removes leading zeros.
    const next = stripNonNumeric(text).replace(/^0+(?=\d)/, '')
    const number = parse(next)
    if (number === undefined || !isAllowed(number)) return
    setTyped(next + getRangeDash(text))
    // The "." on the way to ".50" counts as empty.
    onChange(/\d/.test(next) ? number : '', next)
  }
  return (
    <Input
      // In an iPhone's browser, the keyboard for "numeric" has no decimal separator.
      keyboardType={decimals === 0 ? 'numeric' : 'decimal-pad'}
      selectTextOnFocus
      {...field}
      value={isTyped ? typed : isMoney ? formatAmountForInput(value) : formatPlainNumber(value)}
      onChange={change}
    />
  )
}
