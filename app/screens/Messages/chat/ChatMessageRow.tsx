import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { ConversationDate } from 'app/components/messages/ConversationDate'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { VisuallyHidden } from 'app/components/text/VisuallyHidden'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { formatTimeOfDay } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { formatDateByType } from 'app/i18n/timeUtils'
import { AlertIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { MessageAttachments } from 'app/screens/Messages/attachments/MessageAttachments'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { MessageText } from './MessageText'
import type { ChatListMessage } from './useChatMessages'

const ids = testIDs.screens.messageChatStream.components

const NotDeliveredError = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    hitSlop={8}
    onPress={onPress}
    style={styles.notDelivered}
  >
    <AlertIcon width={16} height={16} color={colorTokens.red800} />
    <Text
      style={styles.notDeliveredText}
      testID={resolveTestID(ids.messageHeader.notDeliveredLabel)}
    >
      {localized('screens.message_chat.stream.not_delivered')}
    </Text>
    <Text style={[styles.notDeliveredText, styles.again]}>
      {localized('components.load_failure.try_again')}
    </Text>
  </TouchableOpacity>
)

type Props = {
  message: ChatListMessage
  channelId: string
  isMyMessage: boolean
  onOpenActions: (message: ChatListMessage) => void
  onSendAgain: (message: ChatListMessage) => void
  /** Shows the date above the message. */
  isFirstOfDay: boolean
}

/** A message of the live chat. */
export const ChatMessageRow = memo((props: Props) => {
  const { message, channelId, isMyMessage, isFirstOfDay, onOpenActions, onSendAgain } = props
  const { attachments, created_at, status, text, type, user } = message
  // The marketplace itself has no avatar.
  const hasNoAvatar = type === 'system' && !user.avatar_id
  const hasFailed = status === 'failed'
  const time = formatTimeOfDay(created_at)
  const openActions = () => onOpenActions(message)
  return (
    <View style={styles.block}>
      {isFirstOfDay && (
        <ConversationDate
          conversationDate={formatDateByType(created_at, LocalesFormatting.MonthDayYearPretty)}
          testID={resolveTestID(ids.dateSeparator.label)}
        />
      )}
      {hasFailed && <NotDeliveredError onPress={() => onSendAgain(message)} />}
      <View style={styles.row}>
        {!isMyMessage && !hasNoAvatar && (
          <Avatar
            imageId={user.avatar_id ?? null}
            width={32}
            height={32}
            testID={resolveTestID(ids.avatar.image)}
          />
        )}
        <View style={styles.column}>
          <VisuallyHidden>{isMyMessage ? localized('spoken.you') : user.name}</VisuallyHidden>
          {(text || attachments.length === 0) && (
            <Pressable accessible={false} tabIndex={-1} onLongPress={openActions}>
              <MessageText text={text} disabled={hasFailed} isMyMessage={isMyMessage} />
            </Pressable>
          )}
          {attachments.length > 0 && (
            <MessageAttachments
              // Remounts when the chat service adds a link preview after the message was sent.
              key={attachments.length}
              message={message}
              channelId={channelId}
              isMyMessage={isMyMessage}
            />
          )}
          {/* For keyboards and screen readers, which have no long press. */}
          <TouchableOpacity
            role="button"
            aria-label={`${time}, ${localized('screens.message_chat.stream.message_actions.title')}`}
            activeOpacity={opacityTokens.active}
            hitSlop={6}
            onPress={openActions}
            style={isMyMessage && styles.myTime}
          >
            <Text style={styles.time} testID={resolveTestID(ids.messageFooter.creationDate)}>
              {time}
            </Text>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  )
})
ChatMessageRow.displayName = 'ChatMessageRow'

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  block: { paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  column: { flex: 1, minWidth: 0, gap: 4 },
  time: { ...typography.caption2M, color: colorTokens.gray600 },
  myTime: { alignSelf: 'flex-end' },
  notDelivered: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    paddingBottom: 4,
  },
  again: { textDecorationLine: 'underline' },
  notDeliveredText: { ...corvantiaTypography.TinyBold, color: colorTokens.red800 },
})
