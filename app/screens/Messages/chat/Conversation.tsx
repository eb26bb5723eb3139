import { FlatList, Platform, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ConversationDate } from 'app/components/messages/ConversationDate'
import { Message } from 'app/components/messages/Message'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { mutateActiveThreads } from 'app/screens/Messages/conversationSections'
import { selectActiveThread, selectHasThreadFailure } from 'app/screens/Messages/messagesSelectors'
import { getMessage } from 'app/screens/Messages/messagesSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector, ssoIdSelector } from 'app/session/userSelectors'
import type { MessageChatHeaderState } from './useMessageChatHeader'

/** A browser's list can't be pulled, and would stand upside down. */
const isWeb = Platform.OS === 'web'

type Props = { header: MessageChatHeaderState; isLoadingMessages: boolean }

/** The messages of a booking by day, from its latest one upwards. */
export function Conversation({ header, isLoadingMessages }: Props) {
  const dispatch = useDispatch()
  const { activeBooking, bookingId, hasBookingFailed, reloadBooking } = header
  const activeThread = useAppSelector(selectActiveThread)
  const hasThreadFailure = useAppSelector(selectHasThreadFailure)
  const sections = mutateActiveThreads({
    activeThread,
    activeBooking,
    myFirstName: useAppSelector(profilesMeSelector)?.first_name ?? '',
    ssoId: useAppSelector(ssoIdSelector) ?? '',
    preferredLang: useAppSelector(preferredLangSelector),
  })

  const reload = () => void dispatch(getMessage({ bookingId }))
  function retry() {
    reload()
    if (hasBookingFailed) reloadBooking()
  }

  const isMissing = !activeThread.thread || !activeBooking
  if (isMissing) {
    return (
      <View style={styles.missing}>
        {hasThreadFailure || hasBookingFailed ? <LoadFailure onRetry={retry} /> : <BouncyLoader />}
      </View>
    )
  }
  return (
    <FlatList
      inverted
      data={sections.flatMap(({ title, data }) =>
        data.map((entry, index) => ({ entry, date: index === data.length - 1 ? title : '' })),
      )}
      keyExtractor={({ entry }) => entry.messageId}
      renderItem={({ item: { entry, date } }) => (
        <View style={styles.message}>
          {/* The list runs upwards: a day's last entry is its first message. */}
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
      showsVerticalScrollIndicator={false}
      {...(!isWeb && { refreshing: isLoadingMessages, onRefresh: reload })}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  missing: { flex: 1, justifyContent: 'center' },
  list: { flex: 1 },
  content: { paddingHorizontal: 16 },
  message: { paddingBottom: 24 },
})
