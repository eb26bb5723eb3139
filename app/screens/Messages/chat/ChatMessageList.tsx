import { MessageList } from 'app/components/messages/MessageList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { useArrivalAnnouncement } from 'app/platform/views/announcement'
import { getMediaLabel } from 'app/screens/Messages/attachments/CustomGallery'
import { ChatMessageRow } from './ChatMessageRow'
import { PaymentReminder } from './PaymentReminder'
import type { ChatListMessage } from './useChatMessages'

type Props = {
  /** Oldest first. */
  messages: ChatListMessage[]
  ssoId: string
  isHost: boolean
  channelId: string
  onOpenActions: (message: ChatListMessage) => void
  onLoadOlder: () => void
  onSendAgain: (message: ChatListMessage) => void
}

const dayOf = (message?: ChatListMessage) => message && new Date(message.created_at).toDateString()

/** What screen readers announce when the message arrives. */
const getSpokenText = ({ user, text, attachments }: ChatListMessage) =>
  [user.name, text, ...attachments.map((file) => file.title || getMediaLabel(file))]
    .filter(Boolean)
    .join(', ')

/** The messages of the live chat. */
export function ChatMessageList(props: Props) {
  const { messages, ssoId, isHost, channelId, onOpenActions, onLoadOlder, onSendAgain } = props
  useArrivalAnnouncement(
    messages
      // An undelivered message is there before the history has loaded.
      .filter(({ status }) => !status)
      .map((message) => ({
        id: message.id,
        text: message.user.id === ssoId ? '' : getSpokenText(message),
      })),
  )
  return (
    <MessageList
      messages={messages}
      getKey={({ id }) => id}
      renderMessage={(message, before) => (
        <ChatMessageRow
          message={message}
          channelId={channelId}
          onOpenActions={onOpenActions}
          onSendAgain={onSendAgain}
          isMyMessage={message.user.id === ssoId}
          isFirstOfDay={dayOf(message) !== dayOf(before)}
        />
      )}
      sending={messages.findLast(({ status }) => status === 'sending')?.id}
      start={messages.length > 0 ? <PaymentReminder isHost={isHost} /> : null}
      onLoadOlder={onLoadOlder}
      testID={resolveTestID(testIDs.screens.messageChatStream.messageListContainer)}
    />
  )
}
