/*
 * Shows a card with an icon, a message in two parts and a button that hides the toast, and hands
 * the same message to `useAnnouncement` as one string.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { hideToast } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { EventIcon } from 'app/icons/namedIcons'
import { useAnnouncement } from 'app/platform/views/announcement'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

/** The toast after a successful upload. */
export function IdeasUploadedPhotoMessage() {
  const title = localized('ideas_pages.submission.success_message_1')
  // The leading space separates the two parts both on the card, where they share a line of text,
  // and in the announcement.
  const text = ` ${localized('ideas_pages.submission.success_message_2')}`
  useAnnouncement(title + text)
  return (
    <View style={styles.card}>
      <EventIcon />
      <Text style={styles.text}>
        <Text style={typography.body2M}>{title}</Text>
        {text}
      </Text>
      <CloseButton onPress={hideToast} color={colorTokens.gray600} />
    </View>
  )
}

/**
 * `flex: 1` gives the text the width left between the icon and the button, so a long message
 * wraps.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowLg,
  },
  text: { ...typography.body2, flex: 1 },
})
