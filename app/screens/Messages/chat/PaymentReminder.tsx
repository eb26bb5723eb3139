import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SecurityIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** A reminder above the oldest message, not to pay outside the marketplace. */
export function PaymentReminder({ isHost }: { isHost: boolean }) {
  const { openHostSafety } = useLinking()
  return (
    <View style={styles.box}>
      <SecurityIcon color={colorTokens.gray600} />
      <Text
        style={styles.text}
        testID={resolveTestID(testIDs.screens.inbox.messageChat.paymentReminderLabel)}
      >
        {localized(`messages_chat.payment_reminder.${isHost ? 'host' : 'guest'}`)}
        {isHost && ' '}
        {isHost && (
          <Text role="link" style={styles.link} onPress={() => void openHostSafety()}>
            {localized('messages_chat.payment_reminder_link.host')}
          </Text>
        )}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    marginBottom: 24,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.gray100,
  },
  text: { ...typography.body2M, flex: 1, color: colorTokens.gray600 },
  link: { textDecorationLine: 'underline' },
})
