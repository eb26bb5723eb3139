/*
 * Offers the ways to split the price and stores the guest's choice for this listing. Two values in
 * the store make up one choice here: the split variant and the payment method. The radio buttons
 * are derived from both, and `choose` writes both where needed, so that they keep showing a single
 * selected option. The amounts and dates arrive already formatted from `useSplitPaymentCheckout`.
 */
import { Fragment, useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import {
  setSplitPaymentVariant,
  setPaymentMethod,
  suggestSplitPayment,
} from 'app/records/bookingInProgress/checkoutSlice'
import { selectChosenPaymentMethod } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  paymentMethods,
  type PaymentMethod,
} from 'app/records/bookingInProgress/payment/paymentMethods'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import { useOfferedPaymentMethods } from 'app/records/bookingInProgress/payment/useOfferedPaymentMethods'
import {
  selectSplitPaymentPermitted,
  selectSplitPaymentVariant,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { CheckoutRadioButton } from './CheckoutRadioButton'
import { useSplitPaymentCheckout } from './useSplitPaymentCheckout'

const ids = testIDs.screens.checkout

type Props = { listingId: string; listing: ListingDetails }

/** The choice between paying in full, in two parts, or in instalments with a credit service such as Klarna. */
export function HowToPaySection({ listingId, listing }: Props) {
  const dispatch = useDispatch()
  const variant = useAppSelector((state) => selectSplitPaymentVariant(state, listingId))
  // A listing without `full_service` counts as not full service. This value decides both the
  // automatic suggestion and the wording of the hint.
  const isFullService = Boolean(listing.full_service?.active)
  const split = useSplitPaymentCheckout(listingId)
  const [first, second] = [split.formattedFirstSumWithFee, split.formattedSecondSum]
  const date = split.formattedSplitPaymentChargeDate

  const chosen = useAppSelector((state) => selectChosenPaymentMethod(state, listingId))
  // True while an instalment method is chosen. The variant is then `PayFull` too, so without this
  // check the button for paying in full would appear selected together with the instalments.
  const isDeferred = paymentMethods[chosen].choice !== null
  // Decides just whether the option to pay in parts is drawn; the other options do not depend on
  // it.
  const canSplit = useAppSelector((state) => selectSplitPaymentPermitted(state, listingId))
  const { deferred } = useOfferedPaymentMethods(listingId)

  /**
   * Instalments cover the full amount, and replace another payment method such as the wallet. An option that is
   * chosen after them is paid by card.
   */
  function choose(newVariant: SplitPaymentVariant, newMethod?: PaymentMethod) {
    // The variant is written in every case, since instalments also need it set back to `PayFull`
    // if the guest had chosen to pay in parts.
    dispatch(setSplitPaymentVariant({ listingId, variant: newVariant }))
    // The method stays untouched when the guest moves between paying in full and in parts, so a
    // wallet chosen elsewhere survives. After instalments it has to change: choosing `PayPart`
    // then stores 'card', or the instalment option would stay selected.
    if (newMethod || isDeferred)
      dispatch(setPaymentMethod({ listingId, paymentMethod: newMethod ?? 'card' }))
  }

  // Dispatching must wait until after rendering, hence the effect. It runs on mount, and again if
  // the listing changes or turns out to be full service once its details are there. For other
  // listings nothing is suggested.
  useEffect(() => {
    if (isFullService) dispatch(suggestSplitPayment({ listingId }))
  }, [isFullService, dispatch, listingId])

  // The two hints take different arguments in a fixed order: first sum, second sum and date for
  // full service, but first sum, fee, second sum and date otherwise. Each instalment option
  // compares its method with the chosen one and passes `PayFull` along with it. The dividers
  // belong to the option below them, so an absent option leaves no stray line.
  return (
    <View testID={resolveTestID(ids.chooseHowToPayContainer)}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized('screens.checkout.label.choose_how_to_pay')}
      </Text>
      <View role="radiogroup" style={styles.group}>
        <CheckoutRadioButton
          isSelected={variant === SplitPaymentVariant.PayFull && !isDeferred}
          onPress={() => choose(SplitPaymentVariant.PayFull)}
          label={localizedWithArgs(
            'screens.checkout.label.pay_in_full_amount',
            split.formattedTotal,
          )}
        />
        {canSplit && (
          <>
            <Divider variant="extraSmall" />
            <CheckoutRadioButton
              isSelected={variant === SplitPaymentVariant.PayPart && !isDeferred}
              onPress={() => choose(SplitPaymentVariant.PayPart)}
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
          </>
        )}
        {deferred.map(({ method, label, hint }) => (
          <Fragment key={method}>
            <Divider variant="extraSmall" />
            <CheckoutRadioButton
              isSelected={method === chosen}
              onPress={() => choose(SplitPaymentVariant.PayFull, method)}
              label={localized(label)}
              hintText={localized(hint)}
            />
          </Fragment>
        ))}
      </View>
      <Text style={styles.hint} testID={resolveTestID(ids.splitPaymentCheckoutHint)}>
        {split.hintLabel}
      </Text>
    </View>
  )
}

/**
 * The border and padding belong to the group as a whole, which is why its radio buttons are used
 * without their own outline.
 */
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
