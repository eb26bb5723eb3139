import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { MessageTextInput } from 'app/components/messages/MessageTextInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { useAppRateTrigger } from 'app/screens/ManageBooking/useAppRateTrigger'
import { selectUnsentMessage } from 'app/screens/Messages/messagesSelectors'
import { postMessage } from 'app/screens/Messages/messagesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Where messages of a conversation are written that the server keeps. */
export function MessageChatFooter({ isWaiting }: { isWaiting: boolean }) {
  const dispatch = useDispatch()
  const { checkBookingAndSendAppRate } = useAppRateTrigger()
  const [text, setText] = useState('')
  const unsent = useAppSelector(selectUnsentMessage)

  const [returned, setReturned] = useState('')
  if (unsent !== returned) {
    setReturned(unsent)
    // Whatever was written since then stays.
    if (unsent && !text) setText(unsent)
  }
  useEffect(() => {
    if (unsent) NotifyUser(localized('common.exceptions.something_went_wrong'), 'danger')
  }, [unsent])

  function send() {
    if (!text) return
    dispatch(postMessage(text))
    setText('')
    checkBookingAndSendAppRate()
  }
  return (
    <MessageTextInput
      messageText={text}
      setMessageText={setText}
      onPressSendMessage={send}
      disabled={!text || isWaiting}
      testID={resolveTestID(testIDs.screens.inbox.messageChat.messageTextInput)}
    />
  )
}
