/*
 * Lets the guest choose between paying the whole sum now and paying a part now and the rest on a
 * later date. The choice lives in the store, where other parts of the checkout read it; the
 * credits section, for one, withdraws applied credits when part payment is chosen. The sums, the
 * date and the hint come ready formatted from `useSplitPaymentCheckout`, so nothing is calculated
 * here.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { setSplitPaymentVariant } from 'app/screens/NewBooking/checkoutSlice'
import { selectSplitPaymentVariant } from 'app/screens/NewBooking/newBookingSelectors'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { CheckoutRadioButton } from './CheckoutRadioButton'
import { useSplitPaymentCheckout } from './useSplitPaymentCheckout'

const ids = testIDs.screens.checkout

/** Everything now, or a part now and the rest later. */
export function HowToPaySection() {
  const dispatch = useDispatch()
  const variant = useAppSelector(selectSplitPaymentVariant)
  // A listing without the `full_service` field counts as not being one.
  const isFullService = Boolean(useAppSelector(selectActiveListing).full_service?.active)
  const split = useSplitPaymentCheckout()
  // Short names for the two sums, in the order in which they are charged.
  const [first, second] = [split.formattedFirstSumWithFee, split.formattedSecondSum]
  const date = split.formattedSplitPaymentChargeDate

  // Full-service listings start with part payment, whatever was chosen before. The effect doesn't
  // depend on the variant, so it sets a starting value and no more: a guest who then picks full
  // payment keeps it until the section mounts again or the flag changes.
  useEffect(() => {
    if (isFullService) dispatch(setSplitPaymentVariant(SplitPaymentVariant.PayPart))
  }, [isFullService, dispatch])

  // Both buttons compare with the same stored variant, so at most one is selected. The values for
  // the hint are matched to the text by position: the full-service text takes three, first sum,
  // second sum and date, while the other has the fee as its second. Swapping two of them still
  // compiles, as they are all formatted texts, and would show the guest a wrong sum.
  return (
    <View testID={resolveTestID(ids.chooseHowToPayContainer)}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized('screens.checkout.label.choose_how_to_pay')}
      </Text>
      <View role="radiogroup" style={styles.group}>
        <CheckoutRadioButton
          isSelected={variant === SplitPaymentVariant.PayFull}
          onPress={() => dispatch(setSplitPaymentVariant(SplitPaymentVariant.PayFull))}
          label={localizedWithArgs(
            'screens.checkout.label.pay_in_full_amount',
            split.formattedTotal,
          )}
        />
        <Divider variant="extraSmall" />
        <CheckoutRadioButton
          isSelected={variant === SplitPaymentVariant.PayPart}
          onPress={() => dispatch(setSplitPaymentVariant(SplitPaymentVariant.PayPart))}
          label={localized('screens.checkout.label.pay_part_now')}
          hintText={
            isFullService
              ? localizedWithArgs(
                  'screens.checkout.hint.pay_today_new_without_fee',
                  first,
                  second,
                  date,
                )
              : localizedWithArgs(
                  'screens.checkout.hint.pay_today_new',
                  first,
                  split.formattedFee,
                  second,
                  date,
                )
          }
        />
      </View>
      <Text style={styles.hint} testID={resolveTestID(ids.splitPaymentCheckoutHint)}>
        {split.hintLabel}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { ...typography.body2M, marginBottom: 16 },
  group: {
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
  },
  hint: { ...typography.caption2, color: colorTokens.gray600, marginTop: 16 },
})
