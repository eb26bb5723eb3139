/*
 * Draws one booking as a panel whose content depends on two things: whether the viewer is its
 * guest or its host, and whether it stands in the upcoming list. The details are read once, with
 * defaults for missing parts, and reduced to a few flags that pick the rows, labels and test IDs.
 * The handlers below share `bookingId` and mostly report an analytics event before they act. The
 * only local state is the loading flag that covers the panel while the event goes to the calendar.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Divider } from 'app/components/layout/Divider'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { FlagIcon, PeopleIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { getBookingChannelId, type BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers, BookingObjectStates } from 'app/records/bookings/bookingStates'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { AlertPill } from 'app/screens/Bookings/AlertPill'
import { AvatarPanel } from 'app/screens/Bookings/AvatarPanel'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { ListingPanel } from 'app/screens/Bookings/ListingPanel'
import { Panel } from 'app/screens/Bookings/panels/Panel'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { useLinking } from 'app/services/links/useLinking'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.manageBooking.components.bookingInfoCard

/**
 * `isUpcoming` comes from the open tab of the list, not from the dates of the booking, so the
 * panel never compares times itself.
 */
type Props = { booking: BookingBundle; isUpcoming: boolean }

/** A booking in the lists of `BookingsScreen`, with the actions of its guest or its host. */
export function BookingPanel({ booking, isUpcoming }: Props) {
  const { changeReferrerSource } = useScreenTracking()
  const { openMapsURL } = useLinking()
  // True only while `saveEvent` waits for the calendar; it puts the loader into the panel.
  const [isLoading, setIsLoading] = useState(false)
  // The selector yields a function, which the host's activity row calls with the tag of the
  // booking.
  const nameActivity = useAppSelector(selectActivityTranslator)
  const { details = {} } = booking
  // `attendees` gets no default, because the guest count row tells a missing number from 0.
  const { booking_id: bookingId = '', schedule = [], listing, attendees } = details
  // Any `view_as` other than GUEST, even a missing one, gives the host's view.
  const isGuest = details.view_as === BookingIdentifiers.GUEST
  // The other party of the booking: a guest sees the host's picture, name and phone, a host sees
  // the guest's.
  const other = isGuest ? details.host : details.guest
  const address = details.space?.address ?? ''
  // An invitation counts as existing once it has a title that isn't empty. This one flag picks the
  // label, the test ID and the target of the invite button, so the three can't disagree.
  const hasInvite = Boolean(details.public_fields?.guest_title)
  // In this state the invite button stays only if an invitation exists already: the guest can
  // still manage it, but can't start a new one from here.
  const isCancelling = details.obj_state === BookingObjectStates.UnderReview
  // The hook takes undefined for a missing channel, so a null from `getBookingChannelId` is
  // converted.
  const openConversation = useNavigateToMessageThread(
    bookingId,
    getBookingChannelId(booking) ?? undefined,
  )

  // The second argument is true for the host, so the same event names serve both sides of a
  // booking.
  const track = (type: string) => TrackBookingAction(type, !isGuest, false, bookingId)

  // Passed to `DateTimePanel`, which hides its calendar action for bookings that aren't upcoming.
  // The loader goes up before the wait and comes down once `addToCalendar` has resolved.
  async function saveEvent() {
    track('calendar')
    setIsLoading(true)
    await addToCalendar({
      title: listing?.title,
      address,
      schedule,
      timeZone: details.timezone?.id,
    })
    setIsLoading(false)
  }

  // Reachable only from the guest's `AddressPanel`, since the host's view has no address row. The
  // result of opening the map is not awaited.
  function getDirections() {
    track('directions')
    void openMapsURL(address)
  }

  function selectMessages() {
    track('messages')
    openConversation()
  }

  function selectBookings() {
    track('booking')
    // Only the id is passed on, not the booking that is held here.
    Navigate('BookDetailsScreen', { bookingId })
  }

  // An existing invitation opens its menu, otherwise the screen to create one. Unlike the other
  // handlers it sends no booking event; the path to a new invitation sets the referrer source
  // instead.
  function selectInvite() {
    if (hasInvite) {
      Navigate('InviteMenuBottomScreen', { bookingId })
    } else {
      // Set before the navigation, so that the source is not changed only after the next screen
      // was requested.
      changeReferrerSource(referrerSources.UpcomingBookingsInviteButton)
      Navigate('CreateInviteScreen', { bookingId })
    }
  }

  // Builds the key from the list and the side. A guest's completed booking gives
  // `booking_panel.completed_guest.message_host`, so each key passed in needs both an `upcoming_`
  // and a `completed_` text.
  const text = (key: 'guest.message_host' | 'host.message_guest') =>
    localized(`booking_panel.${isUpcoming ? 'upcoming' : 'completed'}_${key}`)
  /** Only upcoming bookings have test IDs. */
  const id = (name: string) => (isUpcoming ? resolveTestID(name) : undefined)

  // Guests get the address row, hosts the activity and guest count. An upcoming booking shows the
  // address row even while the address is empty, a completed one only with an address. `attendees`
  // is compared with undefined, so a count of 0 still has its row. The invite button calls
  // `resolveTestID` directly because it is drawn for upcoming bookings only.
  return (
    <Panel testID={id(testIDs.screens.bookings.bookingDetailsContainer)}>
      {isLoading && <ScreenLoader />}
      <AlertPill state={details.obj_state} side={details.view_as} />
      <ListingPanel
        listingImgId={listing?.cover_img_id}
        listingId={listing?.listing_id}
        title={listing?.title}
      />
      <Divider variant="extraSmall" />
      <View style={styles.rows}>
        <AvatarPanel
          imgId={other?.avatar_id}
          name={joinNames(other?.name?.first, other?.name?.last).trim()}
          hidePanel
        >
          {!!other?.phone && (
            <Text
              style={typography.body2Long}
              testID={id(isGuest ? ids.hostPhoneNumber : ids.guestPhoneNumber)}
            >
              {other.phone}
            </Text>
          )}
          <LinkButton
            onPress={selectMessages}
            containerStyle={styles.link}
            testID={id(isGuest ? ids.messageHostButton : ids.messageGuestButton)}
          >
            {isGuest ? text('guest.message_host') : text('host.message_guest')}
          </LinkButton>
        </AvatarPanel>
        <DateTimePanel
          schedule={schedule}
          timezone={details.timezone?.name}
          addToCalendar={saveEvent}
          hideAddCalendar={!isUpcoming}
          condensed
        />
        {isGuest && (isUpcoming || !!address) && (
          <AddressPanel
            fullAddress={address}
            getDirections={getDirections}
            hideDirections={!isUpcoming}
            hidePanel
            hideMap
          />
        )}
        {!isGuest && !!details.tags?.activity && (
          <View style={styles.row}>
            <FlagIcon color={colorTokens.gray900} />
            <Text style={styles.text} testID={id(ids.activityLabel)}>
              {nameActivity(details.tags.activity)}
            </Text>
          </View>
        )}
        {!isGuest && attendees !== undefined && (
          <View style={styles.row}>
            <PeopleIcon color={colorTokens.gray900} />
            <Text style={styles.text} testID={id(ids.attendeesNumberLabel)}>
              {localizedCount('booking_panel.guest_count', attendees)}
            </Text>
          </View>
        )}
      </View>
      {isGuest && isUpcoming && (hasInvite || !isCancelling) && (
        <PrimaryButton
          onPress={selectInvite}
          containerStyle={styles.button}
          testID={resolveTestID(hasInvite ? ids.manageInviteButton : ids.inviteGuestButton)}
        >
          {localized(`booking_panel.button.${hasInvite ? 'manage_invite' : 'invite_guest'}`)}
        </PrimaryButton>
      )}
      <OutlinedButton
        onPress={selectBookings}
        containerStyle={styles.button}
        testID={id(ids.bookingDetailsButton)}
      >
        {localized('booking_panel.button.booking_details')}
      </OutlinedButton>
    </Panel>
  )
}

/**
 * The space between rows comes from `gap`, so a row that is left out leaves no hole. `flex: 1` on
 * the text makes long labels wrap beside their icon.
 */
const styles = StyleSheet.create({
  rows: { gap: 16, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { ...typography.body2Long, flex: 1 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
  button: { marginTop: 12 },
})
