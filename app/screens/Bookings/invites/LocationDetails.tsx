/*
 * Renders the address, parking and house rules of an invitation's event. If the event is called
 * off, directions and parking disappear, while the address and the rules stay.
 */
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { Navigate } from 'app/navigation/navigationService'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { HostRulesButton } from 'app/screens/Bookings/panels/HostRulesButton'
import { ParkingPanel } from 'app/screens/Bookings/panels/ParkingPanel'
import type { PublicBooking } from 'app/screens/Bookings/publicBooking'
import { useLinking } from 'app/services/links/useLinking'

/** The location of an event, as far as users see it before they accept. */
export function LocationDetails({ pid, invitation }: { pid: string; invitation: PublicBooking }) {
  const { openMapsURL } = useLinking()
  const { _id, listing, space } = invitation
  // Any non-empty called-off text counts as true.
  const isCalledOff = !!getCalledOffText(invitation.obj_state)
  // Tracks the tap before leaving for the maps app; `void` marks the promise as deliberately not
  // awaited.
  const getDirections = (address: string) => {
    TrackBookingAction('invite-directions', false, true, _id)
    void openMapsURL(address)
  }
  // A missing address becomes an empty string. Parking needs both an event that takes place and
  // `is_available`; otherwise the condition yields a value for which React renders nothing.
  return (
    <>
      <AddressPanel
        fullAddress={space?.address ?? ''}
        latitude={listing?.latitude}
        longitude={listing?.longitude}
        getDirections={getDirections}
        hideDirections={isCalledOff}
      />
      {!isCalledOff && listing?.parking_info?.is_available && (
        <ParkingPanel parkingInfo={listing.parking_info} />
      )}
      <HostRulesButton selectedRulesScreen={() => Navigate('RulesScreen', { pid })} />
    </>
  )
}
