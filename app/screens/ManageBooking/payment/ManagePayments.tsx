import { ScrollView, StyleSheet, Text } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { PaymentHistory } from 'app/screens/ManageBooking/PaymentHistory'
import { useOwnBooking } from 'app/screens/ManageBooking/useOwnBooking'
import { legacyTheme } from 'app/theme/legacyTheme'

/** What a guest has paid for a booking, and the way to the card that pays the rest. */
export function ManagePayments() {
  const { isHeld, hasFailed, load } = useOwnBooking()
  if (!isHeld && hasFailed) return <BookingFailure onRetry={load} />
  if (!isHeld) return <BouncyLoader containerStyle={styles.loader} />
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={legacyTheme.corvantiaHeadlines.H4}>
          {localized('manage_booking.manage_payments.page_title')}
        </Text>
        <PaymentHistory showActions />
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  loader: { backgroundColor: legacyTheme.colors.white },
  content: { gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
})
