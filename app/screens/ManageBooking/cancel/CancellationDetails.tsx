/*
 * Shows a cancelled booking from the viewpoint of its guest or its host: the other person, the
 * space, the refund policy, the guest's reason and the money that is left. The booking supplies
 * the pid with which the invitation is looked up, and the contract snapshot is requested by
 * booking id. The event and the snapshot count as present once they differ from what the first
 * render found, so the loader also covers copies that were already in the store. A failure is
 * shown while one of the three is still missing, and its retry goes through load.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Avatar } from 'app/components/images/Avatar'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { joinNames } from 'app/i18n/labels'
import { localized, textsUnder } from 'app/i18n/localized'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { useBooking } from 'app/records/bookings/useBooking'
import { useInvitation } from 'app/screens/Bookings/useInvitation'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { getContractSnapshot } from 'app/screens/ManageBooking/manageBookingSlice'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { GuestCancellationSummary } from './GuestCancellationSummary'
import { HostCancellationSummary } from './HostCancellationSummary'
import { RefundPolicyBox } from './RefundPolicyBox'

const AVATAR_SIZE = 90
const text = textsUnder('manage_booking.cancellation_details')

/** Null until the value is refetched: the one in the store may be older than the cancellation. */
function useLoadedSinceMount<Value>(value: Value) {
  // The state has no setter, so it holds the value of the first render for as long as the
  // component is mounted.
  const [initial] = useState(value)
  // The comparison is by identity: a refetched object counts as new even if its content is
  // unchanged, whereas the same reference keeps the result null and the loader on screen.
  return value === initial ? null : value
}

/** Why a guest cancelled a booking, and the refund or the payout that is left. */
export function CancellationDetails() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'CancellationDetails'>>().params
  const { booking, hasFailed, load: loadBooking } = useBooking(bookingId)
  // The details are absent until the booking arrives, but hooks must run on each render, so
  // useInvitation is called with a fallback pid until then.
  const { pid = '', view_as } = booking?.details ?? {}
  const invitation = useInvitation(pid)
  // This component calls invitation.load only on a retry; the first request for the event is left
  // to useInvitation.
  const event = useLoadedSinceMount(invitation.event)
  const { contractSnapshot, contractSnapshotError } = useManagedBooking(bookingId)
  const snapshot = useLoadedSinceMount(contractSnapshot)
  // A view_as other than GUEST, or none, gives the host's version of the screen.
  const isGuest = view_as === BookingIdentifiers.GUEST

  useEffect(() => {
    // The request is sent even if the store already has a snapshot. Skipping it in that case would
    // leave the old object in place, which useLoadedSinceMount turns into null, and the loader
    // would not end.
    dispatch(getContractSnapshot({ bookingId }))
  }, [dispatch, bookingId])

  function load() {
    // A booking that is already there is kept, while the event and the snapshot are requested
    // again even if just one of them failed.
    if (!booking) loadBooking()
    invitation.load()
    dispatch(getContractSnapshot({ bookingId }))
  }

  // Missing data is checked before the errors, so an error that comes in when the three values are
  // present does not replace the content. After this check TypeScript also knows that they are not
  // null.
  if (!booking || !event || !snapshot) {
    if (!hasFailed && !invitation.hasFailed && !contractSnapshotError) {
      return <BouncyLoader containerStyle={styles.loader} />
    }
    return <BookingFailure onRetry={load} />
  }

  // The event is public to anyone with its link, so it has only the initial of a last name.
  const other = isGuest ? booking.details?.host : booking.details?.guest
  // The parts of the other person are optional: a missing name goes to joinNames as undefined, and
  // a missing profession leaves out its line.
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Card>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {text('activity_card.title')}
          </Text>
          <Text style={styles.label}>
            {localized(`booking_review.titles.${isGuest ? 'host' : 'guest'}`)}
          </Text>
          <View style={styles.person}>
            <Avatar imageId={other?.avatar_id} width={AVATAR_SIZE} height={AVATAR_SIZE} />
            <View style={styles.names}>
              <Text style={styles.value}>
                {joinNames(other?.name?.first, other?.name?.last).trim()}
              </Text>
              {!!other?.profession && <Text style={styles.value}>{other.profession}</Text>}
            </View>
          </View>
          <Text style={styles.label}>{text('activity_card.space')}</Text>
          <Text style={styles.value}>{event.listing?.title}</Text>
        </Card>
        <RefundPolicyBox bookingId={bookingId} isHost={!isGuest} />
        <Card>
          <Text style={styles.label}>{text('cancellation_reason.title')}</Text>
          <Text style={styles.value}>{event.guest_reason}</Text>
        </Card>
        <Card>
          <Text style={styles.label}>{text(`summary_title.${isGuest ? 'refund' : 'payout'}`)}</Text>
          {isGuest ? (
            <GuestCancellationSummary snapshot={snapshot} />
          ) : (
            <HostCancellationSummary snapshot={snapshot} />
          )}
        </Card>
      </ScrollView>
    </ScreenContainer>
  )
}

/**
 * The gap in the card style separates the children, so the texts inside need no margins of their
 * own.
 */
const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  loader: { backgroundColor: colorTokens.baseWhite },
  content: { flexGrow: 1, gap: 20, padding: 20 },
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  heading: { ...corvantiaHeadlines.H5, marginBottom: 2 },
  label: corvantiaTypography.Medium,
  value: corvantiaTypography.Regular,
  person: { flexDirection: 'row', alignItems: 'center', gap: 20, marginBottom: 8 },
  names: { flex: 1 },
})
