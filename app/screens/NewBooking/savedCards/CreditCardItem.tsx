/*
 * Draws one card as a radio row with its mark, brand, last digits and expiry. The row keeps no
 * selection of its own: it reports a press with the whole card and shows the check mark when its
 * parent says so.
 */
import { StyleSheet, Text } from 'react-native'
import { twoDigits } from 'app/i18n/twoDigits'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { CardMark } from 'app/screens/NewBooking/payment/CardMark'
import type { PaymentCard } from 'app/services/profile/profile'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/**
 * The parent must keep isSelected true for at most one row, as the rows form one radio group.
 */
type Props = {
  card: PaymentCard
  isSelected: boolean
  onSelectCard: (card: PaymentCard) => void
}

/** March 2027 is "03/27". */
const formatExpirationDate = (month: number, year: number) =>
  `${twoDigits(month)}/${String(year).slice(-2)}`

export function CreditCardItem({ card, isSelected, onSelectCard }: Props) {
  // Parts may be missing. Empty ones are dropped before joining, so "Visa" and "1111" give "Visa
  // 1111", while a card without a brand gives "1111" with no leading space. The expiry needs both
  // month and year; the double negation turns a 0 into false, which renders nothing, where a bare
  // 0 would be rendered itself.
  const { brand, last4, exp_month, exp_year } = card
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isSelected}
      activeOpacity={opacityTokens.active}
      onPress={() => onSelectCard(card)}
      style={styles.row}
    >
      <ReplayMask style={styles.card}>
        <CardMark card={card} width={46} />
        <Text style={typography.body2}>
          {[brand, last4].filter(Boolean).join(' ')}
          {!!exp_month && !!exp_year && (
            <Text style={styles.expiry}>{`  ${formatExpirationDate(exp_month, exp_year)}`}</Text>
          )}
        </Text>
      </ReplayMask>
      {isSelected && <DoneCheckMarkIcon />}
    </TouchableOpacity>
  )
}

/**
 * The card part takes all the free width, which pushes the check mark to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  expiry: { color: colorTokens.gray600 },
})
