import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { selectFallbackInbox } from 'app/screens/Messages/messagesSelectors'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ChatMessageList } from './ChatMessageList'
import { MaintenanceError } from './MaintenanceError'
import { MessageChatHeader } from './MessageChatHeader'
import { MessageInputArea } from './MessageInputArea'
import { useStreamClient } from './StreamClientProvider'
import { useConversation } from './useConversation'
import { useMessageChatHeader } from './useMessageChatHeader'
import { useSystemMessageListener } from './useSystemMessageListener'

/** The live chat about a booking. */
export function MessageChatStreamScreen() {
  const dispatch = useDispatch()
  const { channel } = useStreamClient()
  const isUnavailable = useAppSelector(selectFallbackInbox)
  const header = useMessageChatHeader()
  const { messages, send, ssoId } = useConversation(header.activeBooking)

  useFocusEffect(
    useCallback(() => {
      dispatch(getProfileTransactRequest())
    }, [dispatch]),
  )
  useSystemMessageListener(channel, header.bookingId)

  if (!channel && !isUnavailable) {
    return (
      <ScreenContainer>
        <BouncyLoader />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer>
      <KeyboardAvoidingContainer offsetCoefficient={0}>
        <MessageChatHeader header={header} />
        {isUnavailable ? (
          <MaintenanceError />
        ) : (
          <>
            <ChatMessageList messages={messages} ssoId={ssoId} />
            <MessageInputArea onSend={send} />
          </>
        )}
      </KeyboardAvoidingContainer>
    </ScreenContainer>
  )
}
