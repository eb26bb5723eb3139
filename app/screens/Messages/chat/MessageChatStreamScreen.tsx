import {
  useFocusEffect,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useAttachmentsNotice } from 'app/screens/Messages/attachments/useAttachmentsNotice'
import { selectFallbackInbox } from 'app/screens/Messages/messagesSelectors'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ChatMessageList } from './ChatMessageList'
import { MaintenanceError } from './MaintenanceError'
import { MessageActionsSheet } from './MessageActionsSheet'
import { MessageChatHeader } from './MessageChatHeader'
import { MessageInputArea } from './MessageInputArea'
import { useStreamClient } from './StreamClientProvider'
import { useChatMessages, type ChatListMessage } from './useChatMessages'
import { useMessageChatHeader } from './useMessageChatHeader'
import { useSystemMessageListener } from './useSystemMessageListener'

/** The live chat about a booking. */
export function MessageChatStreamScreen() {
  const dispatch = useDispatch()
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>()
  const { channel, isOffline, reconnect } = useStreamClient()
  const isUnavailable = useAppSelector(selectFallbackInbox)
  const header = useMessageChatHeader()
  // If neither the chat nor its booking could be loaded, one error is enough.
  const hasAllFailed = (isOffline || isUnavailable) && header.hasBookingLoadFailed
  const isReadable = channel && (isOffline || !isUnavailable)
  const { messages, loadOlder, send, sendAgain, drop, ssoId } = useChatMessages(header.booking)

  useFocusEffect(
    useCallback(() => {
      dispatch(getProfileTransactRequest())
    }, [dispatch]),
  )
  // If the chat connects after an outage, the marketplace's server has probably recovered, too.
  const loadHeader = useEffectEvent(
    () => void (header.hasBookingLoadFailed && header.reloadBooking()),
  )
  useEffect(() => {
    if (channel) loadHeader()
  }, [channel])
  function retry() {
    if (header.hasBookingLoadFailed) header.reloadBooking()
    reconnect()
  }
  useSystemMessageListener(channel, header.bookingId)
  useAttachmentsNotice()

  const openActions = useCallback(
    ({ id, text, user, status }: ChatListMessage) =>
      openGenericSheet(
        <MessageActionsSheet
          message={text}
          isSender={user.id === ssoId}
          report={() => navigate('WhyReportingScreen', { messageId: id })}
          discard={status === 'failed' ? () => drop([id]) : undefined}
        />,
        {
          title: localized('screens.message_chat.stream.message_actions.title'),
          roundedTopCorners: true,
          showHandle: false,
          showCloseButton: true,
          containerStyle: styles.actions,
          isDestructive: status === 'failed',
        },
      ),
    [navigate, ssoId, drop],
  )

  return (
    <ScreenContainer>
      <KeyboardAvoidingContainer>
        <MessageChatHeader header={header} hideBookingHeader={hasAllFailed} />
        {isOffline || hasAllFailed ? (
          <LoadFailure onRetry={retry} style={!isReadable && styles.missing} />
        ) : isUnavailable ? (
          <MaintenanceError />
        ) : (
          !channel && <BouncyLoader />
        )}
        {channel && (
          // Hidden, not unmounted, behind an error: the user's input stays.
          <View style={isReadable ? styles.conversation : styles.hidden}>
            <ChatMessageList
              messages={messages}
              ssoId={ssoId}
              isHost={!header.viewAsGuest}
              channelId={channel.id}
              onOpenActions={openActions}
              onLoadOlder={loadOlder}
              onSendAgain={sendAgain}
            />
            <MessageInputArea header={header} channelId={channel.id} onSend={send} />
          </View>
        )}
      </KeyboardAvoidingContainer>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  actions: { paddingVertical: 12 },
  missing: { flex: 1, justifyContent: 'center' },
  conversation: { flex: 1 },
  hidden: { display: 'none' },
})
