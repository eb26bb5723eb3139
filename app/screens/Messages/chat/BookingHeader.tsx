import { StyleSheet, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { useIsKeyboardOpen } from 'app/components/layout/useIsKeyboardOpen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import {
  localizeEventAttendancePlaceholder,
  localizeEventDescriptionPlaceholder,
} from 'app/i18n/listingLabels'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { DotSeparatedList } from 'app/screens/Messages/DotSeparatedList'
import { getBookingInformation, type BookingChatSummary } from 'app/screens/Messages/inboxThread'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { MessageChatHeaderState } from './useMessageChatHeader'

const ids = testIDs.screens.inbox.messageChat

const Summary = ({ summary }: { summary: BookingChatSummary }) => (
  <View style={styles.summary} testID={resolveTestID(ids.bookingHeaderInfoContainer)}>
    <View style={styles.image}>
      <CloudinaryImage
        imageId={summary.bookingImage ?? ''}
        width={48}
        height={48}
        testID={resolveTestID(ids.bookingImage)}
      />
    </View>
    <View style={styles.column}>
      <DotSeparatedList
        items={[
          { text: summary.eventDate, style: styles.date, testID: ids.bookingDate },
          {
            text: localizeEventDescriptionPlaceholder(summary.eventDescription),
            style: styles.part,
            testID: ids.eventDescription,
          },
          {
            text: localizeEventAttendancePlaceholder(summary.numOfAttendance),
            style: styles.part,
            testID: ids.numOfAttendees,
          },
        ]}
      />
      <BookingStatusPill
        bookingType={summary.objState}
        status={summary.bookingStatus}
        testID={resolveTestID(ids.bookingStatus) ?? undefined}
      />
    </View>
  </View>
)

/** A summary of the booking, which links to it. Hidden while the keyboard is open. */
export function BookingHeader({ header }: { header: MessageChatHeaderState }) {
  const locale = useUserLocale()
  const summary = getBookingInformation(header.booking, locale)
  if (useIsKeyboardOpen()) return null
  if (header.hasBookingLoadFailed) {
    return <LoadFailure onRetry={header.reloadBooking} style={[styles.row, styles.failure]} />
  }
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      disabled={header.isBookingLoading}
      onPress={header.onViewBookingPress}
      style={styles.row}
      testID={resolveTestID(ids.bookingHeaderContainer)}
    >
      {summary?.eventDescription && !header.isBookingLoading ? (
        <Summary summary={summary} />
      ) : (
        <Spinner />
      )}
      <ForwardArrowIcon testID={resolveTestID(ids.bookingHeaderArrowIcon)} />
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: colorTokens.baseWhite,
  },
  failure: { paddingVertical: 0 },
  summary: { flex: 1, flexDirection: 'row', gap: 12 },
  image: { width: 48, height: 48, borderRadius: radiusTokens.rounded6, overflow: 'hidden' },
  column: { flex: 1, minHeight: 48, justifyContent: 'space-between', paddingVertical: 2 },
  date: corvantiaTypography.SmallBold,
  part: { ...corvantiaTypography.Small, fontSize: 12 },
})
