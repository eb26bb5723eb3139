import { useRef } from 'react'
import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStore } from 'react-redux'
import { useSubject } from 'app/basics/useSubject'
import { Spinner } from 'app/components/buttons/Spinner'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { EmptyMessageTextIcon, MessageTextIcon } from 'app/icons/namedIcons'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { useGate } from 'app/platform/experiments/useExperiments'
import { useAutoGrow } from 'app/platform/views/autoGrow'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { AttachmentPicker } from 'app/screens/Messages/attachments/AttachmentPicker'
import { UploadPreviews } from 'app/screens/Messages/attachments/UploadPreviews'
import { useUploads } from 'app/screens/Messages/attachments/useUploads'
import { selectTextAwaitingFiles, selectDraft } from 'app/screens/Messages/messagesSelectors'
import {
  startAwaitingFiles,
  changeDraft,
  filesSettled,
  restoreDraft,
} from 'app/screens/Messages/messagesSlice'
import type { RootState } from 'app/session/rootState'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { windowHeight } from 'app/theme/window'
import { MessageInputAreaWarning } from './MessageInputAreaWarning'
import { MessageInputSubject$ } from './messageInputSubjects'
import { useStreamClient } from './StreamClientProvider'
import { useContactDetailsCheck } from './useContactDetailsCheck'
import type { MessageChatHeaderState } from './useMessageChatHeader'
import { useUndeliveredNotice } from './useUndeliveredNotice'

const ids = testIDs.screens.messageChatStream
const isWeb = Platform.OS === 'web'
/** The input grows with its text, but leaves at least this height to what is above it. */
const ROOM_ABOVE = 160

type Props = {
  header: MessageChatHeaderState
  channelId: string
  onSend: (text: string, attachments: ChatAttachment[]) => void
}

/** The input of the live chat: text, files and the send button. */
export function MessageInputArea({ header, channelId, onSend }: Props) {
  const { top } = useSafeAreaInsets()
  const { bookingId, bookingState } = header
  const contactCheck = useContactDetailsCheck(bookingId, bookingState)
  const hasAttachments = useGate('inbox_attachments')
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const { uploads, add, retry, remove, waitForUploads } = useUploads(channelId)
  const { keepConnectionOpen } = useStreamClient()
  const notifyUndelivered = useUndeliveredNotice()
  const isSessionOpen = useIsSessionOpen()
  const { dispatch, getState } = useStore<RootState>()
  const draft = useAppSelector((state) => selectDraft(state, bookingId))
  /** The text of a message whose files are still uploading. Read-only, even if the user leaves and comes back. */
  const textAwaitingFiles = useAppSelector((state) => selectTextAwaitingFiles(state, bookingId))
  const isAwaitingFiles = textAwaitingFiles !== undefined
  const text = textAwaitingFiles ?? draft
  const field = useRef<TextInput>(null)
  useAutoGrow(field, text)

  function changeText(next: string) {
    dispatch(changeDraft({ bookingId, text: next }))
    contactCheck.checkChangedText(next)
  }
  useSubject(MessageInputSubject$, (sent) => {
    if (sent.channelId === channelId) changeText(sent.text)
  })

  async function send() {
    // Reads the store: a second tap may come before the emptied field re-renders.
    const message = selectDraft(getState(), bookingId)
    if ((!message.trim() && uploads.length === 0) || !contactCheck.mayBeSent(message)) return
    changeText('')
    let attachments: ChatAttachment[] = []
    if (uploads.length > 0) {
      const waitingDraft = { bookingId, text: message }
      dispatch(startAwaitingFiles(waitingDraft))
      const files = await waitForUploads()
      dispatch(filesSettled(waitingDraft))
      if (files.failed.length > 0) {
        // The text goes back to the field, and waits with its files for a retry.
        if (isSessionOpen()) dispatch(restoreDraft(waitingDraft))
        return notifyUndelivered(message, files.failed)
      }
      attachments = files.attachments
      // The user has removed every file, and there is no text.
      if (!attachments.length && !message.trim()) return
    }
    field.current?.focus()
    onSend(message, attachments)
    checkBookingAndSendAppRate(bookingId)
  }
  const press = usePressLock(() => keepConnectionOpen(send()), isAwaitingFiles)

  const isEmpty = !text.trim() && uploads.length === 0
  const isDisabled = isEmpty || header.isBookingLoading || contactCheck.isBlocked || isAwaitingFiles
  const Icon = isDisabled ? EmptyMessageTextIcon : MessageTextIcon
  return (
    <View style={styles.area} testID={resolveTestID(ids.inputAreaContainer)}>
      <UploadPreviews uploads={uploads} retry={retry} remove={remove} />
      <View style={styles.line}>
        {hasAttachments && <AttachmentPicker onPick={add} />}
        <View style={styles.section}>
          {contactCheck.isWarningOpen && (
            <MessageInputAreaWarning
              text={localized('messages_chat.message_text_input.contact_info_warning')}
              onClose={contactCheck.closeWarning}
            />
          )}
          <View
            style={[styles.wrapper, { maxHeight: windowHeight - top - ROOM_ABOVE }]}
            testID={resolveTestID(ids.inputWrapper)}
          >
            <TextInput
              ref={field}
              multiline
              value={text}
              onChangeText={changeText}
              readOnly={isAwaitingFiles}
              placeholder={localized('screens.message_chat.input.placeholder')}
              placeholderTextColor={colorTokens.gray600}
              aria-label={localized('messages_chat.message_text_input.placeholder')}
              underlineColorAndroid="transparent"
              style={styles.field}
              testID={resolveTestID(ids.autoCompleteInput)}
            />
            <TouchableOpacity
              role="button"
              aria-label={localized('screens.add_collaborators.submit_button.send')}
              activeOpacity={opacityTokens.active}
              disabled={isDisabled}
              hitSlop={8}
              onPress={press}
              style={styles.send}
              testID={resolveTestID(ids.sendMessageButton)}
            >
              {isAwaitingFiles ? <Spinner style={styles.spinner} /> : <Icon />}
            </TouchableOpacity>
          </View>
        </View>
      </View>
    </View>
  )
}

const MIN_HEIGHT = 48

const styles = StyleSheet.create({
  area: {
    flexShrink: 1,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colorTokens.baseWhite,
  },
  // Above a keyboard the field shrinks and scrolls, so that the send button stays in view.
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-end' },
  section: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end' },
  wrapper: {
    flexShrink: 1,
    minHeight: MIN_HEIGHT,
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
    alignSelf: 'stretch',
    // For browsers, where `useAutoGrow` sets a height.
    maxHeight: '100%',
    paddingHorizontal: 16,
    paddingVertical: 11,
    textAlignVertical: 'center',
    ...(isWeb && ({ outlineStyle: 'none', resize: 'none' } as object)),
  },
  send: { margin: 7 },
  // The size of the icon that it replaces.
  spinner: { width: 32, height: 32 },
})
