/*
 * Shows a coloured band with an icon, a message and a link to the support chat. It checks no
 * condition itself: `CreateReview` puts it in the header only for a host who may not skip the
 * review.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { AlertIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Tells a host that the review has been snoozed too often. */
export function SnoozeBlockerBanner() {
  // Opening the chat returns a result that the press handler drops with `void`; nothing here waits
  // for it.
  const { openSupportLiveChat } = useLinking()
  return (
    <View style={styles.band}>
      <AlertIcon color={colorTokens.feedbackGold} />
      <Text style={styles.text}>
        {localized('booking_review.sections.snooze_banner.has_reached_limit')}
        <Text
          role="link"
          onPress={() => void openSupportLiveChat()}
          style={styles.link}
          testID={resolveTestID(testIDs.screens.createReview.contactSupportLink)}
        >
          {localized('booking_review.sections.snooze_banner.contact_support')}
        </Text>
      </Text>
    </View>
  )
}

/**
 * The link is a `Text` inside a `Text`, so it flows with the sentence and inherits font and
 * colour, and needs only the underline.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: colorTokens.feedbackCream,
  },
  text: {
    ...legacyTheme.corvantiaTypography.SmallBold,
    flex: 1,
    color: colorTokens.feedbackGold,
  },
  link: { textDecorationLine: 'underline' },
})
