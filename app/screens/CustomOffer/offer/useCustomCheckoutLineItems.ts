import { useState } from 'react'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { openGratuitySheet } from 'app/records/prices/explainingSheets'
import type { ExtraPayment } from 'app/records/prices/receipt/PriceBlock'
import { isInvitationState } from 'app/screens/CustomOffer/isInvitationState'
import type { PriceBreakdown } from 'app/screens/CustomOffer/PriceBreakdownBottomSheeet'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { useAddOnStrings } from 'app/screens/UpdateBooking/useAddOnStrings'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { getOfferPrices } from './offerPrices'

const ids = testIDs.screens.manageBooking.customOfferCheckout
const dark = { color: colorTokens.gray900 }
const plain = [legacyTheme.corvantiaTypography.Regular, dark]

/** The price tables of an offer, and the breakdowns of the payout and the payment for a sheet. */
export function useCustomCheckoutLineItems() {
  const { openBottomSheet } = useBottomSheet()
  const { bookingId, booking, isFSV, values } = useCustomOfferQuote()
  const { customOfferQuote: quote } = useCustomOffer(bookingId)
  const addOns = useAddOnStrings(booking, { quote })
  const [bottomSheetPrices, setBottomSheetPrices] = useState<PriceBreakdown>()
  const hasAddOns = addOns.formattedAddOnsItems.length > 0
  const addOnsTotal = hasAddOns ? addOns.totalAddOnsPrice : undefined
  const prices = getOfferPrices({ quote, values, isFSV, addOnsTotal })
  const { gratuityRow, feeRow, payout, payment } = prices

  const openBreakdown = (breakdown: PriceBreakdown) => () => {
    setBottomSheetPrices(breakdown)
    openBottomSheet(BottomSheetNames.PriceBreakdown)
  }
  const payoutItems: ExtraPayment[] = [
    ...(gratuityRow ? [{ ...gratuityRow, onPress: openGratuitySheet, style: plain }] : []),
    { ...feeRow, style: plain },
    { ...payout.total, onPress: openBreakdown(payout), testID: ids.payoutYourPayoutContainer },
    {
      ...payment.total,
      onPress: openBreakdown(payment),
      style: dark,
      testID: ids.payoutGuestWillPayContainer,
    },
  ]

  const rental = findContract(quote.children, ContractTypes.SpaceRental)?.meta?.risk
  return {
    ...prices,
    payoutItems,
    bottomSheetPrices,
    addOns,
    hostSocialEventPolicyAgreementRequired:
      isInvitationState(booking.details?.obj_state) &&
      rental?.host_social_events_policy_agreement_required === true &&
      !rental.host_social_events_policy_accepted,
  }
}
