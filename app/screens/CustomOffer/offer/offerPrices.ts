/*
 * Turns a quote and the host's entered amounts into rows and totals for display. The rental and
 * the summary are added up here from the entries, the charges, the add-ons and the menu, whereas
 * the payout and the payment take their totals from the quote. The summary's rows are reused at
 * the top of both breakdowns, followed by the gratuity and the rows that concern only one side.
 */
import { shiftDecimal } from 'app/basics/shiftDecimal'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import { getChargeLines } from 'app/records/bookings/charges'
import { openPrepaidMenuSheet } from 'app/records/prices/explainingSheets'
import { getSplitFee } from 'app/records/prices/receipt/getSplitFee'
import type { PriceRow } from 'app/records/prices/receipt/PriceBlock'
import { getSpaceRentalTotalLabel } from 'app/records/prices/spaceRental'
import type { AmountValue } from 'app/screens/CustomOffer/customOfferPayload'

const ids = testIDs.screens.manageBooking.customOfferCheckout
const details = textsUnder('manage_booking.booking_details')
const checkout = textsUnder('manage_booking.custom_offer.checkout')

/** Leaves out the rows that don't apply. */
const compact = (...rows: (PriceRow | false)[]) => rows.filter((row) => row !== false)
/**
 * Adds in whole cents to avoid floating-point remainders: 0.1 and 0.2 become 10 + 20 = 30 and give
 * 0.3, where plain addition gives 0.30000000000000004. Without amounts the result is 0.
 */
const sum = (...amounts: number[]) =>
  Math.round(amounts.reduce((total, amount) => total + amount * 100, 0)) / 100

type Offer = {
  quote: PendingContracts
  /**
   * The entries as the form holds them; getOfferPrices converts them to numbers.
   */
  values: { customSubtotal: AmountValue; customCleaningTotal: AmountValue }
  isFSV: boolean
  /** Undefined if the offer has no add-ons. */
  addOnsTotal?: number
}

/** The prices of an offer: the space rental, the summary, the host's payout and the guest's payment. */
export function getOfferPrices({ quote, values, isFSV, addOnsTotal }: Offer) {
  // The guest's and the host's figures are split off, so that sums holds just the common ones.
  // Without a master contract each figure falls back to 0.
  const { guest, host, ...sums } = quote.master?.calculations ?? {}
  const { included_items_guest: menu = 0, gratuity_amount: gratuity = 0 } = sums
  const gratuityPercent = shiftDecimal(sums.gratuity_rate ?? 0, 2)
  // Number turns an empty entry into 0, so a cleared field doesn't make the totals NaN.
  const subtotal = Number(values.customSubtotal)
  const cleaning = Number(values.customCleaningTotal)
  const spaceRentalTotal = sum(subtotal, cleaning)
  const spaceRentalTotalLabel = getSpaceRentalTotalLabel({
    isFSV,
    spaceRentalTotal,
    skipVenueString: false,
  })

  // An add-ons total of 0 still gets a row; only undefined leaves it out. Charges and the menu
  // need a price above 0. The summary's total is the sum of exactly these rows, so a row added
  // here also raises it.
  const summaryRows = compact(
    {
      label: spaceRentalTotalLabel,
      price: spaceRentalTotal,
      testID: ids.payoutSpaceRentalTotalContainer,
    },
    ...getChargeLines(sums).filter(({ price }) => price > 0),
    addOnsTotal !== undefined && {
      label: details('add_ons_total'),
      price: addOnsTotal,
      testID: ids.payoutAddOnsTotalContainer,
    },
    // As on the guest's receipt, the total of the rental doesn't include it.
    menu > 0 && {
      label: localized('components.price_details.prepaid_menu.subtitle'),
      price: menu,
      onPress: openPrepaidMenuSheet,
    },
  )
  // False unless both the amount and the percentage are above 0; compact then drops it. It isn't
  // one of the summary's rows, so the summary's total doesn't contain it.
  const gratuityRow = gratuity > 0 &&
    gratuityPercent > 0 && {
      label: localizedWithArgs('list_item.price_details.flat_rate.staff_gratuity', gratuityPercent),
      price: gratuity,
    }
  /** The first rows of both the payout and the payment. */
  const shared = compact(...summaryRows.map(({ label, price }) => ({ label, price })), gratuityRow)
  // Marked with minus because the fee reduces what the host gets. The row is kept even if the fee
  // is 0.
  const feeRow = { label: details('service_fee'), price: host?.fee ?? 0, minus: true }
  const taxes = guest?.total_tax_amount ?? 0
  const splitFee = getSplitFee(quote.master)
  // With a subtotal of 100, cleaning of 20, add-ons of 30 and no charges or menu, the rental is
  // 120 and the summary 150. The payout and the payment aren't derived from their rows. The shared
  // rows carry only a label and a price, so the summary's test IDs and press handlers don't recur
  // in them.
  return {
    spaceRentalTotalLabel,
    spaceRentalCosts: {
      total: spaceRentalTotal,
      breakdown: compact(
        { label: details('subtotal'), price: subtotal, testID: ids.spaceRentalSubtotalContainer },
        cleaning > 0 && { label: details('cleaning'), price: cleaning },
      ),
    },
    summaryItems: { total: sum(...summaryRows.map(({ price = 0 }) => price)), prices: summaryRows },
    gratuityRow,
    feeRow,
    payout: {
      breakdown: [...shared, feeRow],
      total: { label: checkout('your_payout'), price: host?.payout ?? 0 },
    },
    payment: {
      breakdown: compact(
        ...shared,
        { label: localized('components.processing_bottom_sheet.title'), price: guest?.fee ?? 0 },
        taxes > 0 && { label: details('taxes'), price: taxes },
        splitFee > 0 && {
          label: localized('screens.checkout.label.pay_part_now_line_item'),
          price: splitFee,
        },
      ),
      total: { label: checkout('guest_payout'), price: guest?.payment ?? 0 },
    },
  }
}
