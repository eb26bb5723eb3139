import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { FAILURE, LOADING } from 'app/basics/constants'
import { Spinner } from 'app/components/buttons/Spinner'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { shortenName } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { GuestListEntry } from 'app/screens/Bookings/publicBooking'
import { selectInvitation } from 'app/screens/Bookings/rsvpSelectors'
import { getRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.guestListScreen

/** "Ann B.", or "Anonymous" unless both names are known. */
function formatName({ 'first-name': first, 'last-name': last }: GuestListEntry) {
  return first && last
    ? shortenName(first, last)
    : localized('event_details.avatar_panel.anonymous')
}

/** The organizer of an event, and the invited users. */
export function GuestList({ rsvpId }: { rsvpId: string }) {
  const dispatch = useDispatch()
  const { event, status, guestList, hasGuestListFailed } = useAppSelector((state) =>
    selectInvitation(state, rsvpId),
  )
  const hasFailed = status === FAILURE || (status !== LOADING && hasGuestListFailed)
  // After a failed refetch, the previous list stays.
  if (hasFailed && guestList.length === 0) {
    return <LoadFailure onRetry={() => dispatch(getRSVPRequest({ rsvpId }))} />
  }
  if (!event && status === LOADING) return <Spinner />
  const guest = event?.guest
  const organizer = {
    'first-name': guest?.name?.first,
    'last-name': guest?.name?.last,
    'avatar-id': guest?.avatar_id,
  }
  return (
    <View>
      <Row entry={organizer} isOrganizer />
      {guestList.map((entry, index) => (
        <Row key={entry._id ?? index} entry={entry} />
      ))}
    </View>
  )
}

const Row = ({ entry, isOrganizer = false }: { entry: GuestListEntry; isOrganizer?: boolean }) => (
  <View style={styles.row} testID={resolveTestID(ids.guestListContainer)}>
    <Avatar
      imageId={entry['avatar-id']}
      width={38}
      height={38}
      testID={resolveTestID(ids.guestImageIcon)}
    />
    <View>
      <Text style={typography.body2M} testID={resolveTestID(ids.guestNameLabel)}>
        {formatName(entry)}
      </Text>
      {isOrganizer && (
        <Text style={styles.mark} testID={resolveTestID(ids.organizerLabel)}>
          {localized('event_details.avatar_panel.organizer')}
        </Text>
      )}
      {entry.rsvp === 'going' && (
        <Text style={styles.mark} testID={resolveTestID(ids.guestAcceptedLabel)}>
          {localized('manage_booking.guest_status.accepted_accepted')}
        </Text>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  mark: { ...typography.body1MLong, color: colorTokens.gray600 },
})
