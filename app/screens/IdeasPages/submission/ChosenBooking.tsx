/*
 * Frames the booking card in its static form, so it shows the booking without reacting to taps,
 * and draws a line beneath it to set it off from the step's content.
 */
import { StyleSheet, View } from 'react-native'
import type { UgcEligibleBooking } from 'app/screens/IdeasPages/ideasRecords'
import { colorTokens } from 'app/theme/colorTokens'
import { IdeasBookingItemCard } from './IdeasBookingItemCard'

/** The selected booking, at the top of the later steps. */
export const ChosenBooking = ({ booking }: { booking: UgcEligibleBooking }) => (
  <View style={styles.frame}>
    <IdeasBookingItemCard booking={booking} isStatic />
  </View>
)

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 4, borderBottomWidth: 1, borderBottomColor: colorTokens.gray300 },
})
