/*
 * Draws one invitation: who invites, when and where, and a button to its details. The schedule,
 * time zone and address are derived once from the event and feed both the rows and the handlers
 * for calendar and maps. Once the event is called off, a banner appears and those two actions are
 * hidden, while the details stay within reach.
 */
import { StyleSheet, Text, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { truncateText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { AvatarPanel, displayGuestName } from 'app/screens/Bookings/AvatarPanel'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { Panel } from 'app/screens/Bookings/panels/Panel'
import { getEventSchedule, type PublicBooking } from 'app/screens/Bookings/publicBooking'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.manageBooking.components.rsvpInfoCard

/** An event to which the user is invited. */
export function RsvpPanel({ rsvp }: { rsvp: PublicBooking }) {
  const { openMapsURL } = useLinking()
  // Two ids with separate uses: `_id` goes to analytics, `pid` opens the details.
  const { _id, pid = '', listing, space, guest, public_fields } = rsvp
  const schedule = getEventSchedule(rsvp)
  // An event without a start leaves `timezone` undefined, which the optional reads below allow
  // for.
  const { timezone } = rsvp.start ?? {}
  const address = space?.address ?? ''
  // The text is also the flag: if it isn't empty, the banner shows and the calendar and directions
  // are hidden.
  const calledOff = getCalledOffText(rsvp.obj_state)

  // Returns the result of `addToCalendar` to `DateTimePanel`. Unlike `BookingPanel`, this panel
  // shows no loader of its own.
  function saveEvent() {
    TrackBookingAction('rsvp-calendar', false, true, _id)
    return addToCalendar({ title: listing?.title, address, schedule, timeZone: timezone?.id })
  }

  // Opens the map by the address text; the coordinates go to `AddressPanel` only.
  function getDirections() {
    TrackBookingAction('rsvp-directions', false, true, _id)
    void openMapsURL(address)
  }

  // Stays available for an event that was called off, as the button below has no condition.
  function navigateDetail() {
    TrackBookingAction('rsvp-details', false, false, _id)
    Navigate('EventDetailsScreen', { pid })
  }

  // The title is cut with a limit of 25 before it is combined with the guest's first name, so the
  // limit doesn't count the name. A missing title becomes an empty string first.
  return (
    <Panel testID={resolveTestID(testIDs.screens.bookings.rsvpContainer)}>
      {!!calledOff && (
        <View style={styles.banner}>
          <Text style={styles.state} testID={resolveTestID(ids.alert)}>
            {calledOff}
          </Text>
        </View>
      )}
      <View style={styles.rows}>
        <AvatarPanel
          imgId={guest?.avatar_id}
          name={displayGuestName(
            truncateText(public_fields?.guest_title ?? '', 25),
            guest?.name?.first,
          )}
          hidePanel
        />
        <DateTimePanel
          schedule={schedule}
          timezone={timezone?.name}
          addToCalendar={saveEvent}
          hideAddCalendar={!!calledOff}
          condensed
        />
        <AddressPanel
          fullAddress={address}
          latitude={space?.loc?.lat}
          longitude={space?.loc?.lon}
          getDirections={getDirections}
          hideDirections={!!calledOff}
          hidePanel
          hideMap
        />
      </View>
      <PrimaryButton
        onPress={navigateDetail}
        containerStyle={styles.button}
        testID={resolveTestID(ids.viewRSVPButton)}
      >
        {localized('bookings.rsvp_panel.button_text')}
      </PrimaryButton>
    </Panel>
  )
}

/**
 * The negative margins of the banner cancel the padding of 16 in `Panel`, so it reaches the frame
 * on three sides, and the panel's hidden overflow clips it to the rounded corners. A change of
 * that padding must be repeated here.
 */
const styles = StyleSheet.create({
  banner: {
    marginTop: -16,
    marginHorizontal: -16,
    marginBottom: 16,
    paddingVertical: 8,
    backgroundColor: colorTokens.gray600,
  },
  state: {
    ...typography.body1MLong,
    color: colorTokens.baseWhite,
    letterSpacing: 2,
    textTransform: 'uppercase',
    textAlign: 'center',
  },
  rows: { gap: 16 },
  button: { marginTop: 16 },
})
