import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { selectConversation, selectDraft } from 'app/screens/Messages/messagesSelectors'
import { changeDraft, postMessage } from 'app/screens/Messages/messagesSlice'
import { useAttempt } from 'app/services/server/useAttempt'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

type Props = { bookingId: string; isWaiting: boolean }

/** The text field of a conversation without a live chat. */
export function MessageChatFooter({ bookingId, isWaiting }: Props) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const text = useAppSelector((state) => selectDraft(state, bookingId))
  const { outgoing } = useAppSelector((state) => selectConversation(state, bookingId))
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const send = () => dispatch(postMessage({ bookingId, text }))
  useAttempt(`message/${bookingId}`, text, { sent: { body: text, ssoId }, send })

  function pressSend() {
    if (!text) return
    send()
    checkBookingAndSendAppRate(bookingId)
  }
  return (
    <MessageTextInput
      messageText={text}
      setMessageText={(next) => dispatch(changeDraft({ bookingId, text: next }))}
      onPressSendMessage={pressSend}
      disabled={!text || isWaiting || outgoing !== ''}
      testID={resolveTestID(testIDs.screens.inbox.messageChat.messageTextInput)}
    />
  )
}
