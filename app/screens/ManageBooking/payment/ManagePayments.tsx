import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { PaymentHistory } from 'app/screens/ManageBooking/PaymentHistory'
import { legacyTheme } from 'app/theme/legacyTheme'

/** What a guest has paid for a booking, with a link to change the card for the rest. */
export function ManagePayments() {
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'ManagePayments'>>().params
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={legacyTheme.corvantiaHeadlines.H4}>
          {localized('manage_booking.manage_payments.page_title')}
        </Text>
        <PaymentHistory bookingId={bookingId} showActions />
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
})
