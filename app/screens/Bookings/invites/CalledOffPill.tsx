import { StyleSheet, View } from 'react-native'
import { BookingStatusPill } from 'app/screens/Bookings/BookingStatusPill'
import { writeCalledOff } from 'app/screens/Bookings/decodeBookingState'

/** Drawn only above an event that doesn't take place. */
export function CalledOffPill({ state = '' }: { state?: string }) {
  const status = writeCalledOff(state)
  if (!status) return null
  return (
    <View style={styles.pill}>
      <BookingStatusPill status={status} bookingType={state} />
    </View>
  )
}

const styles = StyleSheet.create({ pill: { marginBottom: 12 } })
