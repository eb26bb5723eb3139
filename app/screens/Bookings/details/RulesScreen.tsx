import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { selectKnownBooking } from 'app/records/bookings/bookingsSelectors'
import { hostRulesMutator } from 'app/records/listings/hostRules'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { selectInvitation } from 'app/screens/Bookings/rsvpSelectors'
import { Rule } from 'app/screens/Bookings/Rule'
import { useAppSelector } from 'app/session/useAppSelector'

/** The rules of a booked space, or of the one where an event takes place. */
export function RulesScreen() {
  const { params } = useRoute<RouteProp<BookingsParams, 'RulesScreen'>>()
  const listing = useAppSelector((state) =>
    'pid' in params
      ? selectInvitation(state, params.pid).event?.listing
      : selectKnownBooking(state, params.bookingId)?.details?.listing,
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
