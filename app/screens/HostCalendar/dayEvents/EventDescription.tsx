/*
 * Draws the text of one entry in the list of a day, in one of two forms chosen by `blockEvent`. A
 * blocked time has its summary as the title and a line with the blocked days. A booking has a
 * title and status from `bookingDetails`, an avatar and up to two facts. The component keeps no
 * state and draws only what its props give it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { getBookingStateDetails } from './getBookingStateDetails'

type Props = {
  blockEvent: boolean
  summary?: string
  /** The first and the last day of a longer block. */
  blockedDays?: string
  /**
   * Required for a blocked time too, although nothing of it is read in that case.
   */
  bookingDetails: ReturnType<typeof getBookingStateDetails>
  avatarId?: string | null
  useType?: string | null
  /**
   * Shown as it comes, so it has to be formatted already. If it is empty, its dot is left out too.
   */
  bookingAmount?: string
}

/** What an entry is about: a blocked time, or a booking with its guest and the host's payout. */
export function EventDescription({
  blockEvent,
  summary = '',
  blockedDays = '',
  bookingDetails,
  avatarId,
  useType,
  bookingAmount = '',
}: Props) {
  const title = blockEvent ? summary : bookingDetails.title
  // Empty parts are dropped before joining, so a block without `blockedDays` shows the label
  // alone, with no trailing comma. Each fact of a booking brings its own dot and has its text as
  // the key, so `useType` and `bookingAmount` mustn't be equal.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text
          style={styles.title}
          testID={resolveTestID(testIDs.screens.hostCalendar.eventList.eventSummaryLabel)}
        >
          {title}
        </Text>
        {!blockEvent && <Avatar imageId={avatarId} width={24} height={24} />}
      </View>
      {blockEvent ? (
        <Text style={styles.text}>
          {[localized('host_calendar.event_list.blocked_time'), blockedDays]
            .filter(Boolean)
            .join(', ')}
        </Text>
      ) : (
        <View style={styles.facts}>
          {!!bookingDetails.bookingType && (
            <BookingStatusPill
              status={bookingDetails.bookingState}
              bookingType={bookingDetails.bookingType}
            />
          )}
          {[useType, bookingAmount].filter(Boolean).map((fact) => (
            <View key={fact} style={styles.facts}>
              <View style={styles.dot} />
              <Text style={styles.fact}>{fact}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * In `title`, `flexShrink` and `minWidth: 0` let a long title shrink, so that it doesn't push the
 * avatar out of the row.
 */
const styles = StyleSheet.create({
  block: { gap: 4, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...corvantiaTypography.Medium, flexShrink: 1, minWidth: 0 },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dot: {
    width: 2,
    height: 2,
    marginHorizontal: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray600,
  },
  fact: { ...corvantiaTypography.SmallBold, color: colorTokens.gray600 },
})
