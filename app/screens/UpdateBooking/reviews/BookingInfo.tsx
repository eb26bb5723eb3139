/*
 * Sums up the booking under review in three centred lines: listing title, kind of event and start.
 * `getStart` first puts the start into the right time zone, then it is written out in the locale
 * that the parent passes.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { inZone, toPlaceTime } from 'app/i18n/dates'
import { localizeDateTimePanel } from 'app/i18n/dateTexts'
import { localizeEventDescriptionPlaceholder } from 'app/i18n/listingLabels'
import type { PendingReview } from 'app/services/profile/profile'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = { reviewData: PendingReview; currentLocale: string }

/** In the time zone of the space. */
function getStart({ booking }: PendingReview) {
  // Each step of the path may be absent, which leaves the zone undefined.
  const zone = booking?.start?.timezone?.id
  // Without a zone id the date goes through `toPlaceTime` instead. The booking itself may be
  // missing in that case, hence the `?.` on both sides.
  return zone ? inZone(booking?.dts_start, zone) : toPlaceTime(booking?.dts_start)
}

/** What was booked, and when. */
export const BookingInfo = ({ reviewData, currentLocale }: Props) => (
  <>
    <View style={styles.block}>
      <Text numberOfLines={1} style={[styles.text, styles.title]}>
        {reviewData.listing?.page_title}
      </Text>
      <Text style={styles.text}>{localizeEventDescriptionPlaceholder(reviewData.use_type)}</Text>
      <Text style={styles.text}>{localizeDateTimePanel(getStart(reviewData), currentLocale)}</Text>
    </View>
    <Divider />
  </>
)

/**
 * The title is limited to one line and a width of 200, so a long one is cut off and not wrapped.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 4, marginTop: 8, marginBottom: 20 },
  text: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600 },
  title: { maxWidth: 200 },
})
