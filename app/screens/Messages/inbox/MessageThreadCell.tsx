import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { useClock } from 'app/components/calendar/useClock'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { localizeEventDescriptionPlaceholder } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { DotSeparatedList } from 'app/screens/Messages/DotSeparatedList'
import type { InboxThread } from 'app/screens/Messages/inboxThread'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { DoubleImageView } from './DoubleImageView'
import { formatDate } from './formatDate'

const ids = testIDs.screens.inbox

type Props = { item: InboxThread }

/** A row of the inbox. Memoised: a change of one row doesn't re-render the others. */
export const MessageThreadCell = memo(function MessageThreadCell({ item }: Props) {
  const channel = item.channelId ?? undefined
  const openThread = useNavigateToMessageThread(item.bookingId, channel)
  const time = useClock(() => formatDate(item))
  if (!item.bookingId) return null
  // The server is still opening the chat.
  const isWaiting = item.streamEnabled && !channel
  const [small, regular] = item.isRead
    ? [typography.body1, typography.body2]
    : [typography.body1M, typography.body2M]

  return (
    <TouchableOpacity
      role="button"
      disabled={isWaiting}
      activeOpacity={opacityTokens.active}
      onPress={openThread}
      style={[styles.row, isWaiting && styles.waiting]}
    >
      {item.isRead ? (
        <View style={styles.read} />
      ) : (
        <LabelledImage text={localized('spoken.unread')} style={styles.unread} />
      )}
      <View style={styles.images}>
        <DoubleImageView
          listingCloudinaryId={item.listingImageId}
          avatarCloudinaryId={item.theirImageId}
        />
      </View>
      <View style={styles.column} testID={resolveTestID(ids.sentMessageContainer)}>
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            style={[regular, styles.name]}
            testID={resolveTestID(ids.sentMessageSenderNameLabel)}
          >
            {item.theirName}
          </Text>
          {isWaiting && <Spinner style={styles.spinner} />}
          <Text style={[small, styles.time]} testID={resolveTestID(ids.sentMessageDateLabel)}>
            {time}
          </Text>
        </View>
        <Text numberOfLines={1} style={regular} testID={resolveTestID(ids.sentMessageLabel)}>
          {item.lastMessage}
        </Text>
        <View style={styles.event}>
          <DotSeparatedList
            items={[
              {
                text: localizeEventDescriptionPlaceholder(item.useType),
                style: styles.quiet,
                testID: ids.bookingEventTypeLabel,
              },
              {
                text: item.bookingDatesStr,
                style: styles.quiet,
                testID: ids.bookingEventTimeLabel,
              },
            ]}
          />
        </View>
        <BookingStatusPill
          bookingType={item.bookingEnumType}
          status={item.bookingType}
          testID={resolveTestID(ids.bookingStatusTextLabel) ?? undefined}
        />
      </View>
    </TouchableOpacity>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14, paddingRight: 16 },
  waiting: { opacity: 0.5 },
  unread: {
    // Beside the centre of the photo.
    alignSelf: 'flex-start',
    width: 6,
    height: 6,
    marginTop: 25,
    marginLeft: 16,
    marginRight: 4,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple800,
  },
  read: { width: 10, height: 10, marginLeft: 16 },
  images: { alignSelf: 'flex-start', marginTop: 4, marginRight: 16 },
  column: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  spinner: { marginLeft: 8 },
  // A long name shrinks to make room for it.
  time: { flexGrow: 1, flexShrink: 0, marginLeft: 8, textAlign: 'right' },
  event: { marginTop: 1, marginBottom: 4 },
  quiet: { ...typography.body2, color: colorTokens.gray600 },
})
