/*
 * Shows the card that useBookingCard finds for the booking, or a prompt to choose one if there is
 * none. The row doesn't navigate by itself: a tap calls the parent's callback. The card's mark and
 * text lie inside the ReplayMask, the heading and the arrow outside it.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { formatCreditCard } from 'app/i18n/creditCards'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { useBookingCard } from 'app/records/bookings/useBookingCard'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { CardMark } from './payment/CardMark'

const ids = testIDs.components.payment

type Props = {
  bookingId: string
  /**
   * Without it the row looks the same, but a tap does nothing.
   */
  navigateToPaymentScreen?: () => void
  /**
   * Goes on the outer view around heading and row, so a caller can set the spacing without
   * touching the border.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** The card that pays for a change or an offer. A tap opens the list of cards. */
export function PaymentMethodRow({ bookingId, navigateToPaymentScreen, containerStyle }: Props) {
  // May be empty, and then the mark is left out and the label becomes the prompt. The label's test
  // ID changes as well, so a test can tell the two states apart without reading the text. A card
  // without last4 is formatted with an empty text in its place.
  const card = useBookingCard(bookingId)
  return (
    <View style={containerStyle}>
      <Text
        role="heading"
        aria-level={2}
        style={styles.title}
        testID={resolveTestID(ids.paymentTitle)}
      >
        {localized('booking.payment.title')}
      </Text>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        onPress={navigateToPaymentScreen}
        style={styles.row}
        testID={resolveTestID(ids.paymentContainer)}
      >
        <ReplayMask style={styles.card}>
          {card && <CardMark card={card} />}
          <Text
            style={legacyTheme.corvantiaTypography.Regular}
            testID={resolveTestID(
              card ? ids.paymentCreditCardLabel : ids.choosePaymentCreditCardLabel,
            )}
          >
            {card
              ? formatCreditCard(card.last4 ?? '', card.exp_month, card.exp_year)
              : localized('account_edit.payments.credits.navigation_title_checkout')}
          </Text>
        </ReplayMask>
        <ForwardArrowIcon width={8} height={15} testID={resolveTestID(ids.paymentArrowIcon)} />
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaHeadlines } = legacyTheme

/**
 * The minimum height lets the row grow with larger text. The gap in `card` separates the mark from
 * the label, and has no effect when the prompt stands alone.
 */
const styles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H6, marginBottom: 12 },
  row: {
    minHeight: 69,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded6,
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
