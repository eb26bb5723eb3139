import { StyleSheet, View } from 'react-native'
import type { BookingSide } from 'app/records/bookings/bookingBundle'
import { BookingStatusPill } from 'app/records/bookings/BookingStatusPill'
import { getAlertText, getCalledOffText } from 'app/records/bookings/decodeBookingState'

type Props = {
  state?: string
  /** Left out for invited people, who see only that a booking is off. */
  side?: BookingSide
}

/** Rendered only if a booking is off, about to be, or unpaid: its date and address alone look as if all were well. */
export function AlertPill({ state = '', side }: Props) {
  const status = getCalledOffText(state) || (side && getAlertText(state, side))
  if (!status) return null
  return (
    <View style={styles.pill}>
      <BookingStatusPill status={status} bookingType={state} />
    </View>
  )
}

const styles = StyleSheet.create({ pill: { marginBottom: 12 } })
