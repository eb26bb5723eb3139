import { FlatList, StyleSheet } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ChatMessageRow } from './ChatMessageRow'
import { PaymentReminder } from './PaymentReminder'
import type { ConversationMessage } from './useConversation'

type Props = {
  /** Oldest first. */
  messages: ConversationMessage[]
  ssoId: string
  isHost: boolean
  channelId: string
  onOpenActions: (message: ConversationMessage) => void
  onLoadOlder: () => void
}

const dayOf = (message?: ConversationMessage) =>
  message && new Date(message.created_at).toDateString()

/** The conversation, which opens at its newest message. */
export function ChatMessageList(props: Props) {
  const { messages, ssoId, isHost, channelId, onOpenActions, onLoadOlder } = props
  const newestFirst = [...messages].reverse()
  return (
    <FlatList
      inverted
      data={newestFirst}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <ChatMessageRow
          message={item}
          channelId={channelId}
          onOpenActions={onOpenActions}
          isMyMessage={item.user.id === ssoId}
          isFirstOfDay={dayOf(item) !== dayOf(newestFirst[index + 1])}
        />
      )}
      // The list runs upwards: its end is the start of the conversation.
      ListFooterComponent={messages.length > 0 ? <PaymentReminder isHost={isHost} /> : null}
      onEndReachedThreshold={1}
      onEndReached={onLoadOlder}
      initialNumToRender={12}
      maxToRenderPerBatch={6}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={resolveTestID(testIDs.screens.messageChatStream.messageListContainer)}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
})
