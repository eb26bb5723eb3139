import { Input, type InputProps } from 'app/components/fields/Input'
import { CODE_LENGTH, parseCode } from './parseCode'

type Props = Pick<InputProps, 'placeholder' | 'hasError' | 'testID'> & {
  value: string
  onChange: (code: string) => void
}

/** The field for a code that was sent to the user. Without a native length limit, which would cut a pasted message. */
export const CodeInput = ({ value, onChange, ...field }: Props) => (
  <Input
    value={value}
    onChange={(text) => {
      // After a rejected code the field keeps its focus, and a new one is pasted or filled in behind it.
      const added = text.startsWith(value) ? parseCode(text.slice(value.length)) : undefined
      const code = added?.length === CODE_LENGTH ? added : parseCode(text)
      // A fifth digit changes nothing, and must not send the code again.
      if (code !== undefined && code !== value) onChange(code)
    }}
    keyboardType="number-pad"
    autoComplete="one-time-code"
    autoCapitalize="none"
    selectTextOnFocus
    {...field}
  />
)
