/*
 * Renders a text field that grows with its content, and a send button beside it. Each edit goes
 * out through `setMessageText` and has to come back as `messageText`, which also feeds the
 * auto-grow hook. Sending doesn't touch the text, so the caller empties the field by passing an
 * empty string. `disabled` changes the button and its icon, while the field stays editable.
 */
import { useRef } from 'react'
import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { SheetTextInput } from 'app/components/sheets/SheetTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { EmptyMessageTextIcon, MessageTextIcon } from 'app/icons/namedIcons'
import { useAutoGrow } from 'app/platform/views/autoGrow'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * The line height of the text and also the unit of the field's minimum and maximum heights, so all
 * three change together.
 */
const LINE = Platform.OS === 'ios' ? 20.5 : 24

type Props = {
  messageText: string
  setMessageText: (text: string) => void
  onPressSendMessage: () => unknown
  /** The box grows up to this many lines. */
  numberOfLines?: number
  /** Set it inside a bottom sheet, which then makes room for the keyboard. */
  bottomSheetInput?: boolean
  disabled?: boolean
  placeholder?: string
  testID?: string
}

/** The text field for messages and comments. Controlled: the caller keeps the text. */
export function MessageTextInput({
  messageText,
  setMessageText,
  onPressSendMessage,
  numberOfLines = 4,
  bottomSheetInput = false,
  disabled = false,
  placeholder = '',
  testID,
}: Props) {
  const field = useRef<TextInput>(null)
  useAutoGrow(field, messageText)
  // Keep `bottomSheetInput` constant while mounted: when the element type changes, React discards
  // the old field together with its focus.
  const Field = bottomSheetInput ? SheetTextInput : TextInput
  // `||` and not `??`, since the default placeholder is an empty string, which has to fall back to
  // the localized text too. The hint is also the accessible name, which remains when typed text
  // hides the placeholder.
  const hint = placeholder || localized('messages_chat.message_text_input.placeholder')
  const Icon = disabled ? EmptyMessageTextIcon : MessageTextIcon
  const send = usePressLock(onPressSendMessage)

  return (
    <View style={styles.row}>
      <Field
        ref={field}
        multiline
        value={messageText}
        placeholder={hint}
        aria-label={hint}
        placeholderTextColor={colorTokens.gray600}
        underlineColorAndroid="transparent"
        onChangeText={setMessageText}
        // The field's vertical padding is as high as a line.
        style={[styles.field, { maxHeight: LINE * (numberOfLines + 1) }]}
        testID={testID}
      />
      <IconButton
        aria-label={localized('screens.add_collaborators.submit_button.send')}
        disabled={disabled}
        hitSlop={8}
        onPress={send}
        style={styles.send}
        testID={resolveTestID(testIDs.components.boardsCommentsBottomSheet.sendMessageButton)}
      >
        <Icon />
      </IconButton>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * With the default of 4 lines the field stops growing at five times `LINE`: 20.5 * 5 = 102.5 on
 * iOS and 24 * 5 = 120 elsewhere. `flex-end` keeps the send button at the bottom while the field
 * grows upwards.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  field: {
    ...corvantiaTypography.Regular,
    flex: 1,
    minHeight: LINE * 2,
    lineHeight: LINE,
    paddingVertical: 12,
    // Android has a horizontal padding by default.
    paddingHorizontal: 0,
    textAlignVertical: 'center',
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none', resize: 'none' } as object)),
  },
  send: { marginLeft: 20, marginBottom: 10 },
})
