/*
 * Shows a saved card, or a placeholder asking for one, as the content of a checkout radio button.
 * Selection and presses are passed through to that button, so the parent decides what a tap does.
 * The card details sit inside `ReplayMask`, while the arrow stays outside it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { CreditCardIconNew, ForwardArrowIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import type { PaymentCard } from 'app/services/profile/profile'
import { typography } from 'app/theme/typography'
import { CardMark } from './CardMark'
import { CheckoutRadioButton } from './CheckoutRadioButton'

const ids = testIDs.components.payment

type Props = {
  isSelected: boolean
  onSelect: () => void
  /** Missing if the guest has no card, or the chosen one was deleted. */
  card?: PaymentCard | null
  withOutlinedContainer?: boolean
  /**
   * The arrow is a hint for the eye only; it has no press handler of its own, and a tap on it
   * counts as a tap on the row.
   */
  showArrowIcon?: boolean
}

/**
 * Selection and card are independent: the component does not clear `isSelected` when the card is
 * missing, so the parent must do that.
 */
export const CreditCard = ({
  isSelected,
  onSelect,
  card,
  withOutlinedContainer,
  showArrowIcon = false,
}: Props) => (
  <CheckoutRadioButton
    isSelected={isSelected}
    onPress={onSelect}
    withOutlinedContainer={withOutlinedContainer}
  >
    <View style={styles.row}>
      <ReplayMask style={[styles.card, !card && styles.noCard]}>
        {card ? <ChosenCard card={card} /> : <Placeholder />}
      </ReplayMask>
      {showArrowIcon && (
        <ForwardArrowIcon width={8} height={15} testID={resolveTestID(ids.paymentArrowIcon)} />
      )}
    </View>
  </CheckoutRadioButton>
)

/**
 * Copes with incomplete cards. Missing parts of the name are dropped along with their space, so a
 * card without a brand shows just its last digits. The expiry needs both month and year, and is
 * not padded: 4 and 2030 give "4/2030".
 */
function ChosenCard({ card }: { card: PaymentCard }) {
  const { brand, last4, exp_month, exp_year } = card
  // Both lines of text carry this same test ID, so a lookup by it can find two elements.
  const label = resolveTestID(ids.paymentCreditCardLabel)
  return (
    <>
      <CardMark card={card} />
      <View>
        <Text style={typography.body1M} testID={label}>
          {[brand, last4].filter(Boolean).join(' ')}
        </Text>
        {!!exp_month && !!exp_year && (
          <Text style={typography.body1} testID={label}>
            {`${exp_month}/${exp_year}`}
          </Text>
        )}
      </View>
    </>
  )
}

const Placeholder = () => (
  <>
    <CreditCardIconNew />
    <Text style={typography.body1M} testID={resolveTestID(ids.choosePaymentCreditCardLabel)}>
      {localized('booking.payment_v2.cc_placeholder')}
    </Text>
  </>
)

/**
 * `noCard` comes after `card` in the style array and narrows the gap from 14 to 8 for the
 * placeholder.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  noCard: { gap: 8 },
})
