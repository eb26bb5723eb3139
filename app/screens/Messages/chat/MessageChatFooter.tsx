import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { selectConversation, selectDraft } from 'app/screens/Messages/messagesSelectors'
import { changeDraft, postMessage } from 'app/screens/Messages/messagesSlice'
import { useAttempt } from 'app/services/server/useAttempt'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = { bookingId: string; isWaiting: boolean }

/** Where messages of a conversation are written that the server keeps. */
export function MessageChatFooter({ bookingId, isWaiting }: Props) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const text = useAppSelector((state) => selectDraft(state, bookingId))
  const { outgoing } = useAppSelector((state) => selectConversation(state, bookingId))
  useAttempt(`message/${bookingId}`, text)

  function send() {
    if (!text) return
    dispatch(postMessage({ bookingId, text }))
    checkBookingAndSendAppRate(bookingId)
  }
  return (
    <MessageTextInput
      messageText={text}
      setMessageText={(next) => dispatch(changeDraft({ bookingId, text: next }))}
      onPressSendMessage={send}
      disabled={!text || isWaiting || outgoing !== ''}
      testID={resolveTestID(testIDs.screens.inbox.messageChat.messageTextInput)}
    />
  )
}
