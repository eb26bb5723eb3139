/*
 * Shows and announces the reason text that came with the quote, and renders nothing while there is
 * none.
 */
import { StyleSheet, Text, View } from 'react-native'
import { InfoIcon } from 'app/icons/namedIcons'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import { selectBookingInformation } from 'app/records/bookingInProgress/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** Says why the host of an instantly bookable space has to approve this booking first. */
export function InstantBookingWarning({ listingId }: { listingId: string }) {
  // The property is read after selecting, so the selector has to return an object. The component
  // also renders again when that object is replaced, even if the reason is the same.
  const reason = useAppSelector((state) =>
    selectBookingInformation(state, listingId),
  ).instantBookingFailedResponse
  // Has to stay above the early return: it is a hook, and it also gets the empty reason, so it
  // sees the change from no reason to a reason.
  useChangeAnnouncement(reason)
  if (!reason) return null
  return (
    <View role="status" style={styles.banner}>
      <InfoIcon filledIn width={28} height={28} color={colorTokens.yellow900} />
      <Text style={styles.text}>{reason}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: colorTokens.yellow200,
  },
  text: { ...typography.body1, flex: 1, color: colorTokens.yellow900 },
})
