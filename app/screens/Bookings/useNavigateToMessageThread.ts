import { Navigate } from 'app/navigation/navigationService'
import { selectEnvStreamEnabledFlag } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Opens the conversation about a booking: the live chat where there is one, else the messages. */
export function useNavigateToMessageThread(bookingId = '', channelId?: string) {
  const isChatEnabled = useAppSelector(selectEnvStreamEnabledFlag)
  return () => {
    if (isChatEnabled && channelId) {
      const screen = 'MessageChatStreamScreen'
      Navigate('StreamMessagesStack', { screen, params: { bookingId }, channelId })
    } else {
      Navigate('MessageChatScreen', { bookingId })
    }
  }
}
