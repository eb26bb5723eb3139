/*
 * Renders what an invitation says about its event: state, title, time and organizer, all taken
 * from the one record that the parent passes in. The schedule is computed once and goes both to
 * the time panel and to the calendar entry, so the two agree. Nothing is loaded or stored here;
 * the handler for saving the event is passed down to the time panel.
 */
import { StyleSheet, Text, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { AlertPill } from 'app/screens/Bookings/AlertPill'
import { AvatarPanel, displayGuestName } from 'app/screens/Bookings/AvatarPanel'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { TitleLink } from 'app/screens/Bookings/panels/TitleLink'
import { getEventSchedule, type PublicBooking } from 'app/screens/Bookings/publicBooking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** The event of an invitation, and its organizer. */
export function InviteDetails({ pid, invitation }: { pid: string; invitation: PublicBooking }) {
  const { _id, guest, public_fields, space } = invitation
  // The fallback object allows for a record without public fields; title and notes are then
  // undefined.
  const { guest_title: title, guest_notes: notes } = public_fields ?? {}
  const schedule = getEventSchedule(invitation)
  // The zone is read from the booking's end. Its `id` goes into the calendar entry, its `name` to
  // the time panel.
  const { timezone } = invitation.end ?? {}

  // The tap is tracked first, so it counts even if adding the event fails. An empty title falls
  // back to the first name, but the notes go in as they are, without the default text that the
  // organizer panel shows.
  function saveEvent() {
    TrackBookingAction('invite-calendar', false, true, _id)
    return addToCalendar({
      title: title || guest?.name?.first,
      notes,
      address: space?.address,
      schedule,
      timeZone: timezone?.id,
    })
  }

  // `obj_state` drives both the pill and the calendar button: any called-off text, turned into a
  // boolean, hides the button.
  return (
    <>
      <AlertPill state={invitation.obj_state} />
      <Text style={styles.invited}>{localized('attendee_invite.label.invited_text')}</Text>
      <TitleLink
        listingId={invitation.listing_id}
        from={ScreenKeys.AttendeeInviteScreen}
        invitationId={pid}
        testID={resolveTestID(testIDs.screens.attendeeInvite.guestNameLabel)}
      >
        {displayGuestName(title, guest?.name?.first)}
      </TitleLink>
      <DateTimePanel
        schedule={schedule}
        timezone={timezone?.name}
        addToCalendar={saveEvent}
        hideAddCalendar={!!getCalledOffText(invitation.obj_state)}
      />
      <View style={styles.organizer}>
        <AvatarPanel
          imgId={guest?.avatar_id}
          name={guest?.name?.first}
          notes={notes || localized('attendee_invite.avatar_panel.notes')}
          subheading={localized('attendee_invite.avatar_panel.organizer')}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  invited: { ...typography.headline1M, marginBottom: 4, color: colorTokens.purple600 },
  organizer: { marginTop: 20 },
})
