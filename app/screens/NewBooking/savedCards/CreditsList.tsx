/*
 * Requests the user's credits whenever the screen gains focus and shows the balance from the store
 * as a section of its own. The request and the display meet only in the store, so a new balance
 * appears through the selector.
 */
import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LocaleCurrencies } from 'app/basics/enumerations'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectTotalCredits, getProfileCredits } from 'app/records/cards/cardsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { PaymentsSection } from './PaymentsSection'

/** The balance of the user's credits. Hidden while it is 0. */
export function CreditsList() {
  const dispatch = useDispatch()
  // Runs before the early return, as hooks must, so the credits are requested even while nothing
  // is shown and the section can appear later. The void makes the callback return undefined and
  // not the result of dispatch.
  useOnScreenFocus(useCallback(() => void dispatch(getProfileCredits()), [dispatch]))
  const balance = useAppSelector(selectTotalCredits)
  // Also covers a balance that isn't known yet, so no empty section is drawn before it arrives.
  if (!balance) return null
  return (
    <PaymentsSection
      title={localized('account_edit.payments.credits_list.header')}
      description={localized('account_edit.payments.credits_list.description')}
    >
      <View style={styles.row}>
        <Text style={styles.label}>{localized('account_edit.payments.credits_list.title')}</Text>
        <Text style={styles.balance}>{localizedCurrencyNative(balance, LocaleCurrencies.USD)}</Text>
      </View>
    </PaymentsSection>
  )
}

/**
 * The label may shrink and wrap when space is short, while the balance keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginVertical: 8 },
  label: { ...typography.body2, flexShrink: 1 },
  balance: { ...typography.body2M, color: colorTokens.green900 },
})
