import { StyleSheet, Text } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Stands above what was written on a day. */
export const ConversationDate = ({
  conversationDate,
  testID,
}: {
  conversationDate: string
  testID?: string
}) => (
  <Text style={styles.date} testID={testID}>
    {conversationDate}
  </Text>
)

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  date: {
    ...corvantiaTypography.SmallBold,
    color: colors.gray600,
    textAlign: 'center',
    paddingTop: 12,
    paddingBottom: 24,
  },
})
