import { useId, useState } from 'react'
import {
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { fieldError } from 'app/platform/views/fieldError'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { colorTokens } from 'app/theme/colorTokens'
import { ErrorMessage } from './ErrorMessage'
import { getDynamicStyles, textAreaStyles } from './textAreaStyles'

type TextAreaProps = Omit<TextInputProps, 'onChange' | 'onFocus'> & {
  /** Receives the whole new text. */
  onChange?: (text: string) => void
  title?: string
  hasError?: boolean
  /** Shown while there is an error. */
  errorMessage?: string | null
  onFocus?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** A text field for several lines. Other props are passed to the `TextInput`. */
export function TextArea({
  value,
  onChange,
  title = '',
  hasError = false,
  errorMessage,
  editable = true,
  onFocus,
  onBlur,
  testID,
  style,
  containerStyle,
  ...field
}: TextAreaProps) {
  const messageID = useId()
  const [active, setActive] = useState(false)
  return (
    <View style={[textAreaStyles.container, containerStyle]} testID={resolveTestID(testID)}>
      {!!title && (
        <Text style={textAreaStyles.title} testID={resolveTestID(ids.title)}>
          {title}
        </Text>
      )}
      <TextInput
        multiline
        aria-label={title || field.placeholder || undefined}
        value={value}
        editable={editable}
        cursorColor={colorTokens.gray900}
        placeholderTextColor={colorTokens.gray600}
        style={[getDynamicStyles(active, hasError, editable), style]}
        testID={resolveTestID(ids.input)}
        {...fieldError({ hasError, message: errorMessage, messageID })}
        {...fieldEvents({
          onChangeText: onChange,
          onFocus: () => {
            setActive(true)
            onFocus?.()
          },
          onBlur: (event) => {
            setActive(false)
            onBlur?.(event)
          },
          ...field,
        })}
      />
      {hasError && !!errorMessage && (
        <ErrorMessage id={messageID} testID={resolveTestID(ids.errorLabel)}>
          {errorMessage}
        </ErrorMessage>
      )}
    </View>
  )
}

const ids = testIDs.components.textArea
