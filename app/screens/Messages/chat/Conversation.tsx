import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ConversationDate } from 'app/components/messages/ConversationDate'
import { Message } from 'app/components/messages/Message'
import { MessageList } from 'app/components/messages/MessageList'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useArrivalAnnouncement } from 'app/platform/views/announcement'
import { mutateActiveThreads } from 'app/screens/Messages/conversationSections'
import { selectConversation } from 'app/screens/Messages/messagesSelectors'
import { getMessage } from 'app/screens/Messages/messagesSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import type { MessageChatHeaderState } from './useMessageChatHeader'

type Props = { header: MessageChatHeaderState; isLoadingMessages: boolean }

/** The messages about a booking, with a date above each day. */
export function Conversation({ header, isLoadingMessages }: Props) {
  const dispatch = useDispatch()
  const { booking, bookingId, hasBookingLoadFailed, reloadBooking } = header
  const { thread, hasFailed, outgoing } = useAppSelector((state) =>
    selectConversation(state, bookingId),
  )
  const sections = mutateActiveThreads({
    activeThread: thread,
    activeBooking: booking,
    myFirstName: useAppSelector(profilesMeSelector)?.first_name ?? '',
    ssoId: useAppSelector(ssoIdSelector) ?? '',
    preferredLang: useUserLocale(),
  })

  // Sections and their entries are newest first: the last entry of a day is its first message.
  const entries = sections
    .flatMap(({ title, data }) =>
      data.map((entry, index) => ({ entry, date: index === data.length - 1 ? title : '' })),
    )
    .reverse()
  useArrivalAnnouncement(
    entries.map(({ entry: { messageId, isMine, senderName, senderMessage } }) => ({
      id: messageId,
      text: isMine ? '' : `${senderName}, ${senderMessage}`,
    })),
  )

  const reload = () => void dispatch(getMessage({ bookingId }))
  function retry() {
    reload()
    if (hasBookingLoadFailed) reloadBooking()
  }

  const isMissing = !thread.thread || !booking
  if (isMissing) {
    return (
      <View style={styles.missing}>
        {hasFailed || hasBookingLoadFailed ? <LoadFailure onRetry={retry} /> : <BouncyLoader />}
      </View>
    )
  }
  return (
    <MessageList
      messages={entries}
      getKey={({ entry }) => entry.messageId}
      renderMessage={({ entry, date }) => (
        <View style={styles.message}>
          {date !== '' && <ConversationDate conversationDate={date} />}
          <Message
            message={entry.senderMessage}
            isSystemMessage={entry.systemMessage}
            avatarId={entry.senderAvatar}
            username={entry.senderName}
            sentTime={entry.messageSentTime}
          />
        </View>
      )}
      sending={outgoing}
      isRefreshing={isLoadingMessages}
      onRefresh={reload}
    />
  )
}

const styles = StyleSheet.create({
  missing: { flex: 1, justifyContent: 'center' },
  message: { paddingBottom: 24 },
})
