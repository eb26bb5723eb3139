import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { whenVisible } from 'app/platform/device/appState'
import {
  selectConversation,
  selectIsLoading,
  selectReadOnlyMode,
} from 'app/screens/Messages/messagesSelectors'
import { getMessageIdle, postMessageRead } from 'app/screens/Messages/messagesSlice'
import { startConversationPolling } from 'app/screens/Messages/pollingWorkers'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { Conversation } from './Conversation'
import { MaintenanceError } from './MaintenanceError'
import { MessageChatFooter } from './MessageChatFooter'
import { MessageChatHeader } from './MessageChatHeader'
import { useMessageChatHeader } from './useMessageChatHeader'

/** The conversation about a booking without a live chat: stored by the marketplace's server, and polled. */
export function MessageChat() {
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const header = useMessageChatHeader()
  const isLoading = useAppSelector(selectIsLoading)
  const { bookingId } = header
  const isReadOnly = useAppSelector((state) => selectReadOnlyMode(state, bookingId))
  const { thread, hasFailed } = useAppSelector((state) => selectConversation(state, bookingId))

  useFocusEffect(
    useCallback(() => {
      dispatch(startConversationPolling({ bookingId }))
      dispatch(getProfileTransactRequest())
      return () => void dispatch(getMessageIdle({ bookingId }))
    }, [dispatch, bookingId]),
  )
  useMarkRead(bookingId)

  return (
    <ScreenContainer edges={['top']} style={{ paddingBottom: Math.max(bottom, 20) }}>
      <KeyboardAvoidingContainer>
        <MessageChatHeader header={header} hideBookingHeader={header.hasBookingLoadFailed} />
        <Conversation header={header} isLoadingMessages={isLoading} />
        {isReadOnly ? (
          // If nothing could be loaded, `Conversation` already shows an error.
          (thread.thread || !hasFailed) && <MaintenanceError isBelow />
        ) : (
          // The recipient is unknown until the booking has loaded.
          <MessageChatFooter
            bookingId={bookingId}
            isWaiting={!header.booking || header.isBookingLoading}
          />
        )}
      </KeyboardAvoidingContainer>
    </ScreenContainer>
  )
}

/** Marks new messages as read while the user sees them. */
function useMarkRead(bookingId: string) {
  const dispatch = useDispatch()
  const { thread } = useAppSelector((state) => selectConversation(state, bookingId)).thread
  const ssoId = useAppSelector(ssoIdSelector)
  useFocusEffect(
    useCallback(() => {
      function markRead() {
        for (const { msg_id = '', is_read = true, from, to } of thread?.msgs ?? []) {
          const fromSsoId = from?.sso_id ?? 'none'
          if (is_read || fromSsoId === ssoId) continue
          const toSsoId = to?.sso_id ?? 'none'
          dispatch(postMessageRead({ messageId: msg_id, toSsoId, fromSsoId }))
        }
      }
      return whenVisible(markRead)
    }, [dispatch, thread, ssoId]),
  )
}
