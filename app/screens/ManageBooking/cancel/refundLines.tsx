import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { convertToSentenceCase } from 'app/i18n/labels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import type { RefundPart } from 'app/records/bookings/bookingContract'
import { chargeNames, charges } from 'app/records/bookings/charges'
import {
  openExplainingSheet,
  openGratuitySheet,
  openPrepaidMenuSheet,
  ProcessingBottomSheetV2,
  SplitPaymentBottomSheet,
} from 'app/records/prices/explainingSheets'

type Item = {
  field: Exclude<keyof RefundPart, 'percentage' | 'total'>
  labelKey: TextKey
  /** The part of its test IDs that both lists have in common. */
  id: string
  /** The label says "50%" if half of the price is refunded. */
  showsHalf?: boolean
  onlyRefundable?: boolean
  onlySplit?: boolean
  onPress?: () => void
}

const openSplitPaymentSheet = () =>
  openExplainingSheet(<SplitPaymentBottomSheet />, 'components.split_payment_bottom_sheet.title')

const explainProcessingFee = () =>
  openTooltipSheet(<ProcessingBottomSheetV2 />, {
    title: localized('bookings.cancel_booking.processing_bottom_sheet.title'),
  })

/** The components of a price, in the order of both lists. */
const items: Item[] = [
  {
    field: 'space_rental',
    labelKey: 'bookings.cancel_booking.space_rental',
    id: 'SpaceRental',
    showsHalf: true,
  },
  ...chargeNames.map((field) => ({
    field,
    labelKey: charges[field],
    id: 'Charge',
    showsHalf: true,
  })),
  { field: 'add_ons', labelKey: 'bookings.cancel_booking.add_ons', id: 'AddOns', showsHalf: true },
  {
    field: 'included_items',
    labelKey: 'components.price_details.prepaid_menu.subtitle',
    id: 'PrepaidItems',
    showsHalf: true,
    onPress: openPrepaidMenuSheet,
  },
  {
    field: 'total_tax',
    labelKey: 'manage_booking.booking_details.taxes',
    id: 'Taxes',
    showsHalf: true,
  },
  {
    field: 'discount',
    labelKey: 'common.placeholders.discounts.common',
    id: 'Discounts',
    onlyRefundable: true,
  },
  {
    field: 'cleaning_fee',
    labelKey: 'list_item.price_details.cleaning_fee',
    id: 'CleaningFee',
    onlyRefundable: true,
  },
  {
    field: 'gratuity',
    labelKey: 'bookings.cancel_booking.staff_gratuity',
    id: 'Gratuity',
    onlyRefundable: true,
    onPress: openGratuitySheet,
  },
  {
    field: 'platform_fee',
    labelKey: 'list_item.price_details.total.processing_fee',
    id: 'ProcessingFee',
    onPress: explainProcessingFee,
  },
  {
    field: 'split_payment_fee',
    labelKey: 'screens.checkout.label.pay_part_now_line_item',
    id: 'SpFee',
    onlySplit: true,
    onPress: openSplitPaymentSheet,
  },
]

const getLineItemLabel = (label: string, percentage: number) =>
  percentage === 50
    ? convertToSentenceCase(localizedWithArgs('bookings.cancel_booking.half_of_item', label))
    : label

type Options = {
  /** Returns the refundable lines, otherwise the non-refundable ones. */
  isRefundable: boolean
  /** The booking is paid in two payments. */
  isSplit: boolean
  /** The refunded percentage. */
  percentage: number
  money: (amount?: number) => string
}

/** The refundable or the non-refundable lines of a price. */
export const getRefundLines = (
  part: RefundPart,
  { isRefundable, isSplit, percentage, money }: Options,
) =>
  items.flatMap((item): PriceSummaryLine[] => {
    const amount = part[item.field] ?? 0
    const isDiscount = item.field === 'discount'
    const isShown =
      (isRefundable || !item.onlyRefundable) &&
      (isSplit || !item.onlySplit) &&
      (isDiscount ? amount !== 0 : amount > 0)
    if (!isShown) return []
    const label = localized(item.labelKey)
    const id = (isRefundable ? 'checkout' : 'nonRefund') + item.id
    return [
      {
        label: item.showsHalf ? getLineItemLabel(label, percentage) : label,
        value: money(amount),
        highlighted: isDiscount,
        onPress: item.onPress,
        labelTestID: resolveTestID(`${id}Lbl`),
        valueTestID: resolveTestID(`${id}ValueLbl`),
      },
    ]
  })
