import { useState } from 'react'
import { shiftDecimal } from 'app/basics/shiftDecimal'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { openGratuitySheet, openPrepaidMenuSheet } from 'app/records/prices/explainingSheets'
import { getSplitFee } from 'app/records/prices/receipt/getSplitFee'
import type { ExtraPayment, PriceRow } from 'app/records/prices/receipt/PriceBlock'
import { getSpaceRentalTotalLabel } from 'app/records/prices/spaceRental'
import { isInvitationState } from 'app/screens/CustomOffer/isInvitationState'
import type { PriceBreakdown } from 'app/screens/CustomOffer/PriceBreakdownBottomSheeet'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { useAddOnStrings } from 'app/screens/UpdateBooking/useAddOnStrings'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'

const ids = testIDs.screens.manageBooking.customOfferCheckout
const details = textsUnder('manage_booking.booking_details')
const checkout = textsUnder('manage_booking.custom_offer.checkout')

/** The rows that there are. */
const present = <Row extends object>(...rows: (Row | false)[]) =>
  rows.filter((row): row is Row => row !== false)
const sum = (...amounts: number[]) =>
  Math.round(amounts.reduce((total, amount) => total + amount * 100, 0)) / 100

/** An offer as tables of prices: its own, and the two that explain what either side gets or pays. */
export function useCustomCheckoutLineItems() {
  const { openBottomSheet } = useBottomSheet()
  const { bookingId, booking, isFSV, words } = useCustomOfferQuote()
  const { customOfferQuote: quote } = useCustomOffer(bookingId)
  const addOns = useAddOnStrings(booking, { quote })
  const [bottomSheetPrices, setBottomSheetPrices] = useState<PriceBreakdown>()

  const { guest, host, ...sums } = quote.master?.calculations ?? {}
  const { included_items_guest: menu = 0, gratuity_amount: gratuity = 0 } = sums
  const gratuityPercent = shiftDecimal(sums.gratuity_rate ?? 0, 2)
  const hasAddOns = addOns.formattedAddOnsItems.length > 0
  const subtotal = Number(words.customSubtotal)
  const cleaning = Number(words.customCleaningTotal)
  const spaceRentalTotal = sum(subtotal, cleaning, menu)
  const spaceRentalTotalLabel = getSpaceRentalTotalLabel({
    isFSV,
    spaceRentalTotal,
    skipVenueString: false,
  })

  const addOnsRow = hasAddOns && { label: details('add_ons_total'), price: addOns.totalAddOnsPrice }
  const gratuityRow = gratuity > 0 &&
    gratuityPercent > 0 && {
      label: localizedWithArgs('list_item.price_details.flat_rate.staff_gratuity', gratuityPercent),
      price: gratuity,
    }
  const feeRow = { label: details('service_fee'), price: host?.fee ?? 0, minus: true }
  const taxes = guest?.total_tax_amount ?? 0
  const splitFee = getSplitFee(quote.master)
  const rentalRow = { label: spaceRentalTotalLabel, price: spaceRentalTotal }
  /** Both sides' sums begin alike. */
  const shared = present<PriceRow>(rentalRow, addOnsRow, gratuityRow)
  const payout = { label: checkout('your_payout'), price: host?.payout ?? 0 }
  const payment = { label: checkout('guest_payout'), price: guest?.payment ?? 0 }
  const explain =
    (total: typeof payout, ...breakdown: PriceRow[]) =>
    () => {
      setBottomSheetPrices({ breakdown: [...shared, ...breakdown], total })
      openBottomSheet(BottomSheetNames.PriceBreakdown)
    }
  const regular = legacyTheme.corvantiaTypography.Regular
  const dark = { color: colorTokens.gray900 }

  const rental = findContract(quote.children, ContractTypes.SpaceRental)?.meta?.risk
  return {
    spaceRentalTotalLabel,
    spaceRentalCosts: {
      total: spaceRentalTotal,
      breakdown: present<PriceRow>(
        { label: details('subtotal'), price: subtotal, testID: ids.spaceRentalSubtotalContainer },
        cleaning > 0 && { label: details('cleaning'), price: cleaning },
        menu > 0 && {
          label: localized('components.price_details.prepaid_menu.subtitle'),
          price: menu,
          onPress: openPrepaidMenuSheet,
        },
      ),
    },
    summaryItems: {
      total: sum(spaceRentalTotal, addOns.totalAddOnsPrice),
      prices: present<PriceRow>(
        { ...rentalRow, testID: ids.payoutSpaceRentalTotalContainer },
        addOnsRow && { ...addOnsRow, testID: ids.payoutAddOnsTotalContainer },
      ),
    },
    payoutItems: present<ExtraPayment>(
      gratuityRow && { ...gratuityRow, onPress: openGratuitySheet, style: [regular, dark] },
      { ...feeRow, style: [regular, dark] },
      {
        ...payout,
        onPress: explain(payout, feeRow),
        testID: ids.payoutYourPayoutContainer,
      },
      {
        ...payment,
        onPress: explain(
          payment,
          ...present<PriceRow>(
            {
              label: localized('components.processing_bottom_sheet.title'),
              price: guest?.fee ?? 0,
            },
            taxes > 0 && { label: details('taxes'), price: taxes },
            splitFee > 0 && {
              label: localized('screens.checkout.label.pay_part_now_line_item'),
              price: splitFee,
            },
          ),
        ),
        style: dark,
        testID: ids.payoutGuestWillPayContainer,
      },
    ),
    bottomSheetPrices,
    addOns,
    hostSocialEventPolicyAgreementRequired:
      isInvitationState(booking.details?.obj_state) &&
      rental?.host_social_events_policy_agreement_required === true &&
      !rental.host_social_events_policy_accepted,
  }
}
