import { useRoute, type RouteProp } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { NotFound } from 'app/components/text/NotFound'
import { localized } from 'app/i18n/localized'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { BookingObjectStates } from 'app/records/bookings/bookingStates'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { AlertPill } from 'app/screens/Bookings/AlertPill'
import { AvatarPanel, displayGuestName } from 'app/screens/Bookings/AvatarPanel'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { HeroPicture } from 'app/screens/Bookings/panels/HeroPicture'
import { HostRulesButton } from 'app/screens/Bookings/panels/HostRulesButton'
import { ArrivalPanel, WifiInstructions } from 'app/screens/Bookings/panels/InstructionPanels'
import { ParkingPanel } from 'app/screens/Bookings/panels/ParkingPanel'
import { TitleLink } from 'app/screens/Bookings/panels/TitleLink'
import {
  getEventSchedule,
  type GuestListEntry,
  type PublicBooking,
} from 'app/screens/Bookings/publicBooking'
import { useInvitation } from 'app/screens/Bookings/useInvitation'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { GuestListPanel } from './GuestListPanel'

/** The details of an event, for invited users. */
export function EventDetailsScreen() {
  const { pid } = useRoute<RouteProp<BookingsParams, 'EventDetailsScreen'>>().params
  const { event, guestList, myAnswer, hasFailed, isNotFound, load } = useInvitation(pid)
  return (
    <ScreenContainer edges={[]}>
      {isNotFound ? (
        <NotFound message={localized('attendee_invite.gone')} goBack={GoBack} />
      ) : event ? (
        <Event
          pid={pid}
          event={event}
          guestList={guestList}
          hasDeclined={myAnswer === 'not_going'}
        />
      ) : hasFailed ? (
        <View style={styles.failure}>
          <LoadFailure onRetry={load} />
        </View>
      ) : (
        <BouncyLoader />
      )}
    </ScreenContainer>
  )
}

type Props = {
  pid: string
  event: PublicBooking
  guestList: GuestListEntry[]
  /** A user who has declined no longer sees the guest list, the arrival instructions and the Wi-Fi password. */
  hasDeclined: boolean
}

function Event({ pid, event, guestList, hasDeclined }: Props) {
  const { openMapsURL } = useLinking()
  const { listing, space, guest, public_fields } = event
  const { guest_title: title, guest_notes: notes } = public_fields ?? {}
  const address = space?.address ?? ''
  const schedule = getEventSchedule(event)
  const { timezone } = event.end ?? {}
  const isCalledOff = !!getCalledOffText(event.obj_state)

  const track = (type: string) => TrackBookingAction(`rsvp-${type}`, false, true, event.booking_id)

  function saveEvent() {
    track('calendar')
    return addToCalendar({
      title: title || guest?.name?.first,
      notes,
      address,
      schedule,
      timeZone: timezone?.id,
    })
  }

  function getDirections() {
    track('directions')
    void openMapsURL(address)
  }

  function openListing() {
    track('listing')
    if (listing?._id) Navigate('ListingScreen', { _id: listing._id, from: ScreenKeys.Rsvp })
  }

  function openGuestList() {
    track('guestlist')
    Navigate('GuestListScreen', { pid })
  }

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <HeroPicture imageId={listing?.images?.[0]?.external_id} />
      <LinearGradient colors={[colorTokens.baseBlackAt60, 'transparent']} style={styles.shade} />
      <View style={styles.column}>
        <AlertPill state={hasDeclined ? BookingObjectStates.Declined : event.obj_state} />
        <TitleLink
          listingId={event.listing_id}
          from={ScreenKeys.EventDetailsScreen}
          testID={resolveTestID(testIDs.screens.attendeeInvite.guestNameLabel)}
        >
          {displayGuestName(title, guest?.name?.first)}
        </TitleLink>
        <DateTimePanel
          schedule={schedule}
          timezone={timezone?.name}
          addToCalendar={saveEvent}
          hideAddCalendar={isCalledOff}
        />
        <View style={styles.address}>
          <AddressPanel
            fullAddress={address}
            latitude={listing?.latitude}
            longitude={listing?.longitude}
            getDirections={getDirections}
            hideDirections={isCalledOff}
            hidePanel
          />
        </View>
        <AvatarPanel
          imgId={guest?.avatar_id}
          name={guest?.name?.first}
          notes={notes || localized('event_details.avatar_panel.notes')}
          subheading={localized('event_details.avatar_panel.organizer')}
        />
        {!hasDeclined && guestList.length > 0 && (
          <GuestListPanel guestList={guestList} selectedGuestList={openGuestList} />
        )}
        {!isCalledOff && listing?.parking_info?.is_available && (
          <ParkingPanel parkingInfo={listing.parking_info} />
        )}
        {!hasDeclined && (
          <>
            <ArrivalPanel arrivalInstruction={space?.getting_there} />
            <WifiInstructions wifiInstructions={space?.wifi_instructions} />
          </>
        )}
        <HostRulesButton selectedRulesScreen={() => Navigate('RulesScreen', { pid })} />
        <OutlinedButton onPress={openListing}>
          {localized('event_details.button.view_listing')}
        </OutlinedButton>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center' },
  shade: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 30,
    pointerEvents: 'none',
  },
  column: { padding: 16, paddingBottom: 32 },
  address: {
    marginVertical: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: colorTokens.gray300,
  },
})
