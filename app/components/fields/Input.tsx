import { useId, useImperativeHandle, useRef, useState, type ComponentType, type Ref } from 'react'
import {
  Platform,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { SheetTextInput } from 'app/components/sheets/SheetTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { fieldError } from 'app/platform/views/fieldError'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { colorTokens } from 'app/theme/colorTokens'
import { ErrorMessage } from './ErrorMessage'
import { useCursorInAmount } from './useCursorInAmount'
import { useInputStyles } from './useInputStyles'

type FieldIcon = ComponentType<{ color?: string }>

export type InputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onFocus' | 'onBlur'> & {
  value?: string | null
  /** Receives the whole new text. */
  onChange?: (text: string) => void
  title?: string
  /** Help below the field. */
  description?: string
  /** A string is shown as a prefix, such as a currency sign. */
  LeftIcon?: FieldIcon | string
  RightIcon?: FieldIcon
  leftIconBorder?: boolean
  rightIconBorder?: boolean
  /** A change is ignored if the text is longer than this after it. */
  lettersLimit?: number
  /** Allows deletions in an initial text that is too long, even if it is still too long after them. */
  canShorten?: boolean
  /** The counter is shown while at most this many characters remain. */
  remainingShowLimit?: number
  hasError?: boolean
  /** Shown while there is an error. */
  errorMessage?: string | null
  errorMessageTestID?: string
  onFocus?: () => void
  onBlur?: () => void
  inputRef?: Ref<TextInput>
  /** Set it for a field inside a bottom sheet, which then makes room for the keyboard. */
  bottomSheetInput?: boolean
  /** Shows the text in session replays, which mask it otherwise. */
  disableSentryMask?: boolean
  containerStyle?: StyleProp<ViewStyle>
  textInputContainerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

const numberKeyboards = ['numeric', 'number-pad', 'decimal-pad']
const isNumber = ({ keyboardType = 'default' }: TextInputProps) =>
  numberKeyboards.includes(keyboardType)

/** The single-line text field of all forms. Other props are passed to the `TextInput`. */
export function Input({
  value: givenValue,
  onChange,
  title,
  description,
  LeftIcon,
  RightIcon,
  leftIconBorder = false,
  rightIconBorder = false,
  lettersLimit = Infinity,
  canShorten = false,
  remainingShowLimit = Infinity,
  hasError = false,
  errorMessage,
  errorMessageTestID,
  editable = true,
  selectTextOnFocus = false,
  onFocus,
  onBlur,
  inputRef,
  bottomSheetInput = false,
  disableSentryMask = false,
  testID,
  style,
  containerStyle,
  textInputContainerStyle,
  titleStyle,
  ...field
}: InputProps) {
  const value = givenValue ?? ''
  const messageID = useId()
  const ownRef = useRef<TextInput>(null)
  useImperativeHandle(inputRef, () => ownRef.current!)
  const keepCursor = useCursorInAmount(ownRef, value)
  const [active, setActive] = useState(false)
  const [selection, setSelection] = useState<TextInputProps['selection']>()
  const remaining = lettersLimit - value.length
  const styles = useInputStyles({
    active,
    hasError,
    editable,
    rightIconBorder,
    leftIconBorder,
    limitExhausted: remaining <= 0,
  })

  const focus = () => {
    setActive(true)
    onFocus?.()
    // iOS moves the cursor to the tapped position, which undoes its own `selectTextOnFocus`.
    if (selectTextOnFocus && Platform.OS === 'ios') setSelection({ start: 0, end: value.length })
  }
  const blur = () => {
    setActive(false)
    setSelection(undefined)
    onBlur?.()
  }
  const change = (text: string) => {
    setSelection(undefined)
    const isShorter = canShorten && text.length < value.length
    if (text.length <= lettersLimit || isShorter) onChange?.(text)
  }

  const Field = bottomSheetInput ? SheetTextInput : TextInput
  const input = (
    <Field
      ref={ownRef as Ref<never>}
      // The placeholder alone would name the field only until there is a text.
      aria-label={title || field.placeholder}
      value={value}
      editable={editable}
      selection={selection}
      cursorColor={colorTokens.gray900}
      selectionColor={Platform.OS === 'ios' ? colorTokens.gray900 : undefined}
      placeholderTextColor={colorTokens.gray600}
      style={[styles.textInput, style, styles.textInputLineHeight]}
      testID={testID}
      {...fieldError({ hasError, message: errorMessage, messageID })}
      {...fieldEvents({
        selectTextOnFocus,
        onChangeText: change,
        onChange: isNumber(field) ? keepCursor : undefined,
        onFocus: focus,
        onBlur: blur,
        // Once the selection is applied, it is no longer controlled.
        onSelectionChange: ({ nativeEvent }) => {
          if (nativeEvent.selection.end === selection?.end) setSelection(undefined)
        },
        ...field,
      })}
    />
  )

  return (
    <View style={containerStyle} testID={resolveTestID(ids.inputContainer)}>
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      <View style={[styles.textInputContainer, textInputContainerStyle]}>
        {!!LeftIcon && (
          <View style={[styles.iconContainer, styles.leftIconContainer]}>
            {typeof LeftIcon === 'string' ? (
              <Text
                numberOfLines={1}
                style={styles.leftIconLabel}
                testID={resolveTestID(ids.leftIconLabel)}
              >
                {LeftIcon}
              </Text>
            ) : (
              <LeftIcon color={colorTokens.gray600} />
            )}
          </View>
        )}
        {disableSentryMask ? input : <ReplayMask style={styles.mask}>{input}</ReplayMask>}
        {lettersLimit < Infinity && remaining <= remainingShowLimit && (
          <Text
            numberOfLines={1}
            style={styles.remainLettersIndicator}
            testID={resolveTestID(ids.remainingLettersLabel)}
          >
            {remaining}
          </Text>
        )}
        {!!RightIcon && (
          <View style={[styles.iconContainer, styles.rightIconContainer]}>
            <RightIcon color={colorTokens.gray600} />
          </View>
        )}
      </View>
      {hasError && !!errorMessage && (
        <ErrorMessage id={messageID} testID={errorMessageTestID}>
          {errorMessage}
        </ErrorMessage>
      )}
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
  )
}

const ids = testIDs.components.input
