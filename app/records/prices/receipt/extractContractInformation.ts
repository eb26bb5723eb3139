/*
 * Turns the contracts of a booking into the lines and totals of a receipt. The rental contract
 * supplies the price of the space and the booking's details, the master contract the other sums,
 * fees and the total; amounts for one user are looked up by the user's id. Payout lines are added
 * in display order: rental, extra charges, add-ons, included items, gratuity, then the fees for
 * the guest or the host. Nothing is formatted or summed here, and missing contracts give zeros and
 * empty values instead of an error.
 */
import { shiftDecimal } from 'app/basics/shiftDecimal'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedValue, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { getChargeLines } from 'app/records/bookings/charges'
import { openGratuitySheet, openPrepaidMenuSheet } from 'app/records/prices/explainingSheets'
import { getSpaceRentalTotalLabel } from 'app/records/prices/spaceRental'

const { spaceRental: rentalIds, price: priceIds } = testIDs.screens.manageBooking.guestReceipt

/** One line of a receipt, its amount not yet formatted. */
export type ReceiptLineItem = {
  label: string
  /**
   * Stays undefined when the contract lacks the amount, as for the subtotal without a rental.
   */
  price?: number
  /** The price of the space before additional charges. */
  isSubtotal?: boolean
  /** The amount is subtracted. */
  minus?: boolean
  /**
   * Set together with `minus`, so that a discount can be told from other deductions.
   */
  discount?: boolean
  /** Explains the line. */
  onPress?: () => void
  testID?: string
}

const text = textsUnder('manage_booking.booking_details')

/**
 * Lists the subtotal, then the upcharges in contract order, then at most one discount.
 */
function getSpaceRentalItems(rental: BookingContract | undefined, subtotal?: number) {
  const charges = rental?.secondary_charges ?? []
  const upcharges = charges.filter(({ type }) => type === 'upcharge')
  // `find` takes the first day-rate discount; other types of discount and later ones of this type
  // get no line.
  const discount = charges.find(
    ({ type, meta }) => type === 'discount' && meta?.type === 'DAY_RATE_DISCOUNT',
  )?.meta
  // An upcharge's name is looked up in lower case among the translated texts, and a name without a
  // translation is shown as the contract has it.
  const items: ReceiptLineItem[] = [
    {
      label: text('subtotal'),
      price: subtotal,
      isSubtotal: true,
      testID: rentalIds.spaceRentalSubtotalContainer,
    },
    ...upcharges.map(({ meta: { charge_str = '', charge_amount } = {} }) => ({
      label:
        localizedValue('manage_booking.booking_details', charge_str.toLowerCase()) || charge_str,
      price: charge_amount,
    })),
  ]
  // A discount that is missing or 0 adds no line.
  if ((discount?.discount_amount ?? 0) > 0) {
    items.push({
      label: discount?.discount_str ?? '',
      price: discount?.discount_amount,
      minus: true,
      discount: true,
    })
  }
  return items
}

/** The fees and taxes that a guest pays, or the fee that is deducted from a host's payout. */
function getFeeItems(
  master: BookingContract | undefined,
  userId: string,
  isGuest: boolean,
  onFeePress: () => void,
): ReceiptLineItem[] {
  // Without a master contract the fee line remains, with a price of 0.
  const { guest, host, tenant } = master?.calculations ?? {}
  if (!isGuest) {
    return [
      {
        label: text('service_fee'),
        price: host?.fee ?? 0,
        onPress: onFeePress,
        minus: true,
        testID: priceIds.payoutServiceFeeContainer,
      },
    ]
  }
  // The guest's sums are stored per user, so an id that is not in the summary gives fees of 0.
  const { fee = 0, split_payment_fee_amount = 0 } = tenant?.summary?.[userId]?.customer ?? {}
  const taxes = guest?.total_tax_amount ?? 0
  const items: ReceiptLineItem[] = [
    {
      label: localized('bookings.cancel_booking.processing'),
      price: fee,
      onPress: onFeePress,
      minus: false,
      testID: priceIds.processingContainer,
    },
  ]
  // Taxes of 0 are left out, unlike a processing fee of 0.
  if (taxes > 0) items.push({ label: text('taxes'), price: taxes, minus: false })
  // Needs both the flag and a positive amount, so a fee left in the sums of a booking paid at once
  // is not listed.
  if (master?.split_payment_checkout && split_payment_fee_amount > 0) {
    items.push({
      label: localized('screens.checkout.label.pay_part_now_line_item'),
      price: split_payment_fee_amount,
      minus: false,
      testID: priceIds.pricePartNowPartLaterFeeContainer,
    })
  }
  return items
}

const nothing = () => {}

/** The receipt of a booking for one of its two users: the guest's payment, or the host's payout. */
export function extractContractInformation(
  contracts: BookingContract[] | null | undefined,
  userId: string,
  isGuest: boolean,
  onServiceFeePress: () => void = nothing,
  onProcessingFeePress: () => void = nothing,
  isFSV = false,
) {
  const master = findContract(contracts, ContractTypes.Master)
  const rental = findContract(contracts, ContractTypes.SpaceRental)
  // The amount before extra charges and discounts, 500 where `amount` is 525. It stays undefined
  // if unknown, while the total falls back to 0.
  const subtotal = rental?.primary_amount?.[userId]
  const spaceRentalTotal = rental?.amount?.[userId] ?? 0
  const sums = master?.calculations ?? {}
  // null means that the booking has no add-ons entry; 0 is a real sum and still gets its line.
  const addOnsTotal = sums.add_ons?.amount ?? null
  // The rate is a fraction and the label needs a percentage: 0.14 becomes 14. Shifting the decimal
  // point is meant for multiplying by 100, which in floating point gives 14.000000000000002.
  const gratuityRate = shiftDecimal(sums.gratuity_rate ?? 0, 2)

  const payoutItems: ReceiptLineItem[] = [
    {
      label: getSpaceRentalTotalLabel({ isFSV, spaceRentalTotal: subtotal }),
      price: spaceRentalTotal,
      testID: priceIds.priceSpaceRentalTotalContainer,
    },
    ...getChargeLines(sums),
  ]
  if (addOnsTotal !== null) {
    payoutItems.push({
      label: text('add_ons_total'),
      price: addOnsTotal,
      testID: priceIds.payoutAddOnsTotalContainer,
    })
  }
  if ((sums.included_items_guest ?? 0) > 0) {
    payoutItems.push({
      label: localized('components.price_details.prepaid_menu.subtitle'),
      price: sums.included_items_guest,
      testID: priceIds.includedItemsTotalContainer,
      onPress: openPrepaidMenuSheet,
    })
  }
  // The label names the rate, so a gratuity of 20 with a rate of 0 gets no line.
  if ((sums.gratuity_amount ?? 0) > 0 && gratuityRate > 0) {
    payoutItems.push({
      label: localizedWithArgs('list_item.price_details.flat_rate.staff_gratuity', gratuityRate),
      price: sums.gratuity_amount,
      testID: priceIds.gratuityTotalContainer,
      onPress: openGratuitySheet,
    })
  }
  // The one fee line that both receipts have explains the processing fee to guests and the service
  // fee to hosts.
  const onFeePress = isGuest ? onProcessingFeePress : onServiceFeePress
  payoutItems.push(...getFeeItems(master, userId, isGuest, onFeePress))

  const { booking, risk } = rental?.meta ?? {}
  // Read from the contract, not added up from the lines above, so a change to the lines does not
  // change the total.
  const payoutTotal = isGuest
    ? sums.tenant?.summary?.[userId]?.customer?.payment
    : sums.host?.payout
  // `isTotalKnown` tells a total of 0 from one that the contract lacks, since `payoutTotal` is 0
  // in both cases. The host's agreement is asked for while the policy requires it and it has not
  // been accepted.
  return {
    payoutTotal: payoutTotal ?? 0,
    isTotalKnown: payoutTotal !== undefined,
    spaceRentalItems: getSpaceRentalItems(rental, subtotal),
    spaceRentalTotal,
    payoutItems,
    showAddOnsPriceBlock: addOnsTotal !== null,
    addOnsTotal,
    schedule: booking?.schedule ?? [],
    attendees: booking?.number_of_guests ?? 0,
    timezone: booking?.start?.timezone?.name ?? '',
    alcoholConsumed: booking?.alcohol_consumed ?? false,
    hostMessage: booking?.booking_use_message ?? '',
    hostSocialEventPolicyAgreementRequired:
      (risk?.host_social_events_policy_agreement_required ?? false) &&
      !risk?.host_social_events_policy_accepted,
    isFSV,
  }
}
