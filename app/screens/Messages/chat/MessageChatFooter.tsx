import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { useAppRateTrigger } from 'app/session/useAppRateTrigger'
import { selectConversation } from 'app/screens/Messages/messagesSelectors'
import { postMessage } from 'app/screens/Messages/messagesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = { bookingId: string; isWaiting: boolean }

/** Where messages of a conversation are written that the server keeps. */
export function MessageChatFooter({ bookingId, isWaiting }: Props) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const [text, setText] = useState('')
  const { outgoing } = useAppSelector((state) => selectConversation(state, bookingId))
  const unsent = outgoing.status === 'failed' ? outgoing.text : ''

  const [returned, setReturned] = useState('')
  if (unsent !== returned) {
    setReturned(unsent)
    // Whatever was written since then stays.
    if (unsent) setText(text ? `${unsent}\n${text}` : unsent)
  }
  useEffect(() => {
    if (unsent) tellFailure()
  }, [unsent])

  function send() {
    if (!text) return
    dispatch(postMessage({ bookingId, text }))
    setText('')
    checkBookingAndSendAppRate(bookingId)
  }
  return (
    <MessageTextInput
      messageText={text}
      setMessageText={setText}
      onPressSendMessage={send}
      disabled={!text || isWaiting || outgoing.status === 'sending'}
      testID={resolveTestID(testIDs.screens.inbox.messageChat.messageTextInput)}
    />
  )
}
