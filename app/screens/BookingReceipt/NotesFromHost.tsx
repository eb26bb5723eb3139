/*
 * Shows the host's message under a heading. It doesn't check for an empty text, so the caller has
 * to leave the component out when there is no message; otherwise the heading would stand alone.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The host's message with an offer or a change. */
export const NotesFromHost = ({ hostMessage }: { hostMessage: string }) => (
  <View style={styles.block}>
    <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
      {localized('manage_booking.booking_details.host_note')}
    </Text>
    <Text
      style={legacyTheme.corvantiaTypography.Regular}
      testID={resolveTestID(testIDs.screens.manageBooking.reviewBooking.notesFromHostMessageLabel)}
    >
      {hostMessage}
    </Text>
  </View>
)

const styles = StyleSheet.create({ block: { gap: 8 } })
