import { useRef, useState } from 'react'
import { Platform, StyleSheet, TextInput, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { EmptyMessageTextIcon, MessageTextIcon } from 'app/icons/namedIcons'
import { contentHeightEvents } from 'app/platform/views/contentHeight'
import { selectGetActiveBookingStatus } from 'app/screens/Bookings/bookingsSelectors'
import { useSubject } from 'app/services/state/useSubject'
import { LOADING } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'
import { MessageInputAreaWarning } from './MessageInputAreaWarning'
import { MessageInputSubject$ } from './messageInputSubjects'
import { useDisintermediationAnalytics } from './useDisintermediationAnalytics'
import { useSendDecision } from './useSendDecision'

const ids = testIDs.screens.messageChatStream
const isWeb = Platform.OS === 'web'
const PLACEHOLDER = 'Message...'
/** What stays of the conversation above a long text. */
const ROOM_ABOVE = 160

/** Where messages of the live chat are written. */
export function MessageInputArea({ onSend }: { onSend: (text: string) => void }) {
  const { top } = useSafeAreaInsets()
  const isBookingLoading = useAppSelector(selectGetActiveBookingStatus) === LOADING
  const { isBlocked, checkChangedText, mayBeSent } = useSendDecision()
  const { TrackPhoneWarningShown, TrackPhoneWarningDismissTap } = useDisintermediationAnalytics()
  const [text, setText] = useState('')
  const [textHeight, setTextHeight] = useState(0)
  const field = useRef<TextInput>(null)
  const draft = useRef('')

  function changeText(next: string) {
    draft.current = next
    setText(next)
    checkChangedText(next)
  }
  useSubject(MessageInputSubject$, changeText)

  function send() {
    // A second press comes before the field is drawn empty.
    const message = draft.current
    if (!message.trim() || !mayBeSent(message)) return
    changeText('')
    field.current?.focus()
    onSend(message)
  }

  const isDisabled = !text.trim() || isBookingLoading || isBlocked
  const Icon = isDisabled ? EmptyMessageTextIcon : MessageTextIcon
  return (
    <View style={styles.area} testID={resolveTestID(ids.inputAreaContainer)}>
      <MessageInputAreaWarning
        text={localized('messages_chat.message_text_input.contact_info_warning')}
        onShow={TrackPhoneWarningShown}
        onCloseButtonTapped={TrackPhoneWarningDismissTap}
      />
      <View style={styles.wrapper} testID={resolveTestID(ids.inputWrapper)}>
        <TextInput
          ref={field}
          multiline
          value={text}
          onChangeText={changeText}
          placeholder={PLACEHOLDER}
          placeholderTextColor={colorTokens.gray600}
          aria-label={localized('messages_chat.message_text_input.placeholder')}
          underlineColorAndroid="transparent"
          style={[
            styles.field,
            { maxHeight: windowHeight - top - ROOM_ABOVE },
            // Only a browser's field doesn't grow by itself.
            isWeb && { height: text ? Math.max(textHeight, MIN_HEIGHT) : MIN_HEIGHT },
          ]}
          testID={resolveTestID(ids.autoCompleteInput)}
          {...(isWeb && contentHeightEvents(setTextHeight))}
        />
        <TouchableOpacity
          role="button"
          aria-label={localized('screens.add_collaborators.submit_button.send')}
          activeOpacity={legacyTheme.opacity.active}
          disabled={isDisabled}
          hitSlop={8}
          onPress={send}
          style={styles.send}
          testID={resolveTestID(ids.sendMessageButton)}
        >
          <Icon />
        </TouchableOpacity>
      </View>
    </View>
  )
}

const MIN_HEIGHT = 46

const styles = StyleSheet.create({
  area: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colorTokens.baseWhite },
  wrapper: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
  },
  field: {
    ...typography.body2,
    flex: 1,
    minHeight: MIN_HEIGHT,
    paddingHorizontal: 16,
    paddingVertical: 11,
    textAlignVertical: 'center',
    ...(isWeb && ({ outlineStyle: 'none', resize: 'none' } as object)),
  },
  send: { margin: 7 },
})
