import { useState } from 'react'
import { Input, type InputProps } from 'app/components/fields/Input'
import { readTypedNumber, toPoint } from './typedNumber'

type Props = Omit<InputProps, 'value' | 'onChange'> & {
  value: number
  /** Receives each text that can be read as a number. */
  onChange: (text: string) => void
}

/** A field whose owner keeps a number. It shows what was typed, as "12." on the way to "12.50". */
export function NumberInput({ value, onChange, ...field }: Props) {
  const [typed, setTyped] = useState('')
  const isTyped = typed !== '' && readTypedNumber(typed) === value
  return (
    <Input
      keyboardType="numeric"
      selectTextOnFocus
      {...field}
      value={isTyped ? typed : String(value)}
      onChange={(text) => {
        if (readTypedNumber(text) === undefined) return
        // A first 0 makes room for the digits after it.
        setTyped(toPoint(text).replace(/^0+(?=\d)/, ''))
        onChange(text)
      }}
    />
  )
}
