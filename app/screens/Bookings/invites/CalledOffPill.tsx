import { StyleSheet, View } from 'react-native'
import { BookingObjectStates as States } from 'app/screens/Bookings/bookingStates'
import { BookingStatusPill } from 'app/screens/Bookings/BookingStatusPill'
import { decodeBookingState } from 'app/screens/Bookings/decodeBookingState'

const calledOff: string[] = [States.Cancelled, States.Declined, States.Expired, States.Withdrawn]

/** Tells those who are invited that the event doesn't take place, and nothing of one that does. */
export const CalledOffPill = ({ state = '' }: { state?: string }) =>
  calledOff.includes(state) && (
    <View style={styles.pill}>
      <BookingStatusPill status={decodeBookingState(state).bookingState} bookingType={state} />
    </View>
  )

const styles = StyleSheet.create({ pill: { marginBottom: 12 } })
