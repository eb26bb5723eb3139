import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { selectKnownBooking } from 'app/records/bookings/bookingsSelectors'
import { selectActiveRsvp } from 'app/screens/Bookings/rsvpSelectors'
import { hostRulesMutator } from 'app/records/listings/hostRules'
import { useAppSelector } from 'app/session/useAppSelector'
import { Rule } from 'app/screens/Bookings/Rule'

/** The rules of a booked space; those of the open invitation where no booking is named. */
export function RulesScreen() {
  const { params } = useRoute<RouteProp<BookingsParams, 'RulesScreen'>>()
  const bookingId = params?.bookingId
  const listing = useAppSelector((state) =>
    bookingId
      ? selectKnownBooking(state, bookingId)?.details?.listing
      : selectActiveRsvp(state).listing,
  )
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.column}>
        {hostRulesMutator(listing, true).content.map(
          ({ subtitle, data, showRecordingProhibition }) => (
            <Rule
              key={subtitle}
              title={subtitle}
              data={data}
              showRecordingProhibition={showRecordingProhibition}
            />
          ),
        )}
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  column: { gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
})
