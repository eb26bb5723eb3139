import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import { typography } from 'app/theme/typography'
import type { OptionPickerProps } from './optionPickerProps'

/** The browser's native `<select>`. */
export const OptionPicker = ({
  options,
  selectedId,
  onSelect,
  placeholder,
  'aria-label': label,
  disabled = false,
  style,
  testID,
}: OptionPickerProps) => {
  const chosen = options.findIndex(({ id }) => id === selectedId)
  return (
    <select
      aria-label={label}
      disabled={disabled}
      value={chosen}
      onChange={({ target }) => onSelect(Number(target.value))}
      data-testid={testID}
      style={{ ...frame, ...(StyleSheet.flatten(style) as CSSProperties) }}
    >
      {chosen < 0 && (
        <option value={-1} disabled>
          {placeholder}
        </option>
      )}
      {options.map(({ id, name }, index) => (
        <option key={id} value={index}>
          {name}
        </option>
      ))}
    </select>
  )
}

const { fontFamily, fontSize, color } = typography.body2
const frame: CSSProperties = {
  height: 48,
  width: '100%',
  paddingLeft: 12,
  border: 0,
  backgroundColor: 'transparent',
  // Keeps the browser's arrow away from the edge.
  borderRight: '12px solid transparent',
  fontFamily,
  fontSize,
  color: color as string,
}
