import { useId, useRef, useState } from 'react'
import { Pressable, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native'
import { Icon } from 'app/icons/Icon'
import { fieldError } from 'app/platform/views/fieldError'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { useCursorInAmount } from './useCursorInAmount'

type FilterInputProps = TextInputProps & {
  label?: string
  /** A line under the label. */
  subcopy?: string
  /** Icon names include their size, such as "Search24". */
  prefixIconName?: string
  prefixText?: string
  suffixIconName?: string
  suffixText?: string
  /** Help below the field; an error takes its place. */
  message?: string
  error?: string
}

/** The field of a search filter, for one value such as an amount. In forms use `Input`. */
export function FilterInput({
  label,
  subcopy,
  prefixIconName,
  prefixText,
  suffixIconName,
  suffixText,
  message,
  error,
  editable = true,
  onChange,
  onFocus,
  onBlur,
  style,
  ...field
}: FilterInputProps) {
  const messageID = useId()
  const input = useRef<TextInput>(null)
  const keepCursor = useCursorInAmount(input, field.value)
  const [isFocused, setIsFocused] = useState(false)
  const textColor = { color: editable ? colorTokens.gray900 : colorTokens.gray500 }

  const icon = (name?: string) => !!name && <Icon name={name} {...textColor} />
  const affix = (text?: string) => !!text && <Text style={[styles.text, textColor]}>{text}</Text>

  return (
    <View>
      {!!label && <Text style={[styles.label, textColor]}>{label}</Text>}
      {!!subcopy && <Text style={styles.subcopy}>{subcopy}</Text>}
      <Pressable
        // Only the text field inside is focusable, for keyboards and screen readers.
        accessible={false}
        tabIndex={-1}
        disabled={!editable}
        onPress={() => input.current?.focus()}
        style={[styles.row, isFocused && styles.focused, !!error && styles.invalid]}
      >
        {icon(prefixIconName)}
        {affix(prefixText)}
        <TextInput
          ref={input}
          aria-label={label}
          editable={editable}
          numberOfLines={1}
          cursorColor={colorTokens.gray900}
          placeholderTextColor={colorTokens.gray600}
          style={[styles.text, styles.field, textColor, style]}
          {...fieldError({ hasError: !!error, message: error, messageID })}
          {...fieldEvents({
            ...field,
            onChange(event) {
              keepCursor(event)
              onChange?.(event)
            },
            onFocus(event) {
              if (!editable) return
              setIsFocused(true)
              onFocus?.(event)
            },
            onBlur(event) {
              // The field may have become read-only since, such as while prices reload: what was typed still counts.
              if (!editable && !isFocused) return
              setIsFocused(false)
              onBlur?.(event)
            },
          })}
        />
        {affix(suffixText)}
        {icon(suffixIconName)}
      </Pressable>
      {!!(error || message) && (
        <Text
          id={messageID}
          role={error ? 'alert' : undefined}
          style={[styles.message, !!error && styles.error]}
        >
          {error || message}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  label: { ...typography.body1M, marginBottom: 8 },
  subcopy: { ...typography.body1, color: colorTokens.gray600, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  focused: { borderColor: colorTokens.gray900 },
  invalid: { borderColor: colorTokens.red800 },
  text: { ...typography.body2, lineHeight: undefined },
  field: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    // The frame shows the focus instead of the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  message: { ...typography.body1, color: colorTokens.gray600, marginTop: 8 },
  error: { color: colorTokens.red800 },
})
