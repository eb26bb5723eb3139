/*
 * Draws one entry of a conversation in one of two forms. A user's message is a row with the avatar
 * first and, beside it, a line with name and time above the text. A system message is a grey box
 * with an icon and the text. `Message` picks the form from `isSystemMessage` and hands nothing but
 * the text to `MessagePrompt`.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { DescriptionText } from 'app/components/text/DescriptionText'
import { formatTimeOfDay } from 'app/i18n/dateTexts'
import { CalendarIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

const { message: ids, systemMessage } = testIDs.components

type Props = {
  /** Written by the system: only the text shows. */
  isSystemMessage?: boolean
  message?: string
  avatarId?: string | null
  username?: string
  /** In the server's format. */
  sentTime: string
  /**
   * Set on the row of a user's message only. The text of a system message has a fixed ID of its
   * own.
   */
  testID?: string
}

/** A message with its author and time. */
export function Message({
  isSystemMessage = false,
  message = '',
  avatarId,
  username = '',
  sentTime,
  testID,
}: Props) {
  // Returns before the time is formatted, so `sentTime` has no effect here, although the type
  // requires it.
  if (isSystemMessage) return <MessagePrompt messagePrompt={message} />
  return (
    <View style={styles.row} testID={testID}>
      <Avatar imageId={avatarId} width={32} height={32} />
      <View style={styles.content} testID={resolveTestID(ids.messageContentContainer)}>
        <View style={styles.line}>
          <Text selectable style={styles.name} testID={resolveTestID(ids.senderNameLabel)}>
            {username}
          </Text>
          <DescriptionText
            selectable
            style={styles.time}
            testID={resolveTestID(ids.timeMessageSentLabel)}
          >
            {formatTimeOfDay(sentTime)}
          </DescriptionText>
        </View>
        <DescriptionText
          selectable
          style={corvantiaTypography.Large}
          testID={resolveTestID(ids.messageValueLabel)}
        >
          {message}
        </DescriptionText>
      </View>
    </View>
  )
}

const MessagePrompt = ({ messagePrompt }: { messagePrompt: string }) => (
  <View style={styles.prompt}>
    <CalendarIcon />
    <Text style={styles.promptText} testID={resolveTestID(systemMessage.systemMessageValueLabel)}>
      {messagePrompt}
    </Text>
  </View>
)

/**
 * The components above read these constants only when they render, which is after the whole module
 * has run.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `content` takes the width that the avatar of 32 and the gap of 16 leave. `flexShrink` lets a
 * long name wrap instead of pushing the time out of the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  content: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { ...corvantiaHeadlines.H6, flexShrink: 1 },
  time: { color: colorTokens.gray600 },
  prompt: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  promptText: { ...corvantiaTypography.Medium, flex: 1, color: colorTokens.gray600 },
})
