import { StyleSheet, View } from 'react-native'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'

/** Drawn only above an event that doesn't take place, or not for the user. */
export function CalledOffPill({ state = '' }: { state?: string }) {
  const status = getCalledOffText(state)
  if (!status) return null
  return (
    <View style={styles.pill}>
      <BookingStatusPill status={status} bookingType={state} />
    </View>
  )
}

const styles = StyleSheet.create({ pill: { marginBottom: 12 } })
