import { useState } from 'react'
import { Input, type InputProps } from 'app/components/fields/Input'
import { readTypedNumber, toPoint } from './typedNumber'

type Props = Omit<InputProps, 'value' | 'onChange'> & {
  value: number
  /** Receives each text that can be read as a number. */
  onChange: (text: string) => void
  /** Refuses what it denies, and leaves the field as it was. */
  isAllowed?: (text: string) => boolean
}

const isNumber = (text: string) => readTypedNumber(text) !== undefined

/** A field whose owner keeps a number. It shows what was typed, as "12." on the way to "12.50". */
export function NumberInput({ value, onChange, isAllowed = isNumber, ...field }: Props) {
  const [typed, setTyped] = useState('')
  const isTyped = typed !== '' && readTypedNumber(typed) === value
  return (
    <Input
      keyboardType="numeric"
      selectTextOnFocus
      {...field}
      value={isTyped ? typed : String(value)}
      onChange={(text) => {
        if (!isAllowed(text)) return
        // A first 0 makes room for the digits after it.
        setTyped(toPoint(text).replace(/^0+(?=\d)/, ''))
        onChange(text)
      }}
    />
  )
}
