import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { ConversationDate } from 'app/components/messages/ConversationDate'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { localized } from 'app/i18n/localized'
import { formatDateByType } from 'app/i18n/timeUtils'
import { AlertIcon } from 'app/icons/namedIcons'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { MessageText } from './MessageText'
import type { ConversationMessage } from './useConversation'

const ids = testIDs.screens.messageChatStream.components

const NotDeliveredError = () => (
  <View style={styles.notDelivered}>
    <AlertIcon width={16} height={16} color={legacyTheme.colorsV2.red800} />
    <Text
      style={styles.notDeliveredText}
      testID={resolveTestID(ids.messageHeader.notDeliveredLabel)}
    >
      {localized('screens.message_chat.stream.not_delivered')}
    </Text>
  </View>
)

type Props = {
  message: ConversationMessage
  isMyMessage: boolean
  /** The date stands above the first message of a day. */
  isFirstOfDay: boolean
}

/** A message of the live chat. */
export const ChatMessageRow = memo(({ message, isMyMessage, isFirstOfDay }: Props) => {
  const { created_at, status, text, user } = message
  const hasFailed = status === 'failed'
  return (
    <View style={styles.block}>
      {isFirstOfDay && (
        <ConversationDate
          conversationDate={formatDateByType(created_at, LocalesFormatting.MonthDayYearPretty)}
          testID={resolveTestID(ids.dateSeparator.label)}
        />
      )}
      {hasFailed && <NotDeliveredError />}
      <View style={styles.row}>
        {!isMyMessage && (
          <Avatar
            imageId={user.avatar_id ?? null}
            width={32}
            height={32}
            testID={resolveTestID(ids.avatar.image)}
          />
        )}
        <View style={styles.column}>
          <MessageText text={text} disabled={hasFailed} isMyMessage={isMyMessage} />
          <Text
            style={[styles.time, isMyMessage && styles.myTime]}
            testID={resolveTestID(ids.messageFooter.creationDate)}
          >
            {formatDateByType(created_at, 'LT')}
          </Text>
        </View>
      </View>
    </View>
  )
})
ChatMessageRow.displayName = 'ChatMessageRow'

const { colorsV2, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  block: { paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  column: { flex: 1, gap: 4 },
  time: { ...typography.caption2M, color: colorsV2.gray600 },
  myTime: { textAlign: 'right' },
  notDelivered: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    paddingBottom: 4,
  },
  notDeliveredText: { ...corvantiaTypography.TinyBold, color: colorsV2.red800 },
})
