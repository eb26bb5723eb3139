/*
 * Shows a day's date as a centred grey label, with the space around it built in as padding.
 */
import { StyleSheet, Text } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The date above a day's messages. */
export const ConversationDate = ({
  conversationDate,
  testID,
}: {
  /**
   * Shown unchanged, so the caller has to format it for the user.
   */
  conversationDate: string
  testID?: string
}) => (
  <Text style={styles.date} testID={testID}>
    {conversationDate}
  </Text>
)

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  date: {
    ...corvantiaTypography.SmallBold,
    color: colorTokens.gray600,
    textAlign: 'center',
    paddingTop: 12,
    paddingBottom: 24,
  },
})
