import { StyleSheet, View } from 'react-native'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'

/** Rendered only for an event that doesn't take place, or that the user has declined. */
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
